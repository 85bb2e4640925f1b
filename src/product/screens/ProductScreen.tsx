import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type ProductScreenProps = PropsWithChildren<{
  title: string;
  /** Leaves room for a button at the bottom. */
  withAnchor?: boolean;
}>;

/** A screen that tells more about a product, under a heading of its own. */
export const ProductScreen = ({ title, withAnchor, children }: ProductScreenProps) => (
  <ScreenContainer>
    <ScrollContainer contentContainerStyle={styles.content} withAnchor={withAnchor}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </ScrollContainer>
  </ScreenContainer>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(2) },
  title: { ...typography.heading2, color: palette.grey1 },
});
