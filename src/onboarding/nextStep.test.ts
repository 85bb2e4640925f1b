/*
 * Checks where the onboarding leads next, using the real store and a mocked navigation service.
 * Each test starts with a wanted screen stored, dispatches the steps already taken and then the
 * action under test. What counts is which navigation function was called and whether the stored
 * screen was used up or kept.
 */
import { setMyFavoriteCommunitiesAction } from '#/community/me/myRelations';
import { setRouteToRedirectPostLoginAction } from '#/navigation/postLoginRedirect';
import { Routes } from '#/navigation/routes';
import { enterApp, navigate, openDestination, popToTop } from '#/navigation/service';
import { AppTrackingTransparency } from '#/platform/tracking';
import { AuthorizationStatus } from '#/platform/trackingStatus';
import { store } from '#/shell/start/store';
import { navigateToNextOnboardingStepOrToHomeAction } from './nextStep';
import { onboardingMovedPastBookSelectionAction, onboardingMovedPastRegisterLoginAction } from './onboardingState';

// Replaces the whole service, so no navigation container is needed and calls can be counted.
jest.mock('#/navigation/service', () => ({
  closeSignIn: jest.fn(),
  enterApp: jest.fn(),
  navigate: jest.fn(),
  openDestination: jest.fn(),
  popToTop: jest.fn(),
}));
const status = jest.spyOn(AppTrackingTransparency, 'authorizationStatus');

const wishlists = { route: Routes.WISHLIST__MY_LISTS, params: { fromHomeScreen: true } };
/**
 * Two likes are too few and three are enough: likes(2) sends a and b.
 */
const likes = (count: number) => setMyFavoriteCommunitiesAction(['a', 'b', 'c'].slice(0, count));
const hasPassedBooks = onboardingMovedPastBookSelectionAction();
const hasSignedIn = onboardingMovedPastRegisterLoginAction();

/**
 * A function, so that each call reads the store as it is at that moment.
 */
const storedRoute = () => store.getState().user.onboarding.steps.routeState;

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks forgets their calls but not their results. Without this line, the
  // undetermined status of the last test could leak into another.
  status.mockResolvedValue(AuthorizationStatus.Unavailable);
  store.dispatch({ type: '!reset' });
  // Comes after the reset, which would otherwise take the stored screen away again.
  store.dispatch(setRouteToRedirectPostLoginAction(wishlists));
});

test('the screen that a guest asked for opens once every step is taken', async () => {
  for (const step of [likes(3), hasPassedBooks, hasSignedIn]) store.dispatch(step);
  await store.dispatch(navigateToNextOnboardingStepOrToHomeAction());
  expect(popToTop).toHaveBeenCalled();
  expect(openDestination).toHaveBeenCalledWith(wishlists);
  // Once opened, the screen is forgotten, so it can't open a second time.
  expect(storedRoute()).toBeNull();
});

// The first three rows each lack one step. The last has them all, but its flag asks for home,
// which wins over the stored screen.
test.each([
  ['too few interests', [likes(2), hasPassedBooks, hasSignedIn], false],
  ['no favorite books', [likes(3), hasSignedIn], false],
  ['no account', [likes(3), hasPassedBooks], false],
  ['a wish to go home', [likes(3), hasPassedBooks, hasSignedIn], true],
])('%s leads home and keeps that screen waiting', async (_, steps, goHome) => {
  for (const step of steps) store.dispatch(step);
  await store.dispatch(navigateToNextOnboardingStepOrToHomeAction(undefined, goHome));
  expect(enterApp).toHaveBeenCalled();
  expect(openDestination).not.toHaveBeenCalled();
  expect(storedRoute()).toEqual(wishlists);
});

// All steps are taken here too, so the undetermined status alone keeps the stored screen waiting.
test('an iPhone asks about tracking before that screen opens', async () => {
  for (const step of [likes(3), hasPassedBooks, hasSignedIn]) store.dispatch(step);
  status.mockResolvedValue(AuthorizationStatus.NotDetermined);
  await store.dispatch(navigateToNextOnboardingStepOrToHomeAction());
  expect(navigate).toHaveBeenCalledWith(Routes.ONBOARDING__APP_TRACKING_TRANSPARENCY, undefined);
  expect(enterApp).toHaveBeenCalled();
  expect(storedRoute()).toEqual(wishlists);
});
