/*
 * Posts, edits and deletes comments on answers, as well as replies to them, and repeats the result
 * in the store. Each change goes through changeInCommunity first, and the reducer hears of it
 * after it is done. A parent's id decides whether the action for a comment or the one for a reply
 * is dispatched. Where it is unclear if a post or a deletion took effect, the answer's comments
 * are read again and searched.
 */
import { problemOf } from '#/core/change';
import type { ActionFunction } from '#/core/store/actions';
import { askForPushPermissionsIfWeHaveNotYet } from '#/customer/pushPermissions';
import { changeInCommunity } from '../../client/changeInCommunity';
import { NOT_OPEN } from '../../client/pageResult';
import { yarnixRequest } from '../../client/yarnixRequest';
import { myCommunityIdSelector } from '../../me/selectors';
import { type Comment, normalizeCommentResult, type RawComment } from '../../records/comment';
import type { Id } from '../../records/ids';
import { fetchComment } from '../loaders';
import { commentListSelector } from '../selectors';
import {
  addChildCommentAction,
  addCommentAction,
  DELETE_CHILD_COMMENT_ACTION,
  DELETE_COMMENT_ACTION,
  updateChildCommentAction,
  updateCommentAction,
} from './commentsReducer';

/** Each gives what went wrong, if anything did. */
type Change = ActionFunction<Promise<string | undefined>>;

const postComment = (data: { answerId: Id; parentId?: Id; rawText: string }) =>
  yarnixRequest<RawComment>({ method: 'POST', endpoint: 'api/v0/notes', data });
const editComment = (id: Id, data: { rawText: string }) =>
  yarnixRequest<RawComment>({ method: 'POST', endpoint: `api/v0/notes/${id}`, data });
const deleteComment = (id: Id) => yarnixRequest({ method: 'DELETE', endpoint: `/api/v0/notes/${id}` });

/**
 * Undefined means the reading failed, an empty list that there are no comments. Callers rely on
 * the difference: an empty list proves a comment gone, a failed reading proves nothing.
 */
const commentsOn = async (answer: Id) => {
  const { ok, data } = await fetchComment({ answer });
  return ok ? (data ?? []) : undefined;
};

/** Says something of an answer, or replies to what somebody has said. @public */
export const postCommentAction =
  (answerId: Id, parentId: Id | undefined, rawText: string): Change =>
  async (dispatch, getState) => {
    if (!getState().yarnix.session.active) return NOT_OPEN;
    // The ids are noted before the request is sent, because the same person may say the same thing
    // twice. If "Thanks" is already there as comment 1, a later "Thanks" is recognised by having
    // another id.
    const saidBefore = idsOf(commentListSelector(getState(), { answerId }));
    // Recognises the comment just sent by its text, its place, its author and an id that wasn't in
    // the store before.
    const isIt = ({ _id, text, creator, ...comment }: RawComment) =>
      text === rawText &&
      comment.parentId === parentId &&
      creator?.uid === myCommunityIdSelector() &&
      !saidBefore.includes(_id);
    // The key is made of answer, parent and text, so the same words under another comment make a
    // different key.
    const outcome = await changeInCommunity(() => postComment({ answerId, parentId, rawText }), {
      once: `comment ${answerId} ${parentId} ${rawText}`,
      async hasHappened() {
        const comments = await commentsOn(answerId);
        return comments?.some(isIt);
      },
    });
    // The service's own record is preferred. When the reply had none, the list is searched again
    // and the last match in it is taken.
    const posted = outcome.kind === 'done' ? (outcome.data ?? (await commentsOn(answerId))?.findLast(isIt)) : undefined;
    if (!posted) return problemOf(outcome);

    const comment = normalizeCommentResult(posted);
    dispatch(
      parentId
        ? addChildCommentAction({ answerId, parentId, comment })
        : addCommentAction({ answerId, comments: { [comment.id]: comment } }),
    );
    dispatch(askForPushPermissionsIfWeHaveNotYet());
  };

/**
 * Replies stand inside their comment but have ids of their own. Comment 1 with replies 2 and 3
 * gives [1, 2, 3].
 */
const idsOf = (comments: Readonly<Record<Id, Comment>>) =>
  Object.values(comments).flatMap(({ id, childNotes = [] }) => [id, ...childNotes.map((reply) => reply.id)]);

/** The service says to which answer the comment belongs. @public */
export const editCommentAction =
  (commentId: Id, parentId: Id | undefined, rawText: string): Change =>
  async (dispatch, getState) => {
    if (!getState().yarnix.session.active) return NOT_OPEN;
    // No check by reading again is passed here. The store changes just when the edited record
    // comes back, for its answerId is needed to find the comment there.
    const outcome = await changeInCommunity(() => editComment(commentId, { rawText }));
    if (outcome.kind !== 'done' || !outcome.data) return problemOf(outcome);
    // The text stored is the one the service returned, not the one typed.
    const { answerId, id, text } = normalizeCommentResult(outcome.data);
    const edited = { answerId, commentId: id, text };
    dispatch(parentId ? updateChildCommentAction({ ...edited, parentId }) : updateCommentAction(edited));
  };

/** @public */ export const deleteCommentAction =
  (commentId: Id, answerId: Id, parentCommentId?: Id): Change =>
  async (dispatch) => {
    const outcome = await changeInCommunity(() => deleteComment(commentId), {
      async hasHappened() {
        const comments = await commentsOn(answerId);
        // A failed reading stays undefined. An empty list is truthy in JavaScript, so it goes on
        // to the search and counts as gone.
        return comments && !comments.some(({ _id }) => _id === commentId);
      },
    });
    if (outcome.kind === 'done')
      dispatch(
        parentCommentId
          ? { type: DELETE_CHILD_COMMENT_ACTION, payload: { commentId, answerId, parentCommentId } }
          : { type: DELETE_COMMENT_ACTION, payload: { commentId, answerId } },
      );
    return problemOf(outcome);
  };
