import type { AddressRecord } from './addressCalls';

/** What is written in several ways, or left out. */
const abbreviations: Record<string, string> = {
  apartment: '',
  apt: '',
  avenue: 'ave',
  boulevard: 'blvd',
  circle: 'cir',
  court: 'ct',
  drive: 'dr',
  east: 'e',
  floor: 'fl',
  highway: 'hwy',
  lane: 'ln',
  north: 'n',
  parkway: 'pkwy',
  place: 'pl',
  road: 'rd',
  saint: 'st',
  south: 's',
  square: 'sq',
  street: 'st',
  suite: 'ste',
  terrace: 'ter',
  unit: '',
  west: 'w',
};

/** "12 Garden Street", "Apt. 3B" and "12 GARDEN ST #3B" are one place. */
const wordsOf = (...lines: (string | undefined)[]) =>
  lines
    .join(' ')
    .toLowerCase()
    .replace(/[.']/g, '')
    .split(/[\s,#]+/)
    .map((word) => abbreviations[word] ?? word)
    .filter(Boolean)
    .join(' ');

/** To whom and where the post brings a parcel, however the services spell that. */
export const postalKey = ({ firstName, lastName, address1, address2, city, state, postalCode = '' }: AddressRecord) =>
  [
    wordsOf(firstName, lastName),
    wordsOf(address1, address2),
    wordsOf(city),
    wordsOf(state),
    // Four more digits name the side of the street.
    String(postalCode)
      .trim()
      .replace(/^(\d{5})-?\d{4}$/, '$1'),
  ].join('\n');
