import { config } from '#/core/config/config';
import { redact } from '#/core/log/redact';
import { storeBackDoor } from '#/core/store/backDoor';
import { KEYS } from '#/customer/storage/accessors';
import { secureStore } from '#/platform/secureStore';

/** What the debug screen shows: testers hand it around, so no secret may be in it. */
export type Fact = { name: string; text: string };

const MASK = '***';

const toFacts = (record: object): Fact[] =>
  Object.entries(record).map(([name, value]) => ({ name, text: JSON.stringify(value, null, 2) }));

export const readRedux = async () => toFacts(redact(storeBackDoor.getState()));

/** The configuration names its keys in many ways. */
const isKeyName = /(key|password|appId)$/i;

export async function readEnvironment() {
  const masked = JSON.stringify(config, (name, value) =>
    typeof value === 'string' && value !== '' && isKeyName.test(name) ? MASK : value,
  );
  return toFacts(JSON.parse(masked));
}

/** Ids and marks; all else in the secure store opens somebody's account. */
const READABLE_KEYS: string[] = [KEYS.ATG_PID_SESSION, KEYS.ATG_USER_ID, KEYS.FIRST_TIME_GUEST, KEYS.NATIVE_DEVICE_ENV];
const CREDENTIAL_KEYS: string[] = [KEYS.LOGIN_CREDENTIALS, KEYS.BIOMETRIC_CREDENTIALS];

export async function readKeychain() {
  const facts: Fact[] = [];
  for (const [name, key] of Object.entries(KEYS)) {
    facts.push({ name, text: readable(key, (await secureStore.get(key)) ?? '') });
  }
  return facts;
}

function readable(key: string, text: string) {
  if (text === '' || READABLE_KEYS.includes(key)) return text;
  return CREDENTIAL_KEYS.includes(key) ? withoutPassword(text) : MASK;
}

function withoutPassword(credentials: string) {
  try {
    const { username, firstName }: Record<string, unknown> = JSON.parse(credentials);
    return JSON.stringify({ username, password: MASK, firstName });
  } catch {
    return MASK;
  }
}
