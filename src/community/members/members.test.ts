/*
 * Tests loading and changing community data against the real store, with the in-memory client in
 * place of the network. The tests dispatch actions, then look at the results they return, the
 * requests recorded in calls, or what the store holds afterwards. failNext makes the next request
 * go wrong in a named way: 'refused', 'cancelled' or 'lost'. Store and calls are shared by all
 * tests, so they are emptied before each one.
 */
import { forgetCustomer } from '#/core/customer';
import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import { calls, failNext } from '../client/inMemory/client';
import { SET_MY_USER_PROFILE } from '../me/myProfileReducer';
import { fetchMyRelationsAction } from '../me/myRelations';
import {
  myAgreedAnswerIdsSelector,
  myFollowedAnswersIdSelector,
  myFollowedQuestionsIdsSelector,
  myFollowedUserIdsSelector,
  myLikedCommentsIdsSelector,
} from '../me/selectors';
import {
  toggleAgreeToAnswerAction,
  toggleAnswerNotificationAction,
  toggleFollowUserAction,
  toggleLikeCommentAction,
  toggleQuestionNotificationsAction,
} from '../me/toggles';
import { normalizeMyProfileData } from '../records/member';
import { fetchMemberForAnswerAction, membersForAnswerSelector } from './agreeingMembers';
import { fetchMoreUserFollowersAction, fetchUserFollowersAction, fetchUserFollowingAction } from './follows/follows';
import { fetchMemberAction, fetchMembersAction, fetchProfileAction } from './members';
import { fetchMoreUserPostAction, fetchUserPostsAction } from './posts/posts';
import { editPreferencesAction } from './preferences';
import { getUserFollowersListSelector, getUserFollowingListSelector, memberNameSelector } from './selectors';
import { SET_USERS_FAVORITE_CATEGORIES } from './usersSlice';

jest.mock('#/community/client/yarnixRequest', () => jest.requireActual('#/community/client/inMemory/client'));
// Book details can't be had from the catalogue here; every request for them fails.
jest.mock('#/catalog/productDetails', () => ({ getBooksDetails: jest.fn(async () => ({ ok: false })) }));

const { dispatch, getState } = store;
const asked = (name: string) => calls.filter((call) => call.name === name);

beforeEach(() => {
  // This resets the store, not the latestPages map in follows. A promise kept there from an
  // earlier test is replaced by the next load of the same list.
  dispatch({ type: '!reset' });
  calls.length = 0;
  useCustomer.setState(({ user }) => ({ atgProfile: {} as never, user: { ...user, loggedIn: true, pId: 'me' } }));
});

test('followers come page by page until a page is empty, and whom a member follows is another list', async () => {
  expect(await dispatch(fetchUserFollowersAction('ann'))).toBe('loaded');
  // Five more loads lead to three requests, from 20, 40 and 45. The last brings an empty page,
  // after which two loads ask for nothing.
  for (let page = 0; page < 5; page++) await dispatch(fetchMoreUserFollowersAction('ann'));
  expect(asked('GET members/ann/followers').map(({ params }) => params)).toEqual(
    [0, 20, 40, 45].map((from) => ({ from, limit: 20 })),
  );
  expect(getUserFollowersListSelector(getState(), { uid: 'ann' })).toHaveLength(45);
  expect(memberNameSelector(getState(), { uid: 'reader45' })).toBe('Reader 45');
  await dispatch(fetchUserFollowingAction('ann'));
  expect(getUserFollowingListSelector(getState(), { uid: 'ann' })).toEqual(['cara']);
});

test.each([
  ['the first', fetchUserFollowersAction],
  ['the next', fetchMoreUserFollowersAction],
])('who wants a list anew while %s page is on its way waits for that', async (_, load) => {
  // This page has to be in before the next one can be asked for; it is the first of the two calls
  // counted below.
  await dispatch(fetchUserFollowersAction('ann'));
  // Neither is awaited before the other starts, so the second finds a page on its way and gets its
  // promise.
  const both = [dispatch(load('ann')), dispatch(fetchUserFollowersAction('ann'))];
  expect(await Promise.all(both)).toEqual(['loaded', 'loaded']);
  expect(calls).toHaveLength(2);
});

test('a closed community stays closed, a refusal is a failure and may be tried again', async () => {
  failNext('refused');
  expect(await dispatch(fetchUserFollowersAction('ann'))).toBe('failed');
  failNext('cancelled');
  expect(await dispatch(fetchUserFollowersAction('ann'))).toBe('closed');
  // Nothing is set to fail this time, and calls stays at two: the answer comes from the promise of
  // the call before.
  expect(await dispatch(fetchUserFollowersAction('ann'))).toBe('closed');
  expect(calls).toHaveLength(2);
});

test.each([
  ['a reader', toggleFollowUserAction, 'cara', myFollowedUserIdsSelector],
  ['a question', toggleQuestionNotificationsAction, '41', myFollowedQuestionsIdsSelector],
  ['an answer', toggleAnswerNotificationAction, '501', myFollowedAnswersIdSelector],
  ['a comment', toggleLikeCommentAction, '901', myLikedCommentsIdsSelector],
  ['a recommendation', toggleAgreeToAnswerAction, 503, myAgreedAnswerIdsSelector],
])('%s is followed, liked or agreed with, and no longer, as the community has it', async (_, toggle, id, heldIds) => {
  // Each press gives a pair: the message for the customer, undefined if there is none, and whether
  // the id is held afterwards. The presses build on each other, so their order matters.
  const press = async () => [await dispatch(toggle(id)), heldIds(getState()).includes(id as never)];
  // A lost reply still counts as done: the id is held, without a message.
  failNext('lost');
  expect(await press()).toEqual([undefined, true]);
  failNext('refused');
  expect(await press()).toEqual(['The community says no.', true]);
  expect(await press()).toEqual([undefined, false]);
  failNext('cancelled');
  expect(await press()).toEqual(["The reading community isn't open yet.", false]);
  expect(await press()).toEqual([undefined, true]);
  failNext('lost');
  expect(await press()).toEqual([undefined, false]);
});

const myProfile = () => getState().user.profile;

describe('what the customer tells of themselves', () => {
  // The profile is given no bio, so the one expected after the first save comes from the
  // community.
  beforeEach(() =>
    dispatch({ type: SET_MY_USER_PROFILE, payload: normalizeMyProfileData({ uid: 'me', name: 'Robin' }) }),
  );

  test('is saved, also when the reply gets lost', async () => {
    expect(await dispatch(editPreferencesAction({ name: 'Wren' }))).toMatchObject({ kind: 'done' });
    expect(myProfile()).toMatchObject({ name: 'Wren', bio: 'I read on trains.' });
    failNext('lost');
    expect(await dispatch(editPreferencesAction({ description: '' }))).toMatchObject({ kind: 'done' });
    // An emptied description shows as a bio of one space.
    expect(myProfile()).toMatchObject({ name: 'Wren', bio: ' ' });
  });

  test('stays as it was when it is refused, or while another change is on its way', async () => {
    failNext('refused');
    expect(await dispatch(editPreferencesAction({ name: 'Nobody' }))).toMatchObject({ kind: 'refused' });
    // Not awaited yet, so the next change meets one that is under way and is refused without
    // failNext.
    const first = dispatch(editPreferencesAction({ name: 'Robin' }));
    expect(await dispatch(editPreferencesAction({ name: 'Too soon' }))).toMatchObject({ kind: 'refused' });
    await first;
    expect(myProfile()?.name).toBe('Robin');
  });
});

test('a photo that shows only after its owner has left isn’t given to the next customer', async () => {
  jest.useFakeTimers();
  const saving = dispatch(editPreferencesAction({ name: 'Robin', image: 'Base64' }));
  // A save that had settled within this second would be 'done'; 'dropped' shows it was still going
  // when the customer left.
  await jest.advanceTimersByTimeAsync(1000);
  forgetCustomer();
  dispatch({ type: SET_MY_USER_PROFILE, payload: normalizeMyProfileData({ uid: 'ann', name: 'Ann' }) });
  await jest.runAllTimersAsync();
  expect(await saving).toEqual({ kind: 'dropped' });
  expect(myProfile()).toMatchObject({ uid: 'ann', name: 'Ann' });
  jest.useRealTimers();
});

test('a member’s posts come with all that their cards show', async () => {
  expect(await dispatch(fetchUserPostsAction({ uid: 'ann' }))).toBe('loaded');
  const { communities, listings, _legacybooks } = getState();
  // The list is kept under uid and sort; without a sort in the call it is 'recent'.
  const posts = listings.communityLists.userPostsList['ann-recent']?.ids ?? [];
  expect(posts.map(({ type, referenceId }) => `${type} ${referenceId}`)).toEqual([
    'questions 41',
    'answers 503',
    'agreedanswers 501',
    'agreedanswers 502',
  ]);
  expect(communities.questions[39]?.title).toContain('train');
  for (const { product } of Object.values(communities.answers))
    expect(_legacybooks.booksList[product?.ean ?? '']).toBeDefined();
});

test('posts are paged by their sort, which the community calls otherwise', async () => {
  const posts = { uid: 'dev', sort: 'mostanswered' };
  // The third load sends nothing. The pages brought 10 posts and then 1, and the short one ended
  // the list at 11.
  for (const load of [fetchUserPostsAction, fetchMoreUserPostAction, fetchMoreUserPostAction])
    await dispatch(load(posts));
  // communityId is undefined, which toEqual treats like a missing property.
  const query = { uid: 'dev', sort: 'popular', limit: 10, communityId: undefined };
  expect(asked('GET members/entities').map(({ params }) => params)).toEqual([
    { ...query, from: 0 },
    { ...query, from: 10 },
  ]);
  expect(getState().listings.communityLists.userPostsList['dev-mostanswered']?.ids).toHaveLength(11);
});

test('who agrees with an answer is listed once all of them are known', async () => {
  const agreeing = () => membersForAnswerSelector(getState(), { answerId: 501 }).map(({ name }) => name);
  expect(await dispatch(fetchMemberForAnswerAction(501))).toBe('loaded');
  expect(agreeing()).toEqual(['Cara Lindqvist', 'Dev', 'Ann of the Attic']);
  // Nobody agrees with this answer, which makes a loaded, empty list and not a failure.
  expect(await dispatch(fetchMemberForAnswerAction(503))).toBe('loaded');
  expect(membersForAnswerSelector(getState(), { answerId: 503 })).toEqual([]);
  failNext('cancelled');
  expect(await dispatch(fetchMemberForAnswerAction(501))).toBe('closed');
});

test('a member’s records join what is known of them already', async () => {
  dispatch({ type: SET_USERS_FAVORITE_CATEGORIES, payload: { uid: 'ann', community: { favoriteCategories: ['7'] } } });
  // Holds a duplicate and an unknown uid; neither leaves an entry of its own in users.
  await dispatch(fetchMembersAction(['ann', 'ben', 'ann', 'nobody']));
  await dispatch(fetchMemberAction('ben'));
  await dispatch(fetchProfileAction('cara'));
  expect(getState().users).toMatchObject({
    ann: { profile: { name: 'Ann of the Attic', followerCount: 45 }, community: { favoriteCategories: ['7'] } },
    ben: { profile: { name: 'Ben', bio: '' } },
    cara: { profile: { name: 'Cara Lindqvist' } },
  });
  expect(Object.keys(getState().users)).toEqual(['ann', 'ben', 'cara']);
  expect(myProfile()).toBeNull();
});

test('at the start, only who has a session in the community is asked about', async () => {
  const state = getState();
  // Called by hand instead of dispatched, so that the second call can be given a state of its own.
  await fetchMyRelationsAction()(dispatch, getState, undefined);
  expect(calls).toHaveLength(0);
  // Copied level by level, since the store's own state mustn't be changed from outside.
  const inSession = { ...state, yarnix: { ...state.yarnix, session: { ...state.yarnix.session, active: true } } };
  await fetchMyRelationsAction()(dispatch, () => inSession, undefined);
  expect(myFollowedUserIdsSelector(getState())).toEqual(['ben']);
});
