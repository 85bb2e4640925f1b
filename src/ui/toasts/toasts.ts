import type { ReactNode } from 'react';
import { logDanger } from '#/core/log/console';
import { device } from '#/platform/device';
import { announce } from '#/platform/screenReader';
import { readingTimeOf, wordsOf } from './reading';

export enum ToastTypes {
  /** A message only. */
  NoAction = 'noActionToast',
  /** A message with a bold part and a button. */
  WithAction = 'withActionToast',
}

export enum ToastStyle {
  Success = 'success',
  Error = 'error',
}

export const ToastMessage = {
  AddedToCart: 'Added to cart',
  ChangesSaved: 'Changes saved',
  PhoneNumber: 'Mobile number saved',
  AccountCreated: 'Account created',
  PasswordUpdated: 'Password Updated',
  SavedToWishlist: 'Saved to',
  AddedGiftCart: 'Gift Card has been applied successfully.',
  RemovedGiftCart: 'Gift card or Wrenlet reward certificate removed successfully.',
  ExceededPasswordReset: 'You have exceeded 3 reset password attempts.\nPlease try again.',
  PreviousPassword: 'Sorry! Your password must be different from your previous passwords. Please try again.',
  /** The item's name stands between this text and the next. */
  PreSaveForLaterFailed: 'Unable to save ',
  PostSaveForLaterFailed: ' due to an unexpected error. Please try again.',
  OrderFailedToSubmit: 'Failed to complete order. Please try again.',
  GuestOrderMaxAttempts: 'A verification error occurred. Please try again.',
  SavedForLater: 'Saved for later',
  RemovedFromCart: 'Removed from cart',
  UpdatedToPickupAtStore: 'Successfully updated to Store Pickup',
  UpdatedToShipping: 'Successfully updated to Shipping',
} as const;

const fixedMessages = new Set<string>(Object.values(ToastMessage));

export const TOAST_DURATION_MS = 2000;

export const DEVICE_BOTTOM_MARGIN = device.hasNotch ? 98 : 68;

/** What a toast's renderer gets beside the message. */
export type ToastData = Partial<ToastOptions>;

export type ToastShowOptions = {
  type?: ToastTypes;
  /** Distance from the bottom edge. */
  offset?: number;
  data?: ToastData;
  swipeEnabled?: boolean;
  /** How long it stays, in milliseconds. */
  duration?: number;
};

/** What screens show toasts with. */
export type ToastHandle = {
  show(message: ReactNode, options?: ToastShowOptions): string;
  /** Takes a toast away, if it still shows. */
  hide(id: string): void;
  hideAll(): void;
};

type Handle = ToastHandle | null | undefined;

type ToastOptions = {
  /** Where it shows: what `useToast` gives. */
  toast: Handle;
  /** Texts, and elements around them. What a component of ours draws would show, but not be said. */
  primary?: ReactNode;
  /** Bold text after the message; in toasts with an action only. */
  secondary?: string;
  type?: ToastTypes;
  /** Colours the border of a toast without an action. */
  style?: ToastStyle;
  /** Further up than usual, in pixels. */
  offset?: number;
  swipeEnabled?: boolean;
  /** The text of the action's button. */
  label?: string;
  onPress?: () => void;
};

export function getToastOffset(offset = 0) {
  return DEVICE_BOTTOM_MARGIN + 16 + offset;
}

/** Shows a toast in place of any other on that host, has a screen reader say it, and gives its id. */
export function showToast(options: ToastOptions): string | undefined {
  const { toast, primary = '', secondary, type, style, swipeEnabled = true } = options;
  if (!toast) {
    logDanger('No toast provided. Unable to display toast');
    return;
  }

  toast.hideAll();
  const offset = getToastOffset(options.offset);
  const hasAction = type === ToastTypes.WithAction;
  const data = hasAction ? { ...options, offset } : { offset, style };
  const message = wordsOf(primary);
  const text = hasAction && secondary ? `${message} ${secondary}` : message;
  const id = toast.show(primary, { type, offset, data, swipeEnabled, duration: durationOf(message, text) });
  readAccessibilityLabel(text);
  return id;
}

/** The fixed messages are known at a glance; others stay until they are read. */
const durationOf = (message: string, text: string) =>
  fixedMessages.has(message) ? TOAST_DURATION_MS : Math.max(TOAST_DURATION_MS, readingTimeOf(text));

export function showActionToast(options: ToastOptions) {
  return showToast({ ...options, type: ToastTypes.WithAction });
}

export function showNoActionToast(options: ToastOptions) {
  return showToast({ ...options, type: ToastTypes.NoAction });
}

export function showSimpleToastMessage(primary: ReactNode, toast: Handle, offset?: number, style?: ToastStyle) {
  return showNoActionToast({ primary, toast, offset, style });
}

/** Has a running screen reader say the text. */
export function readAccessibilityLabel(text: string) {
  announce(text);
}

const fixedToast = (text: string, style?: ToastStyle) => (toast: Handle, offset?: number) => {
  showSimpleToastMessage(text, toast, offset, style);
};

export const showErrorToast = (text: string, toast: Handle) => fixedToast(text, ToastStyle.Error)(toast);
export const showSuccessToast = (text: string, toast: Handle) => fixedToast(text, ToastStyle.Success)(toast);

/** @public */ export const showAccountCreatedToast = fixedToast(ToastMessage.AccountCreated);
export const showAddedGiftCartToast = fixedToast(ToastMessage.AddedGiftCart);
export const showAddedToCartToast = fixedToast(ToastMessage.AddedToCart);
export const showChangesSavedToast = fixedToast(ToastMessage.ChangesSaved);
export const showFailedToCompleteOrderToast = fixedToast(ToastMessage.OrderFailedToSubmit, ToastStyle.Error);
export const showGuestCheckoutErrorToast = fixedToast(ToastMessage.GuestOrderMaxAttempts, ToastStyle.Error);
export const showPasswordUpdatedToast = fixedToast(ToastMessage.PasswordUpdated);
export const showPhoneNumberToast = fixedToast(ToastMessage.PhoneNumber);
export const showRemovedGiftCartToast = fixedToast(ToastMessage.RemovedGiftCart);

export function showExceededPasswordResetToast(toast: Handle, style?: ToastStyle, offset?: number) {
  return showSimpleToastMessage(ToastMessage.ExceededPasswordReset, toast, offset, style);
}

export function showPreviousPasswordToast(toast: Handle, style?: ToastStyle, offset?: number) {
  return showSimpleToastMessage(ToastMessage.PreviousPassword, toast, offset, style);
}

/** @public */ export function showSaveForLaterErrorToast(
  message: ReactNode,
  toast: Handle,
  style?: ToastStyle,
  offset?: number,
) {
  showSimpleToastMessage(message, toast, offset, style);
}

export function showToastWithRewardEnrollmentMessage(
  message: ReactNode,
  toast: Handle,
  style?: ToastStyle,
  offset?: number,
) {
  showSimpleToastMessage(message, toast, offset, style);
}

/** "Saved to", the list's name and a button to choose another list. */
export function showSavedToWishlistToast(
  listName: string,
  onPress: () => void,
  toast: Handle,
  offset?: number,
  swipeEnabled?: boolean,
) {
  const primary = ToastMessage.SavedToWishlist;
  showActionToast({ toast, primary, secondary: listName, label: 'CHANGE', onPress, offset, swipeEnabled });
}
