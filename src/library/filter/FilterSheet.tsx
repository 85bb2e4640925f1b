/*
 * Draws the sheet in which a list is sorted and narrowed down, and the sections of pills that fill
 * it. Neither component keeps any state: the owner passes in what is selected and hears of each
 * press. The owner's onApply is tied to the modal having hidden, not to a button, so it is the
 * point at which choices can be handed on.
 */
import { StyleSheet, View } from 'react-native';
import { Pill } from '#/ui/buttons/Pill';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetHeader } from '#/ui/overlays/SheetHeader';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type Section<Value extends string> = {
  title: string;
  /** By the text that the customer reads. */
  choices: Record<string, Value>;
  /**
   * An array even where just one choice counts, so that single and multiple choice share a
   * section. Whether a press replaces, adds or takes back is up to the owner.
   */
  selected: readonly Value[];
  onPress: (choice: Value) => void;
};

type FilterSheetProps = {
  isOpen: boolean;
  title: string;
  onReset: () => void;
  onDismiss: () => void;
  /** What is chosen counts when the sheet is gone, whatever has closed it. */
  onApply: () => void;
  children: React.ReactNode;
};

/** Sorts a list and narrows it down. */
export const FilterSheet = ({ children, title, onReset, onApply, ...sheet }: FilterSheetProps) => (
  <ModalControl {...sheet} header={<SheetHeader onReset={onReset} title={title} />} onModalHide={onApply}>
    <View style={styles.sections}>{children}</View>
  </ModalControl>
);

/**
 * Each key of choices is a pill's text and its value is what onPress gets. The value is also the
 * React key, so two texts must not share one. A selected value without a pill leaves them all
 * unselected, as 'All' does for the formats.
 */
export const FilterSection = <Value extends string>({ title, choices, selected, onPress }: Section<Value>) => (
  <View style={styles.section}>
    <Text headingLevel={2} style={styles.title}>
      {title}
    </Text>
    <View style={styles.choices}>
      {Object.entries(choices).map(([text, choice]) => (
        <Pill
          accessibilityState={{ selected: selected.includes(choice) }}
          isSelected={selected.includes(choice)}
          key={choice}
          onPress={() => onPress(choice)}
          text={text}
        />
      ))}
    </View>
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  sections: { gap: spacing(3), paddingBottom: spacing(3) },
  section: { gap: spacing(1.5) },
  title: { ...typography.subTitle1, color: palette.grey1 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
});
