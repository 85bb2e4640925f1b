import { createHolder } from '#/core/holders/createHolder';

declare module '#/core/holders/createHolder' {
  interface Holders {
    openPrice: { work: object[]; isOutdated: boolean };
  }
}

const { useHolder } = createHolder('openPrice', () => ({ work: [], isOutdated: false }));

/**
 * What the order costs is being changed or looked up, or belongs to the order as it was before: what stands on the screen may be
 * about to change.
 */
export const useIsPriceOpen = () => useHolder(({ work, isOutdated }) => isOutdated || work.length > 0);

/** Everything goes through here after which the order may cost something else. */
export async function whilePriceIsOpen<Result>(work: Promise<Result>) {
  useHolder.setState((open) => ({ work: [...open.work, work] }));
  try {
    return await work;
  } finally {
    useHolder.setState((open) => ({ work: open.work.filter((one) => one !== work) }));
  }
}

/** The order isn't any more the one whose price is known, until the gateway tells the next price. */
export const outdatePrice = () => useHolder.setState({ isOutdated: true });
export const takeNewPrice = () => useHolder.setState({ isOutdated: false });
