/*
 * Checks which spellings of a name and place share one postal key, and which differences have to
 * keep two keys apart. Each case changes a few fields of one home address and compares both keys.
 */
import { postalKey } from './postalKey';

const home = {
  firstName: 'Ada',
  lastName: 'Reader',
  address1: '12 Garden Street',
  address2: 'Apt. 3B',
  city: 'Hoboken',
  state: 'NJ',
  postalCode: '07030',
};

// "12 GARDEN ST." with "APARTMENT 3b" and the home address both come down to "12 garden st 3b".
test.each([
  ['in capitals, and shortened', { address1: '12 GARDEN ST.', address2: 'APARTMENT 3b', city: 'HOBOKEN ' }, true],
  ['with a mere number for the flat', { address2: '#3B' }, true],
  ['in one line', { address1: '12 Garden St, Apt 3B', address2: undefined }, true],
  ['with a longer postal code', { postalCode: '07030-1234' }, true],
  ['another flat', { address2: 'Apt 3C' }, false],
  ['another house', { address1: '21 Garden Street' }, false],
  ['a road of that name', { address1: '12 Garden Road' }, false],
  ['somebody else there', { firstName: 'Grace' }, false],
  ['another town', { postalCode: '07031' }, false],
])('an address %s', (_, changed, isSame) => {
  expect(postalKey({ ...home, ...changed }) === postalKey(home)).toBe(isSame);
});
