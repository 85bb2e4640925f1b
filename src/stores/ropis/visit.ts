import type { ContactDetails } from './contactDetails';

/** What the customer has done since the pickup sheet opened. All of it goes when the sheet closes. */
export type Visit = {
  page: 'reservation' | 'stores' | 'confirmation';
  isPayingLater: boolean;
  /** Absent until the customer has typed something. */
  contact?: ContactDetails;
  /** The store that has sold its last one meanwhile, by its id. */
  soldOutAt?: string;
  /** Why the last try to reserve came to nothing. */
  failure?: string;
};

export type ChangeVisit = (changed: Partial<Visit> | ((latest: Visit) => Partial<Visit>)) => void;

export const newVisit: Visit = { page: 'reservation', isPayingLater: false };
