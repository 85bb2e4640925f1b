/** What has happened around the customer brings members, posts and books along. */
export const SET_NOTIFICATIONS_DATA = 'SET_NOTIFICATIONS_DATA';
export const SET_NOTIFICATIONS_FALLBACK_ACTION = 'SET_NOTIFICATIONS_FALLBACK_ACTION';
