import { accessorOf } from './createHolder';

// The shared state holders for `core`, `navigation` and the calls that a holder itself makes, which may not import them:
// everybody else can, and should. Each gives nothing until the first screen has shown, and a write is lost until then.

/** @public */ export const getApi = accessorOf('api');
/** @public */ export const getForms = accessorOf('forms');
export const getCustomer = accessorOf('customer');
/** @public */ export const getAuth = accessorOf('auth');
export const getGuestInfo = accessorOf('guestInfo');
/** @public */ export const getBiometrics = accessorOf('biometrics');
export const getCartInfo = accessorOf('cart');
/** @public */ export const getSaveForLater = accessorOf('saveForLater');
/** @public */ export const getShop = accessorOf('shop');
/** @public */ export const getOrder = accessorOf('order');
/** @public */ export const getBrowse = accessorOf('browse');
/** @public */ export const getHome = accessorOf('home');
/** @public */ export const getStores = accessorOf('stores');
/** @public */ export const getBopis = accessorOf('bopis');
export const getMembership = accessorOf('membership');
/** @public */ export const getMockAdapter = accessorOf('mockAdapter');
