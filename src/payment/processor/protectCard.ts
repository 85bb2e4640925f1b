import type { QfConfiguration } from '#/core/config/gatewayConfiguration';
import { fetchAtgConfig } from '#/customer/session/twoStepCheck';
import { getWPPaymentCardType } from './cardTypes';
import { chaseEncryption } from './pageEncryption';
import { preparePaymentTransaction, withPaymentTransaction } from './paymentTransaction';
import { PAYPAGE_SUCCESS_CODE, postPayPage } from './payPage';

type TypedCard = { number: string; cvv: string };

/** What the gateway gets in place of a card's number. */
export type ProtectedCard = {
  creditCardNumber: string;
  creditCardType?: string;
  eProtectId?: string;
  cryptCvv?: string;
  integrityCheckVal?: string;
  cvv?: string;
};

export type Protection =
  | {
      outcome: 'protected';
      card: ProtectedCard;
      /** What the pay page told of the card. The other way tells nothing. */
      registered?: { lastFour: string; type: string; checkoutId?: string };
    }
  /** The gateway didn't say which order the card is for. */
  | { outcome: 'noOrder'; message?: string }
  /** No card has this number. */
  | { outcome: 'noSuchCard' }
  | { outcome: 'refused'; message: string };

export const TRY_LATER = 'Please try again later';
const FAILED: Protection = { outcome: 'refused', message: TRY_LATER };

/** Has at hand what the protection of a card, or of its code, begins with: they are still being typed. */
export async function prepareProtection(orderId?: string) {
  const configuration = (await fetchAtgConfig('nobody'))?.data?.response?.qfConfiguration;
  if (configuration?.enableWPPGPhase2) preparePaymentTransaction(orderId);
}

/**
 * Hands a card's number and security code to the card processor, in the way that the gateway has switched on. Only what
 * comes of it may go to the gateway. The card is for the open order, unless a placed one is named. Never fails.
 */
export async function protectCard(card: TypedCard, placedOrderId?: string): Promise<Protection> {
  const configuration = (await fetchAtgConfig())?.data?.response?.qfConfiguration;
  if (!configuration) return FAILED;
  return configuration.enableWPPGPhase2 ? registerCard(card, configuration, placedOrderId) : encryptCard(card);
}

/** On the processor's pay page, which gives an id in the number's place. */
async function registerCard(
  { number, cvv }: TypedCard,
  payPage: Partial<QfConfiguration>,
  placedOrderId?: string,
): Promise<Protection> {
  const { transaction, id, reply } = await withPaymentTransaction(async (transaction) => {
    if (!transaction.isOpen) return { transaction, reply: null };
    const { orderId } = transaction;
    const id = transaction.id || `ATG-${Math.floor(Math.random() * 1e9)}`;
    return { transaction, id, reply: await postPayPage(payPage, { id, accountNumber: number, cvv, orderId }) };
  }, placedOrderId);
  if (!transaction.isOpen) return { outcome: 'noOrder', message: transaction.message };
  const { response, message, paypageRegistrationId = '', type = '', lastFour = '', checkoutId } = reply ?? {};
  if (response !== PAYPAGE_SUCCESS_CODE) return { outcome: 'refused', message: message || TRY_LATER };
  return {
    outcome: 'protected',
    card: { creditCardNumber: paypageRegistrationId, creditCardType: getWPPaymentCardType(type), eProtectId: id },
    registered: { lastFour, type, checkoutId },
  };
}

/** By the processor's own scripts, in the app. */
async function encryptCard({ number, cvv }: TypedCard): Promise<Protection> {
  try {
    const encryption = await chaseEncryption();
    if (!encryption) return FAILED;
    const result = encryption.ProtectPANandCVV(number, cvv, false);
    if (!result) return { outcome: 'noSuchCard' };
    const [creditCardNumber, cryptCvv, integrityCheckVal] = result;
    return {
      outcome: 'protected',
      card: {
        creditCardNumber,
        cryptCvv,
        integrityCheckVal,
        // The gateway also takes the code as typed. This line can go as soon as it no longer asks for it.
        cvv,
      },
    };
  } catch {
    // The error may quote the card.
    return FAILED;
  }
}
