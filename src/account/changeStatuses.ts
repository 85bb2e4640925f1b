import { type ActionFunction, createAction } from '#/core/store/actions';

// How a change of the e-mail address or the phone number stands in the central store.

/** One type for both: each empties the other's status, too. */
const RESET = 'RESET';

export const EmailAddressStatus = {
  EMAIL_ADDRESS_FETCHING: 'EMAIL_ADDRESS_FETCHING',
  EMAIL_ADDRESS_SUCCESS: 'EMAIL_ADDRESS_SUCCESS',
  EMAIL_ADDRESS_FAILED: 'EMAIL_ADDRESS_FAILED',
  EMAIL_ADDRESS_STATUS_RESET: RESET,
} as const;
/** @public */ export const emailAddressFetchingAction = createAction(EmailAddressStatus.EMAIL_ADDRESS_FETCHING);
/** @public */ export const emailAddressSuccessAction = createAction(EmailAddressStatus.EMAIL_ADDRESS_SUCCESS);
/** @public */ export const emailAddressFailedAction = createAction<{ error: string }>(
  EmailAddressStatus.EMAIL_ADDRESS_FAILED,
);
export const emailAddressResetAction = createAction(EmailAddressStatus.EMAIL_ADDRESS_STATUS_RESET);

export const PhoneNumberStatus = {
  PHONE_NUMBER_FETCHING: 'PHONE_NUMBER_FETCHING',
  PHONE_NUMBER_SUCCESS: 'PHONE_NUMBER_SUCCESS',
  PHONE_NUMBER_FAILED: 'PHONE_NUMBER_FAILED',
  PHONE_NUMBER_STARUS_RESET: RESET,
} as const;
/** @public */ export const phoneNumberFetchingAction = createAction(PhoneNumberStatus.PHONE_NUMBER_FETCHING);
/** @public */ export const phoneNumberSuccessAction = createAction(PhoneNumberStatus.PHONE_NUMBER_SUCCESS);
/** @public */ export const phoneNumberFailedAction = createAction<{ error: string }>(
  PhoneNumberStatus.PHONE_NUMBER_FAILED,
);
export const phoneNumberResetAction = createAction(PhoneNumberStatus.PHONE_NUMBER_STARUS_RESET);

/** @public */ export const resetEmailAPIStatus = (): ActionFunction => (dispatch) =>
  void dispatch(emailAddressResetAction());
/** @public */ export const resetPhoneNumberAPIStatus = (): ActionFunction => (dispatch) =>
  void dispatch(phoneNumberResetAction());
