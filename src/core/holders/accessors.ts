import { accessorOf } from './createHolder';

/**
 * The shared state holders for `core`, `navigation` and the calls that a holder itself makes, which may not import them:
 * everybody else can, and should. Each gives nothing until the first screen has shown, and a write is lost until then.
 */
export const getApi = accessorOf('api');
export const getForms = accessorOf('forms');
export const getCustomer = accessorOf('customer');
export const getAuth = accessorOf('auth');
export const getGuestInfo = accessorOf('guestInfo');
export const getBiometrics = accessorOf('biometrics');
export const getCartInfo = accessorOf('cart');
export const getSaveForLater = accessorOf('saveForLater');
export const getShop = accessorOf('shop');
export const getOrder = accessorOf('order');
export const getBrowse = accessorOf('browse');
export const getHome = accessorOf('home');
export const getStores = accessorOf('stores');
export const getBopis = accessorOf('bopis');
export const getMembership = accessorOf('membership');
export const getMockAdapter = accessorOf('mockAdapter');
