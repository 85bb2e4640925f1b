import { WebRoutes } from '#/core/links/webRoutes';
import { share } from '#/platform/share';

/** Sends somebody the address of a public list. */
export function shareList(id: string) {
  const address = `${WebRoutes.WEB_BASE}/account/wishlist.jsp?giftlistId=${encodeURIComponent(id)}`;
  // An error and a change of mind end alike: nothing is shared.
  share({ title: 'Share via', message: address }).catch(() => {});
}
