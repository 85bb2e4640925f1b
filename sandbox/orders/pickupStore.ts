export type PickupStore = {
  id: string;
  name: string;
  address: string;
  city: string;
  state: string;
  zip: string;
  phone: string;
};

const stores: PickupStore[] = [
  {
    id: '2675',
    name: 'Union Square',
    address: '33 East 17th Street',
    city: 'New York',
    state: 'NY',
    zip: '10003',
    phone: '212-555-0110',
  },
];

export const pickupStoreById = (storeId: string) => stores.find(({ id }) => id === storeId);
