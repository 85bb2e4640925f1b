/*
 * Shows one of two menus, for a customer or for a guest, and picks it from the customer store. The
 * rows mostly lead to other screens of the app, while help and the request for deletion lead to
 * the web. Both menus are built from the same small row and share the parts that concern the app
 * rather than the account. Signing out is the only thing done on the screen itself.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { openURLDeepLink } from '#/core/links/links';
import { WebRoutes } from '#/core/links/webRoutes';
import { useCustomer } from '#/customer/customer';
import { logoutUser } from '#/customer/session/signOut';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { crashReporter } from '#/platform/crashReporter';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { TitledSectionRow } from '#/ui/sections/TitledSectionRow';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** The way to all that belongs to the account or, for a guest, to the app. */
export function MyProfileScreen() {
  // A returning customer gets the full menu even while there is no profile. Only when neither
  // holds is it the guest's.
  const isCustomer = useCustomer(({ atgProfile, isReturning }) => Boolean(atgProfile) || isReturning);
  // The empty list of dependencies reports the view once for each time the screen is mounted, not
  // on every render or change of menu.
  useEffect(() => crashReporter.event('MyProfile_VIEWED'), []);
  return (
    <ScreenContainer>
      <ScrollContainer>{isCustomer ? <CustomerMenu /> : <GuestMenu />}</ScrollContainer>
    </ScreenContainer>
  );
}

/**
 * Everything that needs an account stands here, along with signing out and the notice on deletion,
 * which a guest is never shown. Help goes through navigateToUrl, whereas the guest's row opens the
 * same page with openURLDeepLink.
 */
const CustomerMenu = () => (
  <>
    <HeaderBodyText header="My Account" testID="myAccount_header" />
    <MenuRow id="accountSettings" onPress={() => navigate(Routes.ACCOUNT_SETTINGS)} title="Account Settings" />
    <MenuRow id="paymentMethods" onPress={() => navigate(Routes.ACCOUNT_PAYMENT_METHODS)} title="Payment Methods" />
    <MenuRow id="addressBook" onPress={() => navigate(Routes.PROFILE__ADDRESS_BOOK)} title="Address Book" />
    <MenuRow id="giftCards" onPress={() => navigate(Routes.ACCOUNT__GIFT_CARDS)} title="Gift Cards" />
    <MenuRow
      id="digital"
      onPress={() => navigate(Routes.ACCOUNT__DIGITAL__CONTENT)}
      title="Digital Content & Subscriptions"
    />
    <NotificationsAndPolicies />
    <MenuRow icon="browser" id="help" onPress={() => navigateToUrl(WebRoutes.HELP)} title="Help" />
    <VersionInfoSection />
    <SignOutButton />
    <DeletionNotice />
  </>
);

/**
 * A guest has no cards on an account, so the row of the same name leads to the balance screen
 * instead of the saved cards.
 */
const GuestMenu = () => (
  <>
    <HeaderBodyText header="App Details" testID="myAccount_appDetailsHeader" />
    <MenuRow id="giftCards" onPress={() => navigate(Routes.ACCOUNT__GIFT_CARDS_BALANCE)} title="Gift Cards" />
    <NotificationsAndPolicies />
    <MenuRow icon="browser" id="help" onPress={() => openURLDeepLink(WebRoutes.HELP)} title="Help" />
    <VersionInfoSection />
  </>
);

/**
 * Shared by both menus, so a row added here appears for customers and guests alike.
 */
const NotificationsAndPolicies = () => (
  <>
    <MenuRow id="notifications" onPress={() => navigate(Routes.ACCOUNT__NOTIFICATIONS)} title="Notifications" />
    <MenuRow id="legal" onPress={() => navigate(Routes.PROFILE__LEGAL)} title="Legal & Policies" />
  </>
);

const goToVersionInfoScreen = () => navigate(Routes.PROFILE__VERSION_INFORMATION);
const VersionInfoSection = () => <MenuRow id="versionInfo" onPress={goToVersionInfoScreen} title="Version Info" />;

/**
 * The two icon names have to be keys of the icon set, as the row looks its picture up by them.
 */
type MenuRowProps = { id: string; title: string; icon?: 'arrowRight' | 'browser'; onPress: () => void };

/**
 * An arrow is the default, for rows that stay in the app, and the browser icon is asked for where
 * the web opens. The id goes into the test ID: 'giftCards' gives 'myAccount_giftCards_icon' in
 * either menu.
 */
const MenuRow = ({ id, title, icon = 'arrowRight', onPress }: MenuRowProps) => (
  <TitledSectionRow
    icon={<Icon source={icons[icon]} testID={`myAccount_${id}_icon`} />}
    onPress={onPress}
    title={title}
  />
);

/**
 * Signing out runs through useBusy, whose flag drives the spinner on the button. There is no
 * question beforehand: one press starts it.
 */
function SignOutButton() {
  const { isBusy, run } = useBusy();
  const signOutUser = () => run(logoutUser);
  return (
    <Button
      center
      isError
      onPress={signOutUser}
      showSpinner={isBusy}
      style={styles.signOut}
      testID="myAccount_signOutButton"
      variant="outlined"
    >
      sign out
    </Button>
  );
}

/** Where the customer asks for the end of the account and of all that is known of them. */
const DeletionNotice = () => (
  <View style={styles.notice}>
    <Text style={styles.noticeText} testID="myAccount_deleteAccountText">
      No longer want your account?{'\n'}Submit a request on our website.
    </Text>
    <Button
      center
      linkGreen
      onPress={() => openURLDeepLink(WebRoutes.ACCOUNT_DELETION)}
      size="small"
      testID="deleteMyUserDataButton"
    >
      DELETE MY USER DATA
    </Button>
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * In the notice's text the later entries win over the typography that is spread first, so its line
 * height and colour hold whatever body2 brings.
 */
const styles = StyleSheet.create({
  signOut: { marginVertical: spacing(4) },
  notice: { gap: spacing(1), paddingBottom: spacing(2) },
  noticeText: { ...typography.body2, lineHeight: 20, color: palette.grey3, textAlign: 'center' },
});
