/*
 * Shows the membership page of the account: a header with the card for those whose membership type
 * isn't 'guest', and below it the benefits, or a substitute while the membership isn't known. The
 * two conditions are separate, so each part appears or not by its own. The benefits hand the wish
 * to link back to the page, which either opens the linking sheet or sends a guest to sign in.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { crashReporter } from '#/platform/crashReporter';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { MembershipBenefits } from '../benefits/MembershipBenefits';
import { MembershipHeader } from '../drawer/MembershipHeader';
import { LinkMembershipSheet } from '../linking/LinkMembershipSheet';
import { useMember } from '../member';
import { isGuest, isMembershipKnown } from '../membershipType';
import { UnknownMembership } from '../UnknownMembership';

/** The customer's card with all that belongs to it; for everybody else, what members get. */
export function AccountMembershipComponent() {
  // The type 'guest' also covers somebody signed in without a running programme, such as code 14
  // after its end, so this isn't the opposite of isGuest.
  const isMember = useMember().membershipType !== 'guest';
  const isKnown = useCustomer(isMembershipKnown);
  const [isLinking, setIsLinking] = useState(false);
  useEffect(() => crashReporter.event('AccountMembership_VIEWED', {}), []);

  function link() {
    // Asked at the press, not at rendering, so that a sign-in or sign-out in between counts.
    if (!isGuest()) return setIsLinking(true);
    // Noted before the sign-in page opens, so that it is already there when that page needs it.
    useGuestInfoContext.getState().setPreviousScreen(Routes.PROFILE__MEMBERSHIP);
    navigate(Routes.ONBOARDING__LOGIN_SIGNUP);
  }

  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.page}>
        {isMember && (
          <View style={styles.membership}>
            <Text accessibilityRole="header" style={styles.heading} testID="accountMembershipScreen_header">
              Membership & Rewards
            </Text>
            <MembershipHeader place="Account Page" />
          </View>
        )}
        {isKnown ? <MembershipBenefits onLink={link} place="Account Page" /> : <UnknownMembership />}
      </ScrollContainer>
      <LinkMembershipSheet isOpen={isLinking} onDismiss={() => setIsLinking(false)} source="Account" />
    </ScreenContainer>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  page: { gap: spacing(5) },
  membership: { gap: spacing(2.5) },
  heading: { ...typography.heading2, color: palette.grey1 },
});
