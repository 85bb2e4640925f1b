import { AES, Base64, Utf8, WordArray } from 'crypto-es';
import { logDanger } from '#/core/log/console';
import { randomBytes } from '#/platform/randomBytes';

export const base64Encode = (text: string) => Base64.stringify(Utf8.parse(text));
export const base64Decode = (text: string) => Utf8.stringify(Base64.parse(text));

/**
 * Seals a value as the configuration and profile backend does: the pass-phrase format of OpenSSL's enc command with
 * AES-256-CBC and MD5. The `iv` belongs to the record, but both sides ignore it: the phrase yields the real one.
 */
export function encryptWithKey(value: unknown, passPhrase: string) {
  const salt = WordArray.create(randomBytes(8));
  const body = AES.encrypt(JSON.stringify(value), passPhrase, { salt }).toString();
  return base64Encode(JSON.stringify({ body, iv: (1 + Math.random()).toString(36).slice(7) }));
}

/** Opens a sealed value; null when the text isn't one or the phrase is another. */
export function decryptWithKey<Value>(text: string, passPhrase: string): Value | null {
  try {
    const { body }: { body: string } = JSON.parse(base64Decode(text));
    return JSON.parse(AES.decrypt(body, passPhrase).toString(Utf8));
  } catch (error) {
    logDanger(`Failed to decrypt with error: ${error}`);
    return null;
  }
}
