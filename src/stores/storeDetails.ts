/** A store as the app shows it. */
export type StoreDetails = { id: string; name: string };

/** Stands where no store has been chosen. */
export const emptyStore: StoreDetails = { id: '0', name: '' };
