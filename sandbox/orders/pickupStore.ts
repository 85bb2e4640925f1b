export { type Store as PickupStore, storeById as pickupStoreById } from '../stores/stores';
