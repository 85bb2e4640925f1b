import { create } from 'zustand';
import type { RouteName } from '#/navigation/routes';

/** How the app begins: what its launch, or its return to the foreground, came to. */
export type AppLaunchResult = {
  /** The screen that the decision is about. It opens nothing by itself. */
  routeName: RouteName;
  /** "Home" when the app begins with its tabs, else empty. */
  stackName: string;
};

type AppContextValue = {
  /** The device's public internet address, once it is known. */
  ipAddress?: string;
  appLaunchResult?: AppLaunchResult;
  /** True until it is known on which screen the app begins. */
  loading: boolean;
  setAppLaunchResult(appLaunchResult: AppLaunchResult): void;
  setLoading(loading: boolean): void;
};

export const useApp = create<AppContextValue>()((set) => ({
  loading: true,
  setAppLaunchResult: (appLaunchResult) => set({ appLaunchResult }),
  setLoading: (loading) => set({ loading }),
}));

/** The same for code outside the screen tree. */
export const getAppSingleton = useApp.getState;
