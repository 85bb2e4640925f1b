/*
 * Draws the header in two layouts, with the word mark or with a title, and puts the profile button
 * in both. The customer holder decides which picture that button bears, and a press leads to the
 * profile's main screen.
 */
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { usePageStart } from '#/navigation/arrival';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { nav } from '#/ui/assets/nav';
import { Button } from '#/ui/buttons/Button';
import { HeaderContainer, HeaderRow } from '#/ui/header/HeaderContainer';
import { HeaderHeading } from '#/ui/header/HeaderHeading';
import { QFLogoSVG } from '#/ui/header/QFLogoSVG';

type MainHeaderProps = {
  /**
   * The title is read in the layout without the word mark; `home` ignores it.
   */
  headerProps: { options: { title?: string } };
  /** With the word mark in the middle instead of a title. */
  home?: boolean;
  /**
   * Has no effect together with `home`, where the button is always there.
   */
  showProfileButton?: boolean;
  /**
   * Stands last in the row, after the profile button if there is one.
   */
  rightComp?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The header of the home screen and the cart, where there is no way back. */
export function MainHeader({ headerProps, home, showProfileButton = true, rightComp, style }: MainHeaderProps) {
  // One ref serves both layouts: it goes to the word mark or to the heading, whichever is drawn.
  const start = usePageStart();
  return (
    <HeaderContainer style={style}>
      {home ? (
        <HeaderRow testID="homepage_headerSection">
          <View style={styles.profileWidth} />
          <QFLogoSVG ref={start} width={194} height={16} scale={0.39} />
          <HeaderProfileButton />
          {rightComp}
        </HeaderRow>
      ) : (
        <HeaderRow>
          <HeaderHeading ref={start}>{headerProps.options.title}</HeaderHeading>
          {showProfileButton && <HeaderProfileButton />}
          {rightComp}
        </HeaderRow>
      )}
    </HeaderContainer>
  );
}

/** Its picture asks a customer without a phone number to add one. */
function HeaderProfileButton() {
  // Without a user id, as before a profile is there, this is false and the usual picture shows. A
  // null, undefined or empty number counts as missing.
  const isPhoneMissing = useCustomer(({ atgProfile }) => Boolean(atgProfile?.atgUserId && !atgProfile.phoneNumber));
  return (
    <Button
      icon
      accessibilityLabel="Profile button"
      testID="homepage_userProfileButton"
      style={styles.profileButton}
      onPress={navToProfileMain}
    >
      {isPhoneMissing ? (
        <Image source={icons.profileAddPhone} style={styles.picture} />
      ) : (
        <Image source={nav.topBar.user} style={[styles.picture, styles.round]} />
      )}
    </Button>
  );
}

/**
 * Takes no arguments, so the press event isn't passed on to `navigate`.
 */
const navToProfileMain = () => navigate(Routes.PROFILE__MAIN);

/**
 * The empty 40 on the left matches the picture's 32 plus the button's margin of 8, which keeps the
 * word mark in the middle. A radius of 16, half of 32, makes the picture a circle.
 */
const styles = StyleSheet.create({
  profileWidth: { width: 40 },
  profileButton: { marginLeft: 8 },
  picture: { width: 32, height: 32 },
  round: { borderRadius: 16 },
});
