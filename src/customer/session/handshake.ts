import { config } from '#/core/config/config';
import { logDanger } from '#/core/log/console';
import { remember } from '#/core/remember';
import { getDeviceId } from '#/platform/deviceId';
import { identityHeaders } from '../profileBackend';
import { base64Decode, decryptWithKey, encryptWithKey } from './encryption';
import { postAgain } from './postAgain';

let deviceId = '';

/** The phone is asked until it gives one. */
export async function readDeviceId() {
  deviceId ||= await getDeviceId();
  return deviceId;
}

/** The pass phrase under which this device may send its next sign-in; nothing when there is none to be had. */
const passPhrases = remember(askForPassPhrase, {
  goodForMinutes: 10,
  isGood: (passPhrase) => passPhrase !== undefined,
});

/** Asks for the pass phrase ahead of the sign-in that will need it, and settles when it is there or can't be had. */
export const prepareHandshake = () => passPhrases.get('nobody');

/** Sends a sign-in under a pass phrase. When one that was had ahead of time opens nothing any more, `send` gets a new one. */
export const withPassPhrase = <Reply>(
  send: (passPhrase: string | undefined) => Promise<Reply>,
  isForgotten: (reply: Reply) => boolean,
) => passPhrases.spend(send, isForgotten);

async function askForPassPhrase(): Promise<string | undefined> {
  const { baseUrl, handshakeKey } = config.api.nodeJs;
  try {
    const [deviceID, identity] = await Promise.all([readDeviceId(), identityHeaders()]);
    const { status, data } = await postAgain({
      url: `${baseUrl}/handshake`,
      headers: { 'Api-Key': config.api.nodeJs.key, 'Content-Type': 'application/json', ...identity },
      body: JSON.stringify({ payload: encryptWithKey({ deviceID }, handshakeKey) }),
    });
    if (status < 200 || status > 299) throw new Error(`The backend answered with status ${status}`);
    const { payload }: { payload: string } = JSON.parse(data);
    const sealed = decryptWithKey<{ password: string }>(payload, handshakeKey);
    return sealed ? base64Decode(sealed.password) : undefined;
  } catch (error) {
    logDanger(`handshake error: ${error}`);
  }
}
