/*
 * Connects the page for adding books to one collection in the store. The route gives the id,
 * selectors give its name and EANs, and a press goes to update as a change to a single book.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { AddBookToThisListButton } from '../AddBookToThisListButton';
import { AddBooks } from '../bookList/AddBooks';
import { collectionBookEanSelector, collectionSelector, isBusyMyCollectionsSelector } from './collectionSelectors';
import { useCollectionChanges } from './useCollectionChanges';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.MY_BOOKS__ADD_TO_LIST]: { collectionId: string };
  }
}

/** Puts books into one of the customer's lists. */
export function AddToListScreen() {
  const { collectionId = '' } = useParams(Routes.MY_BOOKS__ADD_TO_LIST);
  const { name = '' } = useSelector((state: RootState) => collectionSelector(state, { collectionId }));
  const eans = useSelector((state: RootState) => collectionBookEanSelector(state, { collectionId }));
  // useState keeps the EANs of the first render, so that AddBooks can count what has been added
  // since; eans itself moves on with the store.
  const [startingEans] = useState(eans);
  // update gets only the book that was pressed: { [ean]: null } when it is in eans, to take it
  // out, and { [ean]: {} } when it isn't, to put it in.
  const { update } = useCollectionChanges();
  return (
    <AddBooks
      ActionComponent={AddBookToCollectionButton}
      listName={name}
      onSelectBook={(ean) => void update(collectionId, { books: { [ean]: eans.includes(ean) ? null : {} } })}
      selectedEans={eans}
      startingEans={startingEans}
    />
  );
}

/** Lists change one at a time. */
const AddBookToCollectionButton: typeof AddBookToThisListButton = (props) => (
  <AddBookToThisListButton {...props} disabled={useSelector(isBusyMyCollectionsSelector)} />
);
