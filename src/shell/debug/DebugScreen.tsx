import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logDanger } from '#/core/log/console';
import { Routes } from '#/navigation/routes';
import { navigate, popToTop } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { DebugEnvironment, DebugKeychain, DebugRedux } from './DebugFacts';
import { DebugMockAdapter } from './DebugMockAdapter';
import { DebugNetwork } from './DebugNetwork';
import { DebugRoot } from './DebugRoot';
import { isDebugModeEnabled } from './debugMode';
import { MAX_REQUESTS } from './networkLogging';

export type DebugView = 'root' | 'env' | 'keychain' | 'redux' | 'network' | 'mockAdapter';

type ViewProps = { onOpen: (view: DebugView) => void };

const views: Record<DebugView, { header: string; Body: ComponentType<ViewProps> }> = {
  root: { header: 'Tap on a button to view the debug information for that category', Body: DebugRoot },
  env: {
    header: 'From this section you can inspect the current configuration for this app.',
    Body: DebugEnvironment,
  },
  keychain: {
    header:
      'From this section you can inspect all of the data that is stored in the secure keychain of the device for this app.',
    Body: DebugKeychain,
  },
  redux: {
    header: 'From this section you can inspect all of the data that is stored in the redux store.',
    Body: DebugRedux,
  },
  network: {
    header: `From this section you can inspect up to ${MAX_REQUESTS} of the network requests which have been made.`,
    Body: DebugNetwork,
  },
  mockAdapter: { header: 'From this section you can mock an API response for a given url.', Body: DebugMockAdapter },
};

/** What testers see of the app's inside. Secrets stay masked. */
export function DebugScreen() {
  const { width } = useResponsiveDimensions();
  const insets = useSafeAreaInsets();
  const [activeView, setActiveView] = useState<DebugView>('root');
  useEnsureDebugIsEnabled();

  const { header, Body } = views[activeView];
  return (
    <ScreenContainer>
      <View
        style={[
          styles.top,
          { paddingTop: insets.top + spacing(2), paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) },
        ]}
      >
        <View style={styles.titleRow}>
          <Text accessibilityRole="header" style={styles.title}>
            Debug Screen
          </Text>
          {activeView !== 'root' && (
            <Button linkGreen onPress={() => setActiveView('root')}>
              Back
            </Button>
          )}
        </View>
        <Text style={styles.hint}>{header}</Text>
      </View>
      <Body onOpen={setActiveView} />
    </ScreenContainer>
  );
}

/** The tab may outlive debug mode. */
function useEnsureDebugIsEnabled() {
  useEffect(() => {
    isDebugModeEnabled()
      .then((isEnabled) => {
        if (isEnabled) return;
        popToTop();
        navigate(Routes.HOME__MAIN);
      })
      .catch((error) => logDanger(String(error)));
  }, []);
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  top: { gap: spacing(1), paddingBottom: spacing(2) },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: typography.heading2,
  hint: { ...typography.body2, color: palette.grey3 },
});
