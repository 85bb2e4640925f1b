import { HmacSHA256, SHA256, Utf8, WordArray } from 'crypto-es';

export const sha256Hex = (text: string) => SHA256(text).toString();

export const keyedDigestHex = (key: string, text: string) => HmacSHA256(text, key).toString();

/** The text of a file, with the digest of its very bytes. Raises when they are no text. */
export function readDigested(file: ArrayBuffer) {
  const bytes = WordArray.create(new Uint8Array(file));
  return { digest: SHA256(bytes).toString(), text: bytes.toString(Utf8) };
}
