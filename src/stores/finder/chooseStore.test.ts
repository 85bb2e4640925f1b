/*
 * Runs chooseStore against the real customer, cart and store states, with the gateway request
 * replaced. Each case sets up the account, the own store, the pickup store and the cart, then
 * makes two choices at once. What counts is which requests went out, in which order, and which
 * stores are left as the customer's own and for pickup.
 */
import { useCartContext } from '#/cart/CartContext';
import { type CartItemData, initialCartState } from '#/cart/order/cartData';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { useBopisContext } from '#/stores/BopisContext';
import { useStoresContext } from '#/stores/StoresContext';
import { favoriteStoreIdAsGuestSelector } from '#/stores/selectors';
import type { StoreDetails } from '#/stores/storeDetails';
import { chooseStore } from './chooseStore';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/customer/account/accountRefresh', () => ({ fetchAtgAccountDetails: jest.fn() }));
jest.mock('#/navigation/showError', () => ({ showError: jest.fn() }));

const former = { id: '7', name: 'Union Square' };
const store = { id: '8', name: 'Cobble Hill' };
const [FAVORITE, PICKUP] = ['/my-account/addStoreToProfile', 'my-account/populateStoreDetails'];

type Customer = { isSignedIn?: boolean; hasPickup?: boolean; isRefused?: boolean };

test.each<[string, Customer, string[], StoreDetails, StoreDetails]>([
  ['a guest', { isSignedIn: false }, [PICKUP], store, store],
  ['a customer', {}, [FAVORITE, PICKUP], store, store],
  ['a customer who has something to pick up already', { hasPickup: true }, [FAVORITE], store, former],
  ['a customer whose account can’t be changed', { isRefused: true }, [FAVORITE], former, former],
])(
  '%s chooses a store',
  async (_, { isSignedIn = true, hasPickup = false, isRefused = false }, calls, favorite, pickup) => {
    // Calls of the former case are forgotten here, or they would turn up in this one's list. The
    // one reply serves whatever is requested.
    jest.mocked(atgApiRequest).mockClear().mockResolvedValue({ ok: !isRefused, status: 200, headers: {}, data: {} });
    // The account starts with store 7; if it named 8 already, setFavoriteStore would return
    // without a request.
    const atgProfile = isSignedIn ? ({ atgUserId: 'u1', favoriteStoreId: '7' } as AtgProfile) : undefined;
    useCustomer.setState({ atgProfile });
    useStoresContext.setState({ favoriteStore: former, favoriteStoreIdAsGuest: undefined });
    useBopisContext.setState({ bopisStore: former });
    // An item with shipItem false is one to pick up, and it holds the pickup store at Union
    // Square.
    useCartContext.setState({
      cartData: { ...initialCartState(), items: hasPickup ? [{ shipItem: false } as CartItemData] : [], itemCount: 0 },
    });

    // Only the first of two hasty presses counts.
    await Promise.all([chooseStore(store), chooseStore({ id: '9', name: 'Hoboken' })]);
    // For a signed-in customer the first choice marks setStore as fetching before it waits, so the
    // second returns without a request.
    expect(jest.mocked(atgApiRequest).mock.calls.map(([{ endpoint }]) => endpoint)).toEqual(calls);
    expect(useStoresContext.getState().favoriteStore).toEqual(favorite);
    expect(useBopisContext.getState().bopisStore).toEqual(pickup);
    expect(favoriteStoreIdAsGuestSelector(useStoresContext.getState())).toBe(isSignedIn ? '' : store.id);
  },
);
