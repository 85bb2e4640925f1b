/*
 * Builds the environment whose addresses all lead to the development host. Four neighbouring ports
 * give four base addresses, and the web addresses in both halves of the result, `record` and
 * `deployment`, are made from these or from the same host and port. All of it is worked out once,
 * when the module loads, so a port that changes later has no effect on a running app. Values
 * shared with other environments come in through `agreedValues` and `defaultRemoteConfig`.
 */
import { developmentHost } from '#/platform/developmentHost';
import type { Environment } from './environmentRecord';
import { agreedValues, defaultRemoteConfig } from './shared';

// The local stand-in for every remote service. Its keys protect nothing.
const firstPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4100);
/**
 * With the port unset, the offsets give 4100 for services, 4101 for the site, 4102 for content and
 * 4103 for pictures. The order of the names must match the order of the offsets. `map` is typed as
 * giving a plain `string[]`, so the cast states the length of four, and the compiler won't notice
 * if an offset is dropped.
 */
const [services, site, contentHost, pictureHost] = [0, 1, 2, 3].map(
  (offset) => `http://${developmentHost}:${firstPort + offset}`,
) as [string, string, string, string];

/**
 * `agreedValues` is spread first, so a key written below it would win over the shared one. Many
 * backends share the services port and differ just by the first part of their path, which must
 * therefore stay distinct. `<ean>` and `<uid>` are literal text at this point, not template
 * substitutions. The subscription key given to `defaultRemoteConfig` is the one that
 * remoteConfig.test.ts expects in the gateway clients' headers, so both must change together.
 */
export const sandbox: Environment = {
  record: {
    ...agreedValues,
    name: 'Production',
    ATG_GATEWAY_BASE_URL: `${services}/atg`,
    ATG_WEB_BASE_URL: site,
    ATG_GATEWAY_PROD_IMAGE_URL: `${pictureHost}/pimages/<ean>`,
    YARNIX_BASE_URL: `${services}/community`,
    YARNIX_API_KEY: 'sandbox-community-key',
    YARNIX_SEARCH_URL: `${services}/reading-search`,
    YARNIX_SEARCH_KEY: 'sandbox-reading-search-key',
    YARNIX_AVATAR_URL: `${pictureHost}/people/square/<uid>.jpg`,
    ZARER_NODE_JS_HANDSHAKE_KEY: 'sandbox-handshake-key-0123456789',
    ZARER_NODE_JS_BASE_URL: `${services}/node`,
    ZARER_NODE_JS_API_KEY: 'sandbox-configuration-key',
    ZARER_NODE_JS_DEFAULT_CONFIG: defaultRemoteConfig('sandbox-subscription-key'),
    BOPIS_BASE_URL: `${services}/pickup`,
    BOPIS_SEARCH_BASE_URL: `${services}/store-search`,
    STORE_API_SUBSCRIPTION_KEY: 'sandbox-store-key',
    STORE_GATEWAY_BASE_URL: `${services}/stores`,
    EVENT_GATEWAY_BASE_URL: `${services}/events`,
    SUPPORT_EMAILS: 'app-support@quillfield.example',
    RAVIDEDOD_BASE_URL: `${services}/cafe/`,
    RAVIDEDOD_APPLICATION_ID: '00000000-0000-4000-8000-000000000000',
    RAVIDEDOD_PAYMENT_BASE_URL: `${services}/till`,
    RAVIDEDOD_SPREEDLY_BASE_URL: `${services}/vault`,
    RAVIDEDOD_NUTRITION_PDF: `${contentHost}/content/dam/qfcafe/2022/Cafe_Full_Nutrition.pdf`,
    RAVIDEDOD_TERMS_SALE_PDF: `${services}/cafe/terms`,
    BAZAARVOICE_BASE_URL: `${services}/reviews/data`,
    BAZAARVOICE_API_KEY: 'sandbox-reviews-key',
    QF_DEBUG_MODE_ENABLEMENT_CODE: 'OPENSESAME42',
    PAGELYN_APPSTORE_URL_IOS: `${site}/e-reading-app/ios`,
    PAGELYN_APPSTORE_URL_ANDROID: `${site}/e-reading-app/android`,
  },
  deployment: {
    environmentHeaderName: '00000000000000000000000000000001',
    loggerSalt: 'sandboxsalt',
    siteName: 'quillfield.example',
    memberServicesEmail: 'members@quillfield.example',
    testSiteUrl: `http://test.${developmentHost}:${firstPort + 1}`,
    contentHostUrl: contentHost,
    testContentHostUrl: contentHost,
    addressEchoUrl: `${services}/address-echo`,
    pressSiteUrl: `${site}/press`,
    storeSiteUrl: `${site}/stores`,
    linkDispatchUrl: `http://links.${developmentHost}:${firstPort + 1}`,
    helpCentreUrl: `${site}/help-centre`,
    privacyRequestUrl: `${site}/privacy-requests`,
    readingMeasureUrl: `${site}/reading-levels`,
    readingMeasureSiteName: 'reading-levels.example',
    customerServicePhone: '1-800-555-READ (7323)',
    taxDeskFaxNumber: '1-800-555-0199',
    marketplaceName: 'Quill & Field Marketplace',
    // No phone has the e-reading app here, so nothing opens this.
    readingAppUrl: 'pagelyn://e-reading',
    cafeAccountPath: '00000000-0000-4000-8000-000000000002',
    documentViewerUrl: `${site}/document-viewer?url=`,
    appStoreUrlIos: `${site}/app-store/ios`,
    appStoreUrlAndroid: `${site}/app-store/android`,
    supportIssuePrefix: 'APP',
    cardScripts: {
      CHASE_KEYS: `${services}/card-processor/scripts/keys.js`,
      CHASE_KEYS_DIGEST: '8f0e9fefc01a2c832bec72bf36be320a758e7a36ed88a1dbcb5d3f9bccd17f44',
      CHASE_ENCRYPTION: `${services}/card-processor/scripts/encryption.js`,
      CHASE_ENCRYPTION_DIGEST: 'd46a78dc606b0fab396407e098e8736bd5e7ad9a62079f52c9fe11e987645644',
    },
  },
};
