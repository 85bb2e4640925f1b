import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { config } from '#/core/config/config';
import { useVersionInfo, type VersionInfo } from '#/core/config/versionInfo';
import { logDanger } from '#/core/log/console';
import { showPrompt } from '#/platform/alerts';
import { crashReporter } from '#/platform/crashReporter';
import { share } from '#/platform/share';
import { Button } from '#/ui/buttons/Button';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { checkForDebugModeCodes } from './debugMode';

/** Which build this is, to be read out or shared with whoever looks after the app. */
export function VersionInfoScreen() {
  const info = useVersionInfo();
  useEffect(() => crashReporter.event('VersionInfo_VIEWED'), []);

  return (
    <ScreenContainer bottom>
      <ScrollContainer withAnchor>
        <Text accessibilityRole="header" style={styles.heading}>
          Version Info
        </Text>
        <LoadingIndicator isLoading={!info} />
        {info && <InfoItems info={info} />}
      </ScrollContainer>
      <Button
        variant="contained"
        isAnchor
        disabled={!info}
        accessibilityHint="Press to share version information"
        onPress={() => info && shareVersionInfo(info)}
      >
        Share Version Info
      </Button>
    </ScreenContainer>
  );
}

const shareVersionInfo = (info: VersionInfo) =>
  share({ message: JSON.stringify(info, null, 2), title: 'Version Info' }).catch((error) => logDanger(String(error)));

const InfoItems = ({ info }: { info: VersionInfo }) => (
  <>
    <InfoItem name="Native Build Type:" value={info.buildType} />
    <InfoItem
      name="Native Platform:"
      value={`${info.platform === 'android' ? 'Android' : 'iOS'} ${info.platformVersion}`}
    />
    <InfoItem name="Native Build Version:" value={info.nativeVersion} onLongHold={askForDebugCode} />
    <InfoItem name="Native Build Number:" value={info.nativeBuildNumber} />
    <InfoItem name="Environment:" value={info.environment} />
    <InfoItem name="Deployment:" value={info.deployment} />
    <InfoItem name="Update Label:" value={info.updateLabel} />
    <InfoItem name="Most Recent Commit SHA:" value={`#${info.lastCommitSHA}`} />
  </>
);

const LONG_HOLD_MS = 7000;

type InfoItemProps = { name: string; value: string; onLongHold?: () => void };

function InfoItem({ name, value, onLongHold }: InfoItemProps) {
  const heldSince = useRef(0);
  const release = () => {
    if (Date.now() - heldSince.current >= LONG_HOLD_MS) onLongHold?.();
  };
  return (
    <View style={styles.item}>
      <Pressable
        accessibilityRole="text"
        onPressIn={() => {
          heldSince.current = Date.now();
        }}
        onPressOut={release}
      >
        <Text style={styles.name}>{name}</Text>
      </Pressable>
      <Text selectable style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/** The second way into debug mode, for development builds. */
function askForDebugCode() {
  if (config.configName !== 'Development') return;
  showPrompt({
    title: 'Enter password',
    kind: 'secure-text',
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: ({ password }) => checkForDebugModeCodes(password) },
    ],
  });
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  heading: { ...typography.heading2, marginBottom: spacing(1), color: palette.grey1 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: 48,
    borderBottomWidth: 1,
    borderColor: palette.disabledGrey,
  },
  name: { ...typography.subTitle2, color: palette.grey1 },
  value: { ...typography.body2, flex: 1, color: palette.grey2, textAlign: 'right' },
});
