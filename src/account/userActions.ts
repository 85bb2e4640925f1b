/*
 * Action types and creators for what the store keeps of the customer: their account record, their
 * answer to the request for a review, and their notification settings. The types are exported on
 * their own, while several plain creators stay private behind functions that add the app version
 * or load the settings first.
 */
import { version } from '#/core/config/config';
import { type ActionFunction, createAction } from '#/core/store/actions';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { loadNotificationSettings, type NotificationSetting, type NotificationSettings } from './notificationSettings';

export const SET_USER_ATG_ACCOUNT = 'MY_USER__ATG_ACCOUNT_SET';
/** @public */ export const setAtgProfileAction = createAction<AtgProfile>(SET_USER_ATG_ACCOUNT);

/** What the customer did when they were asked to review the app. */
export const ReviewType = { RATED: 'RATED', SENT_FEEDBACK: 'SENT_FEEDBACK' } as const;
/**
 * Made from the keys of the object above, so each key has to equal its value for the constants to
 * fit this type.
 */
export type ReviewType = keyof typeof ReviewType;

export const SET_USER_APP_REVIEW = 'MY_USER__SET_APP_REVIEW';
/**
 * The answer is kept together with the app version it was given for.
 */
const setUserAppReview = createAction<{ reviewType: ReviewType; forVersion: string }>(SET_USER_APP_REVIEW);

/** @public */ export const setAppReviewAction =
  (reviewType: ReviewType): ActionFunction =>
  (dispatch) =>
    void dispatch(setUserAppReview({ reviewType, forVersion: version }));

export const SET_NOTIFICATIONS = 'SETTINGS__NOTIFICATIONS_SET';
const setNotifications = createAction<NotificationSettings>(SET_NOTIFICATIONS);

/** What the customer chose before. What the phone knows of it stays when that can't be had. @public */
export const getNotificationsAction = (): ActionFunction<Promise<true>> => async (dispatch) => {
  const settings = await loadNotificationSettings();
  if (settings) dispatch(setNotifications(settings));
  // Also true when no settings were had, so it tells that the attempt is over, not that the store
  // has changed.
  return true;
};

export const SET_NOTIFICATION = 'SETTINGS__NOTIFICATION_SET';
const setNotification = createAction<{ id: NotificationSetting; value: boolean }>(SET_NOTIFICATION);

/**
 * Records a single choice in the store and does nothing beyond that; `void` keeps the result of
 * the dispatch from the caller.
 */
export const setNotificationAction =
  (id: NotificationSetting, value: boolean): ActionFunction =>
  (dispatch) =>
    void dispatch(setNotification({ id, value }));
