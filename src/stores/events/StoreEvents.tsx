/*
 * Shows the coming events of one store, whose id arrives as a route parameter and leads both to
 * the store's details and to its event list.
 */
import { StyleSheet } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { useStoreDetails } from '#/stores/useStoreDetails';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';
import { EventList } from './EventList';
import { useStoreEvents } from './useStoreEvents';

/**
 * Merging into the shared interface lets useParams know that this route carries a store_id.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.MY_QF__EVENTS]: { store_id: string };
  }
}

/** All that a store has planned. */
export function StoreEvents() {
  const { [Params.STORE_ID]: storeId } = useParams(Routes.MY_QF__EVENTS);
  // The details serve the heading alone, which stands without a name until the store is known.
  const { store } = useStoreDetails(storeId);
  const list = useStoreEvents(storeId);
  return (
    <ScreenContainer>
      <EventList
        header={<HeaderBodyText body={store?.name} header="Upcoming Events" style={styles.header} />}
        list={list}
        onRefresh={list.reload}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ header: { marginBottom: theme.spacing(2) } });
