import { StyleSheet, View } from 'react-native';
import type { StoreEvent } from '#/stores/storeEvents';
import { imageAssets } from '#/ui/assets/imageAssets';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { formatListWithDateToMonthSectionsData } from './comingEvents';
import { EventCard } from './EventCard';
import type { useStoreEvents } from './useStoreEvents';

type EventListProps = Omit<ReturnType<typeof useStoreEvents>, 'events'> & { events: StoreEvent[]; isInCart?: boolean };

/** Coming events under the names of their months. */
export function EventList({ events, isLoading, hasFailed, reload, isInCart }: EventListProps) {
  if (events.length > 0) {
    return formatListWithDateToMonthSectionsData(events).map(({ title, data }) => (
      <View key={title} style={styles.month}>
        <Text headingLevel={3} style={styles.title}>
          {title}
        </Text>
        {data.map((event) => (
          <EventCard event={event} isInCart={isInCart} key={event.id} />
        ))}
      </View>
    ));
  }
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
      testID="emptyResults"
      title="No Upcoming Events"
    />
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  month: { marginBottom: spacing(2) },
  title: {
    ...typography.subTitle2,
    color: palette.grey2,
    paddingVertical: spacing(1),
    borderBottomWidth: 1,
    borderColor: palette.grey5,
  },
  placeholder: { gap: spacing(1), paddingVertical: spacing(2) },
});
