/*
 * Chooses the environment of this build and turns its flat record into the nested `config` that
 * the app reads. It all happens once, when the module is first loaded: the environment is
 * required, `makeConfig` converts its record, and at the end the diagnostics are switched off.
 * `deployment` is passed on as it is, beside `config`. Tests call `makeConfig` with records of
 * their own.
 */
import { version } from '../../../package.json';
import { developerFlags, disableDeveloperFlags } from './developerFlags';
import type { Environment, EnvironmentRecord } from './environments/environmentRecord';

export { version };

// The bundler knows the setting, so a build holds one of the two environments only.
const environment: Environment =
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'production'
    ? require('./environments/production').production
    : require('./environments/sandbox').sandbox;

/** The nested form of the environment record that the whole app reads. The debug screen lists its keys in this order. */
export function makeConfig(record: EnvironmentRecord) {
  // Numbers may come as text, so '8000' becomes 8000, and "a,b" becomes a list of two addresses.
  // `||` replaces an empty revision or stage as well as a missing one. The default remote
  // configuration must be valid JSON, or `JSON.parse` throws and loading fails with it.
  return {
    commitSHA: record.commitSHA || '?',
    configName: record.name,
    releaseStage: record.releaseStage || null,
    api: {
      requestTimeoutMs: Number(record.REQUEST_TIMEOUT_MS),
      longRequestTimeoutMs: Number(record.LONG_REQUEST_TIMEOUT_MS),
      atgGateway: {
        baseUrl: record.ATG_GATEWAY_BASE_URL,
        urlApiVersion: record.ATG_GATEWAY_URL_API_VERSION,
        clientId: record.ATG_GATEWAY_CLIENT_ID,
        env: record.ATG_GATEWAY_ENV,
        webBaseUrl: record.ATG_WEB_BASE_URL,
        prodImageUrl: record.ATG_GATEWAY_PROD_IMAGE_URL,
        searchHttpType: record.ATG_SEARCH_HTTP_TYPE,
        searchUrl: record.ATG_SEARCH_URL,
      },
      yarnix: {
        baseUrl: record.YARNIX_BASE_URL,
        apiKey: record.YARNIX_API_KEY,
        searchUrl: record.YARNIX_SEARCH_URL,
        searchKey: record.YARNIX_SEARCH_KEY,
        avatarUrl: record.YARNIX_AVATAR_URL,
      },
      nodeJs: {
        baseUrl: record.ZARER_NODE_JS_BASE_URL,
        handshakeKey: record.ZARER_NODE_JS_HANDSHAKE_KEY,
        key: record.ZARER_NODE_JS_API_KEY,
        defaultConfig: JSON.parse(record.ZARER_NODE_JS_DEFAULT_CONFIG) as Record<string, unknown>,
      },
      storeGateway: { baseUrl: record.STORE_GATEWAY_BASE_URL, apiKey: record.STORE_API_SUBSCRIPTION_KEY },
      eventGateway: { baseUrl: record.EVENT_GATEWAY_BASE_URL },
      bopis: { baseUrl: record.BOPIS_BASE_URL, searchBaseUrl: record.BOPIS_SEARCH_BASE_URL },
      ravidedod: {
        baseUrl: record.RAVIDEDOD_BASE_URL,
        appId: record.RAVIDEDOD_APPLICATION_ID,
        merchantId: record.RAVIDEDOD_QF_MERCHANT_ID,
        paymentBaseUrl: record.RAVIDEDOD_PAYMENT_BASE_URL,
        ravidedodApiVersion: record.RAVIDEDOD_API_VERSION,
        spreedlyBaseUrl: record.RAVIDEDOD_SPREEDLY_BASE_URL,
        nutritionPdf: record.RAVIDEDOD_NUTRITION_PDF,
        termsSalePdf: record.RAVIDEDOD_TERMS_SALE_PDF,
      },
      bazaarvoice: {
        baseUrl: record.BAZAARVOICE_BASE_URL,
        bazaarvoiceVersion: record.BAZAARVOICE_API_VERSION,
        bazaarvoiceApiKey: record.BAZAARVOICE_API_KEY,
        bazaarvoiceLimit: record.LIMIT,
      },
    },
    support: { emails: record.SUPPORT_EMAILS.split(',') },
    redux: { clearStateOnReset: record.CLEAR_STATE_ON_STARTUP },
    debugModeKey: record.QF_DEBUG_MODE_ENABLEMENT_CODE,
    pagelyniOSAppStoreURL: record.PAGELYN_APPSTORE_URL_IOS,
    pagelynAndroidAppStoreURL: record.PAGELYN_APPSTORE_URL_ANDROID,
    // Hands out the shared table itself, not a copy: a flag changed later shows here as well.
    // Without a setter, the table can't be exchanged for another through `config`.
    get developerFlags() {
      return developerFlags;
    },
  } as const;
}

export const config = makeConfig(environment.record);
export const deployment = environment.deployment;

// Runs on loading, so a flag set to true in the table is off once this module is there. Whoever
// wants a diagnostic has to switch it on after that.
disableDeveloperFlags();
