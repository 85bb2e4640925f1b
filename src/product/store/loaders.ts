/*
 * Loads what product pages show and puts it into the store, mostly into the `pdp` slice. A loader
 * awaits its request, checks the reply and dispatches only when there is something to keep.
 * Failures are therefore not thrown on by these checks but show in a status, in form messages or
 * in a returned boolean. Loaders that start from a product number but need a work id go through
 * `findBookAction` first.
 */
import { getReviews, REVIEW_FORM, submitReviewDetailsNormalizer, submitReviews } from '#/catalog/reviews/client';
import { SET_BOOK_RELATED_QUESTIONS } from '#/community/communitiesSlice';
import { normalizeQuestionsReponseData } from '#/community/communityQuestions';
import { SET_PDP_RECOMMENDED_BOOKS } from '#/community/legacyBooksSlice';
import { getApi, getForms } from '#/core/holders/accessors';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { getCurrentlyReadingUsersFromWorkId } from '#/home/nodeJsApiRequest';
import { loadAuthorDetails } from '#/product/api/authorDetails';
import { toBookData, withLinks } from '#/product/api/bookData';
import { getBrowseDetails, normalizeBrowseDetailsToModelArray } from '#/product/api/browseDetails';
import { getBookRelatedQuestions } from '#/product/api/communityBooks';
import { fetchPagelynDeviceSpecifications } from '#/product/api/deviceSpecifications';
import { getBookAvailableFomats } from '#/product/api/formats';
import { noReviews, reviewsSummaryIn } from '#/product/api/reviewsSummary';
import { getBookDescription } from '#/product/api/tabInformation';
import { findBookAction } from './bookLoaders';
import {
  bookDetailsApiStatusActions,
  browseDetailsApiActions,
  SET_BOOK_READING_LIST,
  SET_PDP_AUTHOR_DETAILS,
  SET_PDP_BOOK_DETAILS,
  setBrowseDetails,
  setPagelynDeviceSpecifications,
  setRecommendedForYouProducts,
  setReviews,
  setReviewTags,
} from './pdpSlice';
import { findRecommendedBooksAction, loadRecommendedCovers } from './recommendations';

/**
 * Resolves to nothing, so a caller can't tell from the promise whether anything was stored.
 */
type Loader = ActionFunction<Promise<void>>;

// Each fills the `pdp` slice. When a call fails, what the slice held stays; only recommendations become an empty list.

/** An author's page on the web store, by its address. */
export const getBrowseDetailsAction =
  (url: string): Loader =>
  async (dispatch) => {
    // The status is kept in two places, the API holder and the store's actions. Both have to move
    // together at the start and in each branch below.
    getApi()?.fetching('browseDetails');
    dispatch(browseDetailsApiActions.actions.inProgress);
    const { ok, data, error } = await getBrowseDetails(url);
    // An ok reply without details counts as a failure too, so the slice keeps the author it had.
    const browseDetails = ok && data?.response?.browseDetails;
    if (browseDetails) {
      dispatch(setBrowseDetails(normalizeBrowseDetailsToModelArray(browseDetails)));
      getApi()?.success('browseDetails');
      dispatch(browseDetailsApiActions.actions.success);
    } else {
      getApi()?.failed('browseDetails', error?.response?.message);
      dispatch(browseDetailsApiActions.actions.failed);
    }
  };

export const fetchAuthorDetailsAction =
  (ean?: string): Loader =>
  async (dispatch) => {
    // Without a number no request is made, and nothing is dispatched.
    const authorDetails = ean ? await loadAuthorDetails(ean) : null;
    if (authorDetails) dispatch({ type: SET_PDP_AUTHOR_DETAILS, payload: { ean, authorDetails } });
  };

export const getRecommendedForYouProductsAction =
  (ean: string): Loader =>
  async (dispatch) => {
    // Dispatches in any case: a failed call gives an empty list, which clears the products of the
    // page before.
    dispatch(setRecommendedForYouProducts(await loadRecommendedCovers(ean)));
  };

/** False when they can't be had: what the slice holds then may be another device's. */
export const getPagelynDeviceSpecificationsAction =
  (ean: string): ActionFunction<Promise<boolean>> =>
  async (dispatch) => {
    const { ok, data } = await fetchPagelynDeviceSpecifications(ean);
    const content = ok && data?.response?.cqContent;
    // The slice holds one text with no product number beside it, so the returned boolean is the
    // caller's only sign that the text belongs to this device.
    if (content) dispatch(setPagelynDeviceSpecifications(content));
    return Boolean(content);
  };

export const getReviewsAction =
  (ean: string): Loader =>
  async (dispatch) => {
    const { ok, data } = await getReviews(ean);
    if (!ok) return;
    // An ok reply without data, or with an empty `Includes`, means a product without reviews. When
    // `Includes` is absent altogether, `reviewsSummaryIn` decides, and a reply that doesn't cover
    // this product stores nothing.
    const isWithoutReviews = !data || (data.Includes && Object.keys(data.Includes).length === 0);
    const reviews = isWithoutReviews ? noReviews : reviewsSummaryIn(data, ean);
    if (reviews) dispatch(setReviews({ ean, reviews }));
  };

/**
 * Posts a review, or with `ProductId` alone asks for the form to write it on. False when the service refuses it: what it
 * has to say then stands under the fields.
 */
export const submitReviewAction =
  (fields: Parameters<typeof submitReviews>[0]): ActionFunction<Promise<boolean>> =>
  async (dispatch) => {
    const { ok, data } = await submitReviews(fields);
    // Compares with false strictly, so a reply that lacks `HasErrors` is treated as refused.
    if (ok && data?.HasErrors === false) {
      const form = data.Data?.Fields;
      const submitReviewDetails = form && submitReviewDetailsNormalizer(form);
      // A reply without form fields still counts as accepted; there is just nothing to store.
      if (submitReviewDetails) dispatch(setReviewTags({ ean: fields.ProductId, submitReviewDetails }));
      return true;
    }
    // A failed call without field errors skips the loop and gives false with no message set.
    // Otherwise an entry such as `title` with 'Too short' is put under the field `title` of the
    // review form.
    for (const { Field, Message } of Object.values(data?.FormErrors?.FieldErrors ?? {})) {
      getForms()?.setformErrorMessagesAction(REVIEW_FORM, Field, Message);
    }
    return false;
  };

export const fetchBookDetailsAction =
  (ean: string, skuType: string): Loader =>
  async (dispatch) => {
    // Both requests run at once. Only the description's goes through `dispatchApiCall`, so the
    // `bookDetails` status tells nothing about the formats.
    const [tabs, formats] = await Promise.all([
      dispatchApiCall(dispatch, bookDetailsApiStatusActions(ean), () => getBookDescription(ean)),
      getBookAvailableFomats(ean),
    ]);
    const bookData = toBookData(ean, skuType, { tabs, formats });
    // The links are awaited while the payload is being built, so the details reach the store in
    // one step, never first without their links.
    if (bookData) dispatch({ type: SET_PDP_BOOK_DETAILS, payload: { ean, bookDetails: await withLinks(bookData) } });
  };

export const fetchBookRecommendedBooksAction =
  (ean: string): Loader =>
  async (dispatch) => {
    // Null means the call failed, and the earlier recommendations stay. An answer without
    // recommendations is stored as an empty list.
    const payload = await dispatch(findRecommendedBooksAction(ean));
    if (payload) dispatch({ type: SET_PDP_RECOMMENDED_BOOKS, payload });
  };

// The reading community about a book

export const fetchBookRelatedQuestionsAction =
  ({ workId, ean }: { workId: string; ean: string }): Loader =>
  async (dispatch) => {
    const { ok, data } = await getBookRelatedQuestions({ workId });
    if (!ok) return;
    const { questions, questionIds } = normalizeQuestionsReponseData(data ?? []);
    // The `pdp` slice takes only the ids from this payload, in their order; the questions
    // themselves are read from `communities`.
    dispatch({ type: SET_BOOK_RELATED_QUESTIONS, payload: { ean, questions, questionIds } });
  };

export const fetchBookAndRelatedQuestionsAction =
  (ean: string): Loader =>
  async (dispatch) => {
    // Ends without a request for questions when the book is found neither in the store's list nor
    // in the community.
    const book = await dispatch(findBookAction(ean));
    if (book) await dispatch(fetchBookRelatedQuestionsAction({ workId: String(book.workId), ean }));
  };

export const fetchBookCurrentlyReadingUsersAction =
  (workId: string | number): Loader =>
  async (dispatch) => {
    const { ok, data } = await getCurrentlyReadingUsersFromWorkId({ workId });
    // An ok reply without ids stores an empty list, replacing the readers known before.
    if (ok) dispatch({ type: SET_BOOK_READING_LIST, payload: { workId, userIds: data?.yarnixUserIds ?? [] } });
  };

export const fetchBookCurrentlyReadingUsersWithEanAction =
  (ean: string): Loader =>
  async (dispatch) => {
    const book = await dispatch(findBookAction(ean));
    // A book without a work id is asked for as -1, the same key under which
    // `currentlyReadingUserIdsFromEanSelector` looks for its readers.
    if (book) await dispatch(fetchBookCurrentlyReadingUsersAction(book.workId ?? -1));
  };
