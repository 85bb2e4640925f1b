/*
 * Keeps the customer's own relations in the community as plain lists of ids, and fetches them.
 * Both fetching actions go through fetchMine, which gives null when there is nobody to ask about
 * or the request fails; they then dispatch nothing and the lists stay. A successful answer
 * replaces a list as a whole and is never merged. One response feeds four of the lists, and the
 * agreed answers have a request of their own.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { myCommunityIdSelector } from '#/community/selectors';
import { type ActionFunction, createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import type { RootState } from '#/core/store/rootState';
import { yarnixRequest } from './yarnixRequest';

/**
 * The type is derived from the reducer, so a list added there appears in the state's type by
 * itself.
 */
declare module '#/core/store/rootState' {
  interface UserState {
    community: ReturnType<typeof myRelationsReducer>;
  }
}

type Ids = string[];
type Relation = 'followedUsers' | 'likedComments' | 'questionNotifications' | 'answerNotifications';

export const SET_MY_FAVORITE_CATEGORIES = 'MY_USER__FAVORITE_CATEGORIES_SET';
const SET_AGREE_ANSWERS = 'ANSWER__AGREE_ANSWERS_SET';
const SET_MY_RELATIONS = 'USER__MY_RELATIONS_SET';

export const setMyFavoriteCommunitiesAction = createAction<Ids>(SET_MY_FAVORITE_CATEGORIES);
const setAgreeAnswers = createAction<{ answerIds: Ids }>(SET_AGREE_ANSWERS);
const setMyRelations = createAction<Record<Relation, Ids>>(SET_MY_RELATIONS);

/**
 * Each of the four lists picks its own part from the same action, so they change together.
 */
const idsOf = (relation: Relation) =>
  makeReducer<Ids>([], { [SET_MY_RELATIONS]: (_, relations: Record<Relation, Ids>) => relations[relation] });

/** What and whom the customer follows and likes in the reading community. */
export const myRelationsReducer = combineReducers({
  agreedAnswers: makeReducer<Ids>([], { [SET_AGREE_ANSWERS]: (_, { answerIds }: { answerIds: Ids }) => answerIds }),
  favoriteCategories: makeReducer<Ids>([], { [SET_MY_FAVORITE_CATEGORIES]: (_, categoryIds: Ids) => categoryIds }),
  questionNotifications: idsOf('questionNotifications'),
  followedUsers: idsOf('followedUsers'),
  likedComments: idsOf('likedComments'),
  answerNotifications: idsOf('answerNotifications'),
});

export const fetchAgreedAnswersAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  const answerIds = await fetchMine<Ids>('agreedanswers', getState());
  // An empty array is truthy, so it is stored and clears the list; null is not.
  if (answerIds) dispatch(setAgreeAnswers({ answerIds }));
};

export const fetchMyRelationsAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  const relations = await fetchMine<{ data?: RawRelation[] }>('relations', getState());
  // An answer without data counts as no relations and leaves all four lists empty.
  if (relations) dispatch(setMyRelations(normalizeMyRelationsResponseData(relations.data)));
};

/** Only who has a session in the community is asked about. */
async function fetchMine<Data>(what: string, state: RootState) {
  // Without an active session this is false, and without an id it is falsy as well; both end
  // before a request is made.
  const uid = state.yarnix.session.active && myCommunityIdSelector();
  if (!uid) return null;
  const { ok, data } = await yarnixRequest<Data>({ method: 'GET', endpoint: `api/v0/members/${uid}/${what}` });
  return ok ? data : null;
}

type RawRelation = { type: number; entity: string };

/** The community numbers the kinds of relations. */
function normalizeMyRelationsResponseData(relations: RawRelation[] = []): Record<Relation, Ids> {
  // For [{ type: 3, entity: 'ann' }, { type: 6, entity: 'c1' }] followedUsers becomes ['ann'],
  // likedComments ['c1'], and the other two stay empty. Kinds that aren't asked for below are left
  // out.
  const entities = (wanted: number) => relations.filter(({ type }) => type === wanted).map(({ entity }) => entity);
  return {
    followedUsers: entities(3),
    likedComments: entities(6),
    questionNotifications: entities(9),
    answerNotifications: entities(10),
  };
}
