import { type Outcome, problemOf } from '#/core/change';
import { Constant } from '#/core/validation/constant';
import { useCustomer } from '#/customer/customer';
import { type ErrorTexts, showError } from '#/navigation/showError';

/** The café's errors by the field that their message stands in. The first that is there counts. */
const kinds = [
  { field: 'body', title: Constant.CafeDefaultTitleError, isCentred: false },
  { field: 'overLimitBody', title: Constant.CafeMembershipOverLimitTitleError, isCentred: true },
  { field: 'outOfStockBody', title: Constant.CafeOutOfStockTitleError, isCentred: false },
  { field: 'closedStoreBody', title: Constant.CafeClosedStoreTitleError, isCentred: true },
  { field: 'linkMembershipBody', title: Constant.CafeLinkMembershipTitleError, isCentred: true },
] as const;

export type CafeErrorField = (typeof kinds)[number]['field'];

/** Tells the customer over the whole app what has gone wrong in the café. Who has just left hears nothing of it. */
export function reportCafeError(field: CafeErrorField, message?: string) {
  if (useCustomer.getState().isAuthenticated) showError('cafe', cafeErrorTexts({ [field]: message }));
}

/** The same of a change that wasn't made, or may not have been; nothing when there is nothing to tell. */
export function reportCafeProblem(outcome: Outcome, fallback?: string) {
  const problem = problemOf(outcome, fallback);
  if (problem) reportCafeError('body', problem);
}

/** What the café error modal says. The service's messages aren't always texts. */
export function cafeErrorTexts(errors: Record<string, unknown> = {}): ErrorTexts {
  const kind = kinds.find(({ field }) => errors[field]);
  const message = kind && errors[kind.field];
  const isOverLimit = Boolean(errors.overLimitBody);
  return kind && typeof message === 'string'
    ? { title: kind.title, body: message, isCentred: isOverLimit || kind.isCentred }
    : {
        title: Constant.CafeDefaultTitleError,
        body: Constant.CafeDefaultMessageError,
        isCentred: isOverLimit,
      };
}
