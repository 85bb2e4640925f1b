import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { QuantityControl } from './QuantityControl';

const onChange = jest.fn(async () => {});
const onDelete = jest.fn();

beforeEach(() => jest.clearAllMocks());

const show = (props: Partial<Parameters<typeof QuantityControl>[0]> = {}) =>
  render(
    <QuantityControl
      count={2}
      isDisabled={false}
      isLimited={false}
      onChange={onChange}
      onDelete={onDelete}
      {...props}
    />,
  );
const field = () => screen.getByTestId('cartScreen_quantityCounterTextField');

test.each([
  ['5', [[3]], 0],
  ['1', [[-1]], 0],
  ['0', [], 1],
  ['', [], 0],
  ['2', [], 0],
  ['1x2', [[10]], 0],
])('typing "%s" over a quantity of 2', async (text, changes, removals) => {
  await show();
  await act(async () => fireEvent.changeText(field(), text));
  await act(async () => fireEvent(field(), 'submitEditing'));
  expect(onChange.mock.calls).toEqual(changes);
  expect(onDelete).toHaveBeenCalledTimes(removals);
  expect(field().props.value).toBe('2');
});

test('the last piece goes with the bin, and a limited item only ever gets fewer', async () => {
  await show({ count: 1, isLimited: true });
  await act(async () => fireEvent.press(screen.getByLabelText('remove')));
  await act(async () => fireEvent.press(screen.getByLabelText('increase')));
  expect(onDelete).toHaveBeenCalledTimes(1);
  expect(onChange).not.toHaveBeenCalled();
  expect(field().props.editable).toBe(false);
});
