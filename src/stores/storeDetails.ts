/** A store as the app shows it. A search for pickup stores gives fewer fields. */
export type StoreDetails = {
  id: string;
  name: string;
  address?: string;
  city?: string;
  state?: string;
  zip?: string;
  phone?: string;
  latitude?: number;
  longitude?: number;
  /** Entries joined by commas. */
  hours?: string;
  hasCafe?: boolean;
  upcomingStoreEventId?: string;
  /** Entries joined by "|". */
  holidayHours?: string | null;
};

/** Stands where no store has been chosen. */
export const initialBopisStore: StoreDetails = {
  id: '0',
  name: '',
  address: '',
  city: '',
  state: '',
  zip: '',
  phone: '',
  latitude: -1,
  longitude: -1,
  hours: '',
  hasCafe: false,
  upcomingStoreEventId: '',
  holidayHours: '',
};

export const isStoreChosen = (store?: StoreDetails) => Boolean(store?.id && store.id !== initialBopisStore.id);
