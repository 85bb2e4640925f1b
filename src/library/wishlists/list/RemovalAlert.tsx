/*
 * Puts the question before a removal and leaves the rest to its parent, which keeps whether it is
 * open and does the removing in onRemove.
 */
import { Alert } from '#/ui/overlays/Alert';

type RemovalAlertProps = { isOpen: boolean; onDismiss: () => void; onRemove: () => void };

/** Asks before products leave a wish list. */
export const RemovalAlert = ({ isOpen, onDismiss, onRemove }: RemovalAlertProps) => (
  <Alert
    bodyTextCentered
    buttons={[{ title: 'Remove', warning: true, onPress: onRemove }]}
    description="Are you sure you want to remove this item?"
    isOpen={isOpen}
    onDismiss={onDismiss}
    title="Remove from list?"
  />
);
