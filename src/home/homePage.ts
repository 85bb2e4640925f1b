/*
 * Asks the gateway for the home page and turns its reply into cards. fetchHomeDetails sends the
 * request; normalizeHomeDetailsResponseData takes a reply of the same type and passes the slots
 * under MainContent through cardOf, or raises when no page can be made of it.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { readList } from '#/core/http/records';
import type { ErrorEnvelope } from '#/core/validation/validateAPIResponse';
import { cardOf, type HomeCardContent, type Slot } from './slots';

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

/** Slots that lack what their cards can't do without are left out. Raises when nothing is left. */
export function normalizeHomeDetailsResponseData({ statusCode, response }: HomePageReply): HomeDetails {
  // Comes before the slots are read: a 401 without content would otherwise be reported as an empty
  // page.
  if (statusCode === 401) throw new Error('Unfortunately it appears that the last API call was unsuccessful');
  const results = readList(response?.homePageDetails?.MainContent, cardOf);
  if (results.length === 0) throw new Error('The home page has nothing to show');
  return { failed: false, results };
}
