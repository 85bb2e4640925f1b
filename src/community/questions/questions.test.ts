/*
 * Runs the community's actions against the real store, with an in-memory client in place of the
 * network. The tests follow categories, feeds, books, questions, answers and comments through
 * loading, changing and failing. Each dispatches actions, then reads selectors or state, and often
 * the recorded calls as well, to show that nothing was sent twice or without need. Failures are
 * arranged with failNext before the action that is to meet them. The order within a test matters,
 * since later steps build on what earlier ones have stored.
 */
import { forgetCustomer } from '#/core/customer';
import { linkHolders } from '#/core/holders/createHolder';
import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import { fetchFavoriteCommunitiesAction, followCommunityAction } from '../categories/favorites';
import { fetchCommunityInterestsAction } from '../categories/interests';
import { updateMyFavoriteCommunitiesAction } from '../categories/updateFavorites';
import { calls, failNext } from '../client/inMemory/client';
import { SET_MY_USER_PROFILE } from '../me/myProfileReducer';
import { setMyFavoriteCommunitiesAction } from '../me/myRelations';
import { isBusyMyInterestCommunities, myAgreedAnswerIdsSelector, myInterestCommunityIds } from '../me/selectors';
import { postAnswerAction } from './answers/answer';
import { deleteCommentAction, editCommentAction, postCommentAction } from './answers/comments';
import { askRecommendationAction } from './asking/ask';
import { setQuestionAction } from './communitiesSlice';
import { deleteAnswerAction, deleteQuestionAction } from './deletions';
import {
  fetchCategoryQaFeedAction,
  fetchFeedQuestionMore,
  fetchFeedQuestionsAction,
  fetchMoreCateogryQuestionsActions,
} from './feeds/feeds';
import {
  fetchAnswersForQuestionAction,
  fetchCommentAction,
  fetchMoreAnswersForQuestionAction,
  fetchQuestionsByIdsAction,
} from './loaders';
import {
  commentListSelector,
  communityCategoryFeedApiStatusSelector,
  questionAnswersFeedApiStatusSelector,
  questionsListCategorySelector,
  questionsListFilterSelector,
  questionTitleSelector,
  recentAnswersSelector,
} from './selectors';

// Jest lifts this above the imports, so the store gets the in-memory client from the start. It is
// the same module from which calls and failNext are imported, so the tests see the requests that
// the actions make.
jest.mock('#/community/client/yarnixRequest', () => jest.requireActual('#/community/client/inMemory/client'));
// Loading the home content does nothing here, so it adds no requests to those that the tests
// count.
jest.mock('#/community/discovery/feed', () => ({ fetchHomeContentAction: () => async () => {} }));

const { dispatch, getState } = store;
/**
 * Picks the recorded calls by method and path, such as 'POST answers'.
 */
const asked = (name: string) => calls.filter((call) => call.name === name);

beforeAll(linkHolders);

beforeEach(() => {
  // The store is shared by all tests, so it is emptied first; the profile has to come after that,
  // or it would be lost again.
  dispatch({ type: '!reset' });
  dispatch({ type: SET_MY_USER_PROFILE, payload: { uid: 'me', name: 'Robin' } });
  // Empties the recorded calls in place, because the client goes on writing to this same array.
  calls.length = 0;
  // Signs the customer in with the same id as the profile above. Tests about guests undo this for
  // themselves.
  useCustomer.setState(({ user }) => ({ atgProfile: {} as never, user: { ...user, loggedIn: true, pId: 'me' } }));
});

describe('a category', () => {
  test('is loaded with all others, once', async () => {
    // Dispatched twice, yet one call is expected below: the second finds the categories already
    // loaded.
    for (const _ of ['first', 'again']) await dispatch(fetchCommunityInterestsAction());
    expect(getState().communities.interests[3]?.name).toBe('Mystery & Crime');
    expect(calls).toHaveLength(1);
  });

  test('is joined and left, also by an id that is a text, and when the reply gets lost', async () => {
    await dispatch(fetchFavoriteCommunitiesAction());
    expect(myInterestCommunityIds(getState())).toEqual([7]);
    // The same action joins and leaves. Category 7 is a favourite at this point, so the text '7'
    // has to match the number 7 for it to be left.
    expect(await dispatch(followCommunityAction('7'))).toBeUndefined();
    expect(myInterestCommunityIds(getState())).toEqual([]);
    // With 'lost' the change is made but its reply doesn't come. The action still ends without a
    // problem, and the store shows the category as joined.
    failNext('lost');
    expect(await dispatch(followCommunityAction(7))).toBeUndefined();
    expect(myInterestCommunityIds(getState())).toEqual([7]);
    // A refusal comes back as a text for the customer, and the favourites stay as they were.
    failNext('refused');
    expect(await dispatch(followCommunityAction(7))).toBe('The community says no.');
    expect(myInterestCommunityIds(getState())).toEqual([7]);
  });

  test('is joined by nobody but members', async () => {
    // A guest's press opens the sign-in modal and sends nothing.
    useCustomer.setState(({ user }) => ({ user: { ...user, loggedIn: false } }));
    await dispatch(followCommunityAction(7));
    expect(calls).toEqual([]);
    expect(getState().widgets.activeGlobalModal).toBe('guestUser');
  });

  test('is joined with others; a refusal leaves those chosen before', async () => {
    // Put into the store alone, not sent to the community. That is why 12 is missing from the last
    // result, while 7, which the community already had, is in it.
    dispatch(setMyFavoriteCommunitiesAction([12]));
    failNext('refused');
    expect(await dispatch(updateMyFavoriteCommunitiesAction([3, 15]))).toBe('The community says no.');
    expect([calls.length, myInterestCommunityIds(getState())]).toEqual([1, [12]]);
    // A cancelled request must not leave the favourites marked as busy, or the next attempt could
    // be held up.
    failNext('cancelled');
    await dispatch(updateMyFavoriteCommunitiesAction([3, 15]));
    expect(isBusyMyInterestCommunities(getState())).toBe(false);
    expect(await dispatch(updateMyFavoriteCommunitiesAction([3, 15]))).toBeUndefined();
    expect(myInterestCommunityIds(getState())).toEqual([3, 7, 15]);
  });
});

describe('a feed', () => {
  // Fixed as constants, so that the texts fit the types of sort and filter.
  const feed = { categoryId: 3, sort: 'recent', filter: 'my_communities' } as const;
  const listed = () => questionsListCategorySelector(getState(), feed).map((question) => question?.id);
  const status = () => communityCategoryFeedApiStatusSelector(getState(), { id: 3 });

  test('comes page by page until a page isn’t full, with the latest answers', async () => {
    // Asking for more before there is a first page does nothing; the calls counted below begin
    // with the one from 0.
    expect(await dispatch(fetchMoreCateogryQuestionsActions(3, 'recent', 'my_communities'))).toBeUndefined();
    await dispatch(fetchCategoryQaFeedAction(3, 'recent', 'my_communities'));
    // The second page brings 2 questions where 10 would be full, so the list is at its end and the
    // third press sends nothing.
    for (const _ of ['second', 'none'])
      await dispatch(fetchMoreCateogryQuestionsActions(3, 'recent', 'my_communities'));
    // The arrays must also be equally long, so this proves that there was no third request. The
    // null uid stands for everybody's questions.
    expect(calls.map(({ params }) => params)).toMatchObject([{ from: 0, uid: null }, { from: 10 }]);
    expect(listed()).toHaveLength(12);
    // The outer call makes a selector, which is then given the state and the question.
    const answers = recentAnswersSelector()(getState(), { questionId: 41 });
    expect(answers.map(({ product }) => product?.name)).toContain('The Moonstone');
  });

  test('keeps what it has when a load fails, and tells a failure from a closed community', async () => {
    await dispatch(fetchCategoryQaFeedAction(3, 'recent', 'my_communities'));
    // A failed reload returns 'failed' and sets the status, but the 10 questions of the first load
    // stay listed.
    failNext('refused');
    expect(await dispatch(fetchCategoryQaFeedAction(3, 'recent', 'my_communities'))).toBe('failed');
    expect([status(), listed().length]).toEqual(['failed', 10]);
    // A cancelled request returns 'closed'. The status stays at 'fetching', since the loader
    // writes only failure and success after the request.
    failNext('cancelled');
    expect(await dispatch(fetchCategoryQaFeedAction(3, 'recent', 'my_communities'))).toBe('closed');
    expect([status(), listed().length]).toEqual(['fetching', 10]);
  });

  test('of the customer’s own questions asks for theirs', async () => {
    // The filter 'my_post' sends the uid of the profile set before each test.
    await dispatch(fetchCategoryQaFeedAction(3, 'recent', 'my_post'));
    expect(calls[0]?.params).toMatchObject({ uid: 'me' });
  });

  test('of all categories goes on to its end', async () => {
    await dispatch(fetchFeedQuestionMore());
    expect(calls).toHaveLength(0);
    await dispatch(fetchFeedQuestionsAction());
    // As in a category: the second page starts at 10 and isn't full, so the last press makes no
    // request.
    for (const _ of ['second', 'none']) await dispatch(fetchFeedQuestionMore());
    expect(calls.map(({ params }) => params)).toMatchObject([{ from: 0 }, { from: 10 }]);
    expect(questionsListFilterSelector(getState()).map((question) => question?.title)).toContain(
      'Where do I begin with science fiction?',
    );
  });
});

test('the books of a question are listed once each, under the first answer that recommends them', async () => {
  await dispatch(fetchAnswersForQuestionAction(41, 'mostanswered'));
  // The next page starts at 3, where the first one ended. It comes back empty, which ends the
  // list, so the last press sends nothing.
  for (const _ of ['empty', 'none']) await dispatch(fetchMoreAnswersForQuestionAction(41));
  // The sort 'mostanswered' has become 'popular' on its way out.
  expect(calls.map(({ params }) => params)).toMatchObject([{ from: 0, sort: 'popular' }, { from: 3 }]);
  const { listings, _legacybooks } = getState();
  expect(listings.bookLists.bookEANList['question-41']).toMatchObject({ skip: 3, canLoadMore: false });
  // The book leads to answer 501, the first that recommends it.
  expect(_legacybooks.bookToAnswer[41]).toMatchObject({ 9780000120601: 501 });
  // For the books of a question a cancelled request does end as 'failed', other than in a
  // category's feed.
  failNext('cancelled');
  await dispatch(fetchAnswersForQuestionAction(41));
  expect(questionAnswersFeedApiStatusSelector(getState(), { id: 41 })).toBe('failed');
});

test('what the community tells of one customer never reaches the next', async () => {
  // Not awaited on purpose: the customer is forgotten while the request is still under way, and
  // its late reply must not reach the store.
  const late = dispatch(fetchFavoriteCommunitiesAction());
  forgetCustomer();
  await late;
  expect(myInterestCommunityIds(getState())).toEqual([]);
});

describe('a question', () => {
  // Loads the customer's own questions in category 12 and gives their titles in the order of the
  // list.
  const mine = async () => {
    await dispatch(fetchCategoryQaFeedAction(12, 'recent', 'my_post'));
    const feed = { categoryId: 12, sort: 'recent', filter: 'my_post' } as const;
    return questionsListCategorySelector(getState(), feed).map((question) => question?.title);
  };

  test('is asked, once also when the reply gets lost, and deleted', async () => {
    expect(await dispatch(askRecommendationAction(12, 'Robots with a heart?'))).toBeUndefined();
    // The question arrives though its reply doesn't. The action reports no problem, and the list
    // below shows each question once, the newest first.
    failNext('lost');
    expect(await dispatch(askRecommendationAction(12, 'And without?'))).toBeUndefined();
    expect(await mine()).toEqual(['And without?', 'Robots with a heart?']);
    // Asking a question also marks that the customer was asked for permission to send
    // notifications.
    expect(getState().user.onboarding.push.askedForPermission).toBe(true);

    // The newest question stands first, so this is the id of 'And without?'.
    const id = questionsListCategorySelector(getState(), { categoryId: 12, sort: 'recent', filter: 'my_post' })[0]?.id;
    expect(await dispatch(deleteQuestionAction(id ?? ''))).toBeUndefined();
    expect(await mine()).toEqual(['Robots with a heart?']);
  });

  test.each([
    ['refused', 'POST questions', 'The community says no.'],
    ['cancelled', 'POST questions', "The reading community isn't open yet."],
    ['refused', 'GET me', "The community didn't answer, so your question isn't posted yet. Please try again."],
    ['cancelled', 'GET me', "The reading community isn't open yet."],
  ] as const)('isn’t posted when it is %s at %s', async (fault, call, reason) => {
    // Drops the profile set before each test, so that asking has to fetch it first. Without this,
    // 'GET me' would not be called and couldn't fail.
    dispatch({ type: '!reset' });
    failNext(fault, call);
    expect(await dispatch(askRecommendationAction(12, 'Why?'))).toBe(reason);
    // The arranged failure is used up by the first attempt. The same text can be sent again, so a
    // known failure doesn't block the next press.
    expect(await dispatch(askRecommendationAction(12, 'Why?'))).toBeUndefined();
  });

  test('stays when nobody knows whether it has been deleted', async () => {
    await dispatch(fetchQuestionsByIdsAction([38]));
    // The deletion gets no answer, and the look at whether the question is still there is refused
    // as well. As the outcome is unknown, the question is kept in the store.
    failNext('lostCall', 'DELETE questions/38');
    failNext('refused', 'GET questions');
    expect(await dispatch(deleteQuestionAction(38))).toMatch(/^We got no answer/);
    expect(getState().communities.questions[38]).toBeDefined();
  });

  test('keeps what a shorter record of it doesn’t tell', async () => {
    await dispatch(fetchQuestionsByIdsAction([41]));
    // The new record has only a title. It must be laid over the old one rather than replace it, or
    // the creator would be gone.
    dispatch(setQuestionAction({ questionId: 41, question: { title: 'Which one?' } }));
    expect(getState().communities.questions[41]).toMatchObject({ title: 'Which one?', creator: { uid: 'ann' } });
  });
});

describe('an answer', () => {
  const [hound, moonstone, frankenstein] = ['9780000120403', '9780000120601', '9780000140500'] as const;

  // Only books that the customer has found can be recommended.
  beforeEach(async () => {
    // Question 39 is the one to be answered; the answers to 41 and 38 bring the books that can be
    // recommended.
    await dispatch(fetchQuestionsByIdsAction([39]));
    for (const id of [41, 38]) await dispatch(fetchAnswersForQuestionAction(id));
    // Forgets the calls made while preparing, so that each test counts only its own.
    calls.length = 0;
  });

  test('recommends a book, and joins the answers', async () => {
    const result = await dispatch(postAnswerAction(39, frankenstein));
    expect(result).toEqual({ answerId: expect.any(Number) });
    // The result holds either an answer's id or a problem. The check is there for the types; the
    // expectation above has already shown that the id exists.
    const answerId = 'answerId' in result ? result.answerId : '';
    expect(getState().communities.answers[answerId]).toMatchObject({ title: 'Frankenstein', agreedCount: 0 });
    expect(questionTitleSelector(getState(), { answerId })).toContain('train');
    // The new answer is counted and goes before the older 503.
    expect(getState().communities.questions[39]).toMatchObject({ answerCount: 2, recentAnswerIds: [answerId, 503] });

    expect(await dispatch(deleteAnswerAction(answerId))).toBeUndefined();
    expect(getState().communities.answers[answerId]).toBeUndefined();
  });

  test('that was given before becomes an agreement with it', async () => {
    // Answer 501 already recommends this book for question 41. No second answer is made; the
    // customer agrees with the first instead.
    expect(await dispatch(postAnswerAction(41, moonstone))).toEqual({ answerId: 501, _convertedToAgree: true });
    expect(myAgreedAnswerIdsSelector(getState())).toEqual([501]);
    expect(getState().communities.answers[501]?.recentAgreedMembers).toHaveLength(4);
  });

  test('whose reply gets lost is found, and not given twice', async () => {
    // The answer was stored but its reply is lost. The action has to find it by looking, since a
    // second POST would give it twice.
    failNext('lost');
    expect(await dispatch(postAnswerAction(40, hound))).toHaveProperty('answerId');
    expect(asked('POST answers')).toHaveLength(1);
  });

  test('that is refused changes nothing, and a book that nobody has found isn’t sent', async () => {
    failNext('refused');
    expect(await dispatch(postAnswerAction(39, hound))).toEqual({ problem: 'The community says no.' });
    // A book that isn't among those loaded gives neither an id nor a problem. The count below
    // stays at 1, which is the refused call.
    expect(await dispatch(postAnswerAction(39, 'unknown'))).toEqual({});
    expect(asked('POST answers')).toHaveLength(1);
  });
});

/**
 * Gives the state of the store with the session marked as active, as posting and editing comments
 * require one. The store itself isn't changed.
 */
const inSession = () => {
  const { yarnix, ...state } = getState();
  return { ...state, yarnix: { ...yarnix, session: { ...yarnix.session, active: true } } };
};
/**
 * Calls the inner function of the action by hand, because dispatch would hand it the store's own
 * getState, without an active session.
 */
const say = (parentId: number | undefined, text: string) =>
  postCommentAction(501, parentId, text)(dispatch, inSession, undefined);

test('a comment is made, answered, changed and taken back, but only in a session', async () => {
  // Agreements are kept among the comments too, marked by isAgreedNote, and are left out here.
  const comments = () =>
    Object.values(commentListSelector(getState(), { answerId: 501 })).filter(({ isAgreedNote }) => !isAgreedNote);
  const replies = () => comments()[0]?.childNotes?.map(({ text }) => text);

  await dispatch(fetchCommentAction(501));
  failNext('refused');
  // The second load is refused, and the comments of the first must still be there.
  await dispatch(fetchCommentAction(501));
  expect(replies()).toEqual(['So does everybody.']);
  // Sent through the plain store, where no session is active: both actions answer with a reason
  // and nothing is posted.
  for (const change of [postCommentAction, editCommentAction])
    expect(await dispatch(change(501, undefined, 'Unheard'))).toBe("The reading community isn't open yet.");
  expect(calls.filter(({ name }) => name.startsWith('POST'))).toEqual([]);

  expect(await say(undefined, 'Who was it?')).toBeUndefined();
  // Here the request itself gets lost, so the comment was never made and the customer is told that
  // nothing has changed. With 'lost' further down only the reply is missing, and the comment
  // counts as made.
  failNext('lostCall');
  expect(await say(undefined, 'Who was it?')).toContain('nothing has changed');
  failNext('lost');
  expect(await say(901, 'Me, too.')).toBeUndefined();
  // 'Who was it?' stands here once in spite of two attempts, and the first comment counts 2
  // replies, the second of them the one whose reply got lost.
  expect(comments().map(({ text, childCount }) => [text, childCount])).toEqual([
    ['The butler reads Robinson Crusoe. I adore him.', 2],
    ['Who was it?', 0],
  ]);

  // Taken by place: the customer's comment is the second in the list, and their reply the second
  // under the first comment.
  const mine = comments()[1]?.id ?? '';
  const reply = comments()[0]?.childNotes?.[1]?.id ?? '';
  await editCommentAction(mine, undefined, 'Who did it?')(dispatch, inSession, undefined);
  // A reply is changed together with the id of its comment, 901, so that it is found among that
  // comment's replies.
  await editCommentAction(reply, 901, 'Me too!')(dispatch, inSession, undefined);
  expect([comments()[1]?.text, replies()]).toEqual(['Who did it?', ['So does everybody.', 'Me too!']]);

  // The third argument names the comment to which the reply belongs; a comment of its own goes
  // without it.
  await dispatch(deleteCommentAction(reply, 501, 901));
  await dispatch(deleteCommentAction(mine, 501));
  expect([comments().length, replies()]).toEqual([1, ['So does everybody.']]);
});

test.each([
  [
    'question',
    () => dispatch(askRecommendationAction(12, 'Once or twice?')),
    'POST questions',
    'GET questions/qf-question-feed',
  ],
  ['answer', () => dispatch(postAnswerAction(38, '9780000120601')), 'POST answers', 'GET answers'],
  ['comment', () => say(undefined, 'Once is enough.'), 'POST notes', 'GET notes'],
])(
  'a new %s of which nobody knows whether it has arrived isn’t sent again by the next press',
  async (_, post, call, look) => {
    // Makes known both the book that is recommended and answer 501, on which the comment is made.
    await dispatch(fetchAnswersForQuestionAction(41));
    // The post arrives but its reply is lost, and the look that would find it is refused. Nobody
    // can then tell whether it was made.
    failNext('lost', call);
    failNext('refused', look);
    await post();
    // The second press must not send it again, or the community would have it twice; a single POST
    // is expected.
    await post();
    expect(asked(call)).toHaveLength(1);
  },
);
