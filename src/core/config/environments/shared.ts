/** What every environment has in common: values agreed with the backends that are neither addresses nor secrets. */
export const agreedValues = {
  REQUEST_TIMEOUT_MS: 8000,
  LONG_REQUEST_TIMEOUT_MS: 30_000,
  CLEAR_STATE_ON_STARTUP: true,
  ATG_GATEWAY_URL_API_VERSION: 'ecom',
  ATG_GATEWAY_CLIENT_ID: 'zarer',
  ATG_GATEWAY_ENV: 'QF_PROD',
  ATG_SEARCH_HTTP_TYPE: 'POST',
  ATG_SEARCH_URL: '/search/getSearchDetails',
  RAVIDEDOD_QF_MERCHANT_ID: '271',
  RAVIDEDOD_API_VERSION: '2018-02-15',
  BAZAARVOICE_API_VERSION: '5.4',
  LIMIT: '100',
};

/** The remote configuration that holds until the backend has answered for the first time, as JSON text. */
export function defaultRemoteConfig(atgSubscriptionKey: string) {
  return JSON.stringify({
    enableRecaptcha: true,
    recaptchaScore: 0.3,
    blockLowRecaptureScore: false,
    enable2FA: true,
    enableNewMembership: true,
    disableGuestCheckout: false,
    guestCheckoutFailureAttempts: 3,
    guestCheckoutDelayMin: 0,
    guestCheckoutDelayMax: 1,
    forceUpgradeMinimumVersion: '2.11',
    enableSweepstakes: false,
    atgSubscriptionKey,
  });
}
