import { Alert } from '#/ui/overlays/Alert';

type DiscardQuestionModalProps = { open: boolean; discard: () => void; cancel: () => void };

/** Asks before a text that was begun is thrown away. Only its buttons close it. */
export const DiscardQuestionModal = ({ open, discard, cancel }: DiscardQuestionModalProps) => (
  <Alert
    buttons={[{ title: 'Discard Post', warning: true, onPress: discard }]}
    cancelText="Keep Writing"
    description="Are you sure you want to discard your post?"
    isOpen={open}
    onDismiss={cancel}
    staysOnPressBeside
    title="Unsaved post"
  />
);
