/*
 * Checks what addEvent hands to the engagement service, read from the service's own list of
 * records. The signed-in customer is mocked, so each test chooses whether there is an id to add.
 */
import { getCustomer } from '#/core/holders/accessors';
import { engagement } from '#/platform/engagement';
import { addEvent } from './addEvent';
import { LLEventType } from './events';

jest.mock('#/core/holders/accessors', () => ({ getCustomer: jest.fn() }));
/**
 * Called without an id, it gives a customer whose profile has none.
 */
const signIn = (atgUserId?: string) =>
  jest.mocked(getCustomer).mockReturnValue({ atgProfile: { atgUserId } } as ReturnType<typeof getCustomer>);

const lastRecord = () => engagement.records.at(-1);

test("the customer's id goes along when asked for, first and never in clear", () => {
  signIn('u1');
  addEvent('Searched', { term: 'x' }, true);
  const first = lastRecord();
  // Matching the JSON text fixes the order too: 64 hexadecimal digits, then the caller's
  // attribute.
  expect(JSON.stringify(first)).toMatch(/"attributes":\{"customerId":"[0-9a-f]{64}","term":"x"\}/);
  addEvent('Searched', { term: 'x' }, true);
  // The same customer must get the same digest each time.
  expect(lastRecord()).toEqual(first);
});

test.each([
  ['nobody asked', 'u1', false, {}, {}],
  ['nobody is signed in', undefined, true, {}, {}],
  ['the caller has one', 'u1', true, { customerId: 'mine' }, { customerId: 'mine' }],
])('no id is added when %s', (_, userId, withCustomerId, attributes, reported) => {
  signIn(userId);
  addEvent('Searched', attributes, withCustomerId);
  expect(lastRecord()?.details).toEqual({ name: 'Searched', attributes: reported });
});

test('a purchase reports the item, and an unknown kind reports nothing', () => {
  addEvent('any', { itemName: 'Emma', itemPrice: 9, colour: 'red' }, false, LLEventType.TagPurchased);
  // Neither the event's name nor the colour is passed on.
  expect(lastRecord()).toEqual({ call: 'tagPurchased', details: { itemName: 'Emma', itemPrice: 9 } });
  const count = engagement.records.length;
  addEvent('any', {}, false, 3 as LLEventType);
  expect(engagement.records).toHaveLength(count);
});
