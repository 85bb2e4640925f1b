/*
 * Runs the card loaders against the store and the feed holder, with the community's backend and
 * the selector that leaves out the customer's own books replaced. The tests put what is known into
 * the store, dispatch a loader and read the cards back from useDiscoveryFeed. The question of the
 * day is tested in two steps: first its normaliser alone, on replies that lack something, then its
 * loader, from the reply through to the card and the store.
 */
import type { BookModel } from '#/catalog/bookModel';
import { getCancelledAPIResponse } from '#/core/http/apiResponse';
import { store } from '#/shell/start/store';
import { setBooksAction, setBooksByInterestAction } from '../books/legacyBooksSlice';
import { yarnixRequest } from '../client/yarnixRequest';
import { setMyFavoriteCommunitiesAction } from '../me/myRelations';
import { setCommunitiesAction } from '../questions/communitiesSlice';
import { homeDiscoveryAddCards, questionOfTheDayAction } from './cardLoaders';
import { useDiscoveryFeed } from './discoveryFeed';
import { type FeaturedEntities, normalizeQuestionOfTheDay } from './questionOfTheDay';

jest.mock('#/community/client/yarnixRequest', () => ({ yarnixRequest: jest.fn() }));
// The replaced selector hands back the books it is given, so the content of a card doesn't depend
// on a reading list.
jest.mock('#/catalog/readingListSelectors', () => ({
  ...jest.requireActual('#/catalog/readingListSelectors'),
  excludeUserBooksSelector:
    () =>
    (_: unknown, { books }: { books: object }) =>
      books,
}));

const card = (id: string) => useDiscoveryFeed.getState().cards.find((each) => each.id === id);

// The loaders look into the store before they ask for anything, so what one test leaves there
// would change the next. The cancelled reply is the default, which the last test replaces.
beforeEach(() => {
  store.dispatch({ type: '!reset' });
  jest.mocked(yarnixRequest).mockResolvedValue(getCancelledAPIResponse());
});

test('without anything known of the customer, every card is loaded and has a title for everybody', async () => {
  await store.dispatch(homeDiscoveryAddCards());
  const { cards } = useDiscoveryFeed.getState();
  expect(cards.filter(({ isLoading }) => isLoading)).toEqual([]);
  // The first and the last title are those of emptyCards, because their loaders pass none. The
  // others are set by the loaders, so "Bestsellers" has become "Bestselling".
  expect(cards.map(({ title }) => title)).toEqual([
    'Featured Recommendations',
    'New Releases for you',
    'Bestselling for you',
    'Similar books',
    'Coming Soon for you',
    'Bestselling',
    'New Releases',
    'Coming Soon',
    'Question of the day',
  ]);
});

test('an interest names its cards, and its bestsellers stand in for recommendations', async () => {
  const customAttributes = { themeColor: '' };
  store.dispatch(setCommunitiesAction({ art: { id: 'art', name: 'Art', customAttributes } }));
  store.dispatch(setMyFavoriteCommunitiesAction(['art']));
  store.dispatch(setBooksAction({ 1: { ean: '1' } as BookModel }));
  // The store has no book for "unknown", so of these two only book 1 reaches the card.
  store.dispatch(setBooksByInterestAction({ art: { bestsellers: ['1', 'unknown'] } }));
  await store.dispatch(homeDiscoveryAddCards());
  expect(card('TOP_3_BESTSELLERS_BY_CATEGORY')?.title).toBe('Art Bestselling');
  expect(card('FEATURED_RECOMMENDATIONS')?.content).toEqual([{ ean: '1' }]);
});

const activity = { verb: 'featurequestion', target: 'question:7', topic: 'community:art' };
/**
 * Answer 1 comes in full and answer 2 only by its id, which leaves 2 for the loader to fetch.
 */
const question = {
  _id: 7,
  title: 'What next?',
  recentAnswers: [{ Id: 1, customAttributes: { product: { ean: '9' } } }],
  recentAnswerIds: [1, 2],
};
const dictionary = { 'question:7': question, 'community:art': { _id: 'art', name: 'Art' } };

// Each row breaks one link of the chain from the reply to the activity, its question and its
// category.
test.each<[string, FeaturedEntities | null]>([
  ['no reply', null],
  ['no question among the activities', { activities: [{ ...activity, verb: 'postedanswer' }], dictionary }],
  ['a question that isn’t in the dictionary', { activities: [activity], dictionary: {} }],
  ['a question without its category', { activities: [activity], dictionary: { 'question:7': question } }],
])('%s is no question of the day', (_, reply) => {
  expect(normalizeQuestionOfTheDay(reply)).toBeNull();
});

test('the question of the day comes with its category and the books of all its answers', async () => {
  const answer = { _id: 2, question, community: { _id: 'art' }, customAttributes: { product: { ean: '8' } } };
  // Answer 3 wasn't asked for. It must neither add book 8 to the card again nor be kept among the
  // answers.
  const repeated = { ...answer, _id: 3 };
  const replies: Record<string, unknown> = {
    'api/v0/entities/priorityfeatured': { activities: [activity], dictionary },
    'api/v1/answers': [answer, repeated],
  };
  jest.mocked(yarnixRequest).mockImplementation(async ({ endpoint }) => ({
    ok: true,
    status: 200,
    data: replies[endpoint] as never,
    headers: {},
  }));
  await store.dispatch(questionOfTheDayAction());
  expect(card('QUESTION_OF_THE_DAY')?.content).toMatchObject({ books: [{ ean: '9' }, { ean: '8' }] });
  const { communities, _legacybooks } = store.getState();
  expect(communities.questions[7]?.title).toBe('What next?');
  expect(communities.interests.art?.customAttributes?.themeColor).toBe('ff00ff');
  // Keys that look like small integers are listed in ascending order, so 8 precedes 9 here
  // although the card has them the other way round.
  expect(Object.keys(_legacybooks.booksList)).toEqual(['8', '9']);
  expect(Object.keys(communities.answers)).toEqual(['2']);
});
