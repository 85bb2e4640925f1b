import { storeBackDoor } from '#/core/store/backDoor';
import { permissionDeniedAction } from '#/navigation/globalModals';
import { type CalendarEntry, hasCalendarAccess, offerCalendarEntry } from '#/platform/calendar';
import { useStoresContext } from '#/stores/StoresContext';
import { storeSelector } from '#/stores/selectors';
import type { StoreDetails } from '#/stores/storeDetails';
import type { StoreEvent } from '#/stores/storeEvents';

const HOUR = 60 * 60 * 1000;
/** The gateway doesn't tell when an event ends. */
const DURATION = 2 * HOUR;

export function calendarEntryOf({ name, description, date, hasTime }: StoreEvent, store?: StoreDetails): CalendarEntry {
  // At noon a day is the same one in UTC, by which some calendars count whole days.
  const start = hasTime ? date.getTime() : date.getTime() + 12 * HOUR;
  return {
    title: name,
    notes: description,
    startDate: new Date(start),
    endDate: new Date(start + DURATION),
    allDay: !hasTime,
    location: store && `${store.address} ${store.city}, ${store.state}`,
  };
}

/** Offers an event to the customer's calendar, or explains how the app gets near it. */
export async function addToCalendar(event: StoreEvent) {
  const store = storeSelector(useStoresContext.getState(), event);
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
