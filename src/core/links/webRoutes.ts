/*
 * Joins base addresses from the configuration with fixed paths, once, when the module loads.
 * Entries that begin with a slash have no host and the rest are full addresses, so a caller has to
 * know which kind it takes. The help pages about addresses extend an entry of the routes, which
 * therefore have to be built first. `appPageOf` takes both kinds for the store: `GIFTCARD_URL` and
 * `SHOP_GIFT_CARDS` both lead to a browse screen with the path `/b/gift-cards/_/N-8rg`, while
 * `/membership` gives null.
 */
import { config, deployment } from '#/core/config/config';

/**
 * The paths appended below bring their own slash, so this base has to end without one. Otherwise
 * `BLOG` would contain `//blog/`.
 */
const site = config.api.atgGateway.webBaseUrl;
const { testSiteUrl, helpCentreUrl, pressSiteUrl, privacyRequestUrl, readingMeasureUrl } = deployment;

/** Pages of the web store, by path or by full address, and of the sites around it. */
export const WebRoutes = {
  QA_SITE: `${testSiteUrl}/`,
  PROD_SITE: `${site}/`,
  /** `<WORK_ID>` and `<EAN>` are to be replaced. */
  PRODUCT_URL: '/w/<WORK_ID>?ean=<EAN>',
  GIFTCARD_URL: '/b/gift-cards/_/N-8rg',
  MEMBERSHIP_MAIN: '/membership',
  MANAGE_MY_MEMBERSHIP: '/account/manage/memberships/associate-membership.jsp',
  MEMBERSHIP_TERMS: '/h/membership-terms-conditions',
  LEXILE_WEBSITE: `${readingMeasureUrl}/`,
  MEMBERSHIP_TERMS_CONDITIONS: `${site}/h/membership-terms-conditions`,
  MANAGE_MEMBERSHIP: `${site}/account/manage/memberships/associate-membership.jsp`,
  MEMBERSHIP_LEARN_MORE: `${site}/membership/`,
  MEMBERSHIP_LEARN_MORE_MOBILE: `${site}/membership/`,
  MEMBERSHIP_LEARN_MORE_QA: `${testSiteUrl}/membership/`,
  MEMBERSHIP_LEARN_MORE_MOBILE_QA: `${testSiteUrl}/membership/`,
  BLOG: `${site}/blog/`,
  BLOG_MOBILE: `${site}/blog/`,
  PRESS: `${pressSiteUrl}/`,
  COOKIE_POLICY: `${site}/h/help/cookie-policy`,
  FORGOT_PASSWORD: `${site}/account/`,
  HELP: `${helpCentreUrl}/hc/en-us`,
  SHOP_GIFT_CARDS: `${site}/b/gift-cards/_/N-8rg`,
  DIGITAL_RIGHT_REQUEST: `${privacyRequestUrl}/privacycenter/?brand=quillfield`,
  ACCOUNT_DELETION: `${privacyRequestUrl}/dsr/create?processNonCA=1`,
  WEB_BASE: site,
  APP_TERMS: `${site}/h/qf-application-end-user-license-agreement`,
  PRIVACY_POLICY: `${site}/h/help/privacy-policy-complete`,
  TERMS_OF_USE: `${site}/h/help/about/terms-of-use`,
  DIGITAL_CONTENT: `${site}/h/digital-content-terms-of-sale`,
  PAGELYN_PROTECTION_PLAN_TCS: `${site}/h/pagelyn-protection-plan-terms-and-conditions`,
  REVIEWS_PRIVACY_POLICY: `${privacyRequestUrl}/privacycenter/?brand=quillfield`,
} as const;

/** What the help centre says about addresses where not every parcel service goes. */
export const AddressHelp = {
  MILITARY: `${WebRoutes.HELP}/articles/military-addresses`,
  CORRECTIONAL_FACILITY: `${WebRoutes.HELP}/articles/correctional-facilities`,
} as const;
