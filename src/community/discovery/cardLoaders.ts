/*
 * Fills the cards of the personal feed, mostly from what the store already holds. The loaders for
 * an interest and for everybody only read book lists, so those lists must have been fetched before
 * homeDiscoveryAddCards runs. The loaders for recommendations and for the question of the day ask
 * a backend themselves, put what they get into the store and read it back from there. Each loader
 * ends with one updateCard, which also marks its card as loaded. The loaders run side by side, and
 * the order of the cards doesn't depend on which finishes first.
 */
import { type BookModel, normalizeAtgBookDetailsToBookModelArray } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import {
  booksByContentCategorySelector,
  booksByContentOverallSelector,
  excludeUserBooksSelector,
  getRandomInterest,
  getRandomReadBook,
  getReadingListBooksSelector,
} from '#/catalog/readingListSelectors';
import {
  bookRecommendationsSelector,
  bookSelector,
  booksByInterestSelector,
  booksDetailsSelector,
  featuredRecommendationsSelector,
} from '#/catalog/selectors';
import { ReadingStatus } from '#/catalog/vocabulary';
import { shuffleArray } from '#/core/arrays';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import type { RootState } from '#/core/store/rootState';
import { ContentName, ContentTitle } from '#/home/contentCache';
import { setBooksAction, setFeaturedRecommendationsAction } from '../books/legacyBooksSlice';
import { communitiesInterestSelector } from '../categories/interests';
import { myInterestCommunities } from '../me/selectors';
import { SET_BOOK_RELATED_QUESTIONS, setCommunitiesAction } from '../questions/communitiesSlice';
import { fetchAnswersByIdsAction } from '../questions/loaders';
import { normalizeBook } from '../records/book';
import type { CardId } from './cards';
import { useDiscoveryFeed } from './discoveryFeed';
import { getPriorityFeaturedEntities, normalizeQuestionOfTheDay } from './questionOfTheDay';
import { fetchBookRecommendationsAction } from './recommendations';

// Each loader fills one card of the personal feed. What can't be had leaves its card empty.

type Loader = ActionFunction<Promise<void>>;

/** Fills all cards. Each of those for an interest draws one of the customer's. */
export const homeDiscoveryAddCards = (): Loader => async (dispatch, getState) => {
  // The interests and the book are drawn from this one snapshot, but each interest in a draw of
  // its own, so the cards may show different interests.
  const state = getState();
  const loaders = [
    featuredRecommendationsCarouselReadBooksAction(),
    top3NewReleasesByCategoryAction(getRandomInterest(state)),
    top3BestsellersByCategoryAction(getRandomInterest(state)),
    top3RecommendationsByBookAction(getRandomReadBook(state)),
    productCarouselComingSoonByCategoryAction(getRandomInterest(state)),
    productCarouselBestsellersOverallAction(),
    productGridNewReleasesOverallAction(),
    productGridComingSoonOverallAction(),
    questionOfTheDayAction(),
  ];
  // allSettled waits for every loader and never rejects, so one failure doesn't cost the other
  // cards. It also means that the caller doesn't hear of the failure. The card in question missed
  // its updateCard and still counts as loading until setDiscoveryLoading(false) is called.
  for (const outcome of await Promise.allSettled(loaders.map((loader) => dispatch(loader)))) {
    if (outcome.status === 'rejected')
      Logger.getInstance().warn(`A card of the feed can't be loaded: ${outcome.reason}`);
  }
};

/**
 * Takes the card and the list first and the interest later, so that one body serves three loaders.
 * An interest without a name, or none at all, still gives a title: with "Art" it is "Art
 * Bestselling", otherwise "Bestselling for you".
 */
const cardByCategory =
  (id: CardId, contentName: ContentName) =>
  (categoryId: string | number): Loader =>
  async (_, getState) => {
    const { name } = communitiesInterestSelector(getState(), { categoryId });
    // Interest ids may be numbers, while the selector is given them as text.
    const content = Object.values(booksByContentCategorySelector(getState(), contentName, String(categoryId)));
    const contentTitle = ContentTitle[contentName];
    useDiscoveryFeed
      .getState()
      .updateCard({ id, content, title: name ? `${name} ${contentTitle}` : `${contentTitle} for you` });
  };

export const top3NewReleasesByCategoryAction = cardByCategory(
  'TOP_3_NEW_RELEASES_BY_CATEGORY',
  ContentName.NEW_RELEASES,
);
export const top3BestsellersByCategoryAction = cardByCategory('TOP_3_BESTSELLERS_BY_CATEGORY', ContentName.BESTSELLERS);
export const productCarouselComingSoonByCategoryAction = cardByCategory(
  'PRODUCT_CAROUSEL_COMING_SOON_BY_CATEGORY',
  ContentName.COMING_SOON,
);

/**
 * The counterpart of cardByCategory without an interest: the title is that of the list alone.
 */
const cardForEverybody = (id: CardId, contentName: ContentName) => (): Loader => async (_, getState) => {
  const content = Object.values(booksByContentOverallSelector(getState(), contentName));
  useDiscoveryFeed.getState().updateCard({ id, content, title: ContentTitle[contentName] });
};

export const productCarouselBestsellersOverallAction = cardForEverybody(
  'PRODUCT_CAROUSEL_BESTSELLERS_OVERALL',
  ContentName.BESTSELLERS,
);
export const productGridNewReleasesOverallAction = cardForEverybody(
  'PRODUCT_GRID_NEW_RELEASES_OVERALL',
  ContentName.NEW_RELEASES,
);
export const productGridComingSoonOverallAction = cardForEverybody(
  'PRODUCT_GRID_COMING_SOON_OVERALL',
  ContentName.COMING_SOON,
);

/**
 * Both selectors come from factories, hence the double call. Books that the store doesn't know
 * drop out: ["1", "unknown"] gives only book 1.
 */
const booksWith = (state: RootState, eans: readonly string[]) => booksDetailsSelector()(state, { eans });
const othersBooks = (state: RootState, eans: readonly string[]) =>
  excludeUserBooksSelector()(state, { books: booksWith(state, eans) });

/** What goes with the books that the customer has finished, else the bestsellers of their first interest. */
export const featuredRecommendationsCarouselReadBooksAction = (): Loader => async (dispatch, getState) => {
  // Recommendations that are already in the store are used again without a request. With no
  // finished book the list passed on is empty, and then nothing is asked. With exactly one, the
  // reply is kept under that book and not in this list, so the bestsellers below step in.
  if (featuredRecommendationsSelector(getState()).length === 0) {
    const finished = getReadingListBooksSelector()(getState(), { status: ReadingStatus.FINISHED });
    await dispatch(fetchBookRecommendationsAction(shuffleArray(Object.keys(finished))));
  }
  // Read anew, since a state taken before the await wouldn't contain what was just fetched.
  const state = getState();
  const recommended = featuredRecommendationsSelector(state);
  let books: Record<string, BookModel> = booksWith(state, recommended);
  if (recommended.length === 0) {
    // Without an interest the list of bestsellers is empty, books stays as it is and the card gets
    // no content.
    const [interestId] = myInterestCommunities(state);
    const bestsellers = interestId ? booksByInterestSelector(state, interestId, ContentName.BESTSELLERS) : [];
    if (bestsellers.length > 0) {
      books = othersBooks(state, bestsellers);
      // Kept as the recommendations, so that the next run finds the list filled and neither asks
      // nor falls back again.
      dispatch(setFeaturedRecommendationsAction([...bestsellers]));
    }
  }
  // No title is passed, so the card keeps the one it has.
  useDiscoveryFeed.getState().updateCard({ id: 'FEATURED_RECOMMENDATIONS', content: Object.values(books) });
};

/** What goes with one book that the customer has finished; without one there is nothing to ask. */
export const top3RecommendationsByBookAction =
  (ean: string): Loader =>
  async (dispatch, getState) => {
    // A function and not a value, because it is needed both before the request and after it, when
    // the store may have changed.
    const recommended = () => bookRecommendationsSelector(getState(), ean) ?? [];
    if (ean && recommended().length === 0) await dispatch(fetchBookRecommendationsAction([ean]));
    // The store's name is preferred, and the backend is asked only where it has none. If that
    // fails too, the title is "Similar books".
    const name = ean && (bookSelector(getState(), { ean }).name ?? (await fetchName(ean)));
    useDiscoveryFeed.getState().updateCard({
      id: 'TOP_3_RECOMMENDATIONS_BY_BOOK',
      content: Object.values(othersBooks(getState(), recommended())),
      title: name ? `Similar to ${name}` : 'Similar books',
    });
  };

/**
 * A reply can arrive well and still report a failure in its body, so both are checked. The name
 * serves only the title; nothing is put into the store here.
 */
async function fetchName(ean: string) {
  const { ok, data } = await getBooksDetails([ean]);
  return ok && data?.response?.success ? normalizeAtgBookDetailsToBookModelArray(data)[0]?.name : undefined;
}

export const questionOfTheDayAction = (): Loader => async (dispatch, getState) => {
  const { ok, data } = await getPriorityFeaturedEntities();
  const content = ok ? normalizeQuestionOfTheDay(data) : null;
  if (content) {
    const { questionId, question, community, books, missingFullAnswersIds } = content;
    Logger.getInstance().info(
      `questionOfTheDayAction - question ${questionId} data is missing full answers: ${missingFullAnswersIds.join()}`,
    );
    // With recentAnswerIds [1, 2] and only answer 1 in full, 2 is fetched. If answer 1 has book 9
    // and answer 2 book 8, the card ends up with 9 and 8.
    if (missingFullAnswersIds.length > 0) {
      await dispatch(fetchAnswersByIdsAction(missingFullAnswersIds));
      // The answers are taken from the state after the fetch. One that didn't arrive or has no
      // book contributes nothing, since flatMap drops the empty list.
      const { answers } = getState().communities;
      // This array is the one inside content, so the books added here reach the card as well as
      // the store.
      books.push(...missingFullAnswersIds.flatMap((id) => answers[id]?.product ?? []).map(normalizeBook));
    }
    // Keyed by ean, so a book named by several answers is stored once, while the card's list may
    // repeat it.
    dispatch(setBooksAction(Object.fromEntries(books.map((book) => [book.ean, book]))));
    dispatch({ type: SET_BOOK_RELATED_QUESTIONS, payload: { questions: { [questionId]: question } } });
    dispatch(setCommunitiesAction({ [community.id]: community }));
  }
  // An empty object and not null, because the check for filled cards calls Object.keys on the
  // content, which throws on null.
  useDiscoveryFeed.getState().updateCard({ id: 'QUESTION_OF_THE_DAY', content: content ?? {} });
};
