/*
 * Shows what the programme offers and collects two choices, the wish for mails and the agreement
 * to the terms. The choices live in local state, and a press gets through to useJoining only once
 * the agreement is ticked. From there on the hook does the work: it sends the requests, closes the
 * screen and tells the result, while this component merely shows its busy state on the button. A
 * press without agreement stays here and marks the agreement text.
 */
import { useContext, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useCustomer } from '#/customer/customer';
import { usePageStart } from '#/navigation/arrival';
import { Routes } from '#/navigation/routes';
import { goBack } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { announce } from '#/platform/screenReader';
import { icons } from '#/ui/assets/icons';
import { membership } from '#/ui/assets/membership';
import { Button } from '#/ui/buttons/Button';
import { CheckBox } from '#/ui/fields/CheckBox';
import { Icon } from '#/ui/Icon';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { redirectToTermsAndConditions } from '../terms';
import { RewardsAgreement } from './RewardsAgreement';
import { useJoining } from './useJoining';

type Invitation = {
  /** It comes from the membership drawer, which opens again when joining fails. */
  isFromHomePage?: boolean;
};

/**
 * Merges both routes into the app's map of route parameters, so that useParams knows the type of
 * isFromHomePage. They share one shape, since one component reads it.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.JOIN_QF_REWARDS]: Invitation;
    [Routes.CART_JOIN_QF_REWARDS]: Invitation;
  }
}

/** Invites a customer to the free rewards programme. */
export function JoinQFRewards() {
  // A missing parameter counts as not coming from the drawer; a failure is then told by a toast
  // alone, and no drawer opens.
  const { isFromHomePage = false } = useParams(Routes.JOIN_QF_REWARDS);
  const { isBusy, join } = useJoining(isFromHomePage);
  // Either flag hides the mail box. If it is hidden from the start, wantsMail keeps its false and
  // joining sends no request for mails.
  const getsMail = useCustomer(
    ({ marketingOptedIn, temporaryMarketingOptin }) => marketingOptedIn || temporaryMarketingOptin,
  );
  const [wantsMail, setWantsMail] = useState(false);
  const [agrees, setAgrees] = useState(false);
  // True from a press without agreement until the box changes or a press goes through. It is kept
  // apart from agrees so that the text isn't red before the customer has tried.
  const [isAsked, setIsAsked] = useState(false);
  const start = usePageStart();
  // The context is null where no provider surrounds the screen, and the inset then counts as 0.
  // With an inset of 34 the content ends spacing(3) + 34 above the edge, clear of the system's
  // bar.
  const bottomInset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;

  // With agrees false, isAsked becomes true and nothing is sent; with agrees true, the mark goes
  // and joining starts. The announcement is there because a change of colour says nothing to those
  // who use a screen reader.
  function press() {
    setIsAsked(!agrees);
    if (agrees) join(wantsMail);
    else announce('Please agree to the terms first.');
  }

  return (
    <ScreenContainer top>
      <View style={styles.header}>
        <View style={styles.handle} />
        <Button accessibilityLabel="close" icon onPress={goBack}>
          <Icon size={32} source={icons.icon_close} />
        </Button>
      </View>
      <ScrollContainer contentContainerStyle={[styles.content, { paddingBottom: spacing(3) + bottomInset }]}>
        <View style={styles.logos}>
          <Image source={icons.qfsbLogo} />
          <Image source={icons.rewardsLogo} />
        </View>
        <View style={styles.offer}>
          <Text accessibilityRole="header" ref={start} style={styles.title}>
            Collect Stamps{'\n'}Every Time You Shop
          </Text>
          <Text style={styles.text}>
            With the <Text style={styles.bold}>FREE Rewards</Text> program, the more you spend the more rewards you
            earn. Watch your savings add up!
          </Text>
          <Image source={membership.doubleStamps} />
          <Text style={styles.text}>Earn 1 stamp for every $10 spent in a purchase! 10 stamps = $5 reward*</Text>
        </View>
        <View style={styles.choices}>
          {!getsMail && (
            <CheckBox onChange={setWantsMail} value={wantsMail}>
              I would like to receive curated bookseller recommendations, exclusive offers, and promotional emails.
            </CheckBox>
          )}
          <CheckBox
            label="I agree to enroll in the Rewards program at no cost"
            onChange={(isTicked) => {
              setAgrees(isTicked);
              // Without this the text would stay red after the box is ticked, until the next
              // press.
              setIsAsked(false);
            }}
            value={agrees}
          >
            <RewardsAgreement isMissing={isAsked} />
          </CheckBox>
        </View>
        <Button large onPress={press} showSpinner={isBusy} variant="contained">
          Join Rewards
        </Button>
        <Text style={styles.footer}>
          *Some exclusions apply. For details see Membership Program{' '}
          <Text accessibilityRole="link" onPress={redirectToTermsAndConditions} style={styles.link}>
            Terms & Conditions
          </Text>
        </Text>
      </ScrollContainer>
    </ScreenContainer>
  );
}

/**
 * The component above may use spacing although it is declared down here, because it runs only
 * after the module has loaded. The style sheet below is built during loading, so this line has to
 * stay above it.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { alignItems: 'flex-end', paddingTop: spacing(2), paddingHorizontal: spacing(2) },
  handle: {
    position: 'absolute',
    top: spacing(1),
    alignSelf: 'center',
    width: 32,
    height: 4,
    borderRadius: 2,
    backgroundColor: palette.grey5,
  },
  content: { gap: spacing(3), paddingTop: 0 },
  logos: { alignItems: 'center', gap: spacing(1.5) },
  offer: { alignItems: 'center', gap: spacing(2) },
  title: { ...typography.heading2, lineHeight: 32, textAlign: 'center', color: palette.grey1 },
  text: { ...typography.body1, lineHeight: 24, textAlign: 'center', color: palette.grey2 },
  bold: { fontFamily: typography.subTitle1.fontFamily },
  choices: { gap: spacing(2), paddingTop: spacing(3), borderTopWidth: 1, borderColor: palette.disabledGrey },
  footer: { ...typography.caption, lineHeight: 18, textAlign: 'center', color: palette.grey3 },
  link: { color: palette.grey1, textDecorationLine: 'underline' },
});
