/*
 * Keeps the comments in a map of two levels, by answer and then by comment, with replies in the
 * childNotes of their parent and not as entries of their own. The action creators here give the
 * payloads their types, and the handlers below turn them into new state. Changing a comment's text
 * and every change to its replies go through changed, which copies the path to that one comment
 * and leaves the rest as it is.
 */
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import type { Comment } from '../../records/comment';
import type { Id } from '../../records/ids';

type Comments = Record<Id, Comment>;
type CommentsByAnswer = Record<Id, Comments>;

type Several = { answerId: Id; comments: Comments };
type One = { answerId: Id; commentId: Id };
type Reply = { answerId: Id; parentId: Id };

export const SET_COMMENTS_ACTION = 'SET_COMMENTS_ACTION';
export const ADD_COMMENT_ACTION = 'ADD_COMMENT_ACTION';
export const EDIT_COMMENT_ACTION = 'EDIT_COMMENT_ACTION';
/**
 * The two deletions have no action creator here. They are dispatched as plain objects, so the
 * payload's field names must be kept in step with the handlers by hand.
 */
export const DELETE_COMMENT_ACTION = 'DELETE_COMMENT_ACTION';
export const ADD_CHILD_COMMENT_ACTION = 'ADD_CHILD_COMMENT_ACTION';
export const EDIT_CHILD_COMMENT_ACTION = 'EDIT_CHILD_COMMENT_ACTION';
export const DELETE_CHILD_COMMENT_ACTION = 'DELETE_CHILD_COMMENT_ACTION';

export const setCommentsAction = createAction<Several>(SET_COMMENTS_ACTION);
export const addCommentAction = createAction<Several>(ADD_COMMENT_ACTION);
export const updateCommentAction = createAction<One & { text: string }>(EDIT_COMMENT_ACTION);
export const addChildCommentAction = createAction<Reply & { comment: Comment }>(ADD_CHILD_COMMENT_ACTION);
export const updateChildCommentAction = createAction<Reply & One & { text: string }>(EDIT_CHILD_COMMENT_ACTION);

/** Changes one comment. What isn't known stays unknown. */
function changed(known: CommentsByAnswer, answerId: Id, id: Id, change: (comment: Comment) => Partial<Comment>) {
  // Covers both an answer whose comments were never loaded and a comment that isn't among them.
  const comment = known[answerId]?.[id];
  // The map, the answer's entry and the comment are copied, since Redux notices changes by
  // reference. For an unknown comment the same object is returned, so nothing counts as changed.
  return comment ? { ...known, [answerId]: { ...known[answerId], [id]: { ...comment, ...change(comment) } } } : known;
}

/** The comments on each answer; the replies to a comment stand within it. */
export const commentsList = makeReducer<CommentsByAnswer>(
  {},
  {
    // Replaces all comments of the answer: what isn't in the payload is gone afterwards.
    [SET_COMMENTS_ACTION]: (known, { answerId, comments }: Several) => ({ ...known, [answerId]: comments }),
    // Adds to the comments already there. Comments 1 and 2 joined by a newer 2 and a 3 give 1, the
    // newer 2 and 3.
    [ADD_COMMENT_ACTION]: (known, { answerId, comments }: Several) => ({
      ...known,
      [answerId]: { ...known[answerId], ...comments },
    }),
    [EDIT_COMMENT_ACTION]: (known, { answerId, commentId, text }: One & { text: string }) =>
      changed(known, answerId, commentId, () => ({ text })),
    [DELETE_COMMENT_ACTION]: (known, { answerId, commentId }: One) => {
      // Takes the comment out by copying the others, without touching the old map. For an unknown
      // answer the result is an empty entry.
      const { [commentId]: _, ...others } = known[answerId] ?? {};
      return { ...known, [answerId]: others };
    },
    // List and count change together: [a] with a count of 1 becomes [a, b] with 2.
    [ADD_CHILD_COMMENT_ACTION]: (known, { answerId, parentId, comment }: Reply & { comment: Comment }) =>
      changed(known, answerId, parentId, ({ childNotes = [], childCount }) => ({
        childNotes: [...childNotes, comment],
        childCount: childCount + 1,
      })),
    // Here parentId finds the comment and commentId the reply within it. An id that matches no
    // reply leaves the texts as they were.
    [EDIT_CHILD_COMMENT_ACTION]: (known, { answerId, parentId, commentId, text }: Reply & One & { text: string }) =>
      changed(known, answerId, parentId, ({ childNotes = [] }) => ({
        childNotes: childNotes.map((reply) => (reply.id === commentId ? { ...reply, text } : reply)),
      })),
    // The parent is called parentCommentId in this payload, unlike parentId in the other two
    // actions for replies.
    [DELETE_CHILD_COMMENT_ACTION]: (known, { answerId, commentId, parentCommentId }: One & { parentCommentId: Id }) =>
      changed(known, answerId, parentCommentId, ({ childNotes = [], childCount }) => ({
        childNotes: childNotes.filter(({ id }) => id !== commentId),
        childCount: childCount - 1,
      })),
  },
);
