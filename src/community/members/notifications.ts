/*
 * Declares the store actions and request trackers for what happens around the customer in the
 * community. The full payload carries members and books along with the notifications, questions
 * and answers, while the fallback payload leaves members and books out. Nothing is loaded or
 * stored here: these are only the creators that a loader dispatches, with the type strings that a
 * reducer matches.
 */
import type { BookModel } from '#/catalog/bookModel';
import { createAction } from '#/core/store/actions';
import { makeApiActions } from '#/core/store/requestStatus';
import type { Answer } from '../records/answer';
import type { Id } from '../records/ids';
import type { MembersById } from '../records/member';
import type { Question } from '../records/question';

export const SET_NOTIFICATIONS_DATA = 'SET_NOTIFICATIONS_DATA';
export const SET_NOTIFICATIONS_FALLBACK_ACTION = 'SET_NOTIFICATIONS_FALLBACK_ACTION';

/** What has happened around the customer, with the posts that it is about. */
type Notifications = {
  notifications: readonly object[];
  questions: Record<Id, Question>;
  answers: Record<Id, Answer>;
};

type NotificationData = Notifications & { members: MembersById; books: Record<string, BookModel> };

/** @public */ export const setNotificationData = createAction<NotificationData>(SET_NOTIFICATIONS_DATA);
/** @public */ export const setNotificationsFallbackAction = createAction<Notifications>(
  SET_NOTIFICATIONS_FALLBACK_ACTION,
);

/** @public */ export const myNotificationsApiActions = makeApiActions(
  'homeSocialMyNotifications',
  'HOME__SOCIAL_NOTIFICATIONS',
);
/** @public */ export const historyApiAction = makeApiActions('historyApiAction', 'HOME__SOCIAL_NOTIFICATION_HISTORY');
