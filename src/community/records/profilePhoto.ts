import { config } from '#/core/config/config';

/** Where a member's photo is. Each address is new, so that the photo is, too. */
export const getProfilePhotoUrl = (uid = '') =>
  uid && `${config.api.yarnix.avatarUrl.replace('<uid>', () => uid)}?${Date.now()}`;
