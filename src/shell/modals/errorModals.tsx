/*
 * The alerts for errors, all built on `ErrorAlert` and opened and closed by whoever renders them.
 * `ErrorModal` takes its words from the texts stored for an area, while the other two have fixed
 * ones.
 */
import { storeBackDoor } from '#/core/store/backDoor';
import { logoutAction } from '#/customer/session/signOut';
import { type ErrorArea, useErrorTexts } from '#/navigation/showError';
import { Alert, type AlertProps } from '#/ui/overlays/Alert';

export type GlobalModalProps = Pick<AlertProps, 'isOpen' | 'onDismiss'>;

/**
 * The button's text comes after the spread, so no caller can change it.
 */
const ErrorAlert = (props: AlertProps) => <Alert {...props} cancelText="Dismiss" />;

type ErrorModalProps = GlobalModalProps & { area: ErrorArea; ownTitle: string };

/** Says what `showError` was given for the area. */
export function ErrorModal({ area, ownTitle, ...alert }: ErrorModalProps) {
  // An area without stored texts gives an empty object, so the alert still renders. An empty title
  // counts as none and is replaced by `ownTitle`.
  const { title, body, boldMessage, isCentred } = useErrorTexts((texts) => texts[area]) ?? {};
  return (
    <ErrorAlert
      {...alert}
      boldMessage={boldMessage}
      bodyTextCentered={isCentred}
      description={body}
      title={title || ownTitle}
    />
  );
}

/** The customer has to sign in anew, whichever way they close it. */
export function RelogAccount({ isOpen, onDismiss }: GlobalModalProps) {
  const signOut = () => {
    // Passed as `onDismiss`, so every way of closing that the alert reports comes through here.
    // The modal closes without waiting for the sign-out to finish.
    storeBackDoor.dispatch(logoutAction());
    onDismiss();
  };
  return (
    <ErrorAlert
      isOpen={isOpen}
      onDismiss={signOut}
      title="Something went wrong with Account"
      description="Please relogin to account"
    />
  );
}

export const CafeDisabledModal = (props: GlobalModalProps) => (
  <ErrorAlert
    {...props}
    title="Something went wrong"
    description="We're sorry! An error occurred while trying to access Café. Contact Quillfield Customer Service for support."
  />
);
