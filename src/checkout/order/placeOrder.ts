import { useFormContext } from '#/core/holders/forms';
import { logDanger } from '#/core/log/console';
import { validateisCvvRequired } from '#/core/validation/validators';
import { CVV_FIELD, CVV_FORM } from '#/payment/cards/cvvForm';
import { prepareProtection } from '#/payment/processor/protectCard';
import { timeAway } from '#/platform/appState';
import type { CheckoutVisit } from '../visit/checkoutVisit';
import type { Agreement } from './agreement';
import { attempt, isCalledOff, isTooLate } from './attempt';
import { checkCvv } from './cvvCheck';
import { CHANGING, LEFT_CHECKOUT, NOT_PLACED, TOO_LATE, tellProblem } from './orderProblem';
import { sendOrder } from './sendOrder';

/** Places the order, unless its card has to be confirmed first: the screen asks for the security code then. */
export const placeOrder = (visit: CheckoutVisit, agreed: Agreement, awayBefore = timeAway()) =>
  attempt(awayBefore, async () => {
    // They may have opened a step while it was found out who they are.
    if (visit.getState().progress.opened.length > 0) return tellProblem(visit, CHANGING);
    const reply = await checkCvv(agreed);
    if (isCalledOff()) return;
    if (!visit.getState().isInFront) return tellProblem(visit, LEFT_CHECKOUT);
    const { success, errorMessage } = validateisCvvRequired(reply);
    if (!success) {
      logDanger(`Nobody knows whether the security code is needed: ${errorMessage}`);
      return tellProblem(visit, isTooLate() ? TOO_LATE : NOT_PLACED);
    }
    if (reply.data?.cvvRequired === 'true') {
      prepareProtection(agreed.id);
      return visit.setState({ cvvAskedFor: agreed });
    }
    await sendOrder(visit, agreed);
  });

/** Goes on with the security code that the customer has typed. */
export const confirmCvv = (visit: CheckoutVisit) =>
  attempt(timeAway(), async () => {
    const { cvv, cvvAskedFor: agreed } = visit.getState();
    if (cvv === '') {
      return useFormContext.getState().setformErrorMessagesAction(CVV_FORM, CVV_FIELD, 'Valid CVV is required');
    }
    visit.setState({ cvvAskedFor: undefined });
    if (agreed) await sendOrder(visit, agreed);
  });
