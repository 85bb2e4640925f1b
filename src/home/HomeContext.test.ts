/*
 * Runs the real `getHomeDetails` on prepared answers and checks the status it leaves, the cards
 * that remain and whether it leads back. The holders are shared by all the tests here, so each
 * puts in the cards it starts from before it calls.
 */
import { useApi } from '#/core/holders/api';
import type { ApiResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { getCurrentRoute, goBack } from '#/navigation/service';
import { shownCards, useHomeContext } from './HomeContext';
import { fetchHomeDetails, type HomePageReply } from './homePage';

jest.mock('#/navigation/service');
// The call alone is replaced. Normalizing stays real, which is how the raw `page` turns into
// `fresh`.
jest.mock('./homePage', () => ({ ...jest.requireActual('./homePage'), fetchHomeDetails: jest.fn() }));

const page = { success: true, homePageDetails: { MainContent: [{ type: 'HomePageOneColumnRecentlyViewedApp' }] } };
/**
 * The name tells these cards from those of `fresh`, which are of the same type.
 */
const held = { failed: false, results: [{ type: 'TypeThirteen' as const, name: 'Held' }] };
const failed = { ...held, failed: true };
const fresh = { failed: false, results: [{ type: 'TypeThirteen' }] };
/**
 * Spread beside a successful `response`, it gets past the check for a page and is stopped by the
 * validation.
 */
const refusal = { formExceptions: [{ errorCode: 'QF1', localizedMessage: 'No' }] };

const reply = (data: HomePageReply | null, status = 200): ApiResponse<HomePageReply> => ({
  ok: status === 200,
  status,
  data,
  headers: {},
});

// Both refusals keep the held cards but set their `failed` flag. The page for nobody ends in the
// `catch`, which marks the status and leaves `homeDetails` as it was. The cancelled call resets
// the status and doesn't ask again, because a page is held.
test.each<[string, ApiResponse<HomePageReply>, string | null, object]>([
  ['a page', reply({ response: page }), 'success', fresh],
  ['a refusal', reply({ response: { success: false } }, 500), 'failed', failed],
  ['no reply', reply(null, 0), 'failed', failed],
  ['a page for nobody', reply({ response: page, statusCode: 401 }), 'failed', held],
  ['a page with an error', reply({ response: page, ...refusal }), 'fetching', held],
  ['a call that ended with the customer’s visit', reply(null, -999), null, held],
])('%s', async (_, answer, status, details) => {
  useHomeContext.setState({ homeDetails: held });
  jest.mocked(fetchHomeDetails).mockResolvedValue(answer);
  await useHomeContext.getState().getHomeDetails();
  expect(useApi.getState().apiState.home.requestStatus).toBe(status);
  expect(useHomeContext.getState().homeDetails).toEqual(details);
});

// The last start's cards are dropped when the status isn't 0 and the customer is authenticated. So
// 500 with a session clears them, while 0, or 401 without a session, doesn't.
test.each([
  ['goes with a refusal', reply(null, 500), true, []],
  ['stays while nobody answers', reply(null, 0), true, held.results],
  ['stays while there is no session', reply(null, 401), false, held.results],
])('the page of the last start %s', async (_, answer, isAuthenticated, shown) => {
  useCustomer.setState({ isAuthenticated });
  // Without `homeDetails`, any card that shows afterwards must come from `lastResults`.
  useHomeContext.setState({ homeDetails: null, lastResults: held.results });
  jest.mocked(fetchHomeDetails).mockResolvedValue(answer);
  await useHomeContext.getState().getHomeDetails();
  expect(shownCards(useHomeContext.getState())).toEqual(shown);
});

test.each([
  ['Home_Main', 1],
  ['Cart_Checkout', 0],
])('a page with an error leads back from %s %i times', async (route, times) => {
  // Calls add up on the mock, so a count left from the row before would spoil the expected 0.
  jest.mocked(goBack).mockClear();
  // With even one card to show, `goBack` wouldn't be called on any route; both sources have to be
  // empty.
  useHomeContext.setState({ homeDetails: null, lastResults: [] });
  jest.mocked(getCurrentRoute).mockReturnValue(route);
  jest.mocked(fetchHomeDetails).mockResolvedValue(reply({ response: page, ...refusal }));
  await useHomeContext.getState().getHomeDetails();
  expect(goBack).toHaveBeenCalledTimes(times);
});
