import { config } from '#/core/config/config';
import { onCustomerLeaving } from '#/core/customer';
import { logDanger } from '#/core/log/console';
import { getDeviceId } from '#/platform/deviceId';
import { identityHeaders } from '../profileBackend';
import { base64Decode, decryptWithKey, encryptWithKey } from './encryption';
import { promiseXHRPost } from './plainPost';

let prepared: Promise<string | undefined> | undefined;

// Signing out has ended it, and whoever comes next needs one of their own.
onCustomerLeaving(() => {
  prepared = undefined;
});

let deviceId = '';

/** The phone is asked until it gives one. */
export async function readDeviceId() {
  deviceId ||= await getDeviceId();
  return deviceId;
}

/** Asks for the pass phrase ahead of the sign-in that will need it. */
export function prepareHandshake() {
  prepared = askForPassPhrase();
}

/** Whether the next pass phrase was asked for ahead of time. */
export const isHandshakePrepared = () => prepared !== undefined;

/** The pass phrase under which this device may send its next sign-in; nothing when there is none to be had. */
export function getHandshakePassword() {
  const passPhrase = prepared ?? askForPassPhrase();
  prepared = undefined;
  return passPhrase;
}

async function askForPassPhrase(): Promise<string | undefined> {
  const { baseUrl, handshakeKey } = config.api.nodeJs;
  try {
    const [deviceID, identity] = await Promise.all([readDeviceId(), identityHeaders()]);
    const { status, data } = await promiseXHRPost({
      url: `${baseUrl}/handshake`,
      headers: { 'Api-Key': config.api.nodeJs.key, 'Content-Type': 'application/json', ...identity },
      body: JSON.stringify({ payload: encryptWithKey({ deviceID }, handshakeKey) }),
      timeoutMs: config.api.requestTimeoutMs,
    });
    if (status < 200 || status > 299) throw new Error(`The backend answered with status ${status}`);
    const { payload }: { payload: string } = JSON.parse(data);
    const sealed = decryptWithKey<{ password: string }>(payload, handshakeKey);
    return sealed ? base64Decode(sealed.password) : undefined;
  } catch (error) {
    logDanger(`handshake error: ${error}`);
  }
}
