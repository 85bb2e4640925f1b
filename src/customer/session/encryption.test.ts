/*
 * Checks sealing against the sandbox's own implementation and a fixed text, then that equal values
 * give different bodies and unreadable texts give null.
 */
import { seal, unseal } from '../../../sandbox/configuration/sealing';
import { base64Decode, base64Encode, decryptWithKey, encryptWithKey } from './encryption';

const phrase = '0123456789abcdefghijklmnopqrstuv';
const record = { username: 'zoé@example.com', password: 'Grüße €1 📚' };

test('the backend opens what the app seals, and the other way round', () => {
  expect(unseal(encryptWithKey(record, phrase), phrase)).toEqual(record);
  expect(decryptWithKey(seal(record, phrase), phrase)).toEqual(record);
});

test('a text sealed by OpenSSL opens', () => {
  const body = 'U2FsdGVkX18BAgMEBQYHCBWt0gyWnR0Tc1v1urNg1KGF2MPLmLzr7qwVEWXFWlfC';
  // This iv couldn't serve as a real one, yet the text opens, because decryption never reads it.
  expect(decryptWithKey(base64Encode(JSON.stringify({ body, iv: 'ignored' })), phrase)).toEqual({
    deviceID: 'device-0001',
  });
});

test('the same value never looks the same twice', () => {
  // Compares the bodies alone: the iv beside them is random too and would hide a salt that stays
  // the same.
  const bodies = [1, 2].map(() => JSON.parse(base64Decode(encryptWithKey(record, phrase))).body);
  expect(bodies[0]).not.toBe(bodies[1]);
});

test.each([
  ['under another phrase', encryptWithKey(record, 'another')],
  ['that nobody sealed', 'no sealed text'],
])('a text %s gives nothing', (_, text) => {
  expect(decryptWithKey(text, phrase)).toBeNull();
});
