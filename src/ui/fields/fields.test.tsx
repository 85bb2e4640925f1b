/*
 * Renders text fields, a select and a check box, and checks what shows on the screen and what the
 * callbacks are told. Errors travel through the shared `forms` holder: a test puts one there under
 * `signUp`, the field with that form id and field id shows it, and an edit takes it out again.
 * Since the holder outlives a rendered tree, it is emptied before each test.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { useFormContext } from '#/core/holders/forms';
import { Text } from '#/ui/text/Text';
import { CheckBox } from './CheckBox';
import { Select, type SelectProps } from './Select';
import { TextField, type TextFieldProps } from './TextField';

const forms = () => useFormContext.getState();
/**
 * Wrapped in `act`, so that the fields which read the holder have drawn the error before the next
 * expectation looks for it.
 */
const setError = (field: string, error: string) =>
  act(() => forms().setformErrorMessagesAction('signUp', field, error));

/**
 * Keeps the value that a controlled field needs: without it, typed text would never come back to
 * be shown. `props` stand last, so a case can replace anything here.
 */
function Field(props: TextFieldProps) {
  const [value, setValue] = useState('');
  return <TextField formId="signUp" onChange={setValue} value={value} {...props} />;
}

beforeEach(() => {
  act(() => forms().clearFormErrorMessagesAction('signUp'));
});

test('typing into a field takes its own error away and leaves the others', () => {
  render(
    <>
      <Field formFieldId="email" helperText="We never share it" label="Email" />
      <Field formFieldId="phone" label="Phone" />
    </>,
  );
  setError('email', 'Not an address');
  setError('phone', 'Too short');
  // The error takes the place of the helper text, which returns below once the error is gone.
  expect(screen.queryByText('We never share it')).toBeNull();

  fireEvent.changeText(screen.getByLabelText(/^Email, edit box/), 'a@b.example');
  expect(screen.queryByText('Not an address')).toBeNull();
  expect(screen.getByText('We never share it')).toBeOnTheScreen();
  expect(screen.getByText('Too short')).toBeOnTheScreen();
});

test('a field that shows errors by its border only draws no line', () => {
  render(<Field formFieldId="email" label="Email" onlyShowErrorBorder />);
  setError('email', 'Not an address');
  expect(screen.queryByText('Not an address')).toBeNull();
  // Shows that the error did reach the field. Without this, the missing text would also pass for a
  // field that never heard of it.
  expect(screen.getByTestId('textField')).toHaveStyle({ borderColor: '#dd2612' });
});

// The same Arabic digits go into each field. Any one of the first three props is enough to turn
// them into 212; with none of them, the text stays as typed.
test.each<[string, TextFieldProps, string]>([
  ['a number pad', { keyboardType: 'phone-pad' }, '212'],
  ['the pad of a browser', { inputMode: 'numeric' }, '212'],
  ['what is no number alone', { takesDigits: true }, '212'],
  ['words', {}, '٢١٢'],
])('in a field for %s, Arabic digits show as they should', (_, props, text) => {
  render(<Field label="Field" {...props} />);
  fireEvent.changeText(screen.getByDisplayValue(''), '٢١٢');
  expect(screen.getByDisplayValue(text)).toBeOnTheScreen();
});

test('a tap selects the text of a field with one line, and leaves a longer one as it is', () => {
  // No number of lines counts as one line, so `undefined` gives true and 5 gives false. `screen`
  // stands for the latest render, which is why the second query finds a single input.
  const selects = [undefined, 5].map((numberOfLines) => {
    render(<Field label="Field" numberOfLines={numberOfLines} />);
    return screen.getByDisplayValue('').props.selectTextOnFocus;
  });
  expect(selects).toEqual([true, false]);
});

const states = [
  { value: 'NY', label: 'New York' },
  { value: 'VT', label: 'Vermont' },
];

function renderSelect(props: Partial<SelectProps> = {}) {
  const onChange = jest.fn();
  render(<Select data={states} formFieldId="state" formId="signUp" label="State" onChange={onChange} {...props} />);
  return onChange;
}

// The list has to be opened before its radio exists. The error is seen first, so that its absence
// at the end means that the choice took it away.
test('choosing an option shows it, tells its value, closes the list and answers the error', () => {
  const onChange = renderSelect();
  setError('state', 'Choose a state');
  expect(screen.getByText('Choose a state')).toBeOnTheScreen();

  fireEvent.press(screen.getByTestId('selectDropDownComponent'));
  fireEvent.press(screen.getByRole('radio', { name: 'Vermont' }));
  expect(onChange).toHaveBeenCalledWith('VT');
  expect(screen.getByTestId('selectDropDownComponent')).toHaveTextContent('Vermont');
  expect(screen.queryByText('Choose a state')).toBeNull();
});

// A value that no option has is shown as it is, and an empty list leaves the label to be seen.
// Options with a `selected` key show NY where the others would show New York.
test.each<[string, Partial<SelectProps>, string]>([
  ['a list: its first option', { intialValue: [{ value: 'VT', label: 'Vermont' }] }, 'Vermont'],
  ['an option', { intialValue: { value: 'VT', label: 'Vermont' } }, 'Vermont'],
  ['the value of an option', { intialValue: 'NY' }, 'New York'],
  ['a value without an option', { intialValue: 'Elsewhere' }, 'Elsewhere'],
  ['nothing', { intialValue: [] }, 'State'],
  [
    'options that know whether they are selected show their values',
    { data: [{ value: 'NY', label: 'New York', selected: true }], intialValue: 'NY' },
    'NY',
  ],
])('a select starts with %s', (_, props, shown) => {
  renderSelect(props);
  expect(screen.getByTestId('selectDropDownComponent')).toHaveTextContent(shown);
});

test('a link in the text beside a check box can be opened by itself, and ticks nothing', () => {
  const [tick, openTerms] = [jest.fn(), jest.fn()];
  render(
    <CheckBox label="I agree" onChange={tick} value={false}>
      I agree to the{' '}
      <Text accessibilityRole="link" onPress={openTerms}>
        terms
      </Text>
    </CheckBox>,
  );
  const box = screen.getByRole('checkbox', { name: 'I agree' });
  // The link must stand outside the element with the checkbox role, or a screen reader would take
  // both as one control.
  expect(within(box).queryByRole('link')).toBeNull();
  fireEvent.press(screen.getByRole('link'));
  // In the order of the array: no tick, one opening of the terms. The text around the link still
  // ticks, as the next press shows.
  expect([tick, openTerms].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  fireEvent.press(screen.getByText(/I agree to the/));
  expect(tick).toHaveBeenCalledWith(true);
});
