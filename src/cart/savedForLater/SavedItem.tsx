/*
 * Draws one row of the saved list: the cover and texts, which open the product, and below them the
 * buttons to move it to the cart or remove it. The item comes in as a prop, and the row keeps no
 * copy of it. The buttons call the actions of the saved list, which load that list anew after each
 * attempt, so a row changes or goes when its parent draws the new list. What the row itself keeps
 * is which button is at work.
 */
import { StyleSheet, View } from 'react-native';
import { ABOVE_CHECKOUT } from '#/cart/screen/toastOffset';
import { getNarrators } from '#/catalog/contributors';
import { isAnyGiftCardType, isMembership } from '#/catalog/vocabulary';
import { WebRoutes } from '#/core/links/webRoutes';
import { convertForeignLanguageString } from '#/core/text/text';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { StarRow } from '#/ui/rating/StarRow';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showSimpleToastMessage, ToastMessage, ToastStyle } from '#/ui/toasts/toasts';
import { useSaveForLaterContext } from './SaveForLaterContext';
import { canBeMovedToCart, type SaveForLaterItem } from './savedItems';

/**
 * Begins the test ids here; the product's number or a text made from its name or author follows.
 */
const ID = 'saveForLaterSection_';

/** Something set aside, with the way back into the cart. */
export function SavedItem({ item }: { item: SaveForLaterItem }) {
  // The name and image come from the saved record, so they are at hand even when book is
  // undefined. What is read from book has to allow for that.
  const { ean, name, book, imageUrl } = item;
  // Just the first contributor is named, and the line is left out when there is none.
  const author = book?.authors.contributors[0]?.name;
  const narrators = getNarrators(book?.contributors);
  const open = () => openProduct(item);

  // Gift cards get no rating. The buttons need canBeMovedToCart, which asks for a known book that
  // isn't digital; for other items a sentence takes their place.
  return (
    <View style={styles.row}>
      <BookImage
        bookOrEan={{ ean, name }}
        imageUrl={imageUrl}
        maxHeight={104}
        maxWidth={74}
        onPress={open}
        skuType={book?.skuType}
        style={styles.cover}
        testID={`${ID}bookImage_${ean}`}
      />
      <View style={styles.column}>
        <Touchable onPress={open} style={styles.texts}>
          <Text numberOfLines={3} style={styles.title} testID={`${ID}bookName_${testIdOf(name)}`}>
            {convertForeignLanguageString(name)}
          </Text>
          {author && (
            <Text numberOfLines={1} style={styles.detail} testID={`${ID}authorText_${testIdOf(author)}`}>
              {convertForeignLanguageString(author)}
            </Text>
          )}
          {narrators !== '' && (
            <Text numberOfLines={1} style={styles.detail} testID={`${ID}contributorsText_${testIdOf(author ?? '')}`}>
              {narrators}
            </Text>
          )}
          {!isAnyGiftCardType(book?.skuType) && <Rating item={item} />}
          {book?.parentFormat && (
            <Text style={styles.detail} testID={`${ID}formatText_${ean}`}>
              {book.parentFormat}
            </Text>
          )}
        </Touchable>
        {canBeMovedToCart(item) ? (
          <Actions item={item} />
        ) : (
          <Text style={styles.detail} testID={`${ID}digitalItemText_${ean}`}>
            This item cannot be purchased in app.
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * A membership is shown on a web page that needs the customer's session. Other products open by
 * their number alone.
 */
function openProduct({ ean, book }: SaveForLaterItem) {
  if (isMembership(book?.skuType)) {
    navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.MEMBERSHIP_MAIN });
  } else navigate(Routes.PDP__MAIN, { ean });
}

/**
 * An unknown count differs from none: undefined shows the stars alone, 0 adds "No review", and 12
 * adds "12 reviews". The last case is a ternary because 0 && ... would leave a bare 0 inside a
 * View, and React Native takes text only within Text.
 */
const Rating = ({ item: { ean, rating = 0, reviewCount } }: { item: SaveForLaterItem }) => (
  <View style={styles.rating} testID={`${ID}ratingsSection_${ean}`}>
    <StarRow rating={rating} size={16} />
    {reviewCount === 0 && (
      <Text style={styles.count} testID={`${ID}noRatings_${ean}`}>
        No review
      </Text>
    )}
    {reviewCount ? (
      <Text style={styles.count} testID={`${ID}ratingsSectionText_${ean}`}>
        {reviewCount} reviews
      </Text>
    ) : null}
  </View>
);

/**
 * Both buttons share one busy state, so that an item can't be moved and removed at once. While
 * 'move' runs, the first button spins and the second is disabled, and the other way round for
 * 'remove'.
 */
function Actions({ item }: { item: SaveForLaterItem }) {
  const { busyWith, isBusy, run } = useBusy<'move' | 'remove'>();
  const toast = useToast();
  // Read once without subscribing: the actions are made together with the holder and stay the
  // same, so the row needn't be drawn again when the list changes.
  const { moveSaveForLaterItemToCartAction, removeSaveForLaterItemAction } = useSaveForLaterContext.getState();

  async function move() {
    // On false nothing is said here, as the action has already told the reason over the screen.
    if (!(await moveSaveForLaterItemToCartAction(item))) return;
    // The action ends after the list has been loaded anew, so the toast comes when the list is up
    // to date. The offset keeps it above the checkout button.
    showSimpleToastMessage(ToastMessage.AddedToCart, toast, ABOVE_CHECKOUT, ToastStyle.Success);
  }

  // The labels include the item's name because the buttons read the same in each row, and a screen
  // reader couldn't tell them apart.
  return (
    <View style={styles.actions}>
      <Button
        accessibilityLabel={`Move To Cart, ${item.name}`}
        disabled={busyWith === 'remove'}
        icon
        onPress={() => run(move, 'move')}
        showSpinner={busyWith === 'move'}
        size="small"
        testID={`${ID}moveToCartButton_${item.ean}`}
        variant="outlined"
      >
        <Icon size={16} source={icons.addCart} testID={`${ID}moveToCartIcon_${item.ean}`} />
        <Text style={styles.move} testID={`${ID}moveToCartText_${item.ean}`}>
          Move To Cart
        </Text>
      </Button>
      <Button
        accessibilityLabel={`Remove, ${item.name}`}
        disabled={isBusy && busyWith !== 'remove'}
        linkGreen
        onPress={() => run(() => removeSaveForLaterItemAction(item.id), 'remove')}
        showSpinner={busyWith === 'remove'}
        size="small"
        testID={`${ID}removeButton_${item.ean}`}
        textTestID={`${ID}removeText_${item.ean}`}
      >
        Remove
      </Button>
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * Where a typography style is spread, the values after it win, so lineHeight and color must stay
 * behind the spread. The actions wrap: when both buttons don't fit side by side, the second goes
 * below with rowGap between them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing(2), paddingVertical: spacing(2.5) },
  cover: { justifyContent: 'flex-start' },
  column: { flex: 1, gap: spacing(1.5) },
  texts: { gap: spacing(0.5) },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  detail: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  count: { ...typography.caption, color: palette.grey3 },
  move: { ...typography.button.small, marginLeft: spacing(0.5), color: palette.grey1, textTransform: 'uppercase' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing(3), rowGap: spacing(1) },
});
