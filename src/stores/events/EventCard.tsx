/*
 * Draws one event as a row: name and time open the event's details, and a menu stands beside them.
 * A press first reports the view to analytics and then navigates, handing over only the event's
 * id, by which the details screen finds the event in the shared stores state.
 */
import { StyleSheet, View } from 'react-native';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { LL_STORE_EVENT_VIEWED } from '#/core/analytics/events';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useStoresContext } from '#/stores/StoresContext';
import { storeSelector } from '#/stores/selectors';
import type { StoreEvent } from '#/stores/storeEvents';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { timeText } from './comingEvents';
import { EventMenu } from './EventMenu';

type EventCardProps = {
  event: StoreEvent;
  /** The event opens in the cart's tab, too. */
  isInCart?: boolean;
};

export function EventCard({ event, isInCart }: EventCardProps) {
  // The store serves only the analytics report. It may be undefined, in which case city and state
  // go out undefined and the event still opens.
  const store = useStoresContext((stores) => storeSelector(stores, event));
  const date = timeText(event);

  function open() {
    addEventToBoth(LL_STORE_EVENT_VIEWED, { eventName: event.name, city: store?.city, state: store?.state });
    navigate(isInCart ? Routes.CART__EVENT_DETAILS : Routes.MY_QF__EVENT_DETAILS, { [Params.EVENT_ID]: event.id });
  }

  // The menu stands outside the touchable part, so pressing it doesn't open the event as well.
  return (
    <View style={styles.card}>
      <Touchable onPress={open} style={styles.texts}>
        <Text style={styles.name}>{event.name}</Text>
        <Text accessibilityLabel={`, ${date},`} style={styles.date}>
          {date}
        </Text>
      </Touchable>
      <EventMenu accessibilityLabel={`${date} three dots`} event={event} eventId={event.id} />
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), paddingVertical: spacing(1.5) },
  texts: { flex: 1, gap: spacing(0.5) },
  name: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  date: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
});
