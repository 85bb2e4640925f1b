import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchMyProfileAction } from '#/community/members';
import { storeBackDoor } from '#/core/store/backDoor';
import { refreshAccount } from '#/customer/account/accountRefresh';
import { useCustomer } from '#/customer/customer';
import { useWishListContext } from '#/library/wishlists/WishListContext';
import { useMembershipContext } from '#/membership/MembershipContext';
import { isForStoresOnly, useSeesMemberOffers } from '#/membership/membershipType';
import { Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { useOrder } from '#/orders/OrderContext';
import { useSavedCards } from '#/payment/savedCards';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { TitledSectionRow } from '#/ui/sections/TitledSectionRow';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AccountMembershipRewardsSection } from './AccountMembershipRewardsSection';
import { ProfileOrderHistory } from './ProfileOrderHistory';
import { ProfileWishLists } from './ProfileWishLists';
import { SecureYourAccount } from './SecureYourAccount';
import { Shortcuts } from './Shortcuts';

/** Asks for everything on the page, in the order in which it is read. */
function loadPage() {
  const isMembershipKnown = Boolean(useCustomer.getState().membership.data);
  if (!isMembershipKnown) refreshAccount('customer');
  useOrder.getState().getUserOrderHistory();
  useWishListContext.getState().getWishLists();
  if (isMembershipKnown) refreshAccount('page');
  storeBackDoor.dispatch(fetchMyProfileAction());
  // The payment methods then open at once.
  useSavedCards.getState().load('nobody');
}

/** A customer's account at a glance. Mounted anew for each customer. */
export function CustomerHome() {
  const firstName = useCustomer(({ atgProfile }) => atgProfile?.firstName);
  const hasPhone = useCustomer(({ atgProfile }) => Boolean(atgProfile?.phoneNumber));
  const isForStores = useMembershipContext(isForStoresOnly);
  const seesMemberOffers = useSeesMemberOffers();
  useEffect(loadPage, []);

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
          onPress={() => push(Routes.ACCOUNT__MEMBERSHIP)}
          title="Membership & Rewards"
        />
      )}
      <TitledSectionRow
        accountHomeScreen
        details="Account Settings, Help, Legal & Privacy"
        icon={<Icon source={icons.arrowRight} testID="accountScreen_myAccount_button" />}
        onPress={() => push(Routes.PROFILE__MY_PROFILE)}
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
