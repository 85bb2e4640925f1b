const MASK = '***';

/** Headers, query parameters and body fields whose values nobody may read. Case doesn't matter. */
const SECRET_NAMES = [
  // Sessions
  ...['Authorization', 'Cookie', 'Set-Cookie', 'cookies', 'atgLoginSessionCookies', 'AppMetadata', 'atgJWToken'],
  ...['jtId', 'slr', 'token', '\\w*SessionToken', 'paymentToken', 'hash', 'encodedUserId'],
  // Keys of the backends; a name of 32 hexadecimal digits is that of the header with the commerce environment
  ...['Api-Key', 'x-api-key', 'Ocp-Apim-Subscription-Key', 'atgSubscriptionKey', 'subscription-key', 'Passkey'],
  ...['RavidEDod-Application-ID', 'environment_key', '[0-9a-f]{32}'],
  // Sealed, but with a key that every copy of the app carries
  'payload',
  // What customers type
  ...['\\w*password', 'secretAnswer', 'securityAnswer', 'otp', 'pin', 'giftCardPin', 'useremail'],
  ...['\\w*cardNumber', 'accountNumber', 'cvv', 'cryptCvv', 'cardCvc', 'credit_card', 'number', 'verification_value'],
  ...['\\w*expirationMonth', '\\w*expirationYear', 'creditCardExpMo', 'creditCardExpYr'],
  // Amounts by the number of the gift card
  'appliedGiftCardDetails',
].join('|');

const isSecretName = new RegExp(`^(${SECRET_NAMES})$`, 'i');
const inAddress = new RegExp(`\\b(${SECRET_NAMES})=[^&\\s"]+`, 'gi');
// JSON within JSON has a backslash before each quote. A quote with more of them than the first belongs to the value.
const jsonValue = String.raw`\1.*?(?<!\\)\1|\[.*?\]|\{[^{}]*\}|[\d.]+`;
const inJson = new RegExp(String.raw`(\\*")(${SECRET_NAMES})\1(\s*:\s*)(?:${jsonValue})`, 'gis');
const bearerToken = /\bBearer [^\s"]+/g;
const webToken = /\beyJ[\w-]+\.[\w-]+\.[\w-]*/g;

/**
 * A copy of a value in which every secret is masked, however deep it stands. Whatever the log, the console or the
 * crash reporter is told passes through here.
 */
export function redact<Value>(value: Value): Value {
  return mask(value) as Value;
}

function mask(value: unknown): unknown {
  if (typeof value === 'string') return maskText(value);
  if (Array.isArray(value)) return value.map(mask);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [
      name,
      isSecretName.test(name) && inner !== null && inner !== undefined ? MASK : mask(inner),
    ]),
  );
}

/** Finds secrets in addresses, in JSON and behind "Bearer", and tokens anywhere. */
function maskText(text: string) {
  return text
    .replace(inAddress, `$1=${MASK}`)
    .replace(inJson, `$1$2$1$3$1${MASK}$1`)
    .replace(bearerToken, `Bearer ${MASK}`)
    .replace(webToken, MASK);
}
