/*
 * Draws the alert that offers the reading app's store page; isOpen and onDismiss pass straight
 * through, so the caller keeps track of whether it shows.
 */
import { Alert } from '#/ui/overlays/Alert';
import { openReadingAppStorePage } from './readingApp';

type ReadingAppMissingProps = { isOpen: boolean; onDismiss: () => void };

/** Leads to where the phone gets the e-reading app. */
export const ReadingAppMissing = (props: ReadingAppMissingProps) => (
  <Alert
    {...props}
    bodyTextCentered
    buttons={[{ title: 'SHOW IN APP STORE', onPress: openReadingAppStorePage }]}
    cancelText="NOT NOW"
    description="Q&F Pagelyn is not currently on your device. To continue, download the app from the app store."
    title="Download Q&F PAGELYN"
  />
);
