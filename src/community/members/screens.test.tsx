/*
 * Renders whole community pages against the real store, with the community's requests answered by
 * an in-memory client. A test makes a coming call fail with failNext, opens a page, and then
 * checks the screen, the store or the recorded calls. Store, customer and recorded calls are
 * shared by the tests, so each starts from the reset in beforeEach. Failures meant for the loading
 * must be set before open, those meant for a later step after it.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { linkHolders } from '#/core/holders/createHolder';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { store } from '#/shell/start/store';
import { calls, failNext } from '../client/inMemory/client';
import { myInterestCommunityIds, myYarnixProfileSelector } from '../me/selectors';
import { FollowersScreen } from './follows/FollowsScreens';
import { QaPosts } from './posts/QaPosts';
import { ProfileEditGenreInterests } from './profile/ProfileEditGenreInterests';
import { ProfileEditPenNameScreen } from './profile/ProfileEditPenNameScreen';
import { ProfileSettingsScreen } from './profile/ProfileSettingsScreen';
import { RecommendedUsersScreen } from './RecommendedUsersScreen';
import { getUserFollowersListSelector } from './selectors';

// Jest lifts these mocks above the imports, so the pages get the in-memory client, the same module
// from which calls and failNext are taken.
jest.mock('#/community/client/yarnixRequest', () => jest.requireActual('#/community/client/inMemory/client'));
jest.mock('#/catalog/productDetails', () => ({ getBooksDetails: jest.fn(async () => ({ ok: false })) }));
jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));

const { dispatch, getState } = store;

/**
 * Keeps the other fields of user and changes what tells a customer from a guest: the account
 * profile, loggedIn and pId.
 */
const signIn = (loggedIn: boolean) =>
  useCustomer.setState(({ user }) => ({
    atgProfile: loggedIn ? ({ firstName: 'Ada', lastName: 'Reader' } as never) : undefined,
    user: { ...user, loggedIn, pId: loggedIn ? 'me' : '' },
  }));

beforeEach(() => {
  linkHolders();
  dispatch({ type: '!reset' });
  signIn(true);
  // Empties the shared array in place, since an imported binding can't be assigned anew.
  calls.length = 0;
});

/**
 * Gives the page a store and a route without a navigator. The route name is the followers page for
 * every screen; the params are what differs.
 */
async function open(Screen: ComponentType, params: object = {}) {
  render(
    <Provider store={store}>
      <NavigationRouteContext value={{ key: 'it', name: Routes.PROFILE__FOLLOWERS, params }}>
        <Screen />
      </NavigationRouteContext>
    </Provider>,
  );
  // Lets the promises started by the first render settle, so that tests see the page after its
  // loading.
  await act(async () => {});
}

/**
 * The async act also waits for what the press sets off, so expectations can follow directly.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const isSpinning = () => screen.queryByLabelText('Loading, please wait') !== null;

const ann = { yarnix_member_uid: 'ann' };

// Each row holds the page's name, the screen, its route params, the call that is made to fail, and
// the sentence expected when it does.
describe.each([
  ['followers', FollowersScreen, ann, 'GET members/ann/followers', "The followers couldn't be loaded."],
  ['posts', QaPosts, ann, 'GET members/entities', "The posts couldn't be loaded."],
  ['agreeing readers', RecommendedUsersScreen, { answerId: 501 }, 'GET notes', "The readers couldn't be loaded."],
  ['a pen name', ProfileEditPenNameScreen, {}, 'GET me', "Your profile couldn't be loaded."],
  ['genres', ProfileEditGenreInterests, {}, 'GET communities', "The genres couldn't be loaded."],
])('the page of %s', (_, Screen, params, call, failure) => {
  test('says that the community is closed', async () => {
    // A cancelled call stands for a community that is closed, which gets its own sentence; a
    // refused one, in the next test, is an ordinary failure that can be retried.
    failNext('cancelled', call);
    await open(Screen, params);
    expect(screen.getByText("The reading community isn't open yet.")).toBeOnTheScreen();
    expect(isSpinning()).toBe(false);
  });

  test('says that it couldn’t be loaded, and tries again', async () => {
    failNext('refused', call);
    await open(Screen, params);
    expect(screen.getByText(failure)).toBeOnTheScreen();
    await press('Try again');
    expect(screen.queryByText(failure)).toBeNull();
    // Checks that the retry has ended as well, for the failure text would also be gone while it
    // was still loading.
    expect(isSpinning()).toBe(false);
  });
});

test('more followers that couldn’t be loaded can be asked for again', async () => {
  const followers = () => getUserFollowersListSelector(getState(), { uid: 'ann' });
  await open(FollowersScreen, ann);
  // Set after open, so the first page of followers loads and the failure meets the next request to
  // the same address.
  failNext('refused', 'GET members/ann/followers');
  // The event climbs from the text to the nearest parent that handles onEndReached, which spares
  // the test from finding the list itself.
  await act(async () => void fireEvent(screen.getByText('Reader 1'), 'endReached'));
  expect(screen.getByText("More followers couldn't be loaded.")).toBeOnTheScreen();
  await press('Try again');
  // Counted in the store, because a list may render just part of its rows.
  expect(followers()).toHaveLength(40);
  expect(screen.queryByText("More followers couldn't be loaded.")).toBeNull();
});

test('a guest who wants to follow somebody signs in, and comes back to this page', async () => {
  signIn(false);
  await open(FollowersScreen, ann);
  await press('Follow Reader 1');
  // Nothing may be sent for a guest. The calls were emptied before the test, so those of earlier
  // tests can't disturb this.
  expect(calls.some(({ name }) => name.startsWith('POST'))).toBe(false);
  // The route and its params are kept together; without the params the way back would not know
  // whose followers to show.
  expect(getState().user.onboarding.steps.routeState).toEqual({ route: Routes.PROFILE__FOLLOWERS, params: ann });
});

test('a refused pen name stays in its field, and a good one is saved', async () => {
  await open(ProfileEditPenNameScreen);
  const field = screen.getByLabelText('Pen Name');
  // The spaces are deliberate: they must survive a refusal in the field, yet be gone from the name
  // that is stored.
  fireEvent.changeText(field, ' Wren ');
  failNext('refused', 'POST me/preferences');
  await press('Save Changes');
  expect(screen.getByText('The community says no.')).toBeOnTheScreen();
  expect(field).toHaveDisplayValue(' Wren ');
  // The second attempt submits from the keyboard instead of the button, so both ways are covered.
  // The failure was spent on the first.
  await act(async () => void fireEvent(field, 'submitEditing'));
  // The bio is expected too, since saving a pen name sends it along and must not lose it.
  expect(myYarnixProfileSelector(getState())).toMatchObject({ name: 'Wren', bio: 'I read on trains.' });
});

test('genres that are no longer chosen are left', async () => {
  await open(ProfileEditGenreInterests);
  for (const name of ['Classics', 'Mystery & Crime', 'Young Readers', 'Science Fiction & Fantasy']) {
    fireEvent.press(screen.getByRole('checkbox', { name }));
  }
  await press('Save Changes');
  // Compares the whole list in order, so a genre that was wrongly kept or lost fails the test.
  expect(myInterestCommunityIds(getState())).toEqual([3, 12, 15]);
});

test('whom the community doesn’t know can only sign out', async () => {
  // Names no call, unlike the tests above.
  failNext('cancelled');
  await open(ProfileSettingsScreen);
  // Exactly one button means that there is neither a settings row to press nor a retry.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'Sign Out' })).toBeOnTheScreen();
});

test('settings that couldn’t be loaded can be asked for again', async () => {
  failNext('refused');
  await open(ProfileSettingsScreen);
  await press('Try again');
  // The Pen Name row belongs to the settings, so its presence shows that the retry brought the
  // profile.
  expect(screen.getByText('Pen Name')).toBeOnTheScreen();
});
