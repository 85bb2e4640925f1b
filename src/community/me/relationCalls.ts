/*
 * Asks the community what a member follows, likes and agrees with, and sends the requests that
 * begin or end such a relation. The reading calls return null on failure and lists on success, so
 * that callers can tell "unknown" from "none". The changing calls hand back the reply of
 * yarnixRequest as it is and leave the store alone.
 */
import { askCommunity } from '../client/askCommunity';
import { yarnixRequest } from '../client/yarnixRequest';
import type { Id } from '../records/ids';

/** The answers with which a member agrees. Null when they can't be had. */
export async function yarnixGetAgreedAnswers(uid: string) {
  const { ok, data } = await askCommunity<Id[]>(`api/v0/members/${uid}/agreedanswers`);
  // A successful reply that isn't a list counts as a failure too.
  return ok && Array.isArray(data) ? data : null;
}

type RawRelations = { data?: { type: number; entity: Id }[] };

/** What and whom a member follows and likes. Null when it can't be had. */
export async function yarnixGetRelations(uid: string) {
  const { ok, data } = await askCommunity<RawRelations>(`api/v0/members/${uid}/relations`);
  // Only a failed request gives null. A successful one without data gives five empty lists.
  return ok ? normalizeMyRelationsResponseData(data) : null;
}

/**
 * Its keys are also the names by which the reducers and toggles pick a relation.
 */
export type Relations = ReturnType<typeof normalizeMyRelationsResponseData>;

/** The community numbers the kinds of relations. */
function normalizeMyRelationsResponseData(reply: RawRelations | null) {
  const relations = Array.isArray(reply?.data) ? reply.data : [];
  // An entry { type: 9, entity: 'q1' } puts 'q1' into followedQuestions. Entries of a type that
  // isn't asked for below are left out.
  const entities = (wanted: number) => relations.filter(({ type }) => type === wanted).map(({ entity }) => entity);
  return {
    followedMembers: entities(3),
    likedComments: entities(6),
    followedCommunities: entities(7),
    followedQuestions: entities(9),
    followedAnswers: entities(10),
  };
}

const post = (endpoint: string, data?: object) => yarnixRequest({ method: 'POST', endpoint, data });
const remove = (endpoint: string) => yarnixRequest({ method: 'DELETE', endpoint });

/** An agreement is a note of its own kind on the answer. */
export const yarnixAgreeToAnswer = (answerId: Id) => post('api/v0/notes', { answerId, isAgreedNote: true });
/**
 * Ended by way of the answer, so the id of the note needn't be kept.
 */
export const yarnixUnagreeToAnswer = (answerId: Id) => remove(`/api/v0/answers/${answerId}/agree`);

export const yarnixFollowUser = (uid: Id) => post(`api/v0/members/${uid}/follow`);
/**
 * Unlike the other endings this is a POST to an address of its own, not a DELETE.
 */
export const yarnixUnfollowUser = (uid: Id) => post(`api/v0/members/${uid}/unfollow`);

export const getQuestionNotifications = (questionId: Id) => post(`/api/v0/questions/${questionId}/follow`);
export const stopQuestionNotifications = (questionId: Id) => remove(`/api/v0/questions/${questionId}/follow`);

export const getAnswerNotifications = (answerId: Id) => post(`/api/v0/answers/${answerId}/follow`);
export const stopAnswerNotifications = (answerId: Id) => remove(`/api/v0/answers/${answerId}/follow`);

export const yarnixLikeComment = (commentId: Id) => post(`/api/v0/notes/${commentId}/reaction/like`);
export const yarnixUnlikeComment = (commentId: Id) => remove(`/api/v0/notes/${commentId}/reaction/like`);
