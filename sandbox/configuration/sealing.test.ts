/*
 * Checks sealing against a known result, and that a value comes back under its own phrase but not
 * under another.
 */
import { seal, unseal } from './sealing';

const phrase = '0123456789abcdefghijklmnopqrstuv';

test('writes what OpenSSL writes', () => {
  // The salt is random by default; a fixed one makes the body the same on each run.
  const sealed = seal({ deviceID: 'device-0001' }, phrase, Buffer.from('0102030405060708', 'hex'));
  expect(JSON.parse(Buffer.from(sealed, 'base64').toString())).toMatchObject({
    body: 'U2FsdGVkX18BAgMEBQYHCBWt0gyWnR0Tc1v1urNg1KGF2MPLmLzr7qwVEWXFWlfC',
  });
});

test('opens only with the phrase it was sealed with', () => {
  const sealed = seal({ password: 'Pässwörd €1' }, phrase);
  expect(unseal(sealed, phrase)).toEqual({ password: 'Pässwörd €1' });
  expect(() => unseal(sealed, 'another phrase')).toThrow();
});
