/*
 * Shows the books of one reading status, the customer's own or another member's. The route's
 * member id decides which: it goes to both selectors, and without it the header menu and the
 * editing controls appear. The editing flag lives here because the menu in the header and the list
 * in the body both switch it.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ReadingStatus } from '#/catalog/vocabulary';
import { getReadingStatusPrivacy } from '#/community/me/selectors';
import type { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { BookList } from '../bookList/BookList';
import { useListHeader } from '../bookList/useListHeader';
import { ReadingStatusListCta } from './ReadingStatusListCta';
import { getMyBooksEanByReadingStatus } from './readingStatusSelectors';
import { updateReadingStatusAction } from './updateReadingStatus';

/**
 * Merges this route's parameters into the shared interface, so that useParams and navigate check
 * them; nothing of it exists at run time.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.MY_BOOKS__READING_STATUS_LIST]: {
      readingStatus: ReadingStatus;
      title: string;
      /** Whose list it is; without it, the customer's own. */
      yarnix_member_uid?: string;
    };
  }
}

/** What a reader wants to read, is reading or has read. */
export function ReadingStatusList() {
  const { readingStatus, title = '', yarnix_member_uid: memberId } = useParams(Routes.MY_BOOKS__READING_STATUS_LIST);
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const [isEditing, setIsEditing] = useState(false);
  // An empty id counts as the customer's own list, too, just like a missing one.
  const isMine = !memberId;
  // Made anew on every render, so a selector that caches by the identity of its options would
  // never find its earlier result.
  const list = { readingStatus, yarnixId: memberId, isLocal: isMine };
  // The selector gives the same empty list whatever it is asked, so the list is empty for every
  // status and member.
  const books = useSelector((state: RootState) => getMyBooksEanByReadingStatus(state, list));
  const isPublic = useSelector((state: RootState) => getReadingStatusPrivacy(state, list));

  // Another member's list passes undefined in place of the menu, so its privacy can't be switched
  // from here.
  useListHeader(
    title,
    isMine ? (
      <ReadingStatusListCta
        isEditing={isEditing}
        isPublic={isPublic}
        onToggleEditing={() => setIsEditing(!isEditing)}
        readingStatus={readingStatus}
      />
    ) : undefined,
  );
  return (
    <BookList
      books={books}
      editing={
        isMine
          ? {
              isEditing,
              onEnd: () => setIsEditing(false),
              isBusy: false,
              // Null as the status takes the book off; the key is computed, so only this one EAN
              // is named in the change.
              onRemove: (ean) => dispatch(updateReadingStatusAction({ [ean]: { status: null } })),
              addLabel: 'Add To this List',
              // Hands on the same status and title, from which the next screen takes what to set
              // and what to call the list.
              onAdd: () => navigate(Routes.MY_BOOK__ADD_TO_READING_STATUS, { readingStatus, title }),
            }
          : undefined
      }
      isPublic={isPublic}
      title={title}
    />
  );
}
