import { useEffect } from 'react';
import { useCustomer } from '#/customer/customer';
import type { Routes } from '#/navigation/routes';
import { crashReporter } from '#/platform/crashReporter';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { theme } from '#/ui/theme/theme';
import { AccountGuestMode } from './AccountGuestMode';
import { CustomerHome } from './CustomerHome';

declare module '#/navigation/routes' {
  interface RouteParams {
    /** The reading community names a member. There is no page for others than the customer themselves. */
    [Routes.PROFILE__MAIN]: { yarnix_member_uid?: string };
  }
}

/** The account's first page: what a customer has going on here, and the ways to everything else that is theirs. */
export function ProfileScreen() {
  useEffect(() => crashReporter.event('Profile_VIEWED'), []);
  return (
    <ScreenContainer style={{ backgroundColor: theme.palette.lightGrey }}>
      <ScrollContainer>
        <WhoeverIsHere />
      </ScrollContainer>
    </ScreenContainer>
  );
}

function WhoeverIsHere() {
  const customerId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  return customerId ? <CustomerHome key={customerId} /> : <AccountGuestMode />;
}
