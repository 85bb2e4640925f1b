/**
 * The central store, one key per slice. The owner of a slice adds its key beside its reducer:
 * `declare module '#/core/store/rootState' { interface RootState { pdp: PdpState } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices' owners fill it
export interface RootState {}
