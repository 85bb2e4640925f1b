/**
 * Deals products out to two rows in turns, after the featured one has been taken off if there is one. The last product
 * always closes the first row.
 */
export function splitIntoRows<Item>(items: readonly Item[], showFeatured: boolean) {
  const featured = showFeatured ? items.slice(0, 1) : [];
  const others = items.slice(featured.length);
  const isInFirstRow = (position: number) => position % 2 === 0 || position === others.length - 1;
  return {
    featured,
    rows: [
      others.filter((_, position) => isInFirstRow(position)),
      others.filter((_, position) => !isInFirstRow(position)),
    ],
  };
}
