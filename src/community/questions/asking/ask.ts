/*
 * Posts a question to a category and gives a problem's text or nothing. The reader is introduced
 * first, because the later check looks for the question among those of their uid. The new question
 * isn't put into the store here.
 */
import { problemOf } from '#/core/change';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import { askForPushPermissionsIfWeHaveNotYet } from '#/customer/pushPermissions';
import { changeInCommunity } from '../../client/changeInCommunity';
import { NOT_OPEN } from '../../client/pageResult';
import { yarnixRequest } from '../../client/yarnixRequest';
import { introduceMyselfAction } from '../../members/members';
import type { Id } from '../../records/ids';
import { fetchQafeed } from '../feeds/feeds';
import { RecommendationSortNames } from '../feeds/sorting';
import { questionsListSelector } from '../selectors';

const NOT_REACHED = "The community didn't answer, so your question isn't posted yet. Please try again.";

const askQuestion = (data: { communityId: Id; title: string }) =>
  yarnixRequest({ method: 'POST', endpoint: 'api/v0/questions', data });

/** Asks the members of a category for books. Gives what went wrong, if anything did. */
export const askRecommendationAction =
  (communityId: Id, title: string): ActionFunction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    // Must come before the uid is read: the state is fetched afresh after the await, so a profile
    // stored by the introduction is seen.
    const introduction = await dispatch(introduceMyselfAction());
    const uid = getState().user.profile?.uid;
    if (!uid) {
      Logger.getInstance().error('askRecommendationAction: no uid');
      return introduction === 'closed' ? NOT_OPEN : NOT_REACHED;
    }
    // Noted before sending, so that an older question with the same title isn't taken for the new
    // one.
    const askedBefore = questionsListSelector(getState());
    const outcome = await changeInCommunity(() => askQuestion({ communityId, title }), {
      once: `question ${communityId} ${title}`,
      async hasHappened() {
        const query = { from: 0, limit: 1, sort: RecommendationSortNames.RECENT, uid, community: communityId };
        const { ok, data } = await fetchQafeed(query);
        const latest = data?.[0];
        // The newest question must have this title and an id not known before. No question at all
        // gives false, a failed reading undefined.
        return ok ? latest?.title === title && !askedBefore[latest._id] : undefined;
      },
    });
    if (outcome.kind === 'done') dispatch(askForPushPermissionsIfWeHaveNotYet());
    return problemOf(outcome);
  };
