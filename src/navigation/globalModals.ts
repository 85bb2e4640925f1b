import { getCustomer } from '#/core/holders/accessors';
import { type ActionFunction, createAction } from '#/core/store/actions';
import type { RootState } from '#/core/store/rootState';

/** The modals that any feature can raise over the whole app. At most one is open: raising another replaces it. */
export const GlobalModals = {
  GUEST_USER: 'guestUser',
  GUEST_USER_CONTINUE: 'guestUserContinue',
  GUEST_USER_NORMAL: 'normal',
  GUEST_USER_SIGNINREQUIRE: 'signInRequire',
  GUEST_USER_MEMBERSHIP: 'linkMembership',
  GUEST_USER_SIGNINTOCHECKOUT: 'signInToCheckOut',
  CAFE_ORDER_PROGRESS: 'cafeOrderProgress',
  CALENDAR_PERMISSION: 'calendarPermission',
  LOCATION_PERMISSION: 'locationPermission',
  LOCATION_PERMISSION_STORE: 'locationPermissionStore',
  CAMERA_PERMISSION: 'cameraPermission',
  CAFE_ERROR: 'cafeError',
  CART_ERROR: 'cartError',
  CAFE_ITEM_OUT_OF_STOCK: 'cafeItemOutOfStock',
  PDP_ERROR: 'pdpError',
  ACCOUNT_ERROR: 'accountError',
  RELOG_ACCOUNT: 'relog_account',
  CAFE_DISABLED: 'cafe_disabled',
} as const;

export type GlobalModalId = (typeof GlobalModals)[keyof typeof GlobalModals];

export const SET_ACTIVE_GLOBAL_MODAL = 'GLOBAL_MODAL__ACTIVE_SET';
export const DISMISS_GLOBAL_MODAL = 'GLOBAL_MODAL__DISMISS';

/** A modal with a message of its own finds it in the form errors: store the message first, then raise the modal. */
export const setActiveGlobalModalAction = createAction<{ id: GlobalModalId }>(SET_ACTIVE_GLOBAL_MODAL);
export const dismissGlobalModalAction = createAction(DISMISS_GLOBAL_MODAL);
export const activeGlobalModalSelector = ({ widgets }: RootState) => widgets.activeGlobalModal || undefined;

/** Asks a guest to sign in, with the given modal. True means that this happened and the caller must break off. */
export const customCheckIsUserLoggedOutToBreakAction =
  (id: GlobalModalId): ActionFunction<boolean> =>
  (dispatch) => {
    const customer = getCustomer();
    if (customer?.user.loggedIn || customer?.isReturning) return false;
    dispatch(setActiveGlobalModalAction({ id }));
    return true;
  };

export const checkIsUserLoggedOutToBreakAction = () => customCheckIsUserLoggedOutToBreakAction(GlobalModals.GUEST_USER);

const permissionModals = {
  calendar: GlobalModals.CALENDAR_PERMISSION,
  location: GlobalModals.LOCATION_PERMISSION,
  locationStore: GlobalModals.LOCATION_PERMISSION_STORE,
  camera: GlobalModals.CAMERA_PERMISSION,
} as const;

/** Explains what a permission is good for that the phone has refused, and how to give it after all. */
export const permissionDeniedAction =
  (kind: keyof typeof permissionModals): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    dispatch(setActiveGlobalModalAction({ id: permissionModals[kind] }));
  };
