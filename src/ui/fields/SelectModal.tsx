/*
 * Lists the options of a select in a modal and hands the tapped one to `onChoose`. It keeps no
 * state and doesn't close itself: Select owns `isOpen` and clears it after a choice as well as
 * after a dismissal. Options that are present are listed even while `isLoading` is set.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { SelectOption, SelectValue } from './Select';

const LIST_HEIGHT = 502;

type SelectModalProps<Value extends SelectValue> = {
  isOpen: boolean;
  /**
   * Select also calls its `onBlur` from here, so a choice goes through `onChoose` instead, which
   * closes the list by itself.
   */
  onDismiss: () => void;
  title: string;
  options: SelectOption<Value>[];
  isLoading?: boolean;
  chosenValue?: Value;
  /**
   * Comes from Select, which uses it for the closed box too, so a row and the box show the same
   * text for an option.
   */
  textOf: (option: SelectOption<Value>) => string;
  onChoose: (option: SelectOption<Value>) => void;
};

/** The list of a select. */
export function SelectModal<Value extends SelectValue>(props: SelectModalProps<Value>) {
  const { isOpen, onDismiss, title, options, isLoading = false, chosenValue, textOf, onChoose } = props;
  return (
    <ModalControl
      bodyHeight={LIST_HEIGHT}
      header={<SheetTitle text={title} />}
      isFullWidth
      isOpen={isOpen}
      onDismiss={onDismiss}
    >
      <LoadingIndicator isLoading={isLoading} />
      {options.map((option) => {
        // The comparison is strict: a chosen '2' doesn't mark an option whose value is the number
        // 2. With nothing chosen, or a value that isn't among the options, no row is marked. The
        // value is also the row's key, so it must be unique in the list.
        const isChosen = option.value === chosenValue;
        return (
          <View key={option.value} style={styles.divided}>
            <Touchable
              accessibilityRole="radio"
              accessibilityState={{ selected: isChosen, checked: isChosen }}
              onPress={() => onChoose(option)}
              style={[styles.row, isChosen && styles.chosenRow]}
            >
              <Text style={[isChosen ? theme.typography.subTitle1 : theme.typography.body1, styles.text]}>
                {textOf(option)}
              </Text>
              {isChosen && <Icon source={icons.checkmarkGreen} />}
            </Touchable>
          </View>
        );
      })}
    </ModalControl>
  );
}

/**
 * The text takes the free width, which pushes the check mark to the right edge.
 */
const styles = StyleSheet.create({
  divided: { borderBottomWidth: 1, borderBottomColor: '#c2cbd1' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 16, paddingVertical: 12 },
  chosenRow: { backgroundColor: '#E6E6E6' },
  text: { flex: 1, color: theme.palette.grey1 },
});
