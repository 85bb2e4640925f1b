import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import type { ErrorEnvelope } from '#/core/validation/validateAPIResponse';
import { cardOf, type HomeCardContent, needed, type Slot } from './slots';

export type HomeDetails = {
  /** The gateway hasn't given a page. */
  failed: boolean;
  results: HomeCardContent[];
};

export type HomePageReply = ErrorEnvelope & {
  statusCode?: number;
  response?: { homePageDetails?: { MainContent?: Slot[] } };
};

export const GET_HOME_DETAILS = '/global/getZARerHomePageDetails';

export const fetchHomeDetails = (awaitedBy: AwaitedBy) =>
  atgApiRequest<HomePageReply>({ method: 'GET', endpoint: GET_HOME_DETAILS, awaitedBy });

/** Raises when a slot lacks what its card can't do without. */
export function normalizeHomeDetailsResponseData({ statusCode, response }: HomePageReply): HomeDetails {
  if (statusCode === 401) throw new Error('Unfortunately it appears that the last API call was unsuccessful');
  return {
    failed: false,
    results: needed(response?.homePageDetails?.MainContent).flatMap((slot) => cardOf(slot) ?? []),
  };
}
