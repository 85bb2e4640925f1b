/*
 * Checks `redact` from both sides: secrets must vanish from objects, addresses and JSON text, and
 * harmless values that resemble them must survive.
 */
import { redact } from './redact';

test.each([
  ['a header, whatever its case', { authorization: 'Bearer secret' }],
  ['the header with the commerce environment', { '0123456789abcdef0123456789ABCDEF': 'secret' }],
  ['a field deep inside a body', { customer: [{ slr: { atgJWToken: 'secret' } }] }],
  ['every kind of password and card number', { confirmPassword: 'secret', giftCardNumber: 'secret', cvv: 'secret' }],
  ['a query parameter in an address', 'GET https://reviews.example/data?Passkey=secret&Limit=2'],
  ['the address of a reviewer', 'POST: /submitreview.json {"useremail":"secret@mail.example","Rating":5}'],
  ['a sealed sign-in', '{"payload":"secret","key":"ZGV2aWNl"}'],
  ['a field of JSON text', 'sent {"userName":"ada","password" : "secr\\"et secret","pin":5318008}'],
  ['a list in JSON text', '{"atgLoginSessionCookies":["JSESSIONID=secret; Path=/","id=secret"]}'],
  ['the expiry date of a new card', '{"expirationMonth":"secret","creditCardExpirationYear":"secret"}'],
  ['the numbers of applied gift cards', '{"appliedGiftCardDetails":{"5318008":5.5},"orderTotal":10}'],
  ['the tokens of an order', { sessionToken: 'secret', paymentToken: 'secret' }],
  ['a card in a text that was cut off', '{"credit_card":{"number":"secret","verification_value":"secret"'],
  ['JSON text within JSON text', JSON.stringify({ sent: JSON.stringify({ otp: 'secr"et secret', user: 'ada' }) })],
  ['a token in a message', 'refused: Bearer secret (also eyJzZWNyZXQ.eyJzZWNyZXQ.c2VjcmV0)'],
])('masks %s', (_, value) => {
  // Turning the result into text lets one pattern search strings and nested objects alike. It
  // looks for "secr" because some values have a quote inside the word: a mask that stopped at that
  // quote would leave the later "secret" behind, and one that missed the value would leave "secr".
  expect(JSON.stringify(redact(value))).not.toMatch(/secr|5318008|c2VjcmV0/);
});

test('leaves everything else as it was', () => {
  // Near misses: "Cvv" is only part of a longer word, "password:" stands in plain text without
  // quotes or an equals sign, and `secretQuestion` isn't among the secret names. A null stays null
  // even under a secret name.
  const harmless = {
    endpoint: '/cart-checkout/isCvvRequired?orderId=7',
    shipping: 'password: must not be empty',
    secretQuestion: ['In what city were you born?'],
    password: null,
    quantity: 0,
  };
  // Objects are rebuilt on the way, so the copy can be equal but not identical.
  expect(redact(harmless)).toEqual(harmless);
});
