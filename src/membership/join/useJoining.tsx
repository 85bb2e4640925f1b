/*
 * Wraps the joining request in everything the screen needs around it: a busy state, a guard
 * against the customer changing meanwhile, and the reaction to the result. Success closes the
 * screen, shows the toast and records the event; failure goes through fail(), which may bring the
 * drawer back first.
 */
import { EnrollQFRewardSuccessMessage } from '#/auth/screens/rewardMessages';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_MEMBERSHIP_REWARDS_ENROLLMENT_CONFIRMATION } from '#/core/analytics/events';
import { change } from '#/core/change';
import { whileCustomerStays } from '#/core/customer';
import { useCustomer } from '#/customer/customer';
import { subscribeToMarketingEmails } from '#/customer/marketingEmails';
import { useClosePage } from '#/navigation/useClosePage';
import { useBusy } from '#/ui/buttons/useBusy';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast, showToastWithRewardEnrollmentMessage } from '#/ui/toasts/toasts';
import { joinRewards } from '../joinRewards';
import { useMembershipContext } from '../MembershipContext';
import { getMemberType } from '../membershipType';

/** The drawer takes so long to open, in milliseconds. */
const DRAWER_DELAY = 1000;

/** Joins the rewards programme for the screen that invites to it, closes that screen, and tells how it went. */
export function useJoining(isFromDrawer: boolean) {
  const toast = useToast();
  const closePage = useClosePage();
  const { isBusy, run } = useBusy();

  const join = (wantsMail: boolean) =>
    run(async () => {
      // Read before the request, because joinRewards loads the type anew and the event is to
      // report the one before.
      const initialMembershipType = getMemberType();
      const hasJoined = await whileCustomerStays<boolean | 'left'>(joinWithMail(wantsMail), () => 'left');
      // 'left' is a truthy string, so it has to be sorted out before the test for failure, or it
      // would pass for success.
      if (hasJoined === 'left') return;
      if (!hasJoined) return fail();
      closePage();
      showToastWithRewardEnrollmentMessage(EnrollQFRewardSuccessMessage, toast);
      addEvent(LL_MEMBERSHIP_REWARDS_ENROLLMENT_CONFIRMATION, { initialMembershipType });
    });

  function fail() {
    // The toast's place is looked up when tell runs, thus after the drawer's delay, and not when
    // joining fails.
    const tell = () => showErrorToast(FAILED, uppermostToasts(toast));
    // closePage stands first so that it runs wherever the customer came from.
    if (!closePage() || !isFromDrawer) return tell();
    useMembershipContext.getState().setshouldShowMembershipBenefits(true);
    setTimeout(tell, DRAWER_DELAY);
  }

  return { isBusy, join };
}

async function joinWithMail(wantsMail: boolean) {
  if (!(await joinRewards())) return false;
  const email = useCustomer.getState().atgProfile?.email;
  // Whether that works is the mail service's affair.
  if (wantsMail && email) await change(() => subscribeToMarketingEmails(email));
  return true;
}

const FAILED = 'We ran into an issue while trying to enroll you into Rewards. Please try again.';
