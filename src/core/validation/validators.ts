/*
 * Turns gateway replies into validation results, leaving the general judgement to
 * validateAPIResponse. Operations without a rule of their own share one judge under many names.
 * The others build on it: one reads the success flag in the body, one adds a screen for failures,
 * and three pass a handler that looks into the body. Such a handler receives the default judgement
 * as a function, so it can adjust its result or skip it.
 */
import type { ApiResponse } from '#/core/http/apiResponse';
import { Constant } from './constant';
import { bodyOf, type OwnHandler, type ValidationResult, validateAPIResponse } from './validateAPIResponse';

const judge = (response: ApiResponse) => validateAPIResponse({ response });

/**
 * The replies that need no rule of their own, each judged under the name of its operation. By some of the names nothing in the
 * app asks.
 * @public
 */
export {
  judge as validateAddBillingAddressAndCardDetails,
  judge as validateAddBopisItemToOrder,
  judge as validateAddCCToProfile,
  judge as validateAddItemToOrder,
  judge as validateAddMarketplaceItemToOrder,
  judge as validateAddProtectionPlan,
  judge as validateAddShippingAddress,
  judge as validateAddTaxExemption,
  judge as validateBopisTextNotification,
  judge as validateCheckout,
  judge as validateClaimBookFair,
  judge as validateClaimGiftCard,
  judge as validateCommitOrder,
  judge as validateEditShippingAddress,
  judge as validateGetCreditCardList,
  judge as validateGetGenericOrderDetails,
  judge as validateGetOrderDeliveryOptions,
  judge as validateGetOrderDetails,
  judge as validateGetOrderSummary,
  judge as validateGetSubmittedOrder,
  judge as validateHomeDetails,
  judge as validatePostOrderDeliveryOptions,
  judge as validateRemoveBopisTextNotification,
  judge as validateRemoveGiftCard,
  judge as validateRemoveItems,
  judge as validateRemovePromoCode,
  judge as validateSelectCheckoutPayment,
  judge as validateSetBopisProxy,
  judge as validateSetCCAsDefault,
  judge as validateSetCartDeliveryOption,
  judge as validateSetDeliveryMethod,
  judge as validateUpdatePaymentProfile,
  judge as validateUpdateQuantity,
  judge as validateWPPaymentTransactionId,
  judge as validateisCvvRequired,
};

/**
 * One handler serves 200, 400 and 500, so a rule about the body holds under a good status as well
 * as a bad one.
 */
const judgeAlways = (response: ApiResponse, handler: OwnHandler) =>
  validateAPIResponse({ response, 200: handler, 400: handler, 500: handler });

/** For calls whose every success says so. */
export function judgeBySuccess(response: ApiResponse): ValidationResult {
  // A missing inner record or a missing flag counts as a failure, even where the status alone
  // would pass.
  const { success = false, message } = bodyOf(response).response ?? {};
  const judged = validateAPIResponse({ response });
  // The flag stands after the spread so that it overrides the general judgement. The body's
  // message is used only when that judgement has none.
  return success ? { success } : { ...judged, success, errorMessage: judged.errorMessage || message };
}

/** Leads to a screen when the gateway refuses. */
export const judgeOrOpen = (screen: string) => (response: ApiResponse) =>
  validateAPIResponse({ response, navigateToScreenOnFailure: screen });

/** With these the address has been chosen all the same; the gateway only remarks on the order. */
const ADDRESS_CHOSEN_CODES = ['QF962', 'QF963', 'QF998', 'QF032', 'QF961', 'QF997'];

export const validateSelectShippingAddress = (reply: ApiResponse) =>
  judgeAlways(reply, ({ defaultHandler, ...judged }) => {
    const result = defaultHandler(judged);
    // Has to come before the message is read: QF962 gives a bare success, and its remark is
    // dropped.
    if (result.errorCode && ADDRESS_CHOSEN_CODES.includes(result.errorCode)) return { success: true };
    const message = bodyOf(reply).response?.message;
    if (result.success || !message) return result;
    return { ...result, errorMessage: message === 'cantShipToCountry' ? Constant.CantShipToCountryMessage : message };
  });

/** @public */ export const validateClaimMembership = (reply: ApiResponse) =>
  judgeAlways(reply, ({ defaultHandler, ...judged }) => {
    const { response } = bodyOf(reply);
    // QF065 puts the message into membershipError and skips the default judgement.
    return response?.code === 'QF065' ? { success: false, membershipError: response.message } : defaultHandler(judged);
  });

/** @public */ export const validateGetProductDetails = (reply: ApiResponse) =>
  judgeAlways(reply, ({ defaultHandler, ...judged }) => {
    const { response } = bodyOf<{ response?: { productDetails?: unknown } }>(reply);
    // Without productDetails even a 200 is a failure, and it carries no error message.
    return response?.productDetails ? defaultHandler(judged) : { success: false };
  });
