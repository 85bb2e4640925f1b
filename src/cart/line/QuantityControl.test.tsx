/*
 * Tests the quantity control through its callbacks: what typing and leaving the field report, and
 * what the buttons do for a last piece or a limited item.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { QuantityControl } from './QuantityControl';

/**
 * The mocks are shared, but no test depends on the other's calls: the first looks at onType and
 * onTyped, the second at onStep and onDelete.
 */
const onStep = jest.fn();
const onType = jest.fn();
const onTyped = jest.fn();
const onDelete = jest.fn();

/**
 * The given props come last, so they replace the defaults.
 */
const show = (props: Partial<Parameters<typeof QuantityControl>[0]>) =>
  render(
    <QuantityControl
      count={2}
      isDisabled={false}
      isLimited={false}
      name="Emma"
      onDelete={onDelete}
      onStep={onStep}
      onType={onType}
      onTyped={onTyped}
      {...props}
    />,
  );
const field = () => screen.getByTestId('cartScreen_quantityCounterTextField');

test('only digits are typed, and the number counts when the field is left', () => {
  show({ typed: '1' });
  fireEvent.changeText(field(), '1x2');
  expect(onType).toHaveBeenCalledWith('12');
  // The field still shows the typed prop, which the mock never changes.
  expect(field().props.value).toBe('1');
  fireEvent(field(), 'blur');
  expect(onTyped).toHaveBeenCalledTimes(1);
});

test('the last piece goes with the bin, and a limited item only ever gets fewer', async () => {
  await show({ count: 1, isLimited: true });
  await act(async () => fireEvent.press(screen.getByLabelText('remove, Emma')));
  // With isLimited set, this press must not reach onStep.
  await act(async () => fireEvent.press(screen.getByLabelText('increase, Emma')));
  expect(onDelete).toHaveBeenCalledTimes(1);
  expect(onStep).not.toHaveBeenCalled();
  expect(field().props.editable).toBe(false);
});
