/*
 * Recommends a book as the answer to a question and stores what the community makes of it. The
 * post goes through changeInCommunity, together with a check that looks among the latest answers
 * for one that has already arrived. The answer is then taken from the response or from that check.
 * It may be the customer's new answer or somebody else's that they now agree with, and the two are
 * normalized differently.
 */
import { asBookModelForYarnix } from '#/catalog/addresses';
import { problemOf } from '#/core/change';
import type { ActionFunction } from '#/core/store/actions';
import { askForPushPermissionsIfWeHaveNotYet } from '#/onboarding/pushPermissions';
import { changeInCommunity } from '../changeInCommunity';
import { setAnswersAction } from '../communitiesSlice';
import { setAgreeAnswer } from '../myRelations';
import { type Answer, normalizeAnswerData, type RawAnswer } from '../records/answer';
import type { Id } from '../records/ids';
import { myCommunityIdSelector } from '../selectors';
import { yarnixRequest } from '../yarnixRequest';
import { BOOKS_PER_PAGE, fetchAnswers } from './loaders';
import { RecommendationSortNames } from './sorting';

/** Who recommends what somebody else has recommended agrees with them instead, and gets their answer. */
type Posted = RawAnswer & { _type?: string; convertedToAgree?: boolean };

/**
 * Callers tell success by answerId; the other shape may be without a problem text too.
 */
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
    const book = getState()._legacybooks.booksList[ean];
    // A book that isn't in the store can't be described to the community, so nothing is sent and
    // no problem is named.
    if (!book) return {};

    // Filled by hasHappened, so that an answer discovered there can be used when the outcome
    // brings no data.
    let found: Posted | undefined;
    const outcome = await changeInCommunity(
      () => postAnswer({ questionId, title: book.name, product: asBookModelForYarnix(book) }),
      {
        once: `answer ${questionId} ${ean}`,
        async hasHappened() {
          const latest = await latestAnswers(questionId);
          found = latest?.find((answer) => answer.customAttributes?.product?.ean === ean && isMine(answer));
          // True when the answer is there. False needs a page that isn't full, for then every
          // answer has been seen: an empty list gives false. A full page without it gives
          // undefined, as the answer may lie further on, and so does a failed request.
          return latest && (found !== undefined || (latest.length < BOOKS_PER_PAGE ? false : undefined));
        },
      },
    );
    const posted = outcome.kind === 'done' ? (outcome.data ?? found) : undefined;
    if (!posted?._id) return { problem: problemOf(outcome) };

    // The flag is taken off here, so it doesn't end up in the stored answer.
    const { convertedToAgree, ...answer } = posted;
    const answerId = answer._id;
    dispatch(
      setAnswersAction({
        [answerId]: convertedToAgree ? normalizeAnswerData(answer) : normalizePostAnswerData(answer),
      }),
    );
    if (convertedToAgree) dispatch(setAgreeAnswer({ answerId }));
    dispatch(askForPushPermissionsIfWeHaveNotYet());
    return { answerId, ...(convertedToAgree && { _convertedToAgree: true }) };
  };

async function latestAnswers(question: Id) {
  const query = { question, from: 0, limit: BOOKS_PER_PAGE, sort: RecommendationSortNames.RECENT };
  const { ok, data } = await fetchAnswers(query);
  // A success without data is an empty list, while undefined is kept for a failure; hasHappened
  // depends on the difference.
  return ok ? (data ?? []) : undefined;
}

/**
 * An agreed answer has another creator, yet counts as the customer's own, because recommending the
 * same book may have turned into agreeing.
 */
const isMine = ({ creator, isAgreedNote }: RawAnswer) => isAgreedNote || creator?.uid === myCommunityIdSelector();
