import { storeBackDoor } from '#/core/store/backDoor';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import {
  activeGlobalModalSelector,
  dismissGlobalModalAction,
  type GlobalModalId,
  GlobalModals,
} from '#/navigation/globalModals';

/** What the app asks because of something on the page in front. All other modals tell what has happened. */
const QUESTIONS: ReadonlySet<GlobalModalId> = new Set([
  GlobalModals.GUEST_USER,
  GlobalModals.GUEST_USER_CONTINUE,
  GlobalModals.GUEST_USER_NORMAL,
  GlobalModals.GUEST_USER_SIGNINREQUIRE,
  GlobalModals.GUEST_USER_MEMBERSHIP,
  GlobalModals.GUEST_USER_SIGNINTOCHECKOUT,
  GlobalModals.CALENDAR_PERMISSION,
  GlobalModals.LOCATION_PERMISSION,
  GlobalModals.LOCATION_PERMISSION_STORE,
  GlobalModals.CAMERA_PERMISSION,
]);

/** Takes back an open question when the customer turns to another page: its answers would act on that one. */
export function takeBackQuestion() {
  const activeId = activeGlobalModalSelector(storeBackDoor.getState());
  if (!activeId || !QUESTIONS.has(activeId)) return;
  // Their next sign-in is for something else.
  useGuestInfoContext.getState().setPreviousScreen(undefined);
  storeBackDoor.dispatch(dismissGlobalModalAction());
}
