import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getNarrators } from '#/catalog/contributors';
import { isAnyGiftCardType } from '#/catalog/vocabulary';
import { convertForeignLanguageString, pluralizeCount } from '#/core/text/text';
import type { PdpListEntry } from '#/search/productRow';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { StarRow } from '#/ui/rating/StarRow';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { AddToCartButton } from './AddToCartButton';
import { AddToListPanel } from './AddToListPanel';
import { openProduct } from './openProduct';
import { PriceAndType } from './PriceAndType';
import { RemovePanel } from './RemovePanel';
import { canBeAddedFromList, isAvailable, isReadAloud } from './rowRules';
import { SwipeableRow } from './SwipeableRow';

type PdpListItemProps = {
  result: PdpListEntry;
  /** Counts from 0. */
  index: number;
  totalItems: number;
  /** Tells how many reviews stand behind the stars. */
  isShowReviews?: boolean;
  /** The row also slides to the left and then offers to be removed. */
  onSwipe?: (ean: string) => void;
  itemStyle?: StyleProp<ViewStyle>;
  /** What can't be had is offered all the same: the list is about wishes. */
  isFromWishList?: boolean;
};

/** A press beside everything else counts as one on the cover: it reaches as far as the row. */
const FREE_ROOM = { top: 24, bottom: 24, left: 24, right: 2000 };

/**
 * A product in a list, with what it takes to choose and to buy it. Its stars, its narrators and whether it can be had may
 * come after it: each has its place from the start, so that nothing moves then.
 */
export function PdpListItem({ result, index, totalItems, onSwipe, itemStyle, ...props }: PdpListItemProps) {
  const { ean, skuType } = result;
  const title = convertForeignLanguageString(result.name);
  const id = testIdOf(title);
  const isOffered = props.isFromWishList || isAvailable(result);
  const open = () => openProduct(result);

  return (
    <SwipeableRow
      id={ean}
      leftPanel={!isAnyGiftCardType(skuType) && <AddToListPanel ean={ean} key={ean} name={title} />}
      rightPanel={onSwipe && <RemovePanel ean={ean} name={title} onPress={() => onSwipe(ean)} />}
    >
      <View style={[styles.row, itemStyle]} testID={`pdpListItem_${id}`}>
        {/* The texts beside it lead to the same page: for a screen reader and a keyboard, one way is enough. */}
        <Touchable aria-hidden focusable={false} hitSlop={FREE_ROOM} importantForAccessibility="no" onPress={open}>
          <BookImage bookOrEan={ean} imageUrl={result.imageUrl} resizeMode="contain" size="medium" />
        </Touchable>
        <View pointerEvents="box-none" style={styles.column}>
          {/* Without a name of its own it is called by all that it shows. */}
          <Touchable onPress={open} style={styles.texts} testID={`pdpList_item_bookImageButton_${id}`}>
            <Text
              accessibilityLabel={`${index + 1} of ${totalItems}, ${result.name}`}
              numberOfLines={3}
              style={styles.title}
              testID={`pdpList_item_bookTitleText_${id}`}
            >
              {title}
            </Text>
            <People {...result} />
            <View style={styles.rating}>
              {!result.isHideCustomerReview && <Rating {...result} id={id} isCounted={props.isShowReviews} />}
            </View>
            <PriceAndType id={id} result={result} />
          </Touchable>
          {canBeAddedFromList(result) && (
            <View pointerEvents="box-none" style={styles.button}>
              {isOffered && <AddToCartButton id={id} key={ean} onOpen={open} result={result} />}
            </View>
          )}
        </View>
      </View>
    </SwipeableRow>
  );
}

function People(result: PdpListEntry) {
  const name = convertForeignLanguageString(result.contributor);
  const narrators = getNarrators(result.contributors);
  return (
    <>
      {name !== '' && (
        <Text numberOfLines={2} style={styles.person} testID={`pdpList_item_bookContributorText_${testIdOf(name)}`}>
          {name}
        </Text>
      )}
      {(narrators !== '' || isReadAloud(result)) && (
        <Text numberOfLines={1} style={styles.person} testID={`pdpList_item_bookNarratorText_${testIdOf(narrators)}`}>
          {narrators}
        </Text>
      )}
    </>
  );
}

type RatingProps = PdpListEntry & { id: string; isCounted?: boolean };

const Rating = ({ rating = 0, reviewCount, id, isCounted }: RatingProps) => (
  <View
    accessibilityLabel={rating > 0 ? `${Math.round(rating * 10) / 10} out of 5-star rating` : 'Not Rated'}
    accessibilityRole="image"
    style={styles.stars}
    testID={`pdpList_item_ratingsContainer_${id}`}
  >
    <StarRow rating={rating} size={14} />
    {isCounted && reviewCount ? (
      <Text style={styles.count} testID={`pdpList_item_reviewsText_${id}`}>
        {pluralizeCount(reviewCount, 'review', 'reviews')}
      </Text>
    ) : null}
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing(2),
    paddingVertical: spacing(2),
    backgroundColor: palette.white,
  },
  column: { flex: 1, alignItems: 'flex-start', gap: spacing(1.5) },
  texts: { alignSelf: 'stretch', gap: spacing(0.5) },
  title: { ...typography.subTitle1, lineHeight: 21, color: palette.grey1 },
  person: { ...typography.body2, minHeight: 17, color: palette.grey2 },
  rating: { minHeight: 18, justifyContent: 'center' },
  stars: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  button: { minHeight: 34 },
  count: { ...typography.caption, color: palette.grey3 },
});
