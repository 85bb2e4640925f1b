/*
 * Shows the strip while the last word on the connection is that it is gone, and nothing otherwise.
 * Two sources write the one flag: the connection listener sets it either way, while the event from
 * the API requests can only set it to true.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { backOnlineEventEmitter, updateApiStatusEvent } from '#/core/http/makeApiRequest';
import { onConnectionChange } from '#/platform/reachability';
import { SpokenText } from '#/ui/text/SpokenText';
import { theme } from '#/ui/theme/theme';

/** A strip below the screens while the phone is offline. A request that works proves it online again. */
export function OfflineNotice() {
  // Begins as connected, so no strip shows before the first report.
  const [isConnected, setIsConnected] = useState(true);

  useEffect(() => onConnectionChange(setIsConnected), []);
  // The subscription goes with the component.
  useEffect(() => {
    const subscription = backOnlineEventEmitter.addListener(updateApiStatusEvent, () => setIsConnected(true));
    return () => subscription.remove();
  }, []);

  if (isConnected) return null;
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.strip}>
      <SpokenText style={styles.text}>No Internet Connection</SpokenText>
    </SafeAreaView>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  strip: { backgroundColor: palette.supportWarning },
  text: { ...typography.body1, padding: spacing(0.5), color: palette.grey1, textAlign: 'center' },
});
