let formatter: Intl.NumberFormat | undefined;

/** US dollars: "$1,234.50". What is no number counts as nothing. */
export function formatMoney(amount?: number | string) {
  formatter ??= new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });
  return formatter.format(Number(amount) || 0);
}
