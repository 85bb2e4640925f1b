import { useEffect } from 'react';
import type { Awaiter } from '#/core/gateway/awaiter';
import { useApi } from '#/core/holders/api';
import { createHolder } from '#/core/holders/createHolder';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import { validateHomeDetails } from '#/core/validation/validators';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, goBack } from '#/navigation/service';
import { fetchHomeDetails, type HomeDetails, normalizeHomeDetailsResponseData } from './homePage';
import { keepHomePage, lastHomePage } from './lastHomePage';
import type { HomeCardContent } from './slots';

type HomeContextValue = {
  /** The cards of the home page; null until the gateway has answered once. How a load stands, the status "home" tells. */
  homeDetails: HomeDetails | null;
  /** The cards of the last start. They stand until the gateway has answered. */
  lastResults: HomeCardContent[];
  getHomeDetails(): Promise<void>;
  /** Whether the hidden debug tab shows. */
  debugMode: boolean;
  setDebugMode(debugMode: boolean): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    home: HomeContextValue;
  }
}

export const { Provider: HomeContextProvider, useHolder: useHomeContext } = createHolder(
  'home',
  (set, get) => ({
    homeDetails: null,
    lastResults: [],

    async getHomeDetails() {
      const { fetching, success, failed, reset } = useApi.getState();
      fetching('home');
      try {
        const reply = await fetchHomeDetails(() => awaiterOf(get()));
        if (reply.status === CANCELLED_INSTANCE_STATUS_CODE) {
          // The customer has changed meanwhile. What is there suits the next one as well.
          reset('home');
          if (!get().homeDetails) await get().getHomeDetails();
          return;
        }
        const { response } = reply.data ?? {};
        if (!response?.success || !response.homePageDetails) {
          set({ homeDetails: { failed: true, results: [] } });
          failed('home', reply.error?.response?.message);
          return;
        }
        if (!validateHomeDetails(reply).success) {
          if (isHomeOpen()) goBack();
          return;
        }
        const homeDetails = normalizeHomeDetailsResponseData(reply.data ?? {});
        set({ homeDetails });
        keepHomePage(homeDetails.results);
        success('home');
      } catch {
        failed('home', 'Get home data failed');
      }
    },

    debugMode: false,
    setDebugMode: (debugMode) => set({ debugMode }),
  }),
  { outlastsCustomer: true, useEffects: useLastHomePage },
);

function awaiterOf({ homeDetails, lastResults }: HomeContextValue): Awaiter {
  if (!isHomeOpen()) return 'nobody';
  return (homeDetails?.results ?? lastResults).length > 0 ? 'page' : 'customer';
}

function useLastHomePage() {
  useEffect(() => {
    lastHomePage().then((lastResults) => useHomeContext.setState({ lastResults }));
  }, []);
}

/** Whether the customer looks at the home page, and not at a screen over it or in another tab. */
export const isHomeOpen = () => ['', Routes.HOME__MAIN].includes(getCurrentRoute());
