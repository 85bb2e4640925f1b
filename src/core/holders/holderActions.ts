import type { ActionFunction } from '#/core/store/actions';

/** Lets whoever has the central store's `dispatch` run the operations of a holder: each action is a call to one of them. */
export const actionsOf =
  <Holder>(holder: { getState(): Holder }) =>
  <Given extends unknown[], Result>(operationOf: (state: Holder) => (...given: Given) => Result) =>
  (...given: Given): ActionFunction<Result> =>
  () =>
    operationOf(holder.getState())(...given);
