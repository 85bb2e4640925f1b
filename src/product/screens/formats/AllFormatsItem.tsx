/*
 * Shows one edition as a row with its cover, its facts and a way to buy it. The cover and the link
 * both open the edition's own page. Printed and other non-digital editions get a cart button;
 * digital ones get ElectronicOption on Android and no way to buy on other systems. The cart button
 * keeps its own state, so a refusal in one row leaves the others alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addPiece } from '#/cart/adding/addPiece';
import type { BookModel } from '#/catalog/bookModel';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { phoneSystem } from '#/platform/os';
import type { FormatEdition } from '#/product/records';
import { isDigitalFormat } from '#/product/rules/editions';
import { ElectronicOption } from '#/product/sections/availability/ElectronicOption';
import { GreenLink } from '#/product/sections/GreenLink';
import { icons } from '#/ui/assets/icons';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';

type AllFormatsItemProps = {
  edition: FormatEdition;
  /** Counted from 1. */
  position: number;
  isLast: boolean;
  product?: BookModel;
};

/** One edition, with the ways to its page and into the cart. */
export function AllFormatsItem({ edition, position, isLast, product }: AllFormatsItemProps) {
  // The name defaults to an empty string, which keeps "undefined" out of the spoken label of the
  // cover.
  const { ean, displayName = '', publicationDate, publisher, format } = edition;
  const openPage = () => navigate(Routes.PDP__MAIN, { [Params.EAN]: ean });
  // ElectronicOption gets the product as if it were this edition. From product 978 with
  // "w/emma/11?ean=978", the row for 979 makes "w/emma/11?ean=979"; without the swap, the button
  // would lead to the page the reader came from. Only the first occurrence of the number is
  // replaced, and a product without bookDetails stays without them. When no product is known,
  // skuType is empty.
  return (
    <View style={[styles.row, !isLast && styles.ruled]}>
      <Touchable accessibilityLabel={`${position}, ${displayName}`} accessibilityRole="imagebutton" onPress={openPage}>
        <BookImage bookOrEan={ean} resizeMode="contain" size="medium" />
      </Touchable>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.name}>
          {displayName}
        </Text>
        <Text style={styles.fact}>Pub Date: {publicationDate}</Text>
        <Text style={styles.fact}>Publisher: {publisher}</Text>
        <GreenLink onPress={openPage} title="Product Details" />
        {!isDigitalFormat(format) && <AddButton edition={edition} />}
        {isDigitalFormat(format) && phoneSystem === 'android' && (
          <ElectronicOption
            isFromAllFormats
            product={product && ofEdition(product, ean)}
            skuType={product ? format : ''}
          />
        )}
      </View>
    </View>
  );
}

/** The same title in another edition, whose page on the web store goes by its own number. */
const ofEdition = (product: BookModel, ean: string): BookModel => ({
  ...product,
  ean,
  bookDetails: product.bookDetails && {
    ...product.bookDetails,
    pdpUrl: product.bookDetails.pdpUrl?.replace(product.ean, ean),
  },
});

/** An edition that the gateway has refused once can't be tried again here. */
function AddButton({ edition }: { edition: FormatEdition }) {
  const { ean, displayName, format, listPrice, stockStatus } = edition;
  const toast = useToast();
  const { isBusy, run } = useBusy();
  // Lives as long as the row is mounted; a row that is mounted afresh can be tried again.
  const [hasFailed, setHasFailed] = useState(false);
  const isOut = stockStatus === 'outOfStock';

  async function add() {
    // An edition carries no data on eligibility here, so both answers are a fixed No.
    const reported = {
      productFormat: format,
      productTitle: displayName,
      price: listPrice,
      premiumEligible: 'No',
      rewardsEligible: 'No',
    } as const;
    // The format goes along beside the number because it decides how the piece is added: a
    // magazine subscription has an endpoint of its own.
    const isAdded = await addPiece({ ean, format, reported }, toast);
    // A falsy answer locks the button. Should addPiece throw, this line isn't reached and the
    // button stays as it was, ready for another try.
    setHasFailed(!isAdded);
  }

  return (
    <Button
      accessibilityLabel={`Button, add to cart, ${displayName}`}
      disabled={isOut || hasFailed}
      icon
      onPress={() => run(add)}
      showSpinner={isBusy}
      size="small"
      variant="outlined"
    >
      <Icon size={16} source={icons.addCart} />
      <Text style={styles.label}>{isOut ? 'Out of stock' : 'Add To Cart'}</Text>
    </Button>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing(2), paddingVertical: spacing(2) },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: palette.grey5 },
  facts: { flex: 1, gap: spacing(0.5) },
  name: { ...typography.subTitle2, color: palette.grey1 },
  fact: { ...typography.body2, color: palette.grey2 },
  label: { ...typography.button.small, marginLeft: spacing(0.5), color: palette.grey1, textTransform: 'uppercase' },
});
