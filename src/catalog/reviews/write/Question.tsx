/*
 * Stacks a heading and whatever control is passed as children, with the same gap between them for
 * every question.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * The accessibilityLabel replaces the title for screen readers only; what is seen stays the title.
 * Without a label they read the title itself.
 */
type QuestionProps = PropsWithChildren<{ title: string; accessibilityLabel?: string }>;

/** A question to the reviewer, with the control that takes the answer. */
export function Question({ title, accessibilityLabel, children }: QuestionProps) {
  return (
    <View style={styles.question}>
      <Text accessibilityLabel={accessibilityLabel} headingLevel={2} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: theme.spacing(1.5) },
  title: { ...theme.typography.subTitle1, color: theme.palette.grey1, lineHeight: 22 },
});
