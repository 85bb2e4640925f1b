/** A number as stores and customers read it: "(212) 555-0100". One that has not ten digits gives nothing. */
export function formatStorePhoneNumber(number?: string | number | null) {
  const digits = String(number ?? '').replace(/\D/g, '');
  const [, country, area, exchange, line] = /^(1(?=\d{10}$))?(\d{3})(\d{3})(\d{4})$/.exec(digits) ?? [];
  return area ? `${country ? '+1 ' : ''}(${area}) ${exchange}-${line}` : '';
}

/** The address that calls a number. */
export const phoneAddress = (number: string) => `tel:${number.replace(/[-\s.()]/g, '')}`;
