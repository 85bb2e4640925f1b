import { type PropsWithChildren, useEffect } from 'react';
import { create, type StateCreator } from 'zustand';
import { onCustomerLeaving } from '#/core/customer';

/** The shared state holders by name. A feature adds its own beside its holder: `declare module '#/core/holders/createHolder'`. */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface Holders {}

const readers = new Map<string, () => unknown>();
let areLinked = false;

/** Lets `accessorOf` find a holder. */
export const registerHolder = <Name extends keyof Holders>(name: Name, read: () => Holders[Name]) =>
  readers.set(name, read);

/** Opens the holders to code outside the screen tree. Until then their accessors give nothing. */
export function linkHolders() {
  areLinked = true;
}

/** Reads a holder from anywhere: its latest value, or undefined while the app is still deciding how to start. */
export function accessorOf<Name extends keyof Holders>(name: Name) {
  return () => (areLinked ? (readers.get(name)?.() as Holders[Name] | undefined) : undefined);
}

type HolderOptions = {
  /** Belongs to the device or the app. Everything else returns to its beginning when the customer leaves. */
  outlastsCustomer?: boolean;
  /** Runs while the provider is mounted. */
  useEffects?: () => void;
};

/**
 * Data that several screens share, together with the operations on it. Operations read the latest data through
 * `get()`. Unless said otherwise, the data goes with the customer.
 */
export function createHolder<Name extends keyof Holders & string>(
  name: Name,
  initialize: StateCreator<Holders[Name]>,
  { outlastsCustomer = false, useEffects = () => {} }: HolderOptions = {},
) {
  const useHolder = create<Holders[Name]>()(initialize);
  registerHolder(name, useHolder.getState);
  if (!outlastsCustomer) onCustomerLeaving(() => useHolder.setState(useHolder.getInitialState(), true));
  return { Provider: providerOf(useEffects), useHolder };
}

/** Shows its children, and runs the effects meanwhile. */
export function providerOf(useEffects = () => {}) {
  return ({ children }: PropsWithChildren) => (
    <>
      <Effects useEffects={useEffects} />
      {children}
    </>
  );
}

/** A component of its own, so that what a holder's effects watch redraws nothing else. */
function Effects({ useEffects }: { useEffects: () => void }) {
  useEffects();
  return null;
}

/** Innermost of the providers: from its first display on, code outside the screen tree reads the holders. */
export function ReduxLinkLayer({ children }: PropsWithChildren) {
  useEffect(linkHolders, []);
  return children;
}
