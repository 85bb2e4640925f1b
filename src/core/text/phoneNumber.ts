/** A number as stores and customers read it: "(212) 555-0100". One that has not ten digits gives nothing. */
export function formatStorePhoneNumber(number?: string | number | null) {
  const digits = String(number ?? '').replace(/\D/g, '');
  const [, country, area, exchange, line] = /^(1(?=\d{10}$))?(\d{3})(\d{3})(\d{4})$/.exec(digits) ?? [];
  return area ? `${country ? '+1 ' : ''}(${area}) ${exchange}-${line}` : '';
}

/** The address that calls a number. */
export const phoneAddress = (number: string) => `tel:${number.replace(/[-\s.()]/g, '')}`;

/** What a number becomes while it is typed, or when the phone fills it in with all its signs: up to ten digits. */
export const typedPhoneNumber = (text: string) =>
  text
    .replace(/\D/g, '')
    .replace(/^1(?=\d{10})/, '')
    .slice(0, 10);
