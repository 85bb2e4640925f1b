import { config, deployment } from '#/core/config/config';
import { parseReply } from '#/core/http/dropNulls';
import { logDanger } from '#/core/log/console';
import { type LoginCredentials, navigation } from '#/core/ports';
import { AtgUserIdSession, AtgUserSession } from '#/customer/storage/accessors';
import { crashReporter } from '#/platform/crashReporter';
import { device } from '#/platform/device';
import { getDeviceId } from '#/platform/deviceId';
import { restartApp } from '#/platform/restartApp';
import { useCustomer } from '../customer';
import { profileBackendHeaders } from '../profileBackend';
import { base64Encode, encryptWithKey } from './encryption';
import { withPassPhrase } from './handshake';
import { nukeState } from './nukeState';
import { isRefusal, type PlainReply, promiseXHRPost } from './plainPost';

/** `cookies` is the Cookie text of the commerce session so far. */
type SignInRecord = LoginCredentials & { cookies: string | null };

type ParsedReply<Data> = Omit<PlainReply, 'data'> & { data: Data };

/**
 * Sends a sign-in whose whole body only the backend can read. Gives nothing when no readable reply came, and a refusal
 * without data when the app has to start afresh. It never fails, and nothing leaves the phone before it can be sealed.
 */
export async function protectedLoginRequest<Data>(
  record: SignInRecord,
): Promise<ParsedReply<Data | undefined> | undefined> {
  try {
    const reply = await withPassPhrase((passPhrase) => sendSealed(record, passPhrase), isUnread);
    if (reply.status > 201) reportFailure(reply);
    if (reply.status !== 403) return readReply(reply);
    await startAfresh(reply, record.username);
    return { ...reply, data: undefined };
  } catch (error) {
    logDanger(`failed to login: ${error}`);
  }
}

/** The backend couldn't open it. Where it has a reason for the customer, it has judged the credentials: no second try. */
const isUnread = ({ status, data }: PlainReply) => status === 400 && !data.includes('friendlyError');

async function sendSealed(record: SignInRecord, passPhrase?: string) {
  const body = { ...record, ...(await formerSession()) };
  if (!passPhrase) throw new Error('There is no pass phrase to seal it with');
  return promiseXHRPost({
    url: `${config.api.nodeJs.baseUrl}/v3/profiles/login`,
    headers: profileBackendHeaders({
      'zarer-true-client-ip': navigation().getPublicIpAddress() ?? '',
      email: record.username,
    }),
    body: JSON.stringify({ payload: encryptWithKey(body, passPhrase), key: base64Encode(await getDeviceId()) }),
  });
}

/** Whether an account opens with a password; it stays closed here. Undefined when nobody answers. */
export async function isPasswordRight(credentials: LoginCredentials) {
  const reply = await protectedLoginRequest({ ...credentials, cookies: null });
  if (!reply) return undefined;
  return reply.ok || (isRefusal(reply) ? false : undefined);
}

async function formerSession() {
  const atgUserId = await AtgUserIdSession.get();
  const atgJWToken = await AtgUserSession.get();
  return atgUserId !== null && atgJWToken !== null ? { slr: { atgUserId, atgJWToken } } : {};
}

function reportFailure({ status, data }: PlainReply) {
  const { atgProfile, guestEmail, user } = useCustomer.getState();
  const label = `Login_API_error - ${status}`;
  crashReporter.error(new Error(label), label, {
    appVersion: device.nativeVersion,
    loginResponseStatusCode: String(status),
    loginResponseBody: data,
    email: atgProfile?.email || guestEmail,
    atgPid: user.pId,
  });
}

/** The backend wants this device to forget everything. */
async function startAfresh({ data }: PlainReply, username: string) {
  if (data.includes('Access Denied')) {
    const atgUserId = await AtgUserIdSession.get();
    crashReporter.error(new Error(`Access Denied: Username: ${username}; ATG User Id: ${atgUserId}`), 'Firewall_Login');
  }
  await nukeState();
  await restartApp().catch((error) => logDanger(`Error: ${error}`));
}

function readReply<Data>(reply: PlainReply): ParsedReply<Data> | undefined {
  try {
    return { ...reply, data: parseReply(reply.data) };
  } catch (error) {
    logDanger(`failed to decrypt response: ${error}`);
  }
}

/** Reads the café account behind a customer, for the debug screen. The backend takes this one call unsealed. */
export async function ravidedodInfoRequest<Data>({ username, password }: LoginCredentials) {
  try {
    const reply = await promiseXHRPost({
      url: `${config.api.nodeJs.baseUrl}/${deployment.cafeAccountPath}`,
      headers: profileBackendHeaders(),
      body: JSON.stringify({ username, password }),
    });
    return readReply<Data>(reply);
  } catch (error) {
    logDanger(`failed to get ravidedod info: ${error}`);
  }
}
