/*
 * Draws one plain page, a picture above a title and a line of text, and hands it to a route under
 * a title of the caller's choice.
 */
import { Image, StyleSheet, View } from 'react-native';
import { imageAssets } from '#/ui/assets/imageAssets';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Holds the place of a screen that isn't built yet: gives the `getComponent` of its route. */
export function later(title: string) {
  // Bound once for each call of `later` and not inside the returned function. `getComponent` then
  // gives the same component each time; a new one would make React unmount the page and mount it
  // again.
  const Later = LaterScreen.bind(null, { title });
  return () => Later;
}

const LaterScreen = ({ title }: { title: string }) => (
  <ScreenContainer>
    <View style={styles.content}>
      <Image source={imageAssets.bookStack} style={styles.picture} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>This page is still being written.</Text>
    </View>
  </ScreenContainer>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(1), padding: spacing(4) },
  picture: { width: 160, height: 160, marginBottom: spacing(1) },
  title: { ...typography.heading2, textAlign: 'center' },
  text: { ...typography.body2, color: palette.grey3, textAlign: 'center' },
});
