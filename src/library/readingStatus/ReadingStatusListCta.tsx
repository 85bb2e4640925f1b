/*
 * Offers the menu from which the customer edits a reading status list or switches its privacy.
 * Only whether the menu is open is kept here; editing and privacy come in as props, so a press
 * asks for a change and the new value comes back from outside.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { ReadingStatus } from '#/catalog/vocabulary';
import { problemOf } from '#/core/change';
import type { storeBackDoor } from '#/core/store/backDoor';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { EditRow, ListMenu, PrivacyRow } from '../bookList/ListMenu';
import { updatePrivacyAction } from '../privacy';

type ReadingStatusListCtaProps = {
  readingStatus: ReadingStatus;
  isPublic: boolean;
  isEditing: boolean;
  onToggleEditing: () => void;
};

/** The menu of what the customer wants to read, is reading or has read. */
export function ReadingStatusListCta({
  readingStatus,
  isPublic,
  isEditing,
  onToggleEditing,
}: ReadingStatusListCtaProps) {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const toast = useToast();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  // The menu closes before the request goes out, so a failure is told in a toast, not in the menu.
  async function togglePrivacy() {
    close();
    // Sends the opposite of what is shown: a public list sends false under its status. The answer
    // has to be awaited, as the problem is read from it.
    const problem = problemOf(await dispatch(updatePrivacyAction({ [readingStatus]: !isPublic })));
    if (problem) showErrorToast(problem, toast);
  }
  return (
    <ListMenu isOpen={isOpen} onClose={close} onOpen={() => setIsOpen(true)}>
      <EditRow
        isOn={isEditing}
        onPress={() => {
          close();
          onToggleEditing();
        }}
      />
      <PrivacyRow isOn={isPublic} onPress={togglePrivacy} />
    </ListMenu>
  );
}
