// Making one takes long on a phone.
let formatter: Intl.NumberFormat | undefined;

/** An amount in dollars, without their sign: "1,234.50". Nothing when there is no amount. */
export function currencyFormatted(amount?: number | null) {
  if (amount === undefined) return '';
  // The shop has one currency and writes it in one way, wherever the phone is from.
  formatter ??= new Intl.NumberFormat('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
  return formatter.format(amount ?? 0);
}

/** The same with the sign: "$1,234.50". What is no number counts as nothing. */
export const formatMoney = (amount?: number | string) => `$${currencyFormatted(Number(amount) || 0)}`;
