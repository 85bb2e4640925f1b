import { getOrderDetails } from '#/cart/calls/cartCalls';
import { orderFactsOf } from '#/cart/order/parseCart';
import { readOrder } from '#/cart/order/readOrder';
import { inOneTurn } from '#/core/gateway/atgApiRequest';
import type { Awaiter } from '#/core/gateway/awaiter';
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';
import { accountEmailSelector } from '#/customer/selectors';
import { selectCheckoutPayment } from '#/payment/paymentCalls';
import type { SavedCreditCard } from '#/payment/savedCards';

/** Has a saved card pay for the open order. */
export function chooseCard({ creditCardNickName: cardNickName }: SavedCreditCard, awaitedBy?: Awaiter) {
  const email = accountEmailSelector();
  return selectCheckoutPayment({ cardNickName, email, confirmEmail: email }, awaitedBy);
}

/**
 * The same, unless another card pays for it by now: the customer may just have added one. Gives the order as it is then. Look
 * and choice share one turn, so that no card can come between.
 */
export async function chooseUnlessPaid(card: SavedCreditCard): Promise<ApiResponse> {
  const reply = await inOneTurn<ApiResponse>(async () => {
    const present = await getOrderDetails('turn');
    const order = readOrder(present.data?.order);
    return order && !orderFactsOf(order).selectedCard ? chooseCard(card, 'turn') : present;
  });
  return reply ?? getCancelledAPIResponse();
}
