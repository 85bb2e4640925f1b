import type { FastifyInstance } from 'fastify';
import { customerById } from '../customers/customers';
import { memberCoupons } from './memberCoupons';
import { eventsAt, type StoreEvent } from './storeEvents';
import { type Store, storeById, storesFor, storesNear } from './stores';

type Locate = { params?: { geo_key?: string; search_term?: string } };

/** The pickup service, its suggestions, and the gateways that tell about single stores, their events and coupons. */
export function addStoreServices(app: FastifyInstance) {
  app.post<{ Body: { coordinates?: [number, number] } }>('/pickup/bopis-api/v1/user/locate', ({ body }) => ({
    geo_key: (body.coordinates ?? [0, 0]).join('~'),
  }));

  app.post<{ Body: Locate }>('/pickup/bopis-api/v1/store/locate', ({ body }) => {
    const { geo_key: geoKey, search_term: text = '' } = body.params ?? {};
    const [latitude = 0, longitude = 0] = geoKey?.split('~').map(Number) ?? [];
    const found = geoKey ? storesNear({ latitude, longitude }) : storesFor(text);
    return { locations: found.map((store) => ({ location: locationRecord(store) })) };
  });

  app.get<{ Querystring: { term?: string; limit?: string } }>('/store-search/store/search', ({ query }) => {
    const limit = Number(query.limit ?? 8);
    const found = storesFor(query.term ?? '');
    const places = new Map(found.map((store) => [`${store.city}, ${store.state}`, store]));
    return {
      results: {
        store: found.slice(0, limit).map(({ id, name }) => ({ term: name, id: Number(id) })),
        location: [...places].slice(0, limit).map(([term, { id, zip }]) => ({ term, id: Number(id), data: { zip } })),
      },
    };
  });

  // The query asks for any number of stores, each under a name of its own: "store7: store(id: 7) { … }".
  app.post<{ Body: { query?: string } }>('/stores/store-event/graphql', ({ body }, reply) => {
    const asked = [...(body.query ?? '').matchAll(/(\w+)\s*:\s*store\s*\(\s*id\s*:\s*(\d+)\s*\)/g)];
    if (asked.length === 0)
      return reply.code(400).send({ errors: [{ message: 'Syntax Error: Expected Name, found }' }] });
    return { data: Object.fromEntries(asked.map(([, alias, id = '']) => [alias, detailsRecord(storeById(id))])) };
  });

  // Ten coupons a page; "after" is the number of the page.
  app.post<{ Body: { query?: string } }>('/stores/coupon/graphql', ({ body }) => {
    const [, key = '""', page = '0'] =
      /customerKey:\s*("(?:[^"\\]|\\.)*").*?after:\s*"(\d+)"/s.exec(body.query ?? '') ?? [];
    const customer = customerById(JSON.parse(key).slice(1));
    const coupons = customer?.membership ? memberCoupons() : [];
    const edges = coupons
      .slice(Number(page) * 10, Number(page) * 10 + 10)
      .map((promoHeader) => ({ node: { promoHeader } }));
    return { data: { customer: { customerKey: JSON.parse(key), couponAllocation: { edges } } } };
  });

  // Always all of them: there are no pages.
  app.get<{ Querystring: { eventStoreIds?: string } }>('/events/locator-api/v1/events', ({ query }) => {
    const store = storeById(query.eventStoreIds ?? '');
    const events = store ? eventsAt(store) : [];
    return { content: events.map(({ genre: _, ...event }) => ({ ...event, storeId: store?.id })) };
  });
}

const locationRecord = (store: Store) => ({
  store_num: Number(store.id),
  store_name: store.name,
  address2: store.address,
  city: store.city,
  state: store.state,
  zip_code: store.zip,
  phone: store.phone,
  hours: store.hours,
  bopis_eligible: store.handsOutOrders,
});

const detailsRecord = (store?: Store) =>
  store && !store.isNew
    ? {
        id: store.id,
        name: store.name,
        address1: store.address,
        city: store.city,
        state: store.state,
        zip: store.zip,
        phone: store.phone,
        location: [store.longitude, store.latitude],
        hours: store.hours,
        cafeInd: String(store.hasCafe),
        holidayHours: store.holidayHours,
        events: { edges: eventsAt(store).slice(0, 1).map(eventEdge) },
      }
    : null;

const eventEdge = ({ eventId, name, date, time24, eans, genre }: StoreEvent) => ({
  node: {
    id: eventId,
    name,
    description: name,
    eventDate: date,
    eventTime: time24,
    eans,
    eventGenres: [{ description: genre }],
  },
});
