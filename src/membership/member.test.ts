/*
 * Checks what the phone knows of a membership by itself: which card useMember shows before the
 * gateway has answered, and when the stored copy is removed or recalled. The first table sets the
 * stores directly and renders the hook; the later tests go through the phone's storage.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { createElement } from 'react';
import { forgetCustomer } from '#/core/customer';
import { notLoaded } from '#/core/load';
import { pause } from '#/core/pause';
import { openBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { AtgUserIdSession } from '#/customer/storage/accessors';
import { keyValue } from '#/platform/keyValue';
import { KeptMemberProvider, useKeptMember, useMember } from './member';

/**
 * Reckoned from today, so that the record is still valid whenever the tests run.
 */
const next = new Date().getFullYear() + 1;
const record = { memberId: '850001234567', expirationDate: `03/05/${next} 23:59:59` };
const ended = { ...record, expirationDate: '03/05/2020 23:59:59' };
const premium = { rawMembershipType: { id: '16', description: 'Premium' } };

/**
 * Without the second argument this is a signed-in customer whose account holds no membership.
 */
const profile = (atgUserId: string, qfMembership?: object) => ({ atgUserId, membership: { qfMembership } }) as never;

test.each([
  ['a member who is still being signed in', record, { isReturning: true }, 'premium', record],
  ['one whose membership has ended since', ended, { isReturning: true }, 'rewards', ended],
  ['one who has just been signed in', record, { atgProfile: profile('1002', record) }, 'premium', record],
  ['one whose end the sign-in has told', record, { atgProfile: profile('1002', ended) }, 'rewards', ended],
  ['one who is no member any more', record, { atgProfile: profile('1002') }, 'guest', undefined],
  ['another customer', record, { atgProfile: profile('1003') }, 'guest', undefined],
  ['a guest', record, { isAuthenticated: true }, 'guest', undefined],
])('until the gateway tells more, the phone knows %s', (_, known, customer, type, card) => {
  // Spreading the record puts its expirationDate at the top level too, where useMember looks when
  // the profile has no record. The kept customer is 1002 in all rows, so profile 1003 doesn't
  // match, and a profile without a record fails on the memberId.
  useKeptMember.setState({ kept: { ...premium, ...known, customerId: '1002', qfMembership: known } });
  // setState merges, so the initial state comes first to remove the profile or flag of the row
  // before. With notLoaded the gateway counts as silent, and the kept card gets its chance.
  useCustomer.setState({ ...useCustomer.getInitialState(), membership: notLoaded, ...customer });
  const { membershipType, qfMembership } = renderHook(useMember).result.current;
  expect([membershipType, qfMembership]).toEqual([type, card]);
});

test('the card goes with its customer', async () => {
  openBackDoor({ getState: jest.fn(), dispatch: jest.fn() });
  await keyValue.set('MEMBER', JSON.stringify({ ...premium, customerId: '1002', qfMembership: record }));
  // Nothing is rendered here: importing the member module has already registered the removal.
  forgetCustomer();
  expect(await keyValue.get('MEMBER')).toBeNull();
});

test.each([
  ['their own', '1002', true],
  ['nobody else’s', '1003', false],
])('a customer who comes back sees %s card', async (_, customerId, isShown) => {
  await keyValue.set('MEMBER', JSON.stringify({ ...premium, customerId: '1002', qfMembership: record }));
  await AtgUserIdSession.set(customerId);
  // The holder outlives a test, and a card left in it would make the row for the other customer
  // fail.
  useKeptMember.setState({ kept: null });
  render(createElement(KeptMemberProvider));
  // The provider starts reading the storage in an effect that nobody awaits, so the test gives it
  // a moment to finish.
  await act(() => pause(10));
  expect(useKeptMember.getState().kept !== null).toBe(isShown);
});
