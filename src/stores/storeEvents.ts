import dayjs from 'dayjs';
import { axiosEvent } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';

/** Something that takes place in a store. */
export type StoreEvent = {
  id: string;
  name: string;
  description: string;
  date: Date;
  /** The books that it is about. */
  eans: string[];
  storeId: string;
};

type EventRecord = {
  eventId: string | number;
  name?: string;
  /** Year-month-day and 24-hour clock, as read at the store. */
  date?: string;
  time24?: string;
  eans?: string[] | null;
};

export const EVENTS_PER_PAGE = 20;

/** A store's events in the gateway's order; null when they can't be had. The gateway can't be asked for a later page. */
export async function storeGetStoreEvents(storeId: string): Promise<StoreEvent[] | null> {
  const { ok, data } = await makeApiRequest<{ content?: EventRecord[] }>(axiosEvent, {
    method: 'GET',
    endpoint: `/locator-api/v1/events?eventStoreIds=${encodeURIComponent(storeId)}`,
  });
  return ok ? normalizeStoreEventsFromResponseData(data?.content ?? [], storeId) : null;
}

/** An event without a date is left out: nobody could come. */
export const normalizeStoreEventsFromResponseData = (records: EventRecord[], storeId: string): StoreEvent[] =>
  records.flatMap(({ eventId, name = '', date = '', time24 = '', eans }) => {
    // Phones can't read such a time by themselves.
    const time = dayjs(`${date} ${time24}`.trim());
    if (!date || !time.isValid()) return [];
    return [{ id: String(eventId), name, description: name, date: time.toDate(), eans: eans ?? [], storeId }];
  });
