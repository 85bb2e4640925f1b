/*
 * Offers the rewards programme to the types 'guest' and 'legacy' only, and premium to whoever sees
 * these buttons, so it is up to the parent to leave them out for premium members. Premium goes
 * through `openPremiumOffer`; rewards leads to a screen of the app, by way of the login for a
 * guest.
 */
import { StyleSheet, View } from 'react-native';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_MEMBERSHIP_REWARDS_ENROLLMENT_VIEWED } from '#/core/analytics/events';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { useLeaveSheets } from '#/ui/overlays/sheetsAround';
import { theme } from '#/ui/theme/theme';
import { getMemberType, isGuest, type MemberPlace, useMembershipType } from '../membershipType';
import { openPremiumOffer } from '../premiumOffer';

/** The ways to join the programmes that the customer isn't in yet: one in the app, one on the web store's site. */
export function JoinButtons({ place }: { place: MemberPlace }) {
  const type = useMembershipType();
  const leaveSheets = useLeaveSheets();

  // Asks for the customer's state at the press, through `getMemberType` and `isGuest`, and not
  // from the last render. `isFromHomePage` is true for the place 'Membership Drawer' alone;
  // 'Account Page' gives false.
  function joinRewards() {
    addEvent(LL_MEMBERSHIP_REWARDS_ENROLLMENT_VIEWED, { source: place, membershipType: getMemberType() });
    leaveSheets();
    if (!isGuest()) return navigate(Routes.JOIN_QF_REWARDS, { isFromHomePage: place === 'Membership Drawer' });
    // Noted before the login opens, so that the wish to join is already on record by then.
    useGuestInfoContext.getState().setPreviousScreen(Routes.JOIN_QF_REWARDS);
    navigate(Routes.ONBOARDING__LOGIN_SIGNUP);
  }

  return (
    <View style={styles.row}>
      {['guest', 'legacy'].includes(type) && (
        <Button
          flex
          onPress={joinRewards}
          style={styles.button}
          testID="membershipModal_joinRewardsButton"
          variant="contained"
        >
          Join Rewards
        </Button>
      )}
      <Button
        flex
        onPress={() => openPremiumOffer(place)}
        style={styles.button}
        testID="membershipModal_joinPremiumButton"
        variant="contained"
      >
        Join Premium
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.spacing(1.5) },
  button: { paddingVertical: 14 },
});
