/*
 * Posts a book as an answer to a question and brings the store in line with what the service made
 * of it. postAnswerAction looks up the book, sends it through changeInCommunity and takes the
 * record from the reply, or from findMyAnswer when the reply carried none. Then two paths part: a
 * new answer is stored and added to its question's card, while one converted to an agreement is
 * stored with its existing notes and marked as agreed with.
 */
import { asBookModelForYarnix } from '#/catalog/addresses';
import { problemOf } from '#/core/change';
import { readList } from '#/core/http/records';
import type { ActionFunction } from '#/core/store/actions';
import { askForPushPermissionsIfWeHaveNotYet } from '#/customer/pushPermissions';
import { changeInCommunity } from '../../client/changeInCommunity';
import { yarnixRequest } from '../../client/yarnixRequest';
import { setAgreeAnswer } from '../../me/myRelations';
import { myCommunityIdSelector } from '../../me/selectors';
import { type Answer, normalizeAnswerData, type RawAnswer } from '../../records/answer';
import { byId, type Id } from '../../records/ids';
import { setAnswersAction, setQuestionAction } from '../communitiesSlice';
import { RecommendationSortNames } from '../feeds/sorting';
import { BOOKS_PER_PAGE, fetchAnswers } from '../loaders';
import { questionSelector } from '../selectors';

/** Who recommends what somebody else has recommended agrees with them instead, and gets their answer. */
type Posted = RawAnswer & { _type?: string; convertedToAgree?: boolean };

type Result = { answerId: Id; _convertedToAgree?: true } | { problem?: string };

const postAnswer = (data: { questionId: Id; title: string; product: object }) =>
  yarnixRequest<Posted>({ method: 'POST', endpoint: 'api/v0/answers', data });

/** Nobody has said anything of a new answer yet. */
export const normalizePostAnswerData = ({ _type, ...posted }: Posted): Answer => ({
  ...normalizeAnswerData(posted),
  type: _type,
  earliestNoteIds: [],
  recentAgreedMembers: [],
  earliestNotes: [],
  agreedCount: 0,
});

/** Recommends a book for a question. */
export const postAnswerAction =
  (questionId: Id, ean: string): ActionFunction<Promise<Result>> =>
  async (dispatch, getState) => {
    // The request needs the book's name and model, so the book must already be in the store.
    // Otherwise the result is empty and no request goes out.
    const book = getState()._legacybooks.booksList[ean];
    if (!book) return {};

    const outcome = await changeInCommunity(
      () => postAnswer({ questionId, title: book.name, product: asBookModelForYarnix(book) }),
      {
        once: `answer ${questionId} ${ean}`,
        // True means the answer was found, false that there is none, and undefined that it can't
        // be told.
        async hasHappened() {
          const found = await findMyAnswer(questionId, ean);
          return found === undefined ? undefined : found !== null;
        },
      },
    );
    if (outcome.kind !== 'done') return { problem: problemOf(outcome) };
    const posted = outcome.data ?? (await findMyAnswer(questionId, ean));
    // Everything below is keyed by the answer's id. Without one the outcome is reported as unknown
    // and the store stays untouched.
    if (!posted?._id) return { problem: problemOf({ kind: 'unknown' }) };

    // The flag belongs to this reply and not to the record, so it is taken off before the record
    // is stored. It also picks the normalizer: the one for new answers would wipe the notes and
    // agreements an existing answer already has.
    const { convertedToAgree, ...answer } = posted;
    const answerId = answer._id;
    // It is posted also when its record can't be read.
    dispatch(
      setAnswersAction(byId(readList([answer], convertedToAgree ? normalizeAnswerData : normalizePostAnswerData))),
    );
    if (convertedToAgree) dispatch(setAgreeAnswer({ answerId }));
    else dispatch(addToQuestion(questionId, answerId));
    dispatch(askForPushPermissionsIfWeHaveNotYet());
    // Spreading undefined or false adds no key, so _convertedToAgree is either true or absent.
    return { answerId, ...(convertedToAgree && { _convertedToAgree: true }) };
  };

/** The question's card shows the answer, too. */
const addToQuestion =
  (questionId: Id, answerId: Id): ActionFunction =>
  (dispatch, getState) => {
    // A question that isn't in the store is left out, since setQuestionAction would otherwise
    // create one with no title.
    const question = questionSelector(getState(), { questionId });
    if (!question) return;
    const { answerCount = 0, recentAnswerIds } = question;
    // The newest answer goes first: a count of 2 with [b, a] becomes 3 with [c, b, a]. A missing
    // count starts at 0 and becomes 1.
    const news = { answerCount: answerCount + 1, recentAnswerIds: [answerId, ...recentAnswerIds] };
    dispatch(setQuestionAction({ questionId, question: news }));
  };

/** The customer's answer with that book, or the one with which they agree. Null: there is none. Undefined: who knows. */
async function findMyAnswer(question: Id, ean: string): Promise<Posted | null | undefined> {
  const query = { question, from: 0, limit: BOOKS_PER_PAGE, sort: RecommendationSortNames.RECENT };
  const { ok, data } = await fetchAnswers(query);
  if (!ok || !data) return undefined;
  const mine = data.find((answer) => answer.customAttributes?.product?.ean === ean && isMine(answer));
  // A page shorter than the limit is the whole list, so a miss proves there is none. A full page
  // may hide older answers: if the limit were 20, 20 answers without a match would give undefined,
  // 19 would give null.
  return mine ?? (data.length < BOOKS_PER_PAGE ? null : undefined);
}

/**
 * An answer agreed with has somebody else as its creator, so the uid alone wouldn't find it.
 */
const isMine = ({ creator, isAgreedNote }: RawAnswer) => isAgreedNote || creator?.uid === myCommunityIdSelector();
