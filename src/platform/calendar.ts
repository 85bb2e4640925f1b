import {
  createEventInCalendarAsync,
  getCalendarPermissionsAsync,
  requestCalendarPermissionsAsync,
} from 'expo-calendar/legacy';
import { Platform } from 'react-native';

export type CalendarEntry = {
  title: string;
  notes: string;
  startDate: Date;
  endDate: Date;
  /** Of its start, only the day counts. */
  allDay: boolean;
  location?: string;
};

/** The phone's own form takes an entry from any app; on iOS only since 17. */
const isOpenToAll = Platform.OS !== 'ios' || Number.parseInt(Platform.Version, 10) >= 17;

/**
 * Opens the phone's form for a new calendar entry, filled in; the customer keeps it or not. False when they don't let the
 * app near their calendar.
 */
export async function offerCalendarEntry(entry: CalendarEntry): Promise<boolean> {
  const isAllowed = isOpenToAll || (await requestCalendarPermissionsAsync()).granted;
  if (isAllowed) await createEventInCalendarAsync(entry);
  return isAllowed;
}

/** Whether an Android phone lets the app both read and write the calendar. Asks nobody; other phones ask by themselves. */
export async function hasCalendarAccess(): Promise<boolean> {
  return Platform.OS !== 'android' || (await getCalendarPermissionsAsync()).granted;
}
