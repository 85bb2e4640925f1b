/*
 * Checks which address the e-mail selector prefers when the account and the guest form may each
 * hold one.
 */
import { useCustomer } from './customer';
import { useGuestInfoContext } from './GuestInfoContext';
import { accountEmailSelector } from './selectors';

test("a guest's address counts while the account has none", () => {
  const signIn = (email: string) => useCustomer.setState({ atgProfile: { email } as never });
  useGuestInfoContext.getState().setGuestEmailObj('a@b.example');
  // Empty rather than undefined: the selector has to fall back on both.
  signIn('');
  expect(accountEmailSelector()).toBe('a@b.example');
  signIn('me@b.example');
  expect(accountEmailSelector()).toBe('me@b.example');
});
