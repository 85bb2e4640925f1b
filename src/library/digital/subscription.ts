import { toMonthDayYear, toMonthDayYearNumbers } from '#/core/dates/dates';
import { commercePost } from '#/core/gateway/commercePost';
import { asNumber } from '#/core/http/records';
import { formatMoney } from '#/core/text/currency';

/** What the gateway tells of an audiobook subscription. Any field may be missing. */
export type SubscriptionHistory = {
  subscriptionStatus?: string;
  /** Dates are texts whose first word is the day. */
  subscriptionPurchaseDate?: string;
  renewDate?: string;
  /** The plan, such as "1 CREDIT". */
  subscriptionType?: string;
  subscriptionPrice?: string | number;
  totalAvailableCredit?: string | number;
};

/** The same in the customer's words. */
export type SubscriptionDetails = Record<keyof SubscriptionHistory, string>;

const fetchSubscriptionHistory = (profileId: string) =>
  commercePost<{ response?: { success?: boolean; subscriptionHistory?: SubscriptionHistory } }>(
    '/my-account/getSubscriptionDetails',
    { profileId },
  );

/** The customer's audiobook subscription, if there is one. Null when that can't be found out. */
export async function loadSubscription(profileId: string): Promise<{ subscription?: SubscriptionDetails } | null> {
  const { ok, data } = await fetchSubscriptionHistory(profileId);
  if (!ok) return null;
  const history = data?.response?.subscriptionHistory;
  return { subscription: history && detailsOf(history) };
}

export const detailsOf = (history: SubscriptionHistory): SubscriptionDetails => ({
  subscriptionStatus: capitalized(history.subscriptionStatus) || UNAVAILABLE,
  subscriptionPurchaseDate: toMonthDayYear(dayOf(history.subscriptionPurchaseDate)) || UNAVAILABLE,
  subscriptionType: history.subscriptionType
    ? `${normalizeSubscriptionPlan(history.subscriptionType)}/month`
    : UNAVAILABLE,
  subscriptionPrice: asNumber(history.subscriptionPrice)
    ? `${formatMoney(asNumber(history.subscriptionPrice))} + tax`
    : UNAVAILABLE,
  totalAvailableCredit: String(asNumber(history.totalAvailableCredit) ?? 0),
  // The asterisk leads to a note.
  renewDate: withAsterisk(toMonthDayYearNumbers(dayOf(history.renewDate))) || UNAVAILABLE,
});

const UNAVAILABLE = 'Unavailable';

const capitalized = (text = '') => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

const withAsterisk = (text: string) => text && `${text}*`;

const dayOf = (date?: string) => date?.split(' ')[0];

function normalizeSubscriptionPlan(type: string) {
  const [amount, unit] = type.split(' ');
  return [amount, capitalized(unit)].join(' ').trim();
}
