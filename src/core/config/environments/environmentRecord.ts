/** Every address, key and switch that differs between builds of the app. A build carries exactly one record. */
export type EnvironmentRecord = {
  name: string;
  /** Names the deployment category when it doesn't follow from `name`. */
  releaseStage?: string;
  commitSHA?: string;
  /** For what nobody waits for, or a page can do without. */
  REQUEST_TIMEOUT_MS: number | string;
  /** For everything else. */
  LONG_REQUEST_TIMEOUT_MS: number | string;
  CLEAR_STATE_ON_STARTUP: boolean;

  ATG_GATEWAY_BASE_URL: string;
  ATG_GATEWAY_URL_API_VERSION: string;
  ATG_GATEWAY_CLIENT_ID: string;
  ATG_GATEWAY_ENV: string;
  ATG_WEB_BASE_URL: string;
  ATG_GATEWAY_PROD_IMAGE_URL: string;
  ATG_SEARCH_HTTP_TYPE: string;
  ATG_SEARCH_URL: string;

  YARNIX_BASE_URL: string;
  YARNIX_API_KEY: string;
  YARNIX_SEARCH_URL: string;
  YARNIX_SEARCH_KEY: string;
  YARNIX_AVATAR_URL: string;

  ZARER_NODE_JS_HANDSHAKE_KEY: string;
  ZARER_NODE_JS_BASE_URL: string;
  ZARER_NODE_JS_API_KEY: string;
  /** JSON text: the remote configuration that holds until the backend has answered for the first time. */
  ZARER_NODE_JS_DEFAULT_CONFIG: string;

  BOPIS_BASE_URL: string;
  BOPIS_SEARCH_BASE_URL: string;
  STORE_API_SUBSCRIPTION_KEY: string;
  STORE_GATEWAY_BASE_URL: string;
  EVENT_GATEWAY_BASE_URL: string;

  /** Addresses joined by ",". */
  SUPPORT_EMAILS: string;

  RAVIDEDOD_BASE_URL: string;
  RAVIDEDOD_APPLICATION_ID: string;
  RAVIDEDOD_QF_MERCHANT_ID: string;
  RAVIDEDOD_PAYMENT_BASE_URL: string;
  RAVIDEDOD_API_VERSION: string;
  RAVIDEDOD_SPREEDLY_BASE_URL: string;
  RAVIDEDOD_NUTRITION_PDF: string;
  RAVIDEDOD_TERMS_SALE_PDF: string;

  BAZAARVOICE_BASE_URL: string;
  BAZAARVOICE_API_KEY: string;
  BAZAARVOICE_API_VERSION: string;
  LIMIT: string;

  /** Typed into the sign-in screen it opens the debug mode; left empty, there is no debug mode. */
  QF_DEBUG_MODE_ENABLEMENT_CODE: string;
  PAGELYN_APPSTORE_URL_IOS: string;
  PAGELYN_APPSTORE_URL_ANDROID: string;
};

/** Settings of a deployment that stand beside the record: hosts and agreed values that no screen lists. */
type DeploymentSettings = {
  /** The header that tells the configuration backend which commerce environment the app uses. */
  environmentHeaderName: string;
  /** Mixed into the device name's digest in the log banner. */
  loggerSalt: string;
  /** How texts name the web store's site, such as "quillfield.example". */
  siteName: string;
  /** Where members write to. */
  memberServicesEmail: string;
  testSiteUrl: string;
  contentHostUrl: string;
  testContentHostUrl: string;
  /** Answers `?format=json` with the caller's public internet address. */
  addressEchoUrl: string;
  pressSiteUrl: string;
  /** Tells of the stores and their events. */
  storeSiteUrl: string;
  /** Sends on those who follow a link of the marketing department. */
  linkDispatchUrl: string;
  helpCentreUrl: string;
  /** Takes customers' requests about their data. */
  privacyRequestUrl: string;
  /** Explains the reading levels that product pages name. */
  readingMeasureUrl: string;
  /** How texts name that site. */
  readingMeasureSiteName: string;
  /** Where customers call, as the café's services spell it. */
  customerServicePhone: string;
  /** Where customers send the certificate that frees them from sales tax. */
  taxDeskFaxNumber: string;
  /** How texts name the part of the web store where others sell, too. */
  marketplaceName: string;
  /** Opens a customer's e-books; on a phone with the e-reading app, there. */
  readingAppUrl: string;
  /** The last path segment of the café account call behind the debug screen. */
  cafeAccountPath: string;
  /** Shows a PDF whose address is appended, for phones whose web view can't. */
  documentViewerUrl: string;
  appStoreUrlIos: string;
  appStoreUrlAndroid: string;
  /** Begins the keys of the support project's issues, such as "APP" in "APP-12". */
  supportIssuePrefix: string;
  /** The card processor's scripts, and the SHA-256 digest of each as it was published. */
  cardScripts: Record<'CHASE_KEYS' | 'CHASE_KEYS_DIGEST' | 'CHASE_ENCRYPTION' | 'CHASE_ENCRYPTION_DIGEST', string>;
};

export type Environment = { record: EnvironmentRecord; deployment: DeploymentSettings };
