import { deployment } from '#/core/config/config';
import { readDigested } from '#/core/digest';
import { Logger } from '#/core/log/logger';
import { download } from './download';

const { CHASE_KEYS, CHASE_ENCRYPTION, CHASE_KEYS_DIGEST, CHASE_ENCRYPTION_DIGEST } = deployment.cardScripts;

/** What the card processor's scripts define. */
type PageEncryption = {
  /** Gives the protected number, the protected security code and a check value; nothing for a number that no card has. */
  ProtectPANandCVV(
    number: string,
    cvv: string,
    keepsFormat: boolean,
  ): [number: string, cvv: string, check: string] | null;
  PIE: unknown;
  ValidatePANChecksum: unknown;
};

const NAMES = ['ProtectPANandCVV', 'PIE', 'ValidatePANChecksum'];

/** Loads the card processor's scripts, which make a card unreadable to everybody else. Gives nothing when that fails. */
export async function chaseEncryption(): Promise<PageEncryption | undefined> {
  try {
    const keys = await downloadScript(CHASE_KEYS, CHASE_KEYS_DIGEST);
    const encryption = await downloadScript(CHASE_ENCRYPTION, CHASE_ENCRYPTION_DIGEST);
    return new Function(`${keys}\n${encryption}\n;return{${NAMES}}`)();
  } catch (error) {
    Logger.getInstance().warn(`chaseEncryption caught ${(error instanceof Error && error.message) || '(null)'}`);
  }
}

/** Only what the processor has published runs in the app: a script with another digest is refused. */
async function downloadScript(address: string, expectedDigest: string) {
  const { digest, text } = readDigested(await download(address));
  if (digest !== expectedDigest) throw new Error(`${address} has another digest`);
  return text;
}
