import type { StoreApi } from 'zustand';

/** A part of the stores' holder: its data and the operations on it, with what they need of other parts. */
export type Part<Value, Others = unknown> = (
  set: StoreApi<Value & Others>['setState'],
  get: () => Value & Others,
) => Value;
