import type { ContactDetails } from './contactDetails';

/** What the customer has done since the pickup sheet opened. All of it goes when the sheet closes. */
export type Visit = {
  page: 'reservation' | 'stores' | 'confirmation';
  isPayingLater: boolean;
  /** Absent until the customer has typed something. */
  contact?: ContactDetails;
};

export type ChangeVisit = (changed: Partial<Visit> | ((latest: Visit) => Partial<Visit>)) => void;

export const newVisit: Visit = { page: 'reservation', isPayingLater: false };
