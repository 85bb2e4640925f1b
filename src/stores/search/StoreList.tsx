import { FlashList, type FlashListRef, type ViewToken } from '@shopify/flash-list';
import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StoreDetails } from '#/stores/storeDetails';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { ListCell } from '#/ui/lists/ListCell';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import type { StoreRow } from './storeRows';

/** How tests find the titles, and what stands in place of stores. */
export type StoreListTestIDs = {
  title: (text: string) => string;
  ownTitle: (storeId: string) => string;
  ownIcon: (storeId: string) => string;
  noStores: string;
};

type StoreListProps = {
  rows: StoreRow[];
  /** The list moves to this store each time that this is another record. */
  shown?: { storeId: string };
  renderStore: (store: StoreDetails, isOwn: boolean) => ReactElement;
  /** The store that has come to stand at the top. */
  onReachStore: (storeId: string) => void;
  testIDs?: StoreListTestIDs;
};

const TITLE_HEIGHT = 48;
const SINKING_MS = 400;

const usualTestIDs: StoreListTestIDs = {
  title: (text) => `storeSearch_sectionTitle_${testIdOf(text)}`,
  ownTitle: () => 'storeSearch_myQFStoreHeader',
  ownIcon: () => 'storeSearch_favoriteStoreIcon',
  noStores: 'storeSearch_noStoreNearbyText',
};

const unspoken = {
  'aria-hidden': true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

export function StoreList({ rows, shown, renderStore, onReachStore, testIDs = usualTestIDs }: StoreListProps) {
  const { width } = useResponsiveDimensions();
  const list = useRef<FlashListRef<StoreRow>>(null);

  const scrollToStore = useEffectEvent((storeId: string) => {
    const index = rows.findIndex(({ key }) => key === storeId);
    // Below the title, which stays in view.
    if (index >= 0) list.current?.scrollToIndex({ index, animated: true, viewOffset: -TITLE_HEIGHT });
  });
  useEffect(() => {
    if (!shown) return;
    scrollToStore(shown.storeId);
    // While its sheet sinks, the list is too high to scroll as far as its last stores.
    const timer = setTimeout(scrollToStore, SINKING_MS, shown.storeId);
    return () => clearTimeout(timer);
  }, [shown]);

  function reach({ viewableItems }: { viewableItems: ViewToken<StoreRow>[] }) {
    const first = viewableItems.find(({ item }) => item.kind === 'store');
    if (first) onReachStore(first.item.key);
  }

  return (
    <FlashList
      CellRendererComponent={ListCell}
      contentContainerStyle={styles.content}
      data={rows}
      getItemType={({ kind }) => kind}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ key }) => key}
      maintainVisibleContentPosition={{ disabled: true }}
      onViewableItemsChanged={reach}
      ref={list}
      renderItem={({ item, target }) => (
        // A title that stays in view is a second one, without the padding of the list; a screen reader says the first.
        <View
          {...(target === 'StickyHeader' && unspoken)}
          style={[styles.row, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}
        >
          {item.kind === 'title' && <Title ownStoreId={item.ownStoreId} testIDs={testIDs} text={item.text} />}
          {item.kind === 'store' && renderStore(item.store, item.isOwn)}
          {item.kind === 'noStores' && <NoStores testID={testIDs.noStores} />}
        </View>
      )}
      stickyHeaderIndices={rows.flatMap(({ kind }, index) => (kind === 'title' ? [index] : []))}
      viewabilityConfig={{ itemVisiblePercentThreshold: 60 }}
    />
  );
}

type TitleProps = { text: string; ownStoreId?: string; testIDs: StoreListTestIDs };

const Title = ({ text, ownStoreId, testIDs }: TitleProps) => (
  <View style={styles.title}>
    {ownStoreId && <Icon source={icons.favoriteStore} testID={testIDs.ownIcon(ownStoreId)} />}
    <Text
      headingLevel={2}
      style={styles.titleText}
      testID={ownStoreId ? testIDs.ownTitle(ownStoreId) : testIDs.title(text)}
    >
      {text}
    </Text>
  </View>
);

const NoStores = ({ testID }: { testID: string }) => (
  <Text style={styles.noStores} testID={testID}>
    Unfortunately there is no store nearby. Instead, We're happy to ship your order to you door!
  </Text>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  // Lets a store at the end come up to its title.
  content: { paddingBottom: spacing(8) },
  row: { backgroundColor: palette.white },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    height: TITLE_HEIGHT,
  },
  titleText: { ...typography.heading3, color: palette.grey1 },
  noStores: { ...typography.body2, lineHeight: 20, color: palette.grey2, paddingBottom: spacing(2) },
});
