import type { FastifyInstance } from 'fastify';
import { type Store, storeById, storesFor, storesNear } from './stores';

type Locate = { params?: { geo_key?: string; search_term?: string } };

/** Finds stores: the pickup service, its suggestions, and the gateway that tells about single stores. */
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
    const found = storesFor(query.term ?? '').slice(0, Number(query.limit ?? 8));
    const places = new Map(found.map(({ city, state, zip }) => [`${city}, ${state}`, zip]));
    return {
      results: {
        store: found.map(({ id, name }) => ({ term: name, id: Number(id) })),
        location: [...places].map(([term, zip]) => ({ term, data: { zip } })),
      },
    };
  });

  // The query asks for any number of stores, each under a name of its own: "store7: store(id: 7) { … }".
  app.post<{ Body: { query?: string } }>('/stores/store-event/graphql', ({ body }) => {
    const asked = [...(body.query ?? '').matchAll(/(\w+)\s*:\s*store\s*\(\s*id\s*:\s*(\d+)\s*\)/g)];
    return { data: Object.fromEntries(asked.map(([, alias, id = '']) => [alias, detailsRecord(storeById(id))])) };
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
  store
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
        events: { edges: [] },
      }
    : null;
