/*
 * Lets the customer search for books and tick those that belong to one reading status. The ticks
 * live in local state that starts from the store's EANs; a tap changes that state and also
 * dispatches an update for the one book. As the update action keeps nothing, the ticks last only
 * as long as the screen is mounted.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ReadingStatus } from '#/catalog/vocabulary';
import { clearSearchResultsAction, searchResultsApiStatusActions } from '#/community/search/communitySearch';
import type { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { AddBooks } from '../bookList/AddBooks';
import { readingStatusListToEansSelector } from './readingStatusSelectors';
import { updateReadingStatusAction } from './updateReadingStatus';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.MY_BOOK__ADD_TO_READING_STATUS]: { readingStatus: ReadingStatus; title: string };
  }
}

/** Finds books that the customer wants to read, is reading or has read. */
export function AddToReadingStatusList() {
  const { readingStatus, title = '' } = useParams(Routes.MY_BOOK__ADD_TO_READING_STATUS);
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const startingEans = useSelector((state: RootState) => readingStatusListToEansSelector(state, { readingStatus }));
  // The selector's result counts on the first render only; a later change in the store doesn't
  // move the ticks.
  const [selectedEans, setSelectedEans] = useState(startingEans);

  // Only the cleanup does anything: the search results sit in the shared store and would otherwise
  // outlive this screen.
  useEffect(
    () => () => {
      dispatch(clearSearchResultsAction());
      dispatch(searchResultsApiStatusActions().actions.clear);
    },
    [dispatch],
  );

  function toggle(ean: string) {
    const isSelected = selectedEans.includes(ean);
    // Both branches build a new array, since React skips the render when it is given the same one.
    setSelectedEans(isSelected ? selectedEans.filter((each) => each !== ean) : [...selectedEans, ean]);
    // With '978' already selected this sends { '978': { status: null } }, which takes it off;
    // otherwise it sends the screen's own status.
    dispatch(updateReadingStatusAction({ [ean]: { status: isSelected ? null : readingStatus } }));
  }
  return <AddBooks listName={title} onSelectBook={toggle} selectedEans={selectedEans} startingEans={startingEans} />;
}
