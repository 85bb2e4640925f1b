/*
 * Draws the pages shown when the app itself may not run. Three of them hand a heading, a text and
 * perhaps a picture to one shared layout, while the page that asks for an update lays itself out
 * over a large picture. None of them takes props or decides when it leaves; those that report
 * being seen do so through one shared hook.
 */
import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { useVersionInfo } from '#/core/config/versionInfo';
import { safeCanOpenURL, safeOpenURL } from '#/core/links/links';
import { WebRoutes } from '#/core/links/webRoutes';
import { crashReporter } from '#/platform/crashReporter';
import { imageAssets } from '#/ui/assets/imageAssets';
import { logInImages } from '#/ui/assets/logInImages';
import { pictureTable } from '#/ui/assets/pictureTable';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { MaintenancePicture } from './MaintenancePicture';

/** The pages that stand in the place of the app, until `useReopening` finds that it may run. */

const { comingSoon } = pictureTable({ comingSoon: require('#assets/images/graphics/comingSoon.png') });

export function Maintenance() {
  useScreenView('Maintenance');
  return (
    <StatePage
      picture={<MaintenancePicture />}
      heading="We'll be back soon!"
      text="We're making changes to the Q&F app. Sorry for the inconvenience!"
    />
  );
}

/**
 * The picture is square and at most 152 wide. On a narrow screen it takes the width less
 * spacing(24), so if that leaves 120 it is drawn 120 by 120.
 */
export function ComingSoon() {
  const { width } = useResponsiveDimensions();
  const pictureWidth = Math.min(width - spacing(24), 152);
  useScreenView('ComingSoon');
  return (
    <StatePage
      picture={<Image source={comingSoon} style={{ width: pictureWidth, height: pictureWidth }} />}
      heading="A New App is Coming Soon!"
      text="An improved version of our mobile app will be released soon. Until it's ready, shop our new website in your preferred browser."
    >
      <Button variant="contained" center style={styles.shopButton} onPress={() => safeOpenURL(WebRoutes.PROD_SITE)}>
        SHOP QUILLFIELD
      </Button>
    </StatePage>
  );
}

/** For a phone that the integrity check objects to. */
export const UntrustedDevice = () => (
  <StatePage
    heading="This phone isn't supported"
    text="The Q&F app only runs on phones whose system hasn't been changed."
  />
);

/**
 * The picture is as wide as the screen and 8/3 as high, so at a width of 360 it is 960 high. It
 * hangs from the bottom edge, and whatever rises above the top is cut off by the container's
 * hidden overflow.
 */
export function VersionCheck() {
  const { width } = useResponsiveDimensions();
  // Undefined while the version info isn't known; until then a press on the button does nothing.
  const platform = useVersionInfo()?.platform;
  useScreenView('VersionCheck');

  return (
    <View style={styles.upgrade}>
      <StatusBar barStyle="light-content" />
      <Image
        source={imageAssets.forceUpgradeScreen}
        style={[styles.upgradePicture, { width, height: (width * 8) / 3 }]}
      />
      <View style={styles.upgradeContent}>
        <Image source={imageAssets.qfUpgradeLogo} resizeMode="contain" style={styles.upgradeLogo} />
        <Text accessibilityRole="header" style={[styles.heading, styles.onPicture]}>
          Welcome to the new Q&F!
        </Text>
        <Text style={[styles.text, styles.onPicture]}>
          We've improved the look and experience of Quillfield. To continue using the Q&F App, please download the
          latest version.
        </Text>
        <Button
          textTransform="none"
          textStyle={{ color: palette.grey1 }}
          style={styles.updateButton}
          onPress={() => platform && openAppStore(platform)}
        >
          Update Now
        </Button>
      </View>
    </View>
  );
}

/**
 * For iOS the address is first checked and, if it can't be opened, nothing happens. For Android it
 * is opened without that question.
 */
async function openAppStore(platform: 'ios' | 'android') {
  if (platform === 'android') await safeOpenURL(deployment.appStoreUrlAndroid);
  else if (await safeCanOpenURL(deployment.appStoreUrlIos)) await safeOpenURL(deployment.appStoreUrlIos);
}

/**
 * Children come below the text, such as the shop button; a page without a picture starts with its
 * heading.
 */
type StatePageProps = PropsWithChildren<{ picture?: ReactNode; heading: string; text: string }>;

/**
 * The logo stays at the top and the rest is centred in the space below it. When the content is
 * higher than the screen, the page scrolls instead of being cut off.
 */
function StatePage({ picture, heading, text, children }: StatePageProps) {
  const { width } = useResponsiveDimensions();
  return (
    <ScreenContainer vertical>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <Image
          source={logInImages.images.logo}
          resizeMode="contain"
          accessibilityLabel="Quillfield"
          style={[styles.logo, { width: width - spacing(24) }]}
        />
        <View style={styles.content}>
          {picture}
          <Text accessibilityRole="header" style={styles.heading}>
            {heading}
          </Text>
          <Text style={[styles.text, styles.explanation]}>{text}</Text>
          {children}
        </View>
      </ScrollView>
    </ScreenContainer>
  );
}

/**
 * Reports when the page appears, not at each drawing: the effect runs again only if the name
 * changes. 'Maintenance' is sent as 'Maintenance_VIEWED'.
 */
function useScreenView(name: string) {
  useEffect(() => crashReporter.event(`${name}_VIEWED`), [name]);
}

/**
 * The components above use these names only while they draw, which is after the whole module has
 * run. The styles below use them at once, so this line must stay before them.
 */
const { palette, spacing, typography } = theme;

/**
 * Both page and content need flexGrow: the first stretches the scrolled area to the height of the
 * screen, the second gives the content what the logo leaves, so that it can be centred there.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'center', height: 48, marginTop: spacing(6) },
  page: { flexGrow: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(2), padding: spacing(4) },
  heading: { ...typography.heading2, textAlign: 'center' },
  text: { ...typography.body1, textAlign: 'center' },
  explanation: { maxWidth: 420, color: palette.grey2 },
  shopButton: { width: 230, marginTop: spacing(1), paddingVertical: 14 },
  upgrade: { flex: 1, overflow: 'hidden' },
  upgradePicture: { position: 'absolute', bottom: 0 },
  upgradeContent: {
    minHeight: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(4),
  },
  onPicture: { color: palette.white },
  upgradeLogo: { width: 235, height: 20 },
  updateButton: { width: 124, height: 34, backgroundColor: palette.white },
});
