/*
 * Keeps what the first run has to remember: the books a guest picks, the steps already passed with
 * the screen that waits for sign-in, and whether push permission has come up. Screens dispatch the
 * actions made here, and the next-step logic reads the steps back to decide where to go. The three
 * reducers share no state, but they also answer actions from elsewhere, such as a new session, a
 * redirect or the start of the app.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { REDUX_APP_START } from '#/core/store/requestStatus';
import { ONBOARDING_PUSH_PERMISSIONS_REQUESTED } from '#/customer/pushPermissions';
import { USER_SESSION_ESTABLISHED } from '#/customer/session/sessionActions';
import type { LoggedInPayload } from '#/customer/session/sessionPayloads';
import { CLEAR_POST_LOGIN_REDIRECT_ROUTE, SET_ROUTE_TO_REDIRECT_POST_LOGIN } from '#/navigation/postLoginRedirect';
import type { Destination } from '#/navigation/routes';

declare module '#/core/store/rootState' {
  // Merging into UserState gives user.onboarding its type; the reducer itself still has to be
  // mounted under that key.
  interface UserState {
    onboarding: ReturnType<typeof onboardingReducer>;
  }
}

const USER_ONBOARDING_ADD_BOOK = 'USER__ONBOARDING_ADD_READ_BOOK';
const USER_ONBOARDING_DELETE_BOOK = 'USER__ONBOARDING_DELETE_READ_BOOK';
const USER_ONBOARDING_RESET_BOOKS = 'USER__ONBOARDING_RESET_READ_BOOKS';
const ONBOARDING_MOVED_PAST_READ_BOOK_SELECTION = 'ONBOARDING__MOVED_PAST_READ_BOOK_SELECTION';
const ONBOARDING_MOVED_PAST_REGISTER_LOGIN = 'ONBOARDING__PAST_REGISTER_LOGIN';

export const addOnboardingBookAction = createAction<string>(USER_ONBOARDING_ADD_BOOK);
export const removeOnboardingBookAction = createAction<string>(USER_ONBOARDING_DELETE_BOOK);
/** @public */ export const resetOnboardingBookAction = createAction(USER_ONBOARDING_RESET_BOOKS);
export const onboardingMovedPastBookSelectionAction = createAction(ONBOARDING_MOVED_PAST_READ_BOOK_SELECTION);
export const onboardingMovedPastRegisterLoginAction = createAction(ONBOARDING_MOVED_PAST_REGISTER_LOGIN);

/** When a book joined a list and last changed there, in milliseconds since 1970, by its EAN. */
type ReadingList = Record<string, { dateAdded: number; changeDate: number }>;
type ReadingLists = Record<'read' | 'reading' | 'wantToRead', ReadingList>;

const noBooks: ReadingLists = { read: {}, reading: {}, wantToRead: {} };

const bookLists = makeReducer(noBooks, {
  [USER_ONBOARDING_ADD_BOOK](lists, ean: string) {
    // One reading of the clock serves both fields, so a new entry starts with equal dates. Adding
    // an EAN again replaces its entry and both dates instead of making a duplicate.
    const now = Date.now();
    return { ...lists, read: { ...lists.read, [ean]: { dateAdded: now, changeDate: now } } };
  },
  [USER_ONBOARDING_DELETE_BOOK](lists, ean: string) {
    // The rest pattern copies the list without this EAN; if the EAN is not there, the copy has the
    // same entries.
    const { [ean]: _, ...read } = lists.read;
    return { ...lists, read };
  },
  [USER_ONBOARDING_RESET_BOOKS]: () => noBooks,
  // Without nodeJs the same object comes back, so the guest's picks stay.
  [USER_SESSION_ESTABLISHED]: (lists, { nodeJs }: LoggedInPayload) => (nodeJs ? noBooks : lists),
});

type Steps = { readBookSelection: boolean; loginRegister: boolean; routeState: Destination | null };

const noSteps: Steps = { readBookSelection: false, loginRegister: false, routeState: null };
/**
 * Both flags stay as they are, so neither a used redirect nor a new start of the app makes a
 * passed step count as open again.
 */
const withoutRoute = (steps: Steps): Steps => ({ ...steps, routeState: null });

const steps = makeReducer(noSteps, {
  [ONBOARDING_MOVED_PAST_READ_BOOK_SELECTION]: (state) => ({ ...state, readBookSelection: true }),
  [ONBOARDING_MOVED_PAST_REGISTER_LOGIN]: (state) => ({ ...state, loginRegister: true }),
  [SET_ROUTE_TO_REDIRECT_POST_LOGIN]: (state, routeState: Destination) => ({ ...state, routeState }),
  [CLEAR_POST_LOGIN_REDIRECT_ROUTE]: withoutRoute,
  [REDUX_APP_START]: withoutRoute,
});

const push = makeReducer(
  { askedForPermission: false },
  { [ONBOARDING_PUSH_PERMISSIONS_REQUESTED]: () => ({ askedForPermission: true }) },
);

/** How far the customer has come in the first run of the app. */
export const onboardingReducer = combineReducers({ bookLists, steps, push });
