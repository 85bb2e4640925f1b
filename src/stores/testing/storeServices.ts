import { axiosBopis, axiosStore } from '#/core/http/clients';
import { answerRequests } from '#/core/http/fakeBackend';

const record = (id: string) => ({ id, name: `Store ${id}`, location: [-73.9, 40.7], cafeInd: 'true' });

/** Lets the store gateway answer for every store that a query names, but those that it doesn't know. */
export const answerStores = (unknown: string[] = []) =>
  answerRequests(axiosStore, ({ body }) => {
    const { query } = body as { query: string };
    const ids = [...query.matchAll(/store\(id: (\d+)\)/g)].map(([, id = '']) => id);
    return { data: { data: Object.fromEntries(ids.map((id) => [id, unknown.includes(id) ? null : record(id)])) } };
  });

/** Lets the pickup service find these stores, in this order, whatever it is asked. */
export const locateStores = (ids: number[]) =>
  answerRequests(axiosBopis, ({ url }) =>
    url?.includes('user/locate')
      ? { data: { geo_key: 'here' } }
      : { data: { locations: ids.map((store_num) => ({ location: { store_num, store_name: `Row ${store_num}` } })) } },
  );
