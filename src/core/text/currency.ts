// Making one takes long on a phone.
let formatter: Intl.NumberFormat | undefined;

/** An amount as the phone's region writes it, without a currency sign: "1,234.50". Nothing when there is no amount. */
export function currencyFormatted(amount?: number | null) {
  if (amount === undefined) return '';
  formatter ??= new Intl.NumberFormat(undefined, { minimumFractionDigits: 2, maximumFractionDigits: 2 });
  return formatter.format(amount ?? 0);
}
