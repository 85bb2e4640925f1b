import dayjs from 'dayjs';
import { axiosEvent } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { needed, readList } from '#/core/http/records';
import { plainText } from './plainText';

/** Something that takes place in a store. */
export type StoreEvent = {
  id: string;
  name: string;
  description: string;
  /** As the clock reads at the store. */
  date: Date;
  /** Without one, nothing is known but the day. */
  hasTime: boolean;
  /** The books that it is about. */
  eans: string[];
  storeId: string;
};

type EventRecord = {
  eventId: string | number;
  name?: string | null;
  /** Year-month-day and 24-hour clock, as read at the store. */
  date?: string | null;
  time24?: string | null;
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
  readList(records, ({ eventId, name: rawName, date: day, time24, eans }) => {
    // Phones can't read such a time by themselves.
    const time = dayjs(`${day} ${time24}`);
    const hasTime = Boolean(time24) && time.isValid();
    const date = hasTime ? time : dayjs(day);
    if (!day || !date.isValid()) return undefined;
    const name = plainText(rawName) || 'Store Event';
    return {
      id: String(needed(eventId)),
      name,
      description: name,
      date: date.toDate(),
      hasTime,
      eans: readList(eans, String),
      storeId,
    };
  });
