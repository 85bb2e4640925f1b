import { storeBackDoor } from '#/core/store/backDoor';
import { permissionDeniedAction } from '#/navigation/globalModals';
import { type CalendarEntry, hasCalendarAccess, offerCalendarEntry } from '#/platform/calendar';
import { useStoresContext } from '#/stores/StoresContext';
import type { StoreDetails } from '#/stores/storeDetails';
import type { StoreEvent } from '#/stores/storeEvents';

/** The gateway doesn't tell when an event ends. */
const TWO_HOURS = 2 * 60 * 60 * 1000;

export const calendarEntryOf = (event: StoreEvent, store?: StoreDetails): CalendarEntry => ({
  title: event.name,
  notes: event.description,
  startDate: event.date,
  endDate: new Date(event.date.getTime() + TWO_HOURS),
  location: store && `${store.address} ${store.city}, ${store.state}`,
});

/** Offers an event to the customer's calendar, or explains how the app gets near it. */
export async function addToCalendar(event: StoreEvent) {
  const store = useStoresContext.getState().storeDetails[event.storeId];
  // A form that doesn't open, or is open already, adds nothing.
  const isAllowed = await offerCalendarEntry(calendarEntryOf(event, store)).catch(() => true);
  if (!isAllowed) explainAccess();
}

/** The same from an event's menu, which on Android leads to the phone's settings before it leads to the calendar. */
export async function addToCalendarFromMenu(event: StoreEvent) {
  if (await hasCalendarAccess().catch(() => false)) await addToCalendar(event);
  else explainAccess();
}

const explainAccess = () => storeBackDoor.dispatch(permissionDeniedAction('calendar'));
