import { useEffect, useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { logDanger } from '#/core/log/console';
import { phoneSystem } from '#/platform/os';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type Fact, readEnvironment, readKeychain, readRedux } from './facts';

export const DebugEnvironment = () => <DebugFacts heading="Environment" read={readEnvironment} />;
export const DebugKeychain = () => <DebugFacts heading="Keychain" read={readKeychain} />;
export const DebugRedux = () => <DebugFacts heading="Redux Store" read={readRedux} />;

/** A list of names with what stands behind each, as it was when the view opened. */
function DebugFacts({ heading, read }: { heading: string; read: () => Promise<Fact[]> }) {
  const [facts, setFacts] = useState<Fact[]>([]);
  useEffect(() => {
    read().then(setFacts, (error) => logDanger(String(error)));
  }, [read]);

  return (
    <ScrollContainer contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={styles.heading}>
        {heading}
      </Text>
      {facts.map(({ name, text }) => (
        <View key={name} style={styles.fact}>
          <Text style={styles.name}>{name}</Text>
          <Text selectable style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </ScrollContainer>
  );
}

export const codeStyle = {
  fontFamily: phoneSystem === 'ios' ? 'Menlo' : 'monospace',
  fontSize: 12,
  lineHeight: 17,
} satisfies TextStyle;

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(2) },
  heading: typography.heading3,
  fact: { gap: spacing(0.5) },
  name: typography.subTitle2,
  text: { ...codeStyle, color: palette.grey2 },
});
