/*
 * Connects the one active modal id in the store to the component that shows it. Raising an id adds
 * it to `raisedIds`, and from then on its modal stays mounted, with `isOpen` true only while its
 * id is the active one. Dismissing goes back through the store, so the modals hold no open state
 * of their own here. The `modals` table gives each id its component and the props that set it
 * apart.
 */
import { type ComponentType, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { GuestModalType, GuestUserModal } from '#/auth/account/GuestUserModal';
import { Constant } from '#/core/validation/constant';
import {
  activeGlobalModalSelector,
  dismissGlobalModalAction,
  type GlobalModalId,
  GlobalModals,
} from '#/navigation/globalModals';
import { Unasked } from '#/ui/overlays/Unasked';
import { CafeDisabledModal, ErrorModal, type GlobalModalProps, RelogAccount } from './errorModals';
import { CalendarPermissionModal, CameraPermissionModal, LocationPermissionModal } from './permissionModals';

/** Shows the modal that some feature has raised. Two ids have none: raising them only closes what was open. */
export function GlobalModalHandler() {
  const dispatch = useDispatch();
  const activeId = useSelector(activeGlobalModalSelector);
  // A modal stays from its first opening on, so that it can slide away.
  const [raisedIds, setRaisedIds] = useState<GlobalModalId[]>([]);
  // Sets state during rendering, which makes React render again at once, before the children. The
  // check for a known id is what ends this; without it the component would render forever. Raising
  // the cart error and then the product error gives two entries, of which only the second is open.
  if (activeId && !raisedIds.includes(activeId)) setRaisedIds([...raisedIds, activeId]);

  return raisedIds.map((id) => {
    const Modal = modals[id];
    // The key is the id, so a modal keeps its instance when others are added. An id without an
    // entry in the table renders nothing.
    return Modal && <Modal key={id} isOpen={id === activeId} onDismiss={() => dispatch(dismissGlobalModalAction())} />;
  });
}

/** Functions, so that a modal's code loads when it first opens. */
const modals: Partial<Record<GlobalModalId, ComponentType<GlobalModalProps>>> = {
  // The guest ids share one component but are mounted separately, each with fixed props. Those
  // come after the spread, so they win over anything passed in.
  [GlobalModals.GUEST_USER]: (props) => <GuestUserModal {...props} bodyTextCentered />,
  // `canContinue` is set for this id and for the one that requires signing in, and for no other
  // guest id.
  [GlobalModals.GUEST_USER_CONTINUE]: (props) => <GuestUserModal {...props} canContinue />,
  [GlobalModals.GUEST_USER_NORMAL]: (props) => (
    <GuestUserModal {...props} type={GuestModalType.NORMAL} bodyTextCentered />
  ),
  [GlobalModals.GUEST_USER_SIGNINREQUIRE]: (props) => (
    <GuestUserModal {...props} type={GuestModalType.SIGNINREQUIRE} canContinue bodyTextCentered />
  ),
  [GlobalModals.GUEST_USER_MEMBERSHIP]: (props) => (
    <GuestUserModal {...props} type={GuestModalType.MEMBERSHIP} bodyTextCentered />
  ),
  [GlobalModals.GUEST_USER_SIGNINTOCHECKOUT]: (props) => (
    <GuestUserModal {...props} type={GuestModalType.SIGNINTOCHECKOUT} bodyTextCentered />
  ),
  [GlobalModals.CALENDAR_PERMISSION]: (props) => <CalendarPermissionModal {...props} />,
  [GlobalModals.LOCATION_PERMISSION]: (props) => <LocationPermissionModal {...props} />,
  // Looks the same as the entry above, but a separate id gives it its own mounted instance and its
  // own turn at being active.
  [GlobalModals.LOCATION_PERMISSION_STORE]: (props) => <LocationPermissionModal {...props} />,
  [GlobalModals.CAMERA_PERMISSION]: (props) => <CameraPermissionModal {...props} />,
  // What is told late mustn't interrupt who is typing in a sheet by now.
  [GlobalModals.ACCOUNT_ERROR]: (props) => (
    <Unasked>
      <ErrorModal {...props} area="account" ownTitle="Something went wrong with Account" />
    </Unasked>
  ),
  // `area` picks the texts that `showError` stored, and must match the area used there, or the
  // modal shows its own title without the message. `ownTitle` stands in when no title was given.
  [GlobalModals.CART_ERROR]: (props) => <ErrorModal {...props} area="cart" ownTitle="Something went wrong with Cart" />,
  [GlobalModals.PDP_ERROR]: (props) => <ErrorModal {...props} area="product" ownTitle="Something went wrong" />,
  [GlobalModals.CAFE_ERROR]: (props) => <ErrorModal {...props} area="cafe" ownTitle={Constant.CafeDefaultTitleError} />,
  // Gets the usual `onDismiss` but signs the customer out before calling it.
  [GlobalModals.RELOG_ACCOUNT]: (props) => <RelogAccount {...props} />,
  [GlobalModals.CAFE_DISABLED]: (props) => <CafeDisabledModal {...props} />,
};
