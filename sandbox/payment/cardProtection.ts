import type { FastifyInstance } from 'fastify';
import { remember } from '../memory';
import { cardByNumber } from './cardNumbers';
import { readProtected } from './encryptionScripts';
import { cardByRegistration, payPageAddress } from './payPage';

/** The two ways to keep a card's number from the web store. Its configuration tells the app which one is in use. */
const isPayPageUsed = remember(() => true);

export const payPageConfiguration = () => ({
  eProtectJSUrl: payPageAddress,
  paypageId: 'sandbox-paypage',
  reportGroup: 'Sandbox',
  enableWPPGPhase2: isPayPageUsed.current,
});

/** Lets tests and curious people see the other way. The app never calls it. */
export function addCardProtectionControl(app: FastifyInstance) {
  app.post<{ Body: { payPage: boolean } }>('/__control/cardProtection', ({ body }) => {
    isPayPageUsed.current = body.payPage;
    return { ok: true };
  });
}

export type ProtectedCard = { creditCardNumber?: string; cryptCvv?: string };

/** The card that the app means by what stands in place of the number; null when there is none. */
export const cardBehind = ({ creditCardNumber = '', cryptCvv }: ProtectedCard) =>
  cryptCvv === undefined ? cardByRegistration(creditCardNumber) : cardByNumber(readProtected(creditCardNumber));
