/*
 * Holds the app's screens back until the launch is decided, then mounts them inside the shared
 * state holders. The loading flag in useApp is the gate: it begins as true, and while it is true
 * neither holders nor screens exist. Once it is false, SharedHolders nests the providers around
 * four siblings, so push handling, screens, modals and late news all see the same holders.
 */
import { type ComponentType, createElement, type PropsWithChildren, type ReactNode } from 'react';
import { AuthProvider } from '#/auth/AuthContext';
import { BiometricsContextProvider } from '#/auth/BiometricsContext';
import { CartContextProvider } from '#/cart/CartContext';
import { SaveForLaterContextProvider } from '#/cart/savedForLater/SaveForLaterContext';
import { ShopContextProvider } from '#/checkout/ShopContext';
import { ApiProvider } from '#/core/holders/api';
import { ReduxLinkLayer } from '#/core/holders/createHolder';
import { FormContextProvider } from '#/core/holders/forms';
import { GuestInfoContextProvider } from '#/customer/GuestInfoContext';
import { HomeContextProvider } from '#/home/HomeContext';
import { WishListContextProvider } from '#/library/wishlists/WishListContext';
import { MembershipContextProvider } from '#/membership/MembershipContext';
import { KeptMemberProvider } from '#/membership/member';
import { LateNews } from '#/navigation/LateNews';
import { OrderProvider } from '#/orders/OrderContext';
import { BrowseContextProvider } from '#/search/BrowseContext';
import { RecentSearchContextProvider } from '#/search/RecentSearchContext';
import { SearchContextProvider } from '#/search/SearchContext';
import { MockAdapterContextProvider } from '#/shell/debug/MockAdapterContext';
import { GlobalModalHandler } from '#/shell/modals/GlobalModalHandler';
import { BopisContextProvider } from '#/stores/BopisContext';
import { StoresContextProvider } from '#/stores/StoresContext';
import { useApp } from './AppContext';
import type { ApplicationState } from './applicationState';
import { PushHandler } from './PushHandler';
import { RootContainer } from './RootContainer';
import { useAppLaunch } from './useAppLaunch';

/** Decides how the app begins, then shows its screens. */
export function ApplicationInner({ resolved }: { resolved: Promise<ApplicationState> }) {
  // Has to stand before the early return, as a hook and because the launch must be worked out
  // while nothing is shown yet. It runs outside SharedHolders, so it can't read the contexts that
  // those provide.
  useAppLaunch(resolved);
  const isLoading = useApp(({ loading }) => loading);
  // If loading became true again later, this would unmount all holders, and whatever they keep in
  // component state would be lost.
  if (isLoading) return null;
  return (
    <SharedHolders>
      <PushHandler />
      <RootContainer />
      <GlobalModalHandler />
      <LateNews />
    </SharedHolders>
  );
}

/** The shared state holders, outermost first. Each may build on those before it. */
const providers = (): ComponentType<PropsWithChildren>[] => [
  ApiProvider,
  MockAdapterContextProvider,
  RecentSearchContextProvider,
  FormContextProvider,
  BiometricsContextProvider,
  AuthProvider,
  GuestInfoContextProvider,
  StoresContextProvider,
  CartContextProvider,
  ShopContextProvider,
  WishListContextProvider,
  OrderProvider,
  BrowseContextProvider,
  HomeContextProvider,
  MembershipContextProvider,
  KeptMemberProvider,
  SearchContextProvider,
  SaveForLaterContextProvider,
  BopisContextProvider,
  ReduxLinkLayer,
];

/**
 * Works from the inside out: ReduxLinkLayer is wrapped around the children first,
 * BopisContextProvider around that, and ApiProvider last, which makes it the outermost. The cart's
 * holder thus stands inside those for sign-in and stores and can read them, but not the reverse.
 * The list is built anew at each render, yet its entries are the same imported components, so
 * React keeps their state; a component defined inside the list would be mounted afresh each time.
 */
const SharedHolders = ({ children }: PropsWithChildren) =>
  providers().reduceRight<ReactNode>((content, Provider) => createElement(Provider, null, content), children);
