/*
 * Draws the account page for somebody who isn't signed in. Both buttons lead through openSignIn to
 * the same login route and differ only in the routeName they hand over. Below them stand the order
 * lookup, a word on wishlists and rows that lead to other pages, the membership row only where
 * useSeesMemberOffers allows it.
 */
import { StyleSheet, View } from 'react-native';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { useSeesMemberOffers } from '#/membership/membershipType';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { TitledSectionRow } from '#/ui/sections/TitledSectionRow';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AccountSection } from './AccountSection';
import { GuestOrderLookup } from './GuestOrderLookup';

/**
 * Without a routeName, as from "Sign in", the parameter is undefined; "Create Account" passes
 * Routes.MODAL__SIGNUP. The first button calls this through an arrow function with no arguments,
 * since onPress given directly could hand its own argument over as the routeName.
 */
function openSignIn(routeName?: string) {
  // Noted before navigating, so that the profile's main page is already on record as the previous
  // screen when the login route opens.
  useGuestInfoContext.getState().setPreviousScreen(Routes.PROFILE__MAIN);
  navigate(Routes.ONBOARDING__LOGIN_SIGNUP, { routeName });
}

/** The account's first page for a guest: how to get one, and what there is without it. */
export function AccountGuestMode() {
  const seesMemberOffers = useSeesMemberOffers();
  return (
    <>
      <HeaderBodyText header="Account" />
      <Text style={styles.text}>Sign in or create an account to see rewards, exclusive offers, and more!</Text>
      <View style={styles.buttons}>
        <Button center large onPress={() => openSignIn()} testID="guestAccountScreen_signInButton" variant="contained">
          Sign in
        </Button>
        <Button
          linkGreen
          center
          large
          onPress={() => openSignIn(Routes.MODAL__SIGNUP)}
          testID="guestAccountScreen_createAccountButton"
          variant="outlined"
        >
          Create Account
        </Button>
      </View>
      <AccountSection title="Order History">
        <GuestOrderLookup />
      </AccountSection>
      <AccountSection title="Wishlists">
        <Text style={styles.text}>Sign in or create an account to start saving and sharing favorites.</Text>
      </AccountSection>
      {seesMemberOffers && (
        <TitledSectionRow
          accountHomeScreen
          icon={<Icon source={icons.arrowRight} />}
          onPress={() => navigate(Routes.ACCOUNT__MEMBERSHIP)}
          title="Membership & Rewards"
          titleTestID="guestAccountScreen_membershipSectionTitle"
        />
      )}
      <TitledSectionRow
        accountHomeScreen
        details="Notifications, Help, Legal & Privacy"
        icon={<Icon source={icons.arrowRight} />}
        onPress={() => navigate(Routes.PROFILE__MY_PROFILE)}
        title="App Details"
        titleTestID="guestAccountScreen_appDetailsSectionTitle"
      />
    </>
  );
}

/**
 * This has to stand above the styles, which read it while the module loads. The component may
 * stand higher up, because it reads the styles only when it is drawn.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  text: { ...typography.body1, lineHeight: 22, color: palette.grey2 },
  buttons: { gap: spacing(1.5), marginTop: spacing(3) },
});
