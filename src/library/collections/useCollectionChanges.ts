import { useDispatch, useSelector } from 'react-redux';
import type { storeBackDoor } from '#/core/store/backDoor';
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
  const tell = (problem: string) => showErrorToast(problem, toast);
  return {
    isBusy,
    create: (name: string) => dispatch(createCollectionAction(name, tell)),
    update: (id: string, changes: CollectionChanges) => dispatch(updateCollectionAction(id, changes, tell)),
    remove: (id: string) => dispatch(deleteCollectionAction(id, tell)),
  };
}
