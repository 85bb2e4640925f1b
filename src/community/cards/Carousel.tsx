/*
 * Scrolls covers sideways and opens a book's product page when its cover is pressed. The header
 * and footer of the list serve as the padding at both ends, chosen separately for phone and
 * tablet, and the footer can also hold the "More" tile. Titles and authors, if wanted, are read
 * from the store by EAN, so a list of bare EANs is enough to show them.
 */
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { authorNames } from '#/catalog/contributors';
import { bookSelector } from '#/catalog/selectors';
import type { RootState } from '#/core/store/rootState';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { device } from '#/platform/device';
import { BookImage } from '#/ui/book/BookImage';
import { asEan } from '#/ui/book/bookAddresses';
import type { CoverSize } from '#/ui/book/coverLayout';
import { Touchable } from '#/ui/buttons/Touchable';
import { sideways } from '#/ui/lists/sideways';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

type Book = { ean: string; name?: string };

/** The room before the first cover or behind the last one: as many steps of the theme, or as wide as something else is. */
type PadType = number | 'none' | 'content-padding' | 'book-width';

type CarouselProps = Pick<
  FlatListProps<Book | string>,
  'accessible' | 'accessibilityElementsHidden' | 'importantForAccessibility'
> & {
  /**
   * May mix book objects and plain EANs; `asEan` brings both to an EAN for keys and details.
   */
  bookOrEanList: readonly (Book | string)[];
  bookMaxWidth: number;
  bookMaxHeight: number;
  /** Large covers are as high as they like. */
  size?: CoverSize;
  /**
   * Of these four, a device uses two: the tablet pair or the mobile pair. A missing one falls to
   * the default in `widthOf`, not to its counterpart.
   */
  leftPadTypeMobile?: PadType;
  leftPadTypeTablet?: PadType;
  rightPadTypeMobile?: PadType;
  rightPadTypeTablet?: PadType;
  /** The gap between two covers, in steps of the theme. */
  spacingSize?: number;
  /** Title and authors stand below each cover. */
  withDetails?: boolean;
  /** A tile behind the last cover leads on. */
  withMore?: boolean;
  /**
   * Has an effect only together with `withMore`, as the tile isn't drawn otherwise.
   */
  withMoreCallback?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** A row of covers that lead to their products' pages. */
export function Carousel(props: CarouselProps) {
  const { bookOrEanList, bookMaxWidth, size, spacingSize, withDetails, withMore, withMoreCallback } = props;
  // Comes from a hook, so the content padding is worked out again when the window's width changes.
  const { width: windowWidth } = useResponsiveDimensions();
  // Undefined lifts the limit: with large covers `bookMaxHeight` is ignored, both for the covers
  // and for the footer's height.
  const maxHeight = size === 'large' ? undefined : props.bookMaxHeight;

  // Turns a pad into a width. Numbers are steps of the theme and are tested by type, so 0 means
  // zero steps and isn't mistaken for a missing pad.
  function widthOf(pad?: PadType) {
    if (typeof pad === 'number') return theme.spacing(pad);
    if (pad === 'none') return 0;
    if (pad === 'book-width') return bookMaxWidth;
    const contentPadding = CONTENT_HORIZONTAL_PADDING(windowWidth);
    // Reached by 'content-padding' and by a missing pad. They differ on tablets alone, where the
    // missing one gets one step of the theme more.
    return pad === 'content-padding' || !device.isTablet ? contentPadding : contentPadding + theme.spacing(1);
  }

  // The position is part of the key because the same EAN may occur twice; the EAN alone would then
  // give two rows one key. The footer is there even without the "More" tile, since it makes the
  // right padding. It has a minimum width, not a fixed one, so a narrow pad still grows to hold
  // the tile. Without `spacingSize` the gap is three steps.
  return (
    <FlatList
      {...sideways}
      accessibilityElementsHidden={props.accessibilityElementsHidden}
      accessible={props.accessible}
      contentContainerStyle={props.contentContainerStyle}
      data={bookOrEanList}
      importantForAccessibility={props.importantForAccessibility}
      ItemSeparatorComponent={() => <View accessible={false} style={{ width: theme.spacing(spacingSize || 3) }} />}
      keyExtractor={(book, position) => `${asEan(book)} ${position}`}
      ListFooterComponent={
        <View
          style={[
            styles.end,
            {
              height: maxHeight,
              minWidth: widthOf(device.isTablet ? props.rightPadTypeTablet : props.rightPadTypeMobile),
            },
          ]}
        >
          {withMore && (
            <Touchable onPress={withMoreCallback} style={styles.more}>
              <Text style={styles.moreText}>More</Text>
            </Touchable>
          )}
        </View>
      }
      ListHeaderComponent={
        <View style={{ width: widthOf(device.isTablet ? props.leftPadTypeTablet : props.leftPadTypeMobile) }} />
      }
      renderItem={({ item }) => (
        <View style={styles.book}>
          <BookImage
            addBookShadow
            bookOrEan={item}
            maxHeight={maxHeight}
            maxWidth={bookMaxWidth}
            onPress={(ean) => navigate(Routes.PDP__MAIN, { [Params.EAN]: ean })}
            size={size}
          />
          {withDetails && <Details ean={asEan(item) ?? ''} style={{ width: bookMaxWidth }} />}
        </View>
      )}
      style={props.style}
    />
  );
}

/** What a book is called, and who has written it. */
export function Details({ ean, style }: { ean: string; style?: StyleProp<ViewStyle> }) {
  // Selected by EAN, so the text appears or changes once the book reaches the store, without the
  // carousel's list changing.
  const { name, authors } = useSelector((state: RootState) => bookSelector(state, { ean }));
  return (
    <View style={[styles.details, style]}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.authors}>
        {authorNames({ authors })}
      </Text>
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * `end` centres the "More" tile within the height the footer is given, which puts it level with
 * the middle of the cover area.
 */
const styles = StyleSheet.create({
  book: { paddingVertical: spacing(1) },
  end: { alignItems: 'center', justifyContent: 'center' },
  more: { width: 58, height: 76, alignItems: 'center', justifyContent: 'center' },
  moreText: { ...typography.button.small, color: palette.linkGreen, textTransform: 'uppercase' },
  details: { gap: spacing(2), marginTop: spacing(2) },
  name: { ...typography.subTitle1, color: palette.grey1 },
  authors: { ...typography.body2, color: palette.grey3 },
});
