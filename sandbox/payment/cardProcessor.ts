import type { FastifyInstance } from 'fastify';
import { addCardProtectionControl } from './cardProtection';
import { addEncryptionScripts } from './encryptionScripts';
import { addPayPage } from './payPage';

/** The card processor, which the app reaches beside the web store. */
export function addCardProcessor(host: FastifyInstance) {
  addCardProtectionControl(host);
  addPayPage(host);
  addEncryptionScripts(host);
}
