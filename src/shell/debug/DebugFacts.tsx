import { useEffect, useState } from 'react';
import { type TextStyle, View } from 'react-native';
import { logDanger } from '#/core/log/console';
import { phoneSystem } from '#/platform/os';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { type Fact, readEnvironment, readKeychain, readRedux } from './facts';

export const DebugEnvironment = () => <DebugFacts heading="Environment" read={readEnvironment} />;
export const DebugKeychain = () => <DebugFacts heading="Keychain" read={readKeychain} />;
export const DebugRedux = () => <DebugFacts heading="Redux Store" read={readRedux} />;

/** A list of names with what stands behind each, as it was when the view opened. */
function DebugFacts({ heading, read }: { heading: string; read: () => Promise<Fact[]> }) {
  const { palette, spacing, typography } = useTheme();
  const [facts, setFacts] = useState<Fact[]>([]);
  useEffect(() => {
    read().then(setFacts, (error) => logDanger(String(error)));
  }, [read]);

  return (
    <ScrollContainer contentContainerStyle={{ gap: spacing(2) }}>
      <Text accessibilityRole="header" style={typography.heading3}>
        {heading}
      </Text>
      {facts.map(({ name, text }) => (
        <View key={name} style={{ gap: spacing(0.5) }}>
          <Text style={typography.subTitle2}>{name}</Text>
          <Text selectable style={[codeStyle, { color: palette.grey2 }]}>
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
