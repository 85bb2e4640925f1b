/*
 * Shows the specifications of a reading device under a button that puts it into the cart. The
 * route parameters serve both halves: the number loads the specifications, and the product fills
 * in what is reported with the purchase. The button is handed to ProductScreen apart from the
 * loaded content, so it is there while the text loads and also after it has failed.
 */
import { StyleSheet } from 'react-native';
import { addPiece } from '#/cart/adding/addPiece';
import type { BookModel } from '#/catalog/bookModel';
import { CQContentRenderGate } from '#/content/CQContent';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { getPagelynDeviceSpecifications } from '#/product/api/deviceSpecifications';
import { FilledButton } from '#/product/sections/FilledButton';
import { icons } from '#/ui/assets/icons';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { useLoaded } from '#/ui/screens/useLoaded';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { ProductScreen } from './ProductScreen';

type Device = { ean: string; product_details: BookModel };

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__PAGELYN_DEVICE]: Device & { _title: string };
  }
}

/** What an e-reader can do, with the way into the cart. */
export function PagelynDeviceSpec() {
  const device = useParams(Routes.PDP__PAGELYN_DEVICE);
  // The two checks below tell null from undefined: null brings up the failure notice with its
  // retry, while undefined shows neither text nor notice.
  const { data: specifications, retry } = useLoaded(device.ean, getPagelynDeviceSpecifications);
  return (
    <ProductScreen anchoredButton={<AddButton {...device} />} title="Features & Specs">
      {specifications && <CQContentRenderGate cqContent={{ markdown: specifications }} />}
      {specifications === null && (
        <LoadFailure isSection onRetry={retry} title="The features of this device can't be shown right now." />
      )}
    </ProductScreen>
  );
}

const TOAST_OFFSET = 64;

function AddButton({ ean, product_details: product }: Device) {
  const toast = useToast();
  const { isBusy, run } = useBusy();

  async function add() {
    // Without a product, reported is itself undefined and the device still goes into the cart by
    // its number. Eligibility is sent as the words Yes and No, not as booleans.
    const reported =
      product &&
      ({
        productFormat: product.parentFormat,
        productTitle: product.name,
        price: product.salePrice,
        premiumEligible: product.memberPromoMessage1 ? 'Yes' : 'No',
        rewardsEligible: product.rewardsEligible ? 'Yes' : 'No',
      } as const);
    // Awaiting the call makes the promise given to run last as long as the adding does, which is
    // what the spinner goes by.
    await addPiece({ ean, reported }, toast, TOAST_OFFSET);
  }

  return (
    <FilledButton icon isAnchor onPress={() => run(add)} showSpinner={isBusy}>
      <Icon color={theme.palette.white} size={20} source={icons.addCart} />
      <Text style={styles.label}>Add to Cart</Text>
    </FilledButton>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  label: { ...typography.button.regular, marginLeft: spacing(1), color: palette.white, textTransform: 'uppercase' },
});
