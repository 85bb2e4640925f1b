/*
 * Frames the sign-up form with a heading, the rewards logo and the stamp offer, all in one
 * scrolling column. The screen keeps no state: it reports that it was viewed and passes the
 * checkout flag from the route on to `SignupFormComponent`, which does the rest.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { crashReporter } from '#/platform/crashReporter';
import { icons } from '#/ui/assets/icons';
import { membership } from '#/ui/assets/membership';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { LoginScreenProps } from './loginParams';
import { SignupFormComponent } from './SignupForm';

/** Says what an account is good for, and creates one. */
export function SignupScreen({ route }: LoginScreenProps) {
  // The empty dependency list ties the event to mounting; without it, every render would report
  // another view.
  useEffect(() => crashReporter.event('Signup_VIEWED'), []);
  // When the route has no parameters, `isCheckingoutCart` arrives as undefined and the form's
  // default of false applies.
  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.heading} testID="createAccountScreen_createAccountHeader">
          Create an account and Join Rewards
        </Text>
        <Image
          accessibilityLabel="Q&F Rewards"
          resizeMode="contain"
          source={icons.rewardsLogo}
          style={styles.logo}
          testID="createAccountScreen_rewardsLogo"
        />
        <View style={styles.offer}>
          <Image source={membership.stamp} style={styles.stamp} testID="createAccountScreen_stampIcon" />
          <Text style={styles.offerText} testID="createAccountScreen_earnRewardsSubheader">
            Earn 1 stamp for every $10 spent in a purchase. 10 stamps = $5 reward
          </Text>
        </View>
        <View style={styles.divider} />
        <SignupFormComponent isCheckingoutCart={route.params?.isCheckingoutCart} />
      </ScrollContainer>
    </ScreenContainer>
  );
}

/**
 * `SignupFormComponent` returns a fragment, which adds no view of its own, so the `gap` of
 * `content` also separates the parts of the form. `flex: 1` on `offerText` lets the offer wrap in
 * the width left beside the 40-point stamp.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 24, paddingBottom: 32 },
  heading: { ...theme.typography.heading3, letterSpacing: 0, textAlign: 'center' },
  logo: { alignSelf: 'center', width: 104, height: 30 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  stamp: { width: 40, height: 40 },
  offerText: { ...theme.typography.body2, flex: 1, lineHeight: 20 },
  divider: { height: 1, backgroundColor: theme.palette.disabledGrey },
});
