import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Spinner } from '#/ui/screens/Spinner';
import { TextInput } from '#/ui/text/TextInput';
import { theme } from '#/ui/theme/theme';

const MAX_QUANTITY = 999;

type QuantityControlProps = {
  count: number;
  /** Changes the quantity by a difference, and ends when the change has been made or refused. */
  onChange: (difference: number) => Promise<unknown>;
  onDelete: () => void;
  /** Which button waits for the gateway. */
  pending?: 'less' | 'more';
  /** A change of the item is under way, here or elsewhere. */
  isDisabled: boolean;
  /** There can be fewer of it, but not more. */
  isLimited: boolean;
};

/** How many of an item: a step less, any number typed, a step more. The last one goes with the bin. */
export function QuantityControl(props: QuantityControlProps) {
  const { count, onChange, onDelete, pending, isDisabled, isLimited } = props;
  const [typed, setTyped] = useState<string | null>(null);
  /** What was typed last, as long as the gateway hasn't answered. */
  const [wanted, setWanted] = useState<string | null>(null);
  const shown = typed ?? wanted ?? String(count);
  const isFull = isLimited || count >= MAX_QUANTITY;

  async function submit() {
    setTyped(null);
    if (typed === '0') return onDelete();
    if (!typed || Number(typed) === count) return;
    setWanted(typed);
    await onChange(Number(typed) - count);
    setWanted(null);
  }

  return (
    <View style={styles.control}>
      {count === 1 ? (
        <StepButton
          icon={icons.delete}
          isPending={pending === 'less'}
          label="remove"
          onPress={isDisabled ? undefined : onDelete}
          testID="cartScreen_quantityControlDeleteButton"
        />
      ) : (
        <StepButton
          icon={icons.minusCart}
          isPending={pending === 'less'}
          label="decrease"
          onPress={isDisabled ? undefined : () => onChange(-1)}
          testID="cartScreen_quantityControlMinusButton"
        />
      )}
      <TextInput
        accessibilityLabel={`${count} item`}
        editable={!isDisabled && !isLimited}
        keyboardType="numeric"
        maxLength={3}
        // What was typed but not confirmed is no quantity.
        onBlur={() => setTyped(null)}
        onChangeText={(text) => setTyped(text.replace(/\D/g, ''))}
        onSubmitEditing={submit}
        returnKeyType="done"
        selectTextOnFocus
        style={styles.number}
        submitBehavior="blurAndSubmit"
        testID="cartScreen_quantityCounterTextField"
        value={shown}
      />
      <StepButton
        icon={isFull ? icons.addDisabled : icons.add}
        isDisabled={isFull}
        isPending={pending === 'more'}
        label="increase"
        onPress={isDisabled || Number(shown) >= MAX_QUANTITY ? undefined : () => onChange(1)}
        testID="cartScreen_quantityControlPlusButton"
      />
    </View>
  );
}

type StepButtonProps = {
  icon: number;
  label: string;
  onPress?: () => void;
  isPending: boolean;
  isDisabled?: boolean;
  testID: string;
};

const StepButton = ({ icon, label, onPress, isPending, isDisabled, testID }: StepButtonProps) => (
  <Touchable
    accessibilityLabel={isPending ? 'loading' : label}
    accessibilityRole={isPending ? 'text' : 'button'}
    disabled={isDisabled}
    hitSlop={4}
    onPress={onPress}
    style={styles.step}
    testID={testID}
  >
    {isPending ? <Spinner size="small" /> : <Icon size={20} source={icon} />}
  </Touchable>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: palette.grey5,
  },
  step: { width: 40, height: 38, alignItems: 'center', justifyContent: 'center' },
  number: { ...typography.subTitle1, width: 36, height: 38, padding: 0, color: palette.grey1, textAlign: 'center' },
});
