import { createHolder } from '#/core/holders/createHolder';

declare module '#/core/holders/createHolder' {
  interface Holders {
    openPrice: { work: object[] };
  }
}

const { useHolder } = createHolder('openPrice', () => ({ work: [] }));

/** What the order costs is being changed or looked up: what stands on the screen may be about to change. */
export const useIsPriceOpen = () => useHolder(({ work }) => work.length > 0);

/** Everything goes through here after which the order may cost something else. */
export async function whilePriceIsOpen<Result>(work: Promise<Result>) {
  useHolder.setState((open) => ({ work: [...open.work, work] }));
  try {
    return await work;
  } finally {
    useHolder.setState((open) => ({ work: open.work.filter((one) => one !== work) }));
  }
}
