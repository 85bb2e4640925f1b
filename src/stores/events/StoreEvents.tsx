import { Params, Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { useStoresContext } from '#/stores/StoresContext';
import { useBusy } from '#/ui/buttons/useBusy';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { EventList } from './EventList';
import { useStoreEvents } from './useStoreEvents';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.MY_QF__EVENTS]: { store_id: string };
  }
}

/** All that a store has planned. */
export function StoreEvents() {
  const { [Params.STORE_ID]: storeId } = useParams(Routes.MY_QF__EVENTS);
  const name = useStoresContext(({ storeDetails }) => storeDetails[storeId]?.name);
  const list = useStoreEvents(storeId);
  const { isBusy, run } = useBusy();
  return (
    <ScreenContainer>
      <ScrollContainer onRefresh={() => run(list.reload)} refreshing={isBusy}>
        <HeaderBodyText body={name} header="Upcoming Events" />
        <EventList {...list} />
      </ScrollContainer>
    </ScreenContainer>
  );
}
