import { useDispatch, useSelector } from 'react-redux';
import { storeBackDoor } from '#/core/store/backDoor';
import { RequestStatus } from '#/core/store/requestStatus';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { createCollectionAction, deleteCollectionAction, updateCollectionAction } from './collectionActions';
import type { CollectionChanges } from './collectionCalls';
import { isBusyMyCollectionsSelector } from './collectionSelectors';

/** What the customer can do with their lists of books, one thing at a time. They are told what went wrong. */
export function useCollectionChanges() {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const isBusy = useSelector(isBusyMyCollectionsSelector);
  const toast = useToast();

  async function told<Result>(operation: Promise<Result>) {
    const result = await operation;
    const { requestStatus, error } = storeBackDoor.getState().nodeJs.api.myCollections;
    if (requestStatus === RequestStatus.FAILED && error) showErrorToast(error, toast);
    return result;
  }
  return {
    isBusy,
    create: (name: string) => told(dispatch(createCollectionAction(name))),
    update: (id: string, changes: CollectionChanges) => told(dispatch(updateCollectionAction(id, changes))),
    remove: (id: string) => told(dispatch(deleteCollectionAction(id))),
  };
}
