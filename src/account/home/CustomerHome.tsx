/*
 * Puts together the page of a signed-in customer. Name and phone number come from the customer
 * store, and two facts about the membership decide which ways to it are offered. The sections for
 * rewards, orders and wish lists get no props; the orders and lists read their own stores.
 * `loadPage` goes to `useUpToDate`, apart from the drawing.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { useMembershipContext } from '#/membership/MembershipContext';
import { isForStoresOnly, useSeesMemberOffers } from '#/membership/membershipType';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { TitledSectionRow } from '#/ui/sections/TitledSectionRow';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AccountMembershipRewardsSection } from './AccountMembershipRewardsSection';
import { loadPage } from './loadPage';
import { ProfileOrderHistory } from './ProfileOrderHistory';
import { ProfileWishLists } from './ProfileWishLists';
import { SecureYourAccount } from './SecureYourAccount';
import { Shortcuts } from './Shortcuts';

/** A customer's account at a glance. Mounted anew for each customer. */
export function CustomerHome() {
  const firstName = useCustomer(({ atgProfile }) => atgProfile?.firstName);
  // A missing profile, a null number and an empty one all become false here, and each of them
  // brings the request for a number.
  const hasPhone = useCustomer(({ atgProfile }) => Boolean(atgProfile?.phoneNumber));
  // Used twice: it hides the membership row and, negated, tells the shortcuts whether to offer
  // memberships.
  const isForStores = useMembershipContext(isForStoresOnly);
  // Matters to the row alone. A member with id 14 loses the row while nothing new is on offer but
  // keeps the MEMBERSHIPS shortcut, as the tests expect.
  const seesMemberOffers = useSeesMemberOffers();
  useUpToDate(loadPage);

  return (
    <>
      {!hasPhone && <SecureYourAccount />}
      <Text accessibilityRole="header" style={styles.greeting} testID="accountScreen_welcomeText">
        {firstName ? `Hi, ${firstName}` : 'Hi'}
      </Text>
      <AccountMembershipRewardsSection />
      <ProfileOrderHistory />
      <ProfileWishLists />
      {seesMemberOffers && !isForStores && (
        <TitledSectionRow
          accountHomeScreen
          icon={<Icon source={icons.arrowRight} testID="accountScreen_membership&Rewards_button" />}
          onPress={() => navigate(Routes.ACCOUNT__MEMBERSHIP)}
          title="Membership & Rewards"
        />
      )}
      <TitledSectionRow
        accountHomeScreen
        details="Account Settings, Help, Legal & Privacy"
        icon={<Icon source={icons.arrowRight} testID="accountScreen_myAccount_button" />}
        onPress={() => navigate(Routes.PROFILE__MY_PROFILE)}
        title="My Account"
      />
      <View style={styles.shortcuts}>
        <Shortcuts hasMembership={!isForStores} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  greeting: { ...theme.typography.heading2, color: theme.palette.grey1 },
  shortcuts: { paddingVertical: theme.spacing(3) },
});
