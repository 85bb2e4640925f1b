/*
 * Puts a member's card together with what belongs around it: a prompt to confirm the e-mail
 * address and a promotion above, and on the account page a button below. Guests get nothing. That
 * check has its own component, so `CardArea` and its state are mounted only for a member, with a
 * type that can't be 'guest'.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LL_MEMBERSHIP_MANAGE_MEMBERSHIP_VIEWED } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { openURLDeepLink } from '#/core/links/links';
import { WebRoutes } from '#/core/links/webRoutes';
import { useCustomer } from '#/customer/customer';
import { Button } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';
import { MembershipCard } from '../card/MembershipCard';
import { useMembershipContext } from '../MembershipContext';
import { useMember } from '../member';
import { isMembershipKnown, type MemberPlace, type MemberType } from '../membershipType';
import { EmailPrompt } from './EmailPrompt';
import { StampMultiplierPromotion } from './StampMultiplierPromotion';

/** A member's card, and what there is to tell about it. */
export function MembershipHeader({ place }: { place: MemberPlace }) {
  const { membershipType: type } = useMember();
  return type === 'guest' ? null : <CardArea place={place} type={type} />;
}

function CardArea({ place, type }: { place: MemberPlace; type: MemberType }) {
  const isConfirmed = useMembershipContext(({ isVerified }) => isVerified);
  // Serves only as the first value of the state below. If it turns true later, the prompt and the
  // promotion stay away until `CardArea` is mounted anew.
  const isKnown = useCustomer(isMembershipKnown);
  // What is only known later doesn't push the card away from the scanner.
  const [isAllKnown] = useState(isKnown);
  return (
    <View style={styles.column}>
      {isAllKnown && !isConfirmed && !['employee', 'legacy'].includes(type) && <EmailPrompt />}
      {isAllKnown && <StampMultiplierPromotion />}
      <MembershipCard place={place} type={type} />
      {place === 'Account Page' && type !== 'employee' && (
        <Button center linkGreen onPress={manage} testID="membershipModal_manageYourMembershipButton">
          Manage Your Membership
        </Button>
      )}
    </View>
  );
}

/**
 * Doesn't wait for the link to open, so the event says that the page was asked for, not that it
 * appeared.
 */
function manage() {
  openURLDeepLink(WebRoutes.MANAGE_MEMBERSHIP);
  report(LL_MEMBERSHIP_MANAGE_MEMBERSHIP_VIEWED, {
    pageTitle: 'Manage Membership Page',
    URL: `${WebRoutes.WEB_BASE}/account/manage/memberships`,
  });
}

const styles = StyleSheet.create({ column: { gap: theme.spacing(2) } });
