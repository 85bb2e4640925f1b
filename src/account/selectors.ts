/*
 * Selectors that read the user slice of the root state.
 */
import type { RootState } from '#/core/store/rootState';

export const notificationsSettingSelector = ({ user }: RootState) => user.notifications;
export const getAppReviewSelector = ({ user }: RootState) => user.appReview;
