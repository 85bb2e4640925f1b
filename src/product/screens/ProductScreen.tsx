import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type ProductScreenProps = PropsWithChildren<{
  title: string;
  /** Floats at the bottom. */
  anchoredButton?: ReactNode;
}>;

/** A screen that tells more about a product, under a heading of its own. */
export const ProductScreen = ({ title, anchoredButton, children }: ProductScreenProps) => (
  <ScreenContainer>
    <ScrollContainer contentContainerStyle={styles.content} withAnchor={anchoredButton !== undefined}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </ScrollContainer>
    {anchoredButton && (
      <>
        <View style={styles.belowButton} />
        {anchoredButton}
      </>
    )}
  </ScreenContainer>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(2) },
  title: { ...typography.heading2, color: palette.grey1 },
  // What scrolls under the button doesn't come out again.
  belowButton: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 40, backgroundColor: palette.white },
});
