import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { BookModel } from '#/catalog/bookModel';
import { CQContentRenderGate } from '#/content/CQContent';
import type { storeBackDoor } from '#/core/store/backDoor';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { addPiece } from '#/product/addPiece';
import { FilledButton } from '#/product/sections/FilledButton';
import { getPagelynDeviceSpecificationsAction } from '#/product/store/loaders';
import { pagelynDeviceSpecSelector } from '#/product/store/selectors';
import { icons } from '#/ui/assets/icons';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { LoadFailure } from '#/ui/screens/LoadFailure';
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
  const specifications = useSelector(pagelynDeviceSpecSelector);
  const { hasFailed, load } = useSpecificationsOf(device.ean);
  return (
    <ProductScreen anchoredButton={<AddButton {...device} />} title="Features & Specs">
      {hasFailed ? (
        <LoadFailure isSection onRetry={load} title="The features of this device can't be shown right now." />
      ) : (
        specifications !== '' && <CQContentRenderGate cqContent={{ markdown: specifications }} />
      )}
    </ProductScreen>
  );
}

/** Loads them into the store, and tells when that has failed. */
function useSpecificationsOf(ean: string) {
  const [hasFailed, setHasFailed] = useState(false);
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const load = async () => setHasFailed(!(await dispatch(getPagelynDeviceSpecificationsAction(ean))));
  const begin = useEffectEvent(load);
  useEffect(() => {
    begin();
  }, []);
  return { hasFailed, load };
}

const TOAST_OFFSET = 64;

function AddButton({ ean, product_details: product }: Device) {
  const toast = useToast();
  const { isBusy, run } = useBusy();

  async function add() {
    const reported =
      product &&
      ({
        productFormat: product.parentFormat,
        productTitle: product.name,
        price: product.salePrice,
        premiumEligible: product.memberPromoMessage1 ? 'Yes' : 'No',
        rewardsEligible: product.rewardsEligible ? 'Yes' : 'No',
      } as const);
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
