/*
 * Assembles the gateway out of nested Fastify scopes, each adding a condition to the one around
 * it. The outer scope asks for the subscription key, the next one for a session, and the account
 * calls add a sign-in check of their own. Hooks of an outer scope run before those of an inner
 * one, so a request passes the checks in that order. Where a group of calls is registered thus
 * decides what its callers need.
 */
import type { FastifyInstance } from 'fastify';
import { keys } from '../keys';
import { addAccountCalls } from './account/accountCalls';
import { addGiftCardBalanceCall } from './account/giftCardCalls';
import { addOneTimeCodeCalls } from './account/oneTimeCodeCalls';
import { addPasswordCalls } from './account/passwordCalls';
import { addSignUpCalls } from './account/signUpCalls';
import { addAddressFormCalls } from './addressCalls';
import { addGeneralCalls } from './generalCalls';
import { addCardChangeCalls } from './order/cardChangeCalls';
import { addCheckoutCalls } from './order/checkoutCalls';
import { addOrderCalls } from './order/orderCalls';
import { addOrderHistoryCalls } from './order/orderHistoryCalls';
import { addPlacedOrderCalls } from './order/placedOrderCalls';
import { addSavedItemCalls } from './order/savedItemCalls';
import { addGuestSession, requireSession } from './session';
import { addBrowseCalls } from './shop/browseCalls';
import { addHomeCalls } from './shop/homeCalls';
import { addInventoryCalls } from './shop/inventoryCalls';
import { addProductCalls } from './shop/productCalls';
import { addRecentlyViewedCalls } from './shop/recentlyViewedCalls';
import { addSearchCalls } from './shop/searchCalls';

/** The commerce gateway, in front of the web store. Most of its calls stand under the version segment "/ecom". */
export function addGateway(app: FastifyInstance) {
  // The prefix below goes before every path, so "/ecom/my-account/createUser" is answered at
  // "/atg/ecom/my-account/createUser".
  app.register(
    async (gateway) => {
      // Covers the nested scope too, and also the calls that need no session. Node gives header
      // names in lower case, so the key must be looked up that way.
      gateway.addHook('preHandler', async ({ headers }, reply) => {
        if (headers['ocp-apim-subscription-key'] !== keys.gatewaySubscription) {
          return reply.code(400).send({ message: 'Access denied due to missing or invalid subscription key.' });
        }
      });
      // These three stay outside the inner scope, because their callers have no session yet.
      addGuestSession(gateway);
      addSignUpCalls(gateway);
      addPasswordCalls(gateway);
      // A scope of its own keeps what requireSession adds away from the sign-up and password calls
      // above.
      gateway.register(async (withSession) => {
        requireSession(withSession);
        addGeneralCalls(withSession);
        addAddressFormCalls(withSession);
        // Opens a further scope inside, so its sign-in check doesn't reach the calls registered
        // after it, and guests can still use those.
        addAccountCalls(withSession);
        addGiftCardBalanceCall(withSession);
        addOneTimeCodeCalls(withSession);
        addOrderCalls(withSession);
        addCheckoutCalls(withSession);
        addPlacedOrderCalls(withSession);
        addOrderHistoryCalls(withSession);
        addCardChangeCalls(withSession);
        addSavedItemCalls(withSession);
        addProductCalls(withSession);
        addRecentlyViewedCalls(withSession);
        addSearchCalls(withSession);
        addBrowseCalls(withSession);
        addHomeCalls(withSession);
        addInventoryCalls(withSession);
      });
    },
    { prefix: '/atg' },
  );
}
