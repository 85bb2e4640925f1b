/*
 * Puts an optional details text and a title in one centred column, where the presence of onPress
 * decides what the title becomes. With a handler it is a Touchable whose hit slop is worked out
 * from the label's own font size, so the two change together. Without one it is drawn in the style
 * of the details, and disabled, customAccessibilityLabel and testID have no effect.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchAreaOf } from '#/ui/buttons/touchArea';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type CtaButtonProps = {
  title: string;
  /** Without it the title is plain text. */
  onPress?: () => void;
  /** Stands before the button. */
  details?: string;
  disabled?: boolean;
  /**
   * Only null or undefined falls back to the title; an empty string counts as a label.
   */
  customAccessibilityLabel?: string;
  testID?: string;
};

/** The small text button beside the title of a section. */
export function CtaButton({ title, onPress, details, disabled, customAccessibilityLabel, testID }: CtaButtonProps) {
  return (
    <View style={styles.column}>
      {details && <Text style={styles.details}>{details}</Text>}
      {onPress ? (
        <Touchable
          accessibilityLabel={customAccessibilityLabel ?? title}
          disabled={disabled}
          hitSlop={touchAreaOf(theme.typography.button.small.fontSize)}
          onPress={onPress}
          style={styles.button}
          testID={testID}
        >
          <Text style={styles.label}>{title}</Text>
        </Touchable>
      ) : (
        <Text style={styles.details}>{title}</Text>
      )}
    </View>
  );
}

/**
 * The button's side padding equals the negative right margin that SectionContainer gives a header
 * with a button. Change both together, or the label no longer ends where the content does.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  details: { ...theme.typography.caption, color: theme.palette.grey3, marginRight: 10 },
  button: { paddingHorizontal: theme.spacing(1) },
  label: { ...theme.typography.button.small, color: theme.palette.linkGreen, textTransform: 'uppercase' },
});
