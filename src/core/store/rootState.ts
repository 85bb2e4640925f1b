/**
 * The central store, one key per slice. The owner of a slice adds its key beside its reducer:
 * `declare module '#/core/store/rootState' { interface RootState { shop: ShopState } }`.
 */
export interface RootState {
  atg: AtgState;
  listings: Listings;
  user: UserState;
}

// Slices whose parts belong to several features: each owner adds its part in the same way.

/** The requests to the commerce gateway and the session there. */
// biome-ignore lint/suspicious/noEmptyInterface: the parts' owners fill it
export interface AtgState {}

/** Lists of ids by area; the records stand in the areas' own slices. */
// biome-ignore lint/suspicious/noEmptyInterface: the parts' owners fill it
export interface Listings {}

/** The signed-in customer. */
// biome-ignore lint/suspicious/noEmptyInterface: the parts' owners fill it
export interface UserState {}
