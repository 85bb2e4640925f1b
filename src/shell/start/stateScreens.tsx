import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { fetchConfig } from '#/core/config/remoteConfig';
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
import { useTheme } from '#/ui/theme/ThemeProvider';
import { MaintenancePicture } from './MaintenancePicture';

/** The pages that stand in the place of the app. Only a new start of the app leads on from them. */

const CONFIG_CHECK_INTERVAL = 5 * 60 * 1000;
const { comingSoon } = pictureTable({ comingSoon: require('#assets/images/graphics/comingSoon.png') });

export function Maintenance() {
  useScreenView('Maintenance');
  useFreshConfig();
  return (
    <StatePage
      picture={<MaintenancePicture />}
      heading="We'll be back soon!"
      text="We're making changes to the Q&F app. Sorry for the inconvenience!"
    />
  );
}

export function ComingSoon() {
  const { width } = useResponsiveDimensions();
  const { spacing } = useTheme();
  const pictureWidth = Math.min(width - spacing(24), 152);
  useScreenView('ComingSoon');
  useFreshConfig();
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

export function VersionCheck() {
  const { palette, spacing, typography } = useTheme();
  const { width } = useResponsiveDimensions();
  const platform = useVersionInfo()?.platform;
  useScreenView('VersionCheck');

  return (
    <View style={styles.upgrade}>
      <StatusBar barStyle="light-content" />
      <Image
        source={imageAssets.forceUpgradeScreen}
        style={[styles.upgradePicture, { width, height: (width * 8) / 3 }]}
      />
      <View style={[styles.upgradeContent, { padding: spacing(4), gap: spacing(2) }]}>
        <Image source={imageAssets.qfUpgradeLogo} resizeMode="contain" style={styles.upgradeLogo} />
        <Text accessibilityRole="header" style={[typography.heading2, styles.centred, { color: palette.white }]}>
          Welcome to the new Q&F!
        </Text>
        <Text style={[typography.body1, styles.centred, { color: palette.white }]}>
          We've improved the look and experience of Quillfield. To continue using the Q&F App, please download the
          latest version.
        </Text>
        <Button
          textTransform="none"
          textStyle={{ color: palette.grey1 }}
          style={[styles.updateButton, { backgroundColor: palette.white }]}
          onPress={() => platform && openAppStore(platform)}
        >
          Update Now
        </Button>
      </View>
    </View>
  );
}

async function openAppStore(platform: 'ios' | 'android') {
  if (platform === 'android') await safeOpenURL(deployment.appStoreUrlAndroid);
  else if (await safeCanOpenURL(deployment.appStoreUrlIos)) await safeOpenURL(deployment.appStoreUrlIos);
}

type StatePageProps = PropsWithChildren<{ picture?: ReactNode; heading: string; text: string }>;

function StatePage({ picture, heading, text, children }: StatePageProps) {
  const { palette, spacing, typography } = useTheme();
  const { width } = useResponsiveDimensions();
  return (
    <ScreenContainer vertical>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <Image
          source={logInImages.images.logo}
          resizeMode="contain"
          accessibilityLabel="Quillfield"
          style={[styles.logo, { width: width - spacing(24), marginTop: spacing(6) }]}
        />
        <View style={[styles.content, { padding: spacing(4), gap: spacing(2) }]}>
          {picture}
          <Text accessibilityRole="header" style={[typography.heading2, styles.centred]}>
            {heading}
          </Text>
          <Text style={[typography.body1, styles.centred, styles.text, { color: palette.grey2 }]}>{text}</Text>
          {children}
        </View>
      </ScrollView>
    </ScreenContainer>
  );
}

function useScreenView(name: string) {
  useEffect(() => crashReporter.event(`${name}_VIEWED`), [name]);
}

/** Keeps the configuration fresh, so that the next start of the app decides by what then holds. */
function useFreshConfig() {
  useEffect(() => {
    const timer = setInterval(fetchConfig, CONFIG_CHECK_INTERVAL);
    return () => clearInterval(timer);
  }, []);
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', height: 48 },
  page: { flexGrow: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
  text: { maxWidth: 420 },
  shopButton: { width: 230, marginTop: 8, paddingVertical: 14 },
  upgrade: { flex: 1, overflow: 'hidden' },
  upgradePicture: { position: 'absolute', bottom: 0 },
  upgradeContent: { minHeight: '50%', alignItems: 'center', justifyContent: 'center' },
  upgradeLogo: { width: 235, height: 20 },
  updateButton: { width: 124, height: 34 },
});
