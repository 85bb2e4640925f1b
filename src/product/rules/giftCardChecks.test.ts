/*
 * Checks the messages for each gift card field, for cards sent by e-mail and by post. A row names
 * a field, the values that differ from an empty form and a part of the expected message, or
 * undefined when the field is right.
 */
import { type GiftCardValues, giftCardChecks } from './giftCardChecks';

const empty: GiftCardValues = {
  giftCardValue: '',
  reciepientEmailAddress: '',
  confirmEmailAddress: '',
  toNameMessage: '',
  fromNameMessage: '',
  gcMessage: '',
};
const address = 'jo@quillfield.example';

// The amount limits count as valid: 10 and 350 pass, 9 and 351 don't. "-20" contains a digit but
// is read as -20, below the minimum; "abc" fails for having no digit.
test.each<[keyof GiftCardValues, Partial<GiftCardValues>, string | undefined]>([
  ['giftCardValue', {}, 'cannot be left blank'],
  ['giftCardValue', { giftCardValue: '9' }, 'between $10 and $350'],
  ['giftCardValue', { giftCardValue: '10' }, undefined],
  ['giftCardValue', { giftCardValue: '350' }, undefined],
  ['giftCardValue', { giftCardValue: '351' }, 'between $10 and $350'],
  ['giftCardValue', { giftCardValue: '-20' }, 'between $10 and $350'],
  ['giftCardValue', { giftCardValue: 'abc' }, 'between $10 and $350'],
  ['toNameMessage', {}, undefined],
  ['toNameMessage', { toNameMessage: 'Mary-Jane O’Neil, Jr.' }, undefined],
  ['toNameMessage', { toNameMessage: 'R2D2' }, 'The To Name can only contain letters'],
  ['fromNameMessage', { fromNameMessage: 'R2D2' }, 'The From Name can only contain letters'],
  ['reciepientEmailAddress', {}, 'is required'],
  ['reciepientEmailAddress', { reciepientEmailAddress: 'jo@' }, 'enter a valid'],
  ['reciepientEmailAddress', { reciepientEmailAddress: address }, undefined],
  [
    'confirmEmailAddress',
    { reciepientEmailAddress: address, confirmEmailAddress: 'Jo@quillfield.example' },
    'do not match',
  ],
])('%s of %j', (field, values, error) => {
  // A check receives the whole form, since confirming an address compares two fields.
  const found = giftCardChecks(true)[field]?.({ ...empty, ...values });
  // A field without error may yield false or undefined, so any falsy result passes.
  if (error) expect(found).toContain(error);
  else expect(found).toBeFalsy();
});

test('a card that goes by mail needs no address', () => {
  // The check returns before looking at the address, so even a blank one passes.
  expect(giftCardChecks(false).reciepientEmailAddress?.(empty)).toBeUndefined();
});
