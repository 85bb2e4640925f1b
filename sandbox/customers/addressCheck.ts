/**
 * Imitates an address service with fixed rules that are tried in order, the first match deciding.
 * "Nowhere" in the street finds nothing, a street without a digit lacks its house number, and
 * "garden" is ambiguous; whatever is left counts as verified, with a tidied spelling if one is
 * due.
 */
type Place = { country: string; address1: string; address2: string; city: string; state: string; postalCode: string };

const NO_MATCH = {
  title: 'We could not find this address',
  description: 'Please check it. You can use it as entered, but your order may be delayed.',
  note: 'Orders that cannot be delivered are sent back to us.',
};

/** What the address service makes of an address. The street decides, so that every outcome can be had. */
export function checkAddress(typed: Place) {
  const { address1, city } = typed;
  if (/nowhere/i.test(address1)) return { verificationType: 'No matches', ...NO_MATCH };
  if (!/\d/.test(address1))
    return { verificationType: 'StreetPartial', prompt: 'Please add a house number.', suggestions: [] };
  if (/garden/i.test(address1)) {
    // Everything after "garden" is replaced and its typed capitals are kept: "12 Garden Lane"
    // gives "12 Garden Street" and "12 Garden Avenue".
    const spellings = ['Street', 'Avenue'].map((kind) => address1.replace(/(garden).*/i, `$1 ${kind}`));
    return { verificationType: 'Multiple', suggestions: spellings.map((address) => ({ ...typed, address1: address })) };
  }
  // Just the first letter of the city is tested: "new york" brings the suggestion "New York", but
  // "New york" passes as tidy.
  const isTidy = address1 === address1.trim() && /^[A-Z]/.test(city);
  const tidied = {
    ...typed,
    address1: address1.trim(),
    city: city.replace(/\b[a-z]/g, (letter) => letter.toUpperCase()),
  };
  return { verificationType: 'Verified', suggestions: isTidy ? [] : [tidied] };
}
