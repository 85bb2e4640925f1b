import type { BookModel } from '#/catalog/bookModel';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import type { RawCollection } from './collection';

/** What shall change in a list of books. A book that comes in brings what is known of it; null takes it out. */
export type CollectionChanges = {
  name?: string;
  public?: boolean;
  books?: Record<string, Partial<BookModel> | null>;
};

const endpointOf = (id: string) => `/v1/collections/${encodeURIComponent(id)}`;

/** Those of another member of the reading community, or the customer's own. */
export const getCollections = (yarnixUserId?: string) =>
  nodeJsApiRequest<RawCollection[]>({ method: 'GET', endpoint: '/v1/collections', params: { yarnixUserId } });

export const createCollection = (name: string) =>
  nodeJsApiRequest<RawCollection>({ method: 'PUT', endpoint: '/v1/collections', data: { name } });

export const updateCollection = (id: string, changes: CollectionChanges) =>
  nodeJsApiRequest<RawCollection>({ method: 'POST', endpoint: endpointOf(id), data: changes });

export const deleteCollection = (id: string) => nodeJsApiRequest({ method: 'DELETE', endpoint: endpointOf(id) });
