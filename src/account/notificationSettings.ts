import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { nodeJsApiRequest } from '#/customer/profileBackend';

/** What may be pushed to the customer's phone, as the profile backend and the engagement service name it. */
export const NotificationSetting = {
  CAFE_STATUS_PUSH_ENABLED: 'CAFE_STATUS_PUSH_ENABLED',
  MARKETING_PUSH_ENABLED: 'MARKETING_PUSH_ENABLED',
  CAFE_OFFERS_PUSH_ENABLED: 'CAFE_OFFERS_PUSH_ENABLED',
} as const;
export type NotificationSetting = keyof typeof NotificationSetting;

export type NotificationSettings = Record<NotificationSetting, boolean>;

/** The backend says 1 and 0, too. What it leaves out is off. */
export type RawNotificationSettings = Partial<Record<NotificationSetting, boolean | 0 | 1>>;

export const readNotificationSettings = (settings: RawNotificationSettings = {}): NotificationSettings => ({
  CAFE_STATUS_PUSH_ENABLED: Boolean(settings.CAFE_STATUS_PUSH_ENABLED),
  MARKETING_PUSH_ENABLED: Boolean(settings.MARKETING_PUSH_ENABLED),
  CAFE_OFFERS_PUSH_ENABLED: Boolean(settings.CAFE_OFFERS_PUSH_ENABLED),
});

export const fetchGetAccountNotificationSettings = () =>
  nodeJsApiRequest<{ notifications: RawNotificationSettings }>({
    method: 'GET',
    endpoint: '/v1/profiles/setting/notifications',
  }).catch(getStandardFailureAPIResponse);

/** What the customer has chosen; null when that can't be had. */
export async function loadNotificationSettings() {
  const { ok, data } = await fetchGetAccountNotificationSettings();
  return ok && data?.notifications ? readNotificationSettings(data.notifications) : null;
}
