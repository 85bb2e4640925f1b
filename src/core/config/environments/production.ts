/*
 * Fills the production environment from the settings that were written into the build. config.ts
 * requires this module only when the build is for production, and hands `record` to `makeConfig`
 * while `deployment` goes to the app unchanged. Everything is read once, on loading. A setting
 * that is missing becomes an empty text here and not undefined, so the fields keep their type;
 * whether a build may go on without it is decided elsewhere. A test compares the setting names in
 * this source with the example settings, and it searches the plain text, so a name in a comment
 * counts too.
 */
import type { Environment } from './environmentRecord';
import { agreedValues, defaultRemoteConfig } from './shared';

/**
 * A setting that the bundler writes into the build. It only replaces names that are spelled out, so each stands
 * below in full; a build that lacks a required one is refused before it starts.
 */
const setting = (value: string | undefined) => value ?? '';

/**
 * Becomes `ATG_WEB_BASE_URL` in the record below, which `makeConfig` passes on as
 * `api.atgGateway.webBaseUrl`. Like the others it is fixed when the module loads, so a later
 * change of the process environment has no effect on it.
 */
const siteUrl = setting(process.env.EXPO_PUBLIC_ATG_WEB_BASE_URL);

/**
 * The agreed values are spread first, so a field named after them wins over one of the same name.
 * They also have to supply the required fields that aren't listed here, such as the two timeouts
 * and `LIMIT`, or the type check fails. `ZARER_NODE_JS_DEFAULT_CONFIG` isn't a setting of its own:
 * it is built around the subscription key and must be JSON text, because `makeConfig` parses it.
 * An empty `commitSHA` shows up as '?' in `config`. A new setting needs its field in the type, its
 * line here and its name in the example settings.
 */
export const production: Environment = {
  record: {
    ...agreedValues,
    name: 'Production',
    commitSHA: setting(process.env.EXPO_PUBLIC_COMMIT_SHA),
    ATG_GATEWAY_BASE_URL: setting(process.env.EXPO_PUBLIC_ATG_GATEWAY_BASE_URL),
    ATG_WEB_BASE_URL: siteUrl,
    ATG_GATEWAY_PROD_IMAGE_URL: setting(process.env.EXPO_PUBLIC_ATG_GATEWAY_PROD_IMAGE_URL),
    YARNIX_BASE_URL: setting(process.env.EXPO_PUBLIC_YARNIX_BASE_URL),
    YARNIX_API_KEY: setting(process.env.EXPO_PUBLIC_YARNIX_API_KEY),
    YARNIX_SEARCH_URL: setting(process.env.EXPO_PUBLIC_YARNIX_SEARCH_URL),
    YARNIX_SEARCH_KEY: setting(process.env.EXPO_PUBLIC_YARNIX_SEARCH_KEY),
    YARNIX_AVATAR_URL: setting(process.env.EXPO_PUBLIC_YARNIX_AVATAR_URL),
    ZARER_NODE_JS_HANDSHAKE_KEY: setting(process.env.EXPO_PUBLIC_ZARER_NODE_JS_HANDSHAKE_KEY),
    ZARER_NODE_JS_BASE_URL: setting(process.env.EXPO_PUBLIC_ZARER_NODE_JS_BASE_URL),
    ZARER_NODE_JS_API_KEY: setting(process.env.EXPO_PUBLIC_ZARER_NODE_JS_API_KEY),
    ZARER_NODE_JS_DEFAULT_CONFIG: defaultRemoteConfig(setting(process.env.EXPO_PUBLIC_ATG_SUBSCRIPTION_KEY)),
    BOPIS_BASE_URL: setting(process.env.EXPO_PUBLIC_BOPIS_BASE_URL),
    BOPIS_SEARCH_BASE_URL: setting(process.env.EXPO_PUBLIC_BOPIS_SEARCH_BASE_URL),
    STORE_API_SUBSCRIPTION_KEY: setting(process.env.EXPO_PUBLIC_STORE_API_SUBSCRIPTION_KEY),
    STORE_GATEWAY_BASE_URL: setting(process.env.EXPO_PUBLIC_STORE_GATEWAY_BASE_URL),
    EVENT_GATEWAY_BASE_URL: setting(process.env.EXPO_PUBLIC_EVENT_GATEWAY_BASE_URL),
    SUPPORT_EMAILS: setting(process.env.EXPO_PUBLIC_SUPPORT_EMAILS),
    RAVIDEDOD_BASE_URL: setting(process.env.EXPO_PUBLIC_RAVIDEDOD_BASE_URL),
    RAVIDEDOD_APPLICATION_ID: setting(process.env.EXPO_PUBLIC_RAVIDEDOD_APPLICATION_ID),
    RAVIDEDOD_PAYMENT_BASE_URL: setting(process.env.EXPO_PUBLIC_RAVIDEDOD_PAYMENT_BASE_URL),
    RAVIDEDOD_SPREEDLY_BASE_URL: setting(process.env.EXPO_PUBLIC_RAVIDEDOD_SPREEDLY_BASE_URL),
    RAVIDEDOD_NUTRITION_PDF: setting(process.env.EXPO_PUBLIC_RAVIDEDOD_NUTRITION_PDF),
    RAVIDEDOD_TERMS_SALE_PDF: setting(process.env.EXPO_PUBLIC_RAVIDEDOD_TERMS_SALE_PDF),
    BAZAARVOICE_BASE_URL: setting(process.env.EXPO_PUBLIC_BAZAARVOICE_BASE_URL),
    BAZAARVOICE_API_KEY: setting(process.env.EXPO_PUBLIC_BAZAARVOICE_API_KEY),
    QF_DEBUG_MODE_ENABLEMENT_CODE: setting(process.env.EXPO_PUBLIC_QF_DEBUG_MODE_ENABLEMENT_CODE),
    PAGELYN_APPSTORE_URL_IOS: setting(process.env.EXPO_PUBLIC_PAGELYN_APPSTORE_URL_IOS),
    PAGELYN_APPSTORE_URL_ANDROID: setting(process.env.EXPO_PUBLIC_PAGELYN_APPSTORE_URL_ANDROID),
  },
  deployment: {
    environmentHeaderName: setting(process.env.EXPO_PUBLIC_ENVIRONMENT_HEADER_NAME),
    loggerSalt: setting(process.env.EXPO_PUBLIC_LOGGER_SALT),
    siteName: setting(process.env.EXPO_PUBLIC_SITE_NAME),
    memberServicesEmail: setting(process.env.EXPO_PUBLIC_MEMBER_SERVICES_EMAIL),
    testSiteUrl: setting(process.env.EXPO_PUBLIC_TEST_SITE_URL),
    contentHostUrl: setting(process.env.EXPO_PUBLIC_CONTENT_HOST_URL),
    testContentHostUrl: setting(process.env.EXPO_PUBLIC_TEST_CONTENT_HOST_URL),
    addressEchoUrl: setting(process.env.EXPO_PUBLIC_ADDRESS_ECHO_URL),
    pressSiteUrl: setting(process.env.EXPO_PUBLIC_PRESS_SITE_URL),
    storeSiteUrl: setting(process.env.EXPO_PUBLIC_STORE_SITE_URL),
    linkDispatchUrl: setting(process.env.EXPO_PUBLIC_LINK_DISPATCH_URL),
    helpCentreUrl: setting(process.env.EXPO_PUBLIC_HELP_CENTRE_URL),
    privacyRequestUrl: setting(process.env.EXPO_PUBLIC_PRIVACY_REQUEST_URL),
    readingMeasureUrl: setting(process.env.EXPO_PUBLIC_READING_MEASURE_URL),
    readingMeasureSiteName: setting(process.env.EXPO_PUBLIC_READING_MEASURE_SITE_NAME),
    customerServicePhone: setting(process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE),
    taxDeskFaxNumber: setting(process.env.EXPO_PUBLIC_TAX_DESK_FAX_NUMBER),
    marketplaceName: setting(process.env.EXPO_PUBLIC_MARKETPLACE_NAME),
    readingAppUrl: setting(process.env.EXPO_PUBLIC_READING_APP_URL),
    cafeAccountPath: setting(process.env.EXPO_PUBLIC_CAFE_ACCOUNT_PATH),
    documentViewerUrl: setting(process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL),
    appStoreUrlIos: setting(process.env.EXPO_PUBLIC_APP_STORE_URL_IOS),
    appStoreUrlAndroid: setting(process.env.EXPO_PUBLIC_APP_STORE_URL_ANDROID),
    supportIssuePrefix: setting(process.env.EXPO_PUBLIC_SUPPORT_ISSUE_PREFIX),
    cardScripts: {
      CHASE_KEYS: setting(process.env.EXPO_PUBLIC_CHASE_KEYS),
      CHASE_KEYS_DIGEST: setting(process.env.EXPO_PUBLIC_CHASE_KEYS_DIGEST),
      CHASE_ENCRYPTION: setting(process.env.EXPO_PUBLIC_CHASE_ENCRYPTION),
      CHASE_ENCRYPTION_DIGEST: setting(process.env.EXPO_PUBLIC_CHASE_ENCRYPTION_DIGEST),
    },
  },
};
