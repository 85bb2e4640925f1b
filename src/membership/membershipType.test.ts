/*
 * Checks how the facts known of a customer become a membership type, and which name the analytics
 * services hear for it. A case writes a profile and a membership into the customer store, mostly
 * through enter, and then reads the membership context, which follows that store by itself. The
 * table runs through programme codes, ends before and after now, and employment; the later tests
 * cover guests, the end of a session and booksellers' cards.
 */
import dayjs from 'dayjs';
import { forgetCustomer } from '#/core/customer';
import { resetSession, useCustomer } from '#/customer/customer';
import { useMembershipContext } from './MembershipContext';
import { getMemberType, isForStoresOnly } from './membershipType';
import type { ProgrammeFacts } from './programmes';

const program = (id: string) => ({ id, description: '' });
/**
 * Month first and in local time, as isAhead reads it; a time in UTC could shift the margins of one
 * minute by hours.
 */
const inMinutes = (minutes: number) => dayjs().add(minutes, 'minute').format('MM/DD/YYYY HH:mm:ss');
const employee = { status: 'A', employeeCardNumber: '200123' };

/** Somebody comes of whom this is known. */
function enter(atgUserId: string | undefined, known: ProgrammeFacts) {
  const { rawMembershipType: termTypeVO, employeeDetails: employee, expirationDate } = known;
  // The reset comes before the new facts: after them it would wipe what the context has just
  // derived. It also clears the name of a lapsed programme, which outlives a session.
  useMembershipContext.setState(useMembershipContext.getInitialState());
  useCustomer.setState({
    atgProfile: { atgUserId } as never,
    membership: { data: { membership: { termTypeVO, employee, expirationDate } }, status: 'loaded' },
  });
}

// The columns are the label, the facts, the type within the app and the name reported. Code 19 has
// no name for its end, so both stay 'rewards'. 'soon' yields no valid time, which counts as ended.
test.each<[string, ProgrammeFacts, string, string]>([
  ['nothing known of them', {}, 'guest', 'non-member'],
  ['a running premium membership', { rawMembershipType: program('16') }, 'premium', 'premium'],
  [
    'one that has just run out',
    { rawMembershipType: program('16'), expirationDate: inMinutes(-1) },
    'rewards',
    'expiredPremium',
  ],
  [
    'one whose end is written in the other way',
    { rawMembershipType: program('16'), expirationDate: dayjs().subtract(1, 'day').toISOString() },
    'rewards',
    'expiredPremium',
  ],
  ['one that is about to', { rawMembershipType: program('18'), expirationDate: inMinutes(1) }, 'premium', 'premium'],
  [
    'an old rewards membership',
    { rawMembershipType: program('19'), expirationDate: inMinutes(-1) },
    'rewards',
    'rewards',
  ],
  [
    'a former membership that has run out',
    { rawMembershipType: program('14'), expirationDate: inMinutes(-1) },
    'guest',
    'expiredLegacy',
  ],
  [
    'an end that nobody can read',
    { rawMembershipType: program('17'), expirationDate: 'soon' },
    'rewards',
    'expiredLegacyRewards',
  ],
  ['work at the shop', { rawMembershipType: program('16'), employeeDetails: employee }, 'employee', 'employee'],
  [
    'former work there',
    { rawMembershipType: program('16'), employeeDetails: { ...employee, status: 'I' } },
    'premium',
    'premium',
  ],
])('a customer with %s', (_, known, type, reported) => {
  // The id makes them signed in, so without a programme 'non-member' is reported rather than
  // 'guest'.
  enter('1001', known);
  expect(useMembershipContext.getState().membershipType).toBe(type);
  expect(getMemberType()).toBe(reported);
});

test('a guest is reported as such', () => {
  enter(undefined, {});
  expect(getMemberType()).toBe('guest');
});

test('the analytics services go on to hear of a programme that has run out, and nothing else of its member stays', () => {
  const membership = { termTypeVO: program('16'), expirationDate: inMinutes(-1), rewards: { stamps: 3 } };
  useCustomer.setState({ membership: { data: { membership, emailVerified: 'Y' }, status: 'loaded' } });
  expect(useMembershipContext.getState()).toMatchObject({ isVerified: true, rewards: { stamps: 3 } });
  resetSession();
  forgetCustomer();
  expect(getMemberType()).toBe('expiredPremium');
  expect(useMembershipContext.getState()).toMatchObject({ isVerified: false, rewards: undefined });
});

test.each([
  ['100123', true],
  ['200123', false],
])('the bookseller’s card %s is for stores only: %s', (employeeCardNumber, isForStores) => {
  // No programme is given: active work with a card number makes an 'employee' before programmes
  // are looked at.
  enter('1001', { employeeDetails: { status: 'A', employeeCardNumber } });
  expect(isForStoresOnly(useMembershipContext.getState())).toBe(isForStores);
});
