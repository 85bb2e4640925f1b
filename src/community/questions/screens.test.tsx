/*
 * Renders the community's question screens against the app's store and an in-memory client, then
 * checks what the customer sees and which requests go out. `open` mounts a screen inside `Opened`,
 * which takes the navigator's place; the tests then press buttons by name and read the screen,
 * `calls`, `params` or `moveOn`. The store, the mocks and `calls` are shared by all the tests, so
 * the `beforeEach` has to bring them back to a known state. A failure has to be planned with
 * `failNext` before the step that sends the request.
 */
import { NavigationContext, NavigationRouteContext, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { Provider } from 'react-redux';
import { linkHolders } from '#/core/holders/createHolder';
import { useCustomer } from '#/customer/customer';
import { activeGlobalModalSelector } from '#/navigation/globalModals';
import { Routes } from '#/navigation/routes';
import { goBack } from '#/navigation/service';
import { backButton } from '#/platform/backButton';
import { store } from '#/shell/start/store';
import { UserIconList } from '../avatars/UserIconList';
import { fetchCommunityInterestsAction } from '../categories/interests';
import { calls, failNext } from '../client/inMemory/client';
import { SET_MY_USER_PROFILE } from '../me/myProfileReducer';
import { AnswerRecommendationScreen } from './answers/AnswerRecommendationScreen';
import { AskRecommendationScreen } from './asking/AskRecommendationScreen';
import { QuestionsListCategories } from './feeds/QuestionsListCategories';

// Jest lifts this above the imports, so the screens send their requests through the same in-memory
// module from which `calls` and `failNext` are imported here.
jest.mock('#/community/client/yarnixRequest', () => jest.requireActual('#/community/client/inMemory/client'));
jest.mock('#/navigation/service', () => ({ goBack: jest.fn(), navigate: jest.fn() }));

const { dispatch, getState } = store;
/**
 * The id 'me' has to match the uid of the profile that `beforeEach` stores.
 */
const signIn = (loggedIn: boolean) =>
  useCustomer.setState(({ user }) => ({
    atgProfile: loggedIn ? ({} as never) : undefined,
    user: { ...user, loggedIn, pId: loggedIn ? 'me' : '' },
  }));

beforeEach(async () => {
  linkHolders();
  // Forgets former calls but leaves spies in place, so counts such as `toHaveBeenCalledTimes(1)`
  // start from zero.
  jest.clearAllMocks();
  dispatch({ type: '!reset' });
  dispatch({ type: SET_MY_USER_PROFILE, payload: { uid: 'me', name: 'Robin' } });
  signIn(true);
  await dispatch(fetchCommunityInterestsAction());
  // Comes last, so that nothing sent during the setup is counted. The array is emptied in place
  // because the client holds the same one.
  calls.length = 0;
});

type Query = { sort: string };
/** What a screen is opened with. */
type Given = { categoryId?: number; questionId?: number; _goToMyPost?: boolean };

/**
 * What the open screen's params were at its latest render, including functions that the screen
 * itself has put there.
 */
let params: Record<string, unknown>;
const moveOn = jest.fn();

/** A screen that reads and sets what it was opened with. */
function Opened({
  content: Content,
  ...given
}: {
  content: ComponentType;
} & Given) {
  const [own, setOwn] = useState<Record<string, unknown>>(given);
  // Kept in state so that the object stays the same from render to render; a new one each time
  // would run again the effects that depend on it.
  const [navigation] = useState({
    // Merges into the former params, so two calls in a row both count and what isn't named stays.
    setParams: (news: object) => setOwn((former) => ({ ...former, ...news })),
    setOptions: () => {},
    isFocused: () => true,
    dispatch: moveOn,
    // Gives back a function that does nothing, for an effect to call when it cleans up.
    addListener: () => () => {},
  });
  params = own;
  return (
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key: 'it', name: 'it', params: own }}>
          <Content />
        </NavigationRouteContext>
      </NavigationContext>
    </Provider>
  );
}

async function open(content: ComponentType, given: Given = {}) {
  render(<Opened content={content} {...given} />);
  // Lets the promises started on mounting settle, so that the first answers are drawn before the
  // test goes on.
  await act(async () => {});
}

/**
 * Fails unless exactly one button has the name, so a press also proves that the button is there.
 * It must be awaited, as the work that the press starts settles within `act`.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

describe('a category', () => {
  test.each([
    ['refused', "The questions couldn't be loaded."],
    ['cancelled', "The reading community isn't open yet."],
  ] as const)('whose questions are %s says so', async (fault, text) => {
    // Has to precede `open`, because the screen asks for its questions as soon as it is mounted.
    failNext(fault, 'GET questions/qf-question-feed');
    await open(QuestionsListCategories, { categoryId: 15 });
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(screen.queryByLabelText('Loading, please wait')).toBeNull();
  });

  test('keeps its questions when they can’t be loaded anew, and says so', async () => {
    await open(QuestionsListCategories, { categoryId: 12 });
    // Planned only after the first load, so there are questions on the screen to be kept when the
    // second load fails.
    failNext('refused', 'GET questions/qf-question-feed');
    await press('My Community');
    expect(screen.getByText('Where do I begin with science fiction?')).toBeOnTheScreen();
    // This button belongs to the notice, so finding it shows that the failure was told.
    await press('Try again');
    expect(screen.queryByText("The latest questions couldn't be loaded.")).toBeNull();
  });

  test('without questions invites to ask one', async () => {
    await open(QuestionsListCategories, { categoryId: 15 });
    expect(screen.getByText('No questions yet')).toBeOnTheScreen();
  });

  test('turns to the customer’s own posts when it is told to, and asks for them once', async () => {
    await open(QuestionsListCategories, { categoryId: 3, _goToMyPost: true });
    await screen.findByText('A detective who is kinder than Holmes?');
    // The screen takes the wish back once it is met, so that it isn't followed again.
    expect(params._goToMyPost).toBe(false);
    expect(calls.filter(({ name }) => name === 'GET members/entities')).toHaveLength(1);
    expect(calls.filter(({ name }) => name === 'GET questions/qf-question-feed')).toHaveLength(0);
  });

  test('asks a guest to sign in before their posts, and stays as it is', async () => {
    signIn(false);
    await open(QuestionsListCategories, { categoryId: 3 });
    await press('My Posts');
    expect(activeGlobalModalSelector(getState())).toBe('guestUser');
    // The route is remembered with `_goToMyPost` set, so that it can be opened on the posts the
    // guest wanted to see.
    expect(getState().user.onboarding.steps.routeState).toEqual({
      route: Routes.COMMUNITY__QUESTIONS_CATEGORIES,
      params: { categoryId: 3, _goToMyPost: true },
    });
    expect(screen.getByText('Which mystery kept you up past midnight?')).toBeOnTheScreen();
  });

  test.each(['POPULAR', 'RECENT'])(
    'loads its questions anew when the sheet closes in which %s was chosen',
    async (sort) => {
      const sorts = () =>
        calls
          .filter(({ name }) => name === 'GET questions/qf-question-feed')
          .map(({ params }) => (params as Query).sort);
      await open(QuestionsListCategories, { categoryId: 12 });
      await press('Sort');
      await press(sort);
      // Choosing alone loads nothing; there is still just the request from the opening.
      expect(sorts()).toEqual(['recent']);
      await press('close');
      // Closing loads even if the sort is unchanged: RECENT ends with 'recent' twice, POPULAR with
      // 'recent' and then 'popular'.
      await waitFor(() => expect(sorts()).toEqual(['recent', sort.toLowerCase()]));
    },
  );

  test('is followed by a press', async () => {
    await open(QuestionsListCategories, { categoryId: 3 });
    await press('Follow Mystery & Crime');
    await screen.findByRole('button', { name: 'Following Mystery & Crime' });
  });
});

describe('a new question', () => {
  // The pattern matches any text, even none, so it finds the field whatever was typed before, as
  // long as there is only one.
  const type = (text: string) => fireEvent.changeText(screen.getByDisplayValue(/.*/), text);
  // Calls what the screen has put into its params for the header. `params` is read at the time of
  // the call, so the function from the latest render is used.
  const leave = () => act(() => (params.handleOpenModal as () => void)());

  test('is posted, and leads to the customer’s posts', async () => {
    await open(AskRecommendationScreen, { categoryId: 12 });
    await press('Post Question');
    expect(calls.filter(({ name }) => name === 'POST questions')).toHaveLength(0);
    // An empty text sends nothing, while a single space is enough to be posted.
    type(' ');
    await press('Post Question');
    const category = { categoryId: 12, _goToMyPost: true };
    expect(moveOn).toHaveBeenCalledWith(StackActions.popTo(Routes.COMMUNITY__QUESTIONS_CATEGORIES, category));
  });

  test.each([
    ['header', leave],
    ['phone', () => act(() => jest.mocked(backButton.cover).mock.lastCall?.[0]())],
  ])('isn’t thrown away without a word by the way back of the %s', async (_, goAway) => {
    // Has to be in place before the screen opens, or the handler it hands to `cover` isn't
    // recorded. The phone's case calls the latest one.
    jest.spyOn(backButton, 'cover');
    await open(AskRecommendationScreen, { categoryId: 12 });
    type('Which?');
    goAway();
    await press('Keep Writing');
    expect(screen.getByDisplayValue('Which?')).toBeOnTheScreen();
    expect(goBack).not.toHaveBeenCalled();
    // With the text gone there is nothing to lose, so the same way out now leaves without asking.
    type('');
    leave();
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('can’t be thrown away once it is on its way', async () => {
    await open(AskRecommendationScreen, { categoryId: 12 });
    type('Which?');
    // Not `press`, which would wait until the posting has settled; the customer has to leave while
    // it is under way.
    fireEvent.press(screen.getByRole('button', { name: 'Post Question' }));
    leave();
    expect(goBack).toHaveBeenCalledTimes(1);
    // Waits for the posting to end, so that it doesn't run on into the next test.
    await waitFor(() => expect(moveOn).toHaveBeenCalled());
  });

  test('needs a category', async () => {
    await open(AskRecommendationScreen);
    type('Which?');
    await press('Post Question');
    expect(calls.filter(({ name }) => name === 'POST questions')).toHaveLength(0);
  });
});

test.each([
  ['posted', 'Submitted'],
  ['refused', 'Submit'],
])('a book whose recommendation is %s says "%s", and a text typed meanwhile stays', async (fate, label) => {
  await open(AnswerRecommendationScreen, { questionId: 39 });
  // Found while it is still empty and then kept, as its text changes during the test.
  const field = screen.getByDisplayValue('');
  fireEvent.changeText(field, 'frank');
  await act(async () => void fireEvent(field, 'submitEditing'));
  if (fate === 'refused') failNext('refused', 'POST answers');
  // Both happen within one `act`, so 'moon' is typed before the outcome of the request is drawn.
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
    fireEvent.changeText(field, 'moon');
  });
  // A name given as a string has to match in full, so 'Submit' doesn't find a button that says
  // 'Submitted'.
  expect(screen.getByRole('button', { name: label })).toBeOnTheScreen();
  expect(field).toHaveDisplayValue('moon');
});

// With room for 1, ten who agree leave 9 more. A count of 0 with three ids still gives 2 more, so
// the count is taken as no lower than the ids. Without a given room the width decides: three fit
// into 120, and a fourth becomes '+1'.
test.each([
  [['a'], 10, 1, null],
  [['a', 'b', 'c'], 10, 1, '+9'],
  [['a', 'b', 'c'], 0, 1, '+2'],
  [['a', 'b', 'c'], 3, undefined, null],
  [['a', 'b', 'c', 'd'], 4, undefined, '+1'],
])('of those who agree, %j of %i with room for %s show, and %s more', (userIds, userCount, room, more) => {
  render(<UserIconList canShowHowManyIcons={room} userCount={userCount} userIds={userIds} />);
  // Nothing is measured in a test, so the width has to be told by hand.
  fireEvent(screen.getByRole('button'), 'layout', { nativeEvent: { layout: { width: 120 } } });
  // The text consists of several children, '+' and the number, which are joined before they are
  // compared.
  expect(screen.queryByText(/^\+/)?.props.children.join('') ?? null).toBe(more);
});
