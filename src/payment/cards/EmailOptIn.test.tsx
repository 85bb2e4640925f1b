/*
 * Follows one address through typing, leaving the field and coming back to the step. It checks
 * what the parent is told, when the error shows and what the two stores keep.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useCustomer } from '#/customer/customer';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { EmailOptIn } from './EmailOptIn';

const setCanContinue = jest.fn();
const field = () => screen.getByPlaceholderText('Email Address');
const open = () => render(<EmailOptIn isOptedIn={false} onToggle={() => {}} setCanContinue={setCanContinue} />);

test('the last valid address is kept for checkout, and an error waits until the field is left', () => {
  open();
  // Leaving the untouched field first shows that an earlier blur doesn't make the later error
  // appear while typing.
  fireEvent(field(), 'blur');
  fireEvent.changeText(field(), 'Ada@Example.com');
  expect(setCanContinue).toHaveBeenLastCalledWith(true);
  fireEvent.changeText(field(), 'Ada@');
  expect(setCanContinue).toHaveBeenLastCalledWith(false);
  expect(screen.queryByText('Please insert a valid email address')).toBeNull();
  fireEvent(field(), 'blur');
  expect(screen.getByText('Please insert a valid email address')).toBeOnTheScreen();
  // The invalid "Ada@" has replaced neither store's address. One keeps the capitals, the other
  // holds lower case.
  expect(useCustomer.getState().guestEmail).toBe('Ada@Example.com');
  expect(useGuestInfoContext.getState().guestEmail).toMatchObject({ email: 'ada@example.com', emailNeedsUpdate: true });

  screen.unmount();
  // Without this, the `true` from the first half would satisfy the last expectation.
  setCanContinue.mockClear();
  open();
  expect(field().props.value).toBe('ada@example.com');
  expect(setCanContinue).toHaveBeenCalledWith(true);
});
