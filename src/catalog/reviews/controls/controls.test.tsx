/*
 * Renders the controls against the real shared form store and checks how errors appear and vanish.
 * The tests write messages straight into the store under the form id "review", which the rendered
 * controls are given as well, so no surrounding form is needed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useFormContext } from '#/core/holders/forms';
import { Select } from './Select';
import { TermsAndConditions } from './TermsAndConditions';

const forms = () => useFormContext.getState();
/**
 * Wrapped in `act` so that the mounted control has rendered the message before the next
 * expectation looks for it.
 */
const refuse = (field: string, message: string) =>
  act(() => forms().setformErrorMessagesAction('review', field, message));

// The store outlives a single test, so a message left by one would still stand against the form in
// the next.
beforeEach(() => act(() => forms().clearFormErrorMessagesAction('review')));

const data = [
  { label: 'Student', value: 's' },
  { label: 'Parent', value: 'p' },
];

/**
 * Holds the value as a screen would. The given props are spread last and can replace any of the
 * defaults.
 */
function ReaderType(props: Partial<Parameters<typeof Select>[0]>) {
  const [value, setValue] = useState('');
  return <Select data={data} formId="review" label="Select one" onChange={setValue} value={value} {...props} />;
}

test('a choice folds the options away, stands in the field and answers what was wrong', () => {
  render(<ReaderType formFieldId="type" helperText="You may skip this" />);
  refuse('type', 'Choose one');
  expect(screen.queryByText('You may skip this')).toBeNull();
  fireEvent.press(screen.getByLabelText(/to expand/));
  fireEvent.press(screen.getByRole('radio', { name: 'Parent' }));
  expect(screen.getByText('Parent')).toBeOnTheScreen();
  // The other option is gone, so the list is folded and the "Parent" found above is the text in
  // the field.
  expect(screen.queryByText('Student')).toBeNull();
  expect(screen.queryByText('Choose one')).toBeNull();
});

test('without a field of its own it shows that something is wrong, but not what', () => {
  render(<ReaderType />);
  // The message is against a field called "title", yet it counts, because the control names no
  // field.
  refuse('title', 'Too long');
  expect(screen.getByText('Select one')).toHaveStyle({ color: '#dd2612' });
  expect(screen.queryByText('Too long')).toBeNull();
});

function Terms() {
  const [isSelected, setIsSelected] = useState(false);
  const toggle = () => setIsSelected(!isSelected);
  return (
    <TermsAndConditions
      formFieldId="terms"
      formId="review"
      isSelected={isSelected}
      onPress={() => {}}
      onSelect={toggle}
    />
  );
}

test('ticking the box answers a refusal', () => {
  render(<Terms />);
  refuse('terms', 'You must agree');
  expect(screen.getByText('You must agree')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByText('You must agree')).toBeNull();
});
