import { config } from '#/core/config/config';
import { ravidedodApiRequest } from '../services';
import { isUnderWay, loadCafe, rememberVenues, useCafe } from '../useCafe';
import type { Id } from '../wire';
import { normalizeCurrentOrderResponseData, normalizeRecentOrderResponseData, type RawOrders } from './orderRecords';

/** Loads the customer's orders of all cafés. False when that fails; then those that are there stay. */
export async function fetchRecentOrdersAction() {
  if (isUnderWay(useCafe.getState().recentOrders)) return true;
  return (await loadRecentOrders()).status === 'loaded';
}

/** Loads the orders still to be handed over, and all others after them. True when there is one. @public */
export async function fetchCurrentOrdersAction() {
  if (isUnderWay(useCafe.getState().currentOrders)) return true;
  const { status, data } = await loadCurrentOrders();
  if (status !== 'loaded') return false;
  await loadRecentOrders();
  return Boolean(data?.length);
}

/** @public */ export const clearCafeCurrentOrders = () => useCafe.setState({ currentOrders: undefined });

export const loadCurrentOrders = () => loadCafe('currentOrders', getCurrentOrders);
export const loadRecentOrders = () => loadCafe('recentOrders', getRecentOrders);

/** Null when they can't be had. */
export async function getCurrentOrders() {
  const { ok, data } = await ravidedodApiRequest<RawOrders>({ method: 'GET', endpoint: '/users/v1/orders/current' });
  if (!ok) return null;
  const { orders, venues } = normalizeCurrentOrderResponseData(data);
  rememberVenues(venues);
  return orders;
}

/** Those of one café, or of all. */
async function getRecentOrders(venueId?: Id) {
  const { ok, data } = await ravidedodApiRequest<RawOrders>({
    method: 'GET',
    endpoint: '/users/v1/orders',
    params: { merchant_id: config.api.ravidedod.merchantId, venue_id: venueId },
  });
  if (!ok) return null;
  const { orders, venues } = normalizeRecentOrderResponseData(data);
  rememberVenues(venues);
  return orders;
}
