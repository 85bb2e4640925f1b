/*
 * Renders events in one virtualized list, where month names and events are rows of the same flat
 * array. The type of a row tells them apart: a string is a month, an object an event. The caller
 * owns the header, the data and the refresh, while this list decides between failure, placeholder,
 * empty message and rows.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { StoreEvent } from '#/stores/storeEvents';
import { imageAssets } from '#/ui/assets/imageAssets';
import { useBusy } from '#/ui/buttons/useBusy';
import { ListCell } from '#/ui/lists/ListCell';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { RefreshControl } from '#/ui/screens/RefreshControl';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, CONTENT_VERTICAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { formatListWithDateToMonthSectionsData } from './comingEvents';
import { EventCard } from './EventCard';
import type { useStoreEvents } from './useStoreEvents';

type EventListProps = {
  /**
   * Exactly what useStoreEvents returns, including its reload and loadMore, which the list calls
   * itself.
   */
  list: ReturnType<typeof useStoreEvents>;
  /** What stands above the events, and scrolls away with them. */
  header: ReactElement;
  /** Only the next event shows. */
  isShort?: boolean;
  isInCart?: boolean;
  /** Pulling down calls it. */
  onRefresh: () => Promise<unknown>;
};

/** A screen of coming events under the names of their months. */
export function EventList({ list, header, isShort = false, isInCart, onRefresh }: EventListProps) {
  // Covers only a refresh that the customer has pulled for, so loading further events doesn't show
  // the refresh spinner.
  const { isBusy, run } = useBusy();
  const { width } = useResponsiveDimensions();
  // Cut before grouping, so the short form has two rows: one month and its event. Two events in
  // one month and one in the next give five rows.
  const months = formatListWithDateToMonthSectionsData(isShort ? list.events.slice(0, 1) : list.events);
  // The short form passes no onEndReached, since so few rows would reach their end at once and
  // load more unasked. Month names serve as keys, so each may occur only once. A failure with
  // events already there goes to the footer and leaves them in place; without events, NoEvents
  // reports it.
  return (
    <FlashList
      CellRendererComponent={ListCell}
      contentContainerStyle={{
        paddingVertical: CONTENT_VERTICAL_PADDING,
        paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width),
      }}
      data={months.flatMap(({ title, data }) => [title, ...data])}
      getItemType={(row) => typeof row}
      keyExtractor={(row) => (typeof row === 'string' ? row : row.id)}
      ListEmptyComponent={<NoEvents {...list} />}
      ListFooterComponent={
        list.hasFailed && list.events.length > 0 && !isShort ? (
          <LoadFailure isSection onRetry={list.reload} title="Some events couldn't be loaded." />
        ) : null
      }
      ListHeaderComponent={header}
      onEndReached={isShort ? undefined : list.loadMore}
      refreshControl={<RefreshControl onRefresh={() => void run(onRefresh)} refreshing={isBusy} />}
      renderItem={({ item }) => <Row isInCart={isInCart} row={item} />}
    />
  );
}

const Row = ({ row, isInCart }: { row: string | StoreEvent; isInCart?: boolean }) =>
  typeof row === 'string' ? (
    <Text headingLevel={3} style={styles.month}>
      {row}
    </Text>
  ) : (
    <EventCard event={row} isInCart={isInCart} />
  );

/**
 * The order of the checks matters: failure, then loading, and only when neither holds does the
 * list claim that there are no events.
 */
function NoEvents({ hasFailed, isLoading, reload }: EventListProps['list']) {
  if (hasFailed) return <LoadFailure isSection onRetry={reload} title="The events couldn't be loaded." />;
  if (isLoading) {
    return (
      <Placeholder style={styles.placeholder}>
        <PlaceholderBlock height={18} width="80%" />
        <PlaceholderBlock height={16} width="55%" />
      </Placeholder>
    );
  }
  return (
    <NothingToShow
      description="Check back for new events at this store"
      picture={imageAssets.emptyEvent}
      title="No Upcoming Events"
    />
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  month: {
    ...typography.subTitle2,
    color: palette.grey2,
    paddingVertical: spacing(1),
    borderBottomWidth: 1,
    borderColor: palette.grey5,
  },
  placeholder: { gap: spacing(1), paddingVertical: spacing(2) },
});
