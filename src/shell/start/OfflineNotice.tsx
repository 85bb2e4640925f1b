import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { backOnlineEventEmitter, updateApiStatusEvent } from '#/core/http/makeApiRequest';
import { onConnectionChange } from '#/platform/reachability';
import { Text } from '#/ui/text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

/** A strip below the screens while the phone is offline. A request that works proves it online again. */
export function OfflineNotice() {
  const [isConnected, setIsConnected] = useState(true);
  const { palette, spacing, typography } = useTheme();

  useEffect(() => onConnectionChange(setIsConnected), []);
  useEffect(() => {
    const subscription = backOnlineEventEmitter.addListener(updateApiStatusEvent, () => setIsConnected(true));
    return () => subscription.remove();
  }, []);

  if (isConnected) return null;
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={{ backgroundColor: palette.supportWarning }}>
      <Text
        accessibilityLiveRegion="polite"
        style={[typography.body1, styles.text, { color: palette.grey1, padding: spacing(0.5) }]}
      >
        No Internet Connection
      </Text>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
