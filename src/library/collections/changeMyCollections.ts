import { changeInCommunity } from '#/community/client/changeInCommunity';
import { type Outcome, problemOf } from '#/core/change';
import type { ApiResponse } from '#/core/http/apiResponse';
import type { ActionFunction } from '#/core/store/actions';
import {
  collectionsRemoveOneForLocalUserAction,
  collectionsSetForLocalUserAction,
  collectionsSetOneForLocalUserAction,
} from '../libraryActions';
import { collectionsForLocalUserApiActions } from '../requests';
import { type Collection, normalizeCollectionListReponse } from './collection';
import { getCollections } from './collectionCalls';
import { collectionsById, ensureNoOtherCallForMyCollectionList } from './collectionSelectors';

/** Ends with the latest call for the customer's own lists. */
let lastCall: Promise<unknown> = Promise.resolve();

/** Two such calls at once could bring back what the customer has changed. */
export function inTurn<Result>(call: () => Promise<Result>) {
  const result = lastCall.then(call);
  lastCall = result.catch(() => {});
  return result;
}

type Change<Reply> = {
  send: () => Promise<ApiResponse<Reply>>;
  /** A list that is there already, and what will become of it. */
  list?: { id: string; expected: Collection | undefined };
  /** Keeps what the service tells of the changed list. */
  onDone?: (reply: Reply | null) => void;
  /** Finds the change in the customer's lists when the reply got lost. */
  isIn: (mine: Collection[]) => boolean;
  once?: string;
  onProblem?: OnProblem;
};

/** Learns why a change wasn't made, or may not have been. */
export type OnProblem = (problem: string) => void;

/**
 * Shows the change at once, and takes it back when it wasn't made. Leads the request's status, too. Null when another change
 * is still under way.
 */
export const changeMyCollections =
  <Reply>({
    send,
    list,
    onDone,
    isIn,
    once,
    onProblem,
  }: Change<Reply>): ActionFunction<Promise<Outcome<Reply> | null>> =>
  async (dispatch, getState) => {
    if (!ensureNoOtherCallForMyCollectionList(getState())) return null;
    const { actions, types } = collectionsForLocalUserApiActions;
    dispatch(actions.inProgress);
    const former = list && collectionsById(getState())[list.id];
    if (former) dispatch(showAction(former.id, list.expected));

    const outcome = await inTurn(() =>
      changeInCommunity(send, {
        once,
        async hasHappened() {
          const { ok, data } = await getCollections();
          if (!ok) return undefined;
          const mine = normalizeCollectionListReponse(data);
          dispatch(collectionsSetForLocalUserAction(mine));
          return isIn(mine.collections);
        },
      }),
    );
    if (outcome.kind === 'dropped') return outcome;
    if (outcome.kind === 'done') onDone?.(outcome.data);
    // Who has looked the facts up has shown them already.
    else if (former && collectionsById(getState())[former.id] === list.expected)
      dispatch(showAction(former.id, former));
    const problem = problemOf(outcome);
    dispatch(problem ? { type: types.failed, payload: { error: problem } } : actions.success);
    if (problem) onProblem?.(problem);
    return outcome;
  };

const showAction = (id: string, collection?: Collection) =>
  collection ? collectionsSetOneForLocalUserAction(collection) : collectionsRemoveOneForLocalUserAction(id);
