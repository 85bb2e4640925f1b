/*
 * Changes one line of the cart, either by removing it or by adding an option. Both actions hand
 * `changeLine` a test for the wanted result, which is tried on the store's cart before the request
 * and again after the cart has been read anew. Success is thus judged by the cart, not by the
 * reply.
 */
import { type CafeErrors, changeCafe, inTurn } from '../cafeChange';
import { reportCafeProblem } from '../cafeErrorTexts';
import { cafeCartSelector } from '../selectors';
import { ravidedodApiRequest } from '../services';
import { useCafe } from '../useCafe';
import type { Id } from '../wire';
import { CART, updateCartAction } from './cafeCart';
import type { CartLine } from './cartRecord';

/** Takes a line out of the cart. @public */
export const removeOrderFromCartAction = (orderId: Id) => changeLine(orderId, (line) => !line, { method: 'DELETE' });

/** Adds an option to a line of the cart. @public */
export const addItemOptionToOrder = ({ orderId, itemOptionId }: { orderId: Id; itemOptionId: Id }) =>
  changeLine(orderId, (line) => line?.itemOptions.some(({ id }) => id === itemOptionId), {
    method: 'POST',
    path: '/addons',
    data: { addon: { menu_addon_id: itemOptionId } },
  });

type LineChange = { method: 'DELETE' | 'POST'; path?: string; data?: object };

const changeLine = (
  lineId: Id,
  isAsWanted: (line?: CartLine) => boolean | undefined,
  { method, path = '', data }: LineChange,
) =>
  inTurn(async () => {
    // Without a loaded cart this is undefined, which counts as not made, so the request goes out.
    // A removed line reaches the test as undefined.
    const isMade = () => {
      const cart = cafeCartSelector(useCafe.getState());
      return cart && isAsWanted(cart.items.find(({ id }) => id === lineId));
    };
    if (isMade()) return;
    const endpoint = `${CART}/${encodeURIComponent(lineId)}${path}`;
    const outcome = await changeCafe(() => ravidedodApiRequest<{ errors?: CafeErrors }>({ method, endpoint, data }));
    // Has to come before the second `isMade`, which would otherwise judge the old cart.
    await updateCartAction(true);
    // Another phone may have been quicker, or the reply got lost.
    if (!isMade()) reportCafeProblem(outcome);
  });
