/*
 * Shows the free gift that a product brings along. The route hands over the product or cart line,
 * whose gwp supplies just the number of the gift. That number is loaded as a book of its own, and
 * the messages, link and extra content then come from the gwp of the gift's record. Without a
 * gift, or without a gwp on it, the heading stands alone once loading ends.
 */
import { StyleSheet, View } from 'react-native';
import { type BookModel, normalizeAtgBookDetailsToBookModelArray } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import type { GiftWithPurchase } from '#/catalog/productRecord';
import { CQContentRenderGate } from '#/content/CQContent';
import { withHttps } from '#/core/links/https';
import { currencyFormatted } from '#/core/text/currency';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { GreenLink } from '#/product/sections/GreenLink';
import { BookImage } from '#/ui/book/BookImage';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { useLoaded } from '#/ui/screens/useLoaded';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { ProductScreen } from './ProductScreen';

/** A product, or the line of the cart that holds it. */
type GiftGiver = Pick<BookModel, 'gwp'> & { commerceitemclasstype?: string };

/**
 * Merges this route's parameters into the shared interface, which is how useParams below knows the
 * type of product.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__GIFTCONTENT]: { product: GiftGiver; productName?: string };
  }
}

/** The present that comes with a product. */
export function GiftContentScreen() {
  const { product } = useParams(Routes.PDP__GIFTCONTENT);
  // The spinner turns for as long as gift is undefined. fetchGift therefore ends in null when
  // there is nothing to show, since undefined would keep the spinner going.
  const { data: gift } = useLoaded(product.gwp?.giftEan ?? '', fetchGift);
  return (
    <ProductScreen title="Free Gift with Purchase">
      <LoadingIndicator isLoading={gift === undefined} />
      {gift?.gwp && (
        <>
          <Gift
            gift={gift}
            offer={gift.gwp}
            size={product.commerceitemclasstype === 'giftCardCommerceItem' ? 'gift_cart' : 'medium'}
          />
          {gift.gwp.cqUrl && <CQContentRenderGate cqContent={{ source: withHttps(gift.gwp.cqUrl) }} />}
        </>
      )}
    </ProductScreen>
  );
}

async function fetchGift(ean: string) {
  // An empty number sends no request. The normalizer then gets undefined, and its missing first
  // element becomes null.
  const reply = ean ? await getBooksDetails([ean]) : null;
  return normalizeAtgBookDetailsToBookModelArray(reply?.data)[0] ?? null;
}

type GiftProps = { gift: BookModel; offer: GiftWithPurchase; size: 'gift_cart' | 'medium' };

function Gift({ gift, offer, size }: GiftProps) {
  // Each text is optional and leaves no gap when absent. The link needs both its title and its
  // address, because either one alone would give a dead or a nameless link.
  const { gwpSpecialOfferMessage, gwpFreeGiftMessage, viewGiftText, gwpEligibleItemLink } = offer;
  // The dollar sign before the price is plain JSX text, not part of a template string. The price
  // is struck through because the gift costs nothing.
  return (
    <View style={styles.row}>
      <BookImage bookOrEan={gift} resizeMode="contain" size={size} />
      <View style={styles.texts}>
        <Text style={styles.name}>{gift.name}</Text>
        {gift.listPrice ? <Text style={styles.price}>${currencyFormatted(gift.listPrice)}</Text> : null}
        {gwpSpecialOfferMessage ? <Text style={styles.offer}>{gwpSpecialOfferMessage}</Text> : null}
        {gwpFreeGiftMessage ? <Text style={styles.text}>{gwpFreeGiftMessage}</Text> : null}
        {viewGiftText && gwpEligibleItemLink && (
          <GreenLink onPress={() => navigateToUrl(gwpEligibleItemLink)} title={viewGiftText} />
        )}
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing(0.75) },
  name: { ...typography.subTitle1, color: palette.grey1 },
  price: { ...typography.body2, color: palette.grey3, textDecorationLine: 'line-through' },
  offer: {
    ...typography.subTitle2,
    paddingVertical: spacing(0.5),
    paddingHorizontal: spacing(1),
    color: palette.grey1,
    backgroundColor: '#ffd9a8',
  },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
