import { Keyboard, StyleSheet, View } from 'react-native';
import { digitsIn } from '#/core/text/digits';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Spinner } from '#/ui/screens/Spinner';
import { TextInput } from '#/ui/text/TextInput';
import { theme } from '#/ui/theme/theme';

const MAX_QUANTITY = 999;

type QuantityControlProps = {
  /** Of the item, for a screen reader: each line of the cart has such a control. */
  name: string;
  count: number;
  /** What stands in the field instead, until it is ordered. */
  typed?: string;
  onType: (text: string) => void;
  /** The customer has done with the field. */
  onTyped: () => void;
  onStep: (difference: 1 | -1) => void;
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
  const { name, count, typed = String(count), onStep, onDelete, pending, isDisabled, isLimited } = props;
  const isFull = isLimited || count >= MAX_QUANTITY;

  function step(difference: 1 | -1) {
    onStep(difference);
    Keyboard.dismiss();
  }

  return (
    <View style={styles.control}>
      {count === 1 ? (
        <StepButton
          icon={icons.delete}
          isPending={pending === 'less'}
          label={`remove, ${name}`}
          onPress={isDisabled ? undefined : onDelete}
          testID="cartScreen_quantityControlDeleteButton"
        />
      ) : (
        <StepButton
          icon={icons.minusCart}
          isPending={pending === 'less'}
          label={`decrease, ${name}`}
          onPress={isDisabled ? undefined : () => step(-1)}
          testID="cartScreen_quantityControlMinusButton"
        />
      )}
      <TextInput
        accessibilityLabel={`${count} item, ${name}`}
        editable={!isDisabled && !isLimited}
        keyboardType="number-pad"
        maxLength={3}
        onBlur={props.onTyped}
        onChangeText={(text) => props.onType(digitsIn(text))}
        returnKeyType="done"
        selectTextOnFocus
        style={styles.number}
        submitBehavior="blurAndSubmit"
        testID="cartScreen_quantityCounterTextField"
        value={typed}
      />
      <StepButton
        icon={isFull ? icons.addDisabled : icons.add}
        isDisabled={isFull}
        isPending={pending === 'more'}
        label={`increase, ${name}`}
        onPress={isDisabled || Number(typed) >= MAX_QUANTITY ? undefined : () => step(1)}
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
    accessibilityState={{ busy: isPending }}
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
