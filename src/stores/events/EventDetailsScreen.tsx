/*
 * Shows one event in full, with its store's address, a book cover and a button that adds it to the
 * calendar. The route carries only the event's id; the event itself comes from the shared stores
 * state, and its storeId then leads to the store's details. The page doesn't wait for the store:
 * the address joins it once loaded.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { useStoresContext } from '#/stores/StoresContext';
import { getEventByIdSelector } from '#/stores/selectors';
import { useStoreDetails } from '#/stores/useStoreDetails';
import { imageAssets } from '#/ui/assets/imageAssets';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { addToCalendar } from './addToCalendar';
import { timeText } from './comingEvents';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.MY_QF__EVENT_DETAILS]: { event_id: string };
    [Routes.CART__EVENT_DETAILS]: { event_id: string };
  }
}

export function EventDetailsScreen() {
  // Both routes to this screen have the same parameters, so reading them under one name serves the
  // cart's tab too.
  const { [Params.EVENT_ID]: eventId } = useParams(Routes.MY_QF__EVENT_DETAILS);
  const event = useEvent(eventId);
  // Called even without an event, with an undefined id, because hooks can't come after the early
  // return below.
  const { store } = useStoreDetails(event?.storeId);
  const { isBusy, run } = useBusy();

  if (!event) {
    return (
      <ScreenContainer>
        <NothingToShow
          description="Its store tells what takes place there."
          picture={imageAssets.emptyEvent}
          style={styles.missing}
          title="This event couldn't be found."
        />
      </ScreenContainer>
    );
  }
  // A description that merely repeats the name is left out, and only the first of the eans gets a
  // cover; an empty list gives none.
  const { name, description, eans } = event;
  const date = timeText(event);
  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.page}>
        <HeaderBodyText header={name} />
        <Text accessibilityLabel={`, ${date}, `} style={styles.date}>
          {date}
        </Text>
        {store && (
          <Text style={styles.text}>
            {store.name}
            {'\n'}
            {store.address}, {store.city}, {store.state}
          </Text>
        )}
        {description !== name && <Text style={styles.text}>{description}</Text>}
        {eans[0] && <BookImage bookOrEan={eans[0]} size="large" style={styles.cover} />}
        <Button large onPress={() => run(() => addToCalendar(event))} showSpinner={isBusy} variant="contained">
          Add to Calendar
        </Button>
      </ScrollContainer>
    </ScreenContainer>
  );
}

/** The event stays on the screen when its store no longer tells of it. */
function useEvent(eventId: string) {
  const held = useStoresContext((stores) => getEventByIdSelector(stores, { eventId }));
  const [shown, setShown] = useState(held);
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison ends this: once shown is the held event, nothing more is set. When the event drops
  // out of the state, held is undefined and the last one stays.
  if (held && held !== shown) setShown(held);
  // Guards against a changed id: if event 1 is remembered and the route now asks for an unknown
  // event 2, the result is undefined rather than event 1.
  return shown?.id === eventId ? shown : undefined;
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  page: { gap: spacing(1) },
  missing: { justifyContent: 'center', padding: spacing(4) },
  date: { ...typography.subTitle1, lineHeight: 22, color: palette.primaryGreen },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  cover: { alignSelf: 'center', marginVertical: spacing(4) },
});
