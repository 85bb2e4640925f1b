import { Image, StyleSheet, View } from 'react-native';
import { imageAssets } from '#/ui/assets/imageAssets';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

/** Holds the place of a screen that isn't built yet: gives the `getComponent` of its route. */
export function later(title: string) {
  const Later = LaterScreen.bind(null, { title });
  return () => Later;
}

function LaterScreen({ title }: { title: string }) {
  const { palette, spacing, typography } = useTheme();
  return (
    <ScreenContainer>
      <View style={[styles.content, { padding: spacing(4), gap: spacing(1) }]}>
        <Image source={imageAssets.bookStack} style={styles.picture} />
        <Text accessibilityRole="header" style={[typography.heading2, styles.text]}>
          {title}
        </Text>
        <Text style={[typography.body2, styles.text, { color: palette.grey3 }]}>This page is still being written.</Text>
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 160, height: 160, marginBottom: 8 },
  text: { textAlign: 'center' },
});
