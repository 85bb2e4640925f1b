import { useEffect } from 'react';
import type { Awaiter } from '#/core/gateway/awaiter';
import { useApi } from '#/core/holders/api';
import { createHolder } from '#/core/holders/createHolder';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { CANCELLED_INSTANCE_STATUS_CODE, RequestStatus } from '#/core/store/requestStatus';
import { validateHomeDetails } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, goBack } from '#/navigation/service';
import { onConnectionChange } from '#/platform/reachability';
import { fetchHomeDetails, type HomeDetails, normalizeHomeDetailsResponseData } from './homePage';
import { keepHomePage, lastHomePage } from './lastHomePage';
import type { HomeCardContent } from './slots';

type HomeContextValue = {
  /** The cards of the home page; null until the gateway has answered once. How a load stands, the status "home" tells. */
  homeDetails: HomeDetails | null;
  /** The cards of the last start. They stand until the gateway has answered, be it with a refusal. */
  lastResults: HomeCardContent[];
  /** The gateway has answered and gives no home page: others may still be had. */
  isRefused: boolean;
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
    isRefused: false,

    async getHomeDetails() {
      const { fetching, success, failed, reset } = useApi.getState();
      fetching('home');
      try {
        // It raises when there is no session to ask in.
        const reply = await fetchHomeDetails(() => awaiterOf(get())).catch(getStandardFailureAPIResponse);
        if (reply.status === CANCELLED_INSTANCE_STATUS_CODE) {
          // The customer has changed meanwhile. What is there suits the next one as well.
          reset('home');
          if (!get().homeDetails) await get().getHomeDetails();
          return;
        }
        const { response } = reply.data ?? {};
        if (!response?.success || !response.homePageDetails) {
          const isRefused = reply.status !== 0 && useCustomer.getState().isAuthenticated;
          // What this start has shown stays.
          const results = get().homeDetails?.results ?? [];
          set({ isRefused, homeDetails: { failed: true, results }, ...(isRefused && { lastResults: [] }) });
          failed('home', reply.error?.response?.message);
          return;
        }
        if (!validateHomeDetails(reply).success) {
          // Nobody is led away from a page that stands.
          if (isHomeOpen() && shownCards(get()).length === 0) goBack();
          return;
        }
        const homeDetails = normalizeHomeDetailsResponseData(reply.data ?? {});
        set({ homeDetails, lastResults: [] });
        keepHomePage(homeDetails.results);
        success('home');
      } catch {
        set({ isRefused: true, lastResults: [] });
        failed('home', 'Get home data failed');
      }
    },

    debugMode: false,
    setDebugMode: (debugMode) => set({ debugMode }),
  }),
  { outlastsCustomer: true, useEffects: useHomePage },
);

export const shownCards = ({ homeDetails, lastResults }: HomeContextValue) =>
  lastResults.length > 0 ? lastResults : (homeDetails?.results ?? lastResults);

function awaiterOf(home: HomeContextValue): Awaiter {
  if (!isHomeOpen()) return 'nobody';
  return shownCards(home).length > 0 ? 'home' : 'customer';
}

function useHomePage() {
  useEffect(() => {
    lastHomePage().then((lastResults) => useHomeContext.setState({ lastResults }));
  }, []);

  const hasSession = useCustomer(({ isAuthenticated }) => isAuthenticated);
  useEffect(() => {
    if (hasSession) loadMissingPage();
  }, [hasSession]);
  useEffect(() => onConnectionChange((isConnected) => isConnected && loadMissingPage()), []);
}

/** For when there is a session or a network again. */
function loadMissingPage() {
  const { requestStatus } = useApi.getState().apiState.home;
  if (requestStatus === RequestStatus.FAILED) useHomeContext.getState().getHomeDetails();
}

/** Whether the customer looks at the home page, and not at a screen over it or in another tab. */
export const isHomeOpen = () => ['', Routes.HOME__MAIN].includes(getCurrentRoute());
