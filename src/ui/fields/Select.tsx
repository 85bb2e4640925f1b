import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useFormContext } from '#/core/holders/forms';
import { phoneSystem } from '#/platform/os';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { FormHelperText } from './FormHelperText';
import { useFieldError } from './fieldErrors';
import { SelectModal } from './SelectModal';

export type SelectValue = string | number;

export type SelectOption<Value extends SelectValue = string> = { value: Value; label?: string; selected?: boolean };

export type SelectProps<Value extends SelectValue = string> = {
  /** Shown until something is chosen; also the title of the list. */
  label?: string;
  data: SelectOption<Value>[];
  onChange: (value: Value) => void;
  /** The choice at first: an option, its value, or a list whose first option counts. */
  intialValue?: SelectOption<Value> | SelectOption<Value>[] | Value | null;
  formId?: string;
  formFieldId?: string;
  testID?: string;
};

/** A field that opens a list to choose from. It keeps its own choice; `intialValue` counts until there is one. */
export function Select<Value extends SelectValue = string>(props: SelectProps<Value>) {
  const { label = '', data, onChange, intialValue, formId, formFieldId, testID } = props;
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState<SelectOption<Value> | null>(null);
  const [showsLabels, setShowsLabels] = useState(false);
  const error = useFieldError(formId, formFieldId);
  const clearError = useFormContext((forms) => forms.clearFormErrorMessagesAction);

  const readOptions = useEffectEvent(() => {
    if (data.some((option) => option.label !== undefined && option.selected === undefined)) setShowsLabels(true);
    setChosen((current) => current ?? presetOption(intialValue, data));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new preset is the sign to look at the options again
  useEffect(() => readOptions(), [intialValue]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another choice answers what was wrong
  useEffect(() => {
    if (formId) clearError(formId, formFieldId);
  }, [chosen, formId, formFieldId, clearError]);

  const textOf = (option: SelectOption<Value>) => String((showsLabels && option.label) || option.value);
  const open = () => {
    // The list needs the room, and typing doesn't go on behind it.
    Keyboard.dismiss();
    setIsOpen(true);
  };

  const { supportingError, grey1, grey2, grey4 } = theme.palette;
  const hasError = error !== undefined;
  const labelColor = hasError ? supportingError : grey2;

  return (
    <View>
      <Touchable
        accessibilityLabel={chosen ? `${label}, ${textOf(chosen)}` : label}
        accessibilityState={{ expanded: isOpen }}
        onPress={open}
        style={[styles.box, { borderColor: hasError ? supportingError : grey4 }]}
        testID={testID ?? 'selectDropDownComponent'}
      >
        <Text numberOfLines={1} style={[theme.typography.body1, styles.text, { color: chosen ? grey1 : labelColor }]}>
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
        isOpen={isOpen}
        onChoose={(option) => {
          setChosen(option);
          onChange(option.value);
          setIsOpen(false);
        }}
        onDismiss={() => setIsOpen(false)}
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
