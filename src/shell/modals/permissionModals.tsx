import { Routes } from '#/navigation/routes';
import { getCurrentRoute, pop } from '#/navigation/service';
import { links } from '#/platform/links';
import { Alert } from '#/ui/overlays/Alert';
import type { GlobalModalProps } from './errorModals';

/** What the customer misses without a permission. The phone asks only once, so the way to it leads through its settings. */

export const CalendarPermissionModal = (props: GlobalModalProps) => (
  <Alert
    {...props}
    title="Enable calendar access?"
    description="Allowing access to your calendar enables you to add store events to your calendar."
    buttons={[{ title: 'ALLOW CALENDAR ACCESS', onPress: openSettings }]}
  />
);

export const LocationPermissionModal = (props: GlobalModalProps) => (
  <Alert
    {...props}
    title="See Q&F stores near you"
    description="Allow location services while using the app, so we can show you stores nearby."
    buttons={[{ title: 'TURN ON LOCATION', onPress: openSettings }]}
    cancelText="NOT NOW"
  />
);

/** Without a camera there is nothing to do on the scanner's screen, so cancelling leaves it. */
export const CameraPermissionModal = (props: GlobalModalProps) => (
  <Alert
    {...props}
    title="Enable camera access?"
    description="Allowing access to your camera enables you to search for books and add books to lists just by scanning their barcodes."
    buttons={[{ title: 'ALLOW CAMERA ACCESS', onPress: openSettings }]}
    onCancelCallback={leaveScanner}
  />
);

/** The phone may have asked for so long that another page is in front. */
const leaveScanner = () => {
  if (getCurrentRoute() === Routes.SEARCH__BARCODE_SCAN) pop();
};

const openSettings = () => {
  links.openSettings().catch(() => {});
};
