import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

/** The gaps between the sections of a screen. */
export const sectionLayoutStyles = StyleSheet.create({
  marginTop: { marginTop: 30 },
  marginBottom: { marginBottom: 30 },
});

type SectionContainerProps = PropsWithChildren<{
  title?: string;
  /** Stands at the end of the title's row; as a rule a `CtaButton`. */
  ctaButton?: ReactNode;
  /** Makes the title pressable. */
  onPress?: () => void;
  /** Nothing follows, so no gap does. */
  last?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

/** A part of a long screen, with its title. */
export function SectionContainer({ title, ctaButton, onPress, last, style, children }: SectionContainerProps) {
  return (
    <View accessible={false} style={[styles.section, style, !last && sectionLayoutStyles.marginBottom]}>
      {(title || ctaButton) && (
        <View
          accessible={false}
          style={[styles.header, ctaButton != null && styles.headerWithButton]}
          testID={`pdpScreen_sectionHeader_${testIdOf(title ?? '')}`}
        >
          <SectionTitle onPress={onPress} title={title ?? ''} />
          {ctaButton}
        </View>
      )}
      {children}
    </View>
  );
}

function SectionTitle({ title, onPress }: { title: string; onPress?: () => void }) {
  const id = testIdOf(title);
  const text = (
    <Text
      headingLevel={2}
      numberOfLines={1}
      style={styles.title}
      testID={(onPress ? 'pdpScreen_sectionTitle_' : 'sectionHeader_') + id}
    >
      {title}
    </Text>
  );
  return (
    <View style={styles.titleArea} testID={`button_${id}`}>
      {onPress ? (
        <Button accessibilityLabel={title} icon onPress={onPress} testID={`button_${id}`}>
          {text}
        </Button>
      ) : (
        text
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', overflow: 'visible' },
  header: { flexDirection: 'row', alignItems: 'baseline', marginBottom: theme.spacing(1) },
  // The button's text, not its press area, ends where the content does.
  headerWithButton: { marginRight: -theme.spacing(1) },
  titleArea: { flex: 1 },
  title: { ...theme.typography.heading3, color: theme.palette.grey1 },
});
