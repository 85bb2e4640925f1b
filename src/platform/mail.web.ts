import type { Mail } from './mail';
import { putInOutbox } from './outbox';

export type { Mail };

/** A browser's mail links carry no long texts. */
export async function composeMail(mail: Mail) {
  putInOutbox('mail', mail);
}
