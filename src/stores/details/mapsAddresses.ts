import type { StoreDetails } from '#/stores/storeDetails';

/** An address as maps take it for a search. */
const queryOf = ({ address, city, state, zip }: StoreDetails) =>
  encodeURIComponent(`${address}, ${city}, ${state} ${zip}`).replaceAll('%2C', ',');

export const googleMapsAddress = (store: StoreDetails) => `https://www.google.com/maps?q=${queryOf(store)}`;

export const appleMapsAddress = (store: StoreDetails) => `maps://?q=${queryOf(store)}`;
