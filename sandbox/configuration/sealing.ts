import { createCipheriv, createDecipheriv, createHash, randomBytes } from 'node:crypto';

/** Key and start value as OpenSSL makes them from a pass phrase: MD5, one round. */
function derive(phrase: string, salt: Buffer) {
  let block = Buffer.alloc(0);
  let all = Buffer.alloc(0);
  while (all.length < 48) {
    block = createHash('md5')
      .update(Buffer.concat([block, Buffer.from(phrase, 'utf8'), salt]))
      .digest();
    all = Buffer.concat([all, block]);
  }
  return { key: all.subarray(0, 32), start: all.subarray(32) };
}

/** Wraps a value so that only who knows the phrase can read it. */
export function seal(value: unknown, phrase: string, salt = randomBytes(8)): string {
  const { key, start } = derive(phrase, salt);
  const cipher = createCipheriv('aes-256-cbc', key, start);
  const text = Buffer.concat([cipher.update(JSON.stringify(value), 'utf8'), cipher.final()]);
  const body = Buffer.concat([Buffer.from('Salted__'), salt, text]).toString('base64');
  // The start value is derived; the field stands there because the format has it.
  return Buffer.from(JSON.stringify({ body, iv: '' }), 'utf8').toString('base64');
}

/** Fails when the text isn't a sealed one or the phrase is another. */
export function unseal<T>(sealed: string, phrase: string): T {
  const { body }: { body: string } = JSON.parse(Buffer.from(sealed, 'base64').toString('utf8'));
  const bytes = Buffer.from(body, 'base64');
  const { key, start } = derive(phrase, bytes.subarray(8, 16));
  const decipher = createDecipheriv('aes-256-cbc', key, start);
  return JSON.parse(Buffer.concat([decipher.update(bytes.subarray(16)), decipher.final()]).toString('utf8'));
}
