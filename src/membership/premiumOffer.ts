import { addEvent } from '#/core/analytics/addEvent';
import { LL_MEMBERSHIP_PREMIUM_CTA_TAPPED } from '#/core/analytics/events';
import { openURLDeepLink } from '#/core/links/links';
import { WebRoutes } from '#/core/links/webRoutes';
import { getMemberType, type MemberPlace } from './membershipType';

/** Leads to the web store's page where a customer joins the premium membership. */
export function openPremiumOffer(place: MemberPlace | 'Order Confirmation Page') {
  addEvent(LL_MEMBERSHIP_PREMIUM_CTA_TAPPED, {
    PageTitle: 'Membership Landing Page',
    URL: WebRoutes.MEMBERSHIP_LEARN_MORE,
    Source: place,
    MembershipType: getMemberType(),
  });
  openURLDeepLink(WebRoutes.MEMBERSHIP_LEARN_MORE);
}
