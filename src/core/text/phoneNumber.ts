import { digitsIn } from './digits';

/** A number as stores and customers read it: "(212) 555-0100". One that has not ten digits gives nothing. */
export function formatStorePhoneNumber(number?: string | number | null) {
  const [, country, area, exchange, line] =
    /^(1(?=\d{10}$))?(\d{3})(\d{3})(\d{4})$/.exec(digitsIn(String(number ?? ''))) ?? [];
  return area ? `${country ? '+1 ' : ''}(${area}) ${exchange}-${line}` : '';
}

/** The address that calls a number. */
export const phoneAddress = (number: string) => `tel:${number.replace(/[-\s.()]/g, '')}`;

/** A complete number of the US without its signs, as contact cards have it: ten digits. Any other text stays as it is. */
export const plainPhoneNumber = (text: string) =>
  (!isForeign(text) && /^1?([2-9]\d{9})$/.exec(digitsIn(text))?.[1]) || text;

/** What a number becomes while it is typed, or when the phone fills it in with all its signs: up to ten digits. */
export function typedPhoneNumber(text: string) {
  const digits = digitsIn(text).replace(/^1(?=\d{10})/, '');
  // A foreign one stays whole, and is refused. Cut short, it would be somebody else's.
  return isForeign(text) ? digits : digits.slice(0, 10);
}

const isForeign = (text: string) => /\+(?!\s*1)/.test(text);
