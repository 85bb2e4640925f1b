/*
 * Drives `useForm` through a real form with three text fields and a select. Events on the fields
 * go through the form's handlers, errors land in the `forms` holder under `address`, and the tests
 * read them from the screen. Where the form leads is noted in `focused`, what it says goes to a
 * mocked `announce`, and what it sends goes to `save`. The form is rendered anew before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useFormContext } from '#/core/holders/forms';
import { announce } from '#/platform/screenReader';
import { Button } from '#/ui/buttons/Button';
import { FormError } from './FormError';
import type { FieldProps, FormRules } from './formTypes';
import { Select } from './Select';
import { TextField } from './TextField';
import { useForm } from './useForm';

jest.mock('#/platform/screenReader', () => ({ announce: jest.fn() }));

/**
 * The order of the keys is the order of the fields, for the return key and for which error comes
 * first. With `US` and no postal code, the form begins with two broken rules.
 */
const noAddress = { name: '', country: 'US', postalCode: '', company: '' };
type Address = typeof noAddress;

/**
 * `false` means that nothing is wrong. The postal code's rule also looks at the country: 1234 is
 * wrong in `US`, and anything passes in `CA`.
 */
const rules: FormRules<Address> = {
  name: ({ name }) => !name && 'Name is required',
  postalCode: ({ postalCode, country }) =>
    country === 'US' && !/^\d{5}$/.test(postalCode) && 'A Zip Code has five digits',
};
const countries = [
  { value: 'US', label: 'United States' },
  { value: 'CA', label: 'Canada' },
];

const save = jest.fn();
let focused: string[];

/** Notes where the form leads. */
const watched = <Value,>(field: FieldProps<Value>): FieldProps<Value> => ({
  ...field,
  // A null control is passed on as null, since the form skips fields without one. The real
  // control's focus is never called, so a lead leaves only its note.
  inputRef: (control) => field.inputRef(control && { focus: () => focused.push(field.formFieldId) }),
});

function AddressForm() {
  // Errors of `postalCode` stand under `zip`, so that is also the name that `focused` and `refuse`
  // use for it.
  const form = useForm({ id: 'address', initial: noAddress, rules, fieldIds: { postalCode: 'zip' }, onSubmit: save });
  return (
    <>
      <TextField {...watched(form.field('name'))} label="Name" />
      <Select {...watched(form.field('country'))} data={countries} label="Country" />
      <TextField {...watched(form.field('postalCode'))} label="Zip Code" />
      <TextField {...watched(form.field('company'))} label="Company" />
      <FormError>{form.message}</FormError>
      <Button onPress={form.submit} showSpinner={form.isBusy}>
        Save
      </Button>
    </>
  );
}

const field = (label: string) => screen.getByLabelText(new RegExp(`^${label}, edit box`));
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);
/**
 * Sending is asynchronous. The awaited `act` lets it finish before the test goes on.
 */
const pressReturn = (label: string) => act(async () => fireEvent(field(label), 'submitEditing'));
const pressSave = () => act(async () => fireEvent.press(screen.getByText('Save')));
const choose = async (country: string) => {
  fireEvent.press(screen.getByTestId('selectDropDownComponent'));
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: country })));
};
const refuse = (fieldId: string, error: string) =>
  useFormContext.getState().setformErrorMessagesAction('address', fieldId, error);

beforeEach(() => {
  jest.clearAllMocks();
  focused = [];
  render(<AddressForm />);
});

test('a field is judged when it has been left, and not again while it is edited', () => {
  type('Name', 'A');
  type('Name', '');
  expect(screen.queryByText('Name is required')).toBeNull();
  fireEvent(field('Name'), 'blur');
  expect(screen.getByText('Name is required')).toBeOnTheScreen();
  expect(announce).toHaveBeenCalledWith('Name is required');
  // The empty Zip Code breaks its rule too, but nobody has left it yet, so it isn't judged.
  expect(screen.queryByText('A Zip Code has five digits')).toBeNull();

  type('Name', 'A');
  expect(screen.queryByText('Name is required')).toBeNull();
});

test('the button tells all errors, leads to the first and sends nothing', async () => {
  type('Zip Code', '1234');
  await pressSave();
  expect(screen.getByText('Name is required')).toBeOnTheScreen();
  expect(screen.getByText('A Zip Code has five digits')).toBeOnTheScreen();
  expect(focused).toEqual(['name']);
  // Both errors show, but only the one that the form leads to is spoken.
  expect(jest.mocked(announce).mock.calls).toEqual([['Name is required']]);
  expect(save).not.toHaveBeenCalled();
});

test('the return key leads from field to field and sends the form at the end, without blanks around the texts', async () => {
  type('Name', ' Ada ');
  await pressReturn('Name');
  type('Zip Code', '10003');
  await pressReturn('Zip Code');
  // Each return goes to the next field that has a control, the select included. Nothing follows
  // Company, so its key reads `go` and sends the form.
  expect(focused).toEqual(['country', 'company']);
  expect([field('Name').props.returnKeyType, field('Company').props.returnKeyType]).toEqual(['next', 'go']);
  await pressReturn('Company');
  expect(save).toHaveBeenCalledWith({ name: 'Ada', country: 'US', postalCode: '10003', company: '' });
});

// The error goes although Zip Code itself isn't edited: it is the one its rule gives, and with
// `CA` the rule has no more to say.
test('an edit takes away the errors that it answers in other fields', async () => {
  fireEvent(field('Zip Code'), 'blur');
  expect(screen.getByText('A Zip Code has five digits')).toBeOnTheScreen();
  await choose('Canada');
  expect(screen.queryByText('A Zip Code has five digits')).toBeNull();
});

test('what a server has against the form shows at the field or apart from it, until the next edit', async () => {
  type('Name', 'Ada');
  // Five digits satisfy the rule, so the form is sent and only `save` can refuse it.
  type('Zip Code', '00000');
  save.mockImplementation(async () => {
    refuse('message', 'Nobody lives there');
    refuse('zip', 'No such place');
  });
  await pressSave();
  // `message` belongs to no field, so the form leads to `zip`, though that was refused second.
  expect(focused).toEqual(['zip']);
  expect(screen.getByText('No such place')).toBeOnTheScreen();

  type('Company', 'Quill');
  expect(screen.queryByText('Nobody lives there')).toBeNull();
  // Any edit clears the error of the whole form. This one didn't come from a rule, so it stays
  // until its own field is edited or the form is sent again.
  expect(screen.getByText('No such place')).toBeOnTheScreen();
});

// The holder lives on after the screen, so the form has to empty its own place there when it
// unmounts.
test('the errors of a form go with it', () => {
  fireEvent(field('Name'), 'blur');
  screen.unmount();
  expect(useFormContext.getState().formErrors).toEqual({});
});
