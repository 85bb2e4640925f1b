import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { FormHelperText } from './FormHelperText';
import { useErrorClearing, useFieldError } from './fieldErrors';
import type { Focusable } from './formTypes';
import { SelectModal } from './SelectModal';
import { useFocusTarget } from './useFocusTarget';

export type SelectValue = string | number;

export type SelectOption<Value extends SelectValue = string> = { value: Value; label?: string; selected?: boolean };

export type SelectProps<Value extends SelectValue = string> = {
  /** Shown until something is chosen; also the title of the list. */
  label?: string;
  /** For a screen reader in place of the label, where another select has the same. */
  accessibilityLabel?: string;
  data: SelectOption<Value>[];
  /** The options are still on their way. */
  isLoading?: boolean;
  onChange: (value: Value) => void;
  /** The chosen option's. Without it the select keeps the choice itself. */
  value?: Value | null;
  disabled?: boolean;
  /** The choice at first: an option, its value, or a list whose first option counts. */
  intialValue?: SelectOption<Value> | SelectOption<Value>[] | Value | null;
  formId?: string;
  formFieldId?: string;
  inputRef?: (control: Focusable | null) => void;
  /** Called when the list has closed without a choice. */
  onBlur?: () => void;
  testID?: string;
  /** Names the field together with the line below it. */
  sectionTestID?: string;
};

/** A field that opens a list to choose from. */
export function Select<Value extends SelectValue = string>(props: SelectProps<Value>) {
  const { label = '', data, onChange, value, intialValue, formId, formFieldId, inputRef, onBlur, testID } = props;
  const spokenLabel = props.accessibilityLabel ?? label;
  const [isOpen, setIsOpen] = useState(false);
  const [ownChoice, setOwnChoice] = useState<SelectOption<Value> | null>(null);
  const chosen = value === undefined ? ownChoice : presetOption(value, data);
  const box = useFocusTarget(inputRef);
  const error = useFieldError(formId, formFieldId);
  const clearError = useErrorClearing(formId, formFieldId);

  const adoptPreset = useEffectEvent(() => setOwnChoice((current) => current ?? presetOption(intialValue, data)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another preset counts, and only until there is a choice
  useEffect(() => adoptPreset(), [intialValue]);

  const showsLabels = data.some((option) => option.label !== undefined && option.selected === undefined);
  const textOf = (option: SelectOption<Value>) => String((showsLabels && option.label) || option.value);
  const open = () => {
    // The list needs the room, and typing doesn't go on behind it.
    Keyboard.dismiss();
    setIsOpen(true);
  };

  const { supportingError, grey1, grey2, grey3, grey4 } = theme.palette;
  const hasError = error !== undefined;
  const labelColor = hasError ? supportingError : grey2;
  const choiceColor = props.disabled ? grey3 : grey1;

  return (
    <View testID={props.sectionTestID}>
      <Touchable
        accessibilityLabel={chosen ? `${spokenLabel}, ${textOf(chosen)}` : spokenLabel}
        accessibilityState={{ expanded: isOpen }}
        disabled={props.disabled}
        onPress={open}
        ref={box}
        style={[styles.box, { borderColor: hasError ? supportingError : grey4 }]}
        testID={testID ?? 'selectDropDownComponent'}
      >
        <Text
          numberOfLines={1}
          style={[theme.typography.body1, styles.text, { color: chosen ? choiceColor : labelColor }]}
        >
          {chosen ? textOf(chosen) : label}
        </Text>
        <Icon source={icons.chevronDown} />
      </Touchable>
      {error ? (
        <FormHelperText error style={styles.error}>
          {error}
        </FormHelperText>
      ) : null}
      <SelectModal
        chosenValue={chosen?.value}
        isLoading={props.isLoading}
        isOpen={isOpen}
        onChoose={(option) => {
          setOwnChoice(option);
          clearError();
          onChange(option.value);
          setIsOpen(false);
        }}
        onDismiss={() => {
          setIsOpen(false);
          onBlur?.();
        }}
        options={data}
        textOf={textOf}
        title={label}
      />
    </View>
  );
}

function presetOption<Value extends SelectValue>(
  preset: SelectProps<Value>['intialValue'],
  options: SelectOption<Value>[],
): SelectOption<Value> | null {
  if (preset == null || preset === '') return null;
  if (Array.isArray(preset)) return preset[0] ?? null;
  if (typeof preset === 'object') return preset;
  return options.find(({ value }) => value === preset) ?? { value: preset };
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: 60,
    minHeight: theme.spacing(7),
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 2,
    backgroundColor: theme.palette.white,
  },
  error: { marginVertical: 4 },
  text: {
    flex: 1,
    paddingTop: phoneSystem === 'android' ? 16 : 17,
    paddingBottom: phoneSystem === 'android' ? 16 : 18,
  },
});
