import { change, type Outcome, problemOf } from '#/core/change';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { createHolder } from '#/core/holders/createHolder';
import type { ApiResponse } from '#/core/http/apiResponse';
import { readList } from '#/core/http/records';
import { fieldOf, type Load, loadInto, notLoaded, outdate } from '#/core/load';
import { putFirst } from '#/core/putFirst';
import { digitsIn } from '#/core/text/digits';
import { judgeBySuccess } from '#/core/validation/validators';
import { customerId } from '#/customer/customer';
import { addressKey, readAddress } from './address';
import {
  type AddressBookReply,
  type AddressForm,
  addAddressToProfile,
  deleteAddressFromProfile,
  editAddresOnProfile,
  getAddressDetails,
  type SavedAddress,
  updateDefaultAddress,
} from './addressCalls';

type AddressError = { name?: string; message?: string };

export type AddressBook = {
  /** The default address first. Guests have none, and nothing is loaded for them. */
  addresses: Load<SavedAddress[]>;
  load(awaitedBy?: AwaitedBy): Promise<void>;
  /** The same after a change of them. When it fails, nothing stands there rather than what was before. */
  loadChanged(awaitedBy?: AwaitedBy): Promise<void>;

  /** Of a change that is done, `addresses` tells before it ends. */
  add(address: AddressForm): Promise<Outcome>;
  /** Changes the address that `shippingNNameId` names. */
  edit(address: AddressForm): Promise<Outcome>;
  makeDefault(addressNickname: string): Promise<Outcome>;
  remove(addressNickname: string): Promise<Outcome>;

  /** What stood against the last address that was added or changed, in the book or on the order; null after a success. */
  errors: { add: AddressError | null; change: AddressError | null };
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    addressBook: AddressBook;
  }
}

/** The addresses that a customer keeps on the account, wherever they are shown. */
export const { useHolder: useAddressBook } = createHolder('addressBook', (set, get) => {
  /** `isThere` tells by the book whether the change has been made. */
  async function changeBook(
    kind: keyof AddressBook['errors'],
    send: (profileId: string) => Promise<ApiResponse<AddressBookReply>>,
    isThere: (addresses: SavedAddress[]) => boolean,
    once?: string,
  ): Promise<Outcome> {
    const outcome = await change(() => send(customerId() ?? ''), {
      judge: judgeBySuccess,
      once,
      hasHappened: async () => {
        const addresses = await fetchAddresses();
        return addresses ? isThere(addresses) : undefined;
      },
    });
    noteError(kind, outcome);
    if (outcome.kind !== 'done') return outcome;
    const addresses = addressesIn(outcome.data?.response?.userDetails?.userInfo);
    if (addresses) set({ addresses: { data: addresses, status: 'loaded' } });
    else await get().loadChanged();
    return outcome;
  }

  return {
    addresses: notLoaded,
    errors: { add: null, change: null },

    async load(awaitedBy = get().addresses.data ? 'page' : 'customer') {
      if (customerId()) await loadInto(fieldOf(get, set, 'addresses'), () => fetchAddresses(awaitedBy));
    },

    loadChanged(awaitedBy) {
      outdate(fieldOf(get, set, 'addresses'));
      return get().load(awaitedBy);
    },

    add(address) {
      const known = get().addresses.data;
      return changeBook(
        'add',
        (profileId) => addAddressToProfile({ ...address, profileId }),
        (addresses) => Boolean(findAdded(addresses, address, known)),
        `address ${addressKey(address)}`,
      );
    },

    edit: (address) =>
      changeBook(
        'change',
        (profileId) => editAddresOnProfile({ ...address, profileId }),
        (addresses) =>
          addresses.some((saved) => saved.addressNickname === address.shippingNNameId && isAs(saved, address)),
      ),

    makeDefault: (addressNickName) =>
      changeBook(
        'change',
        (profileId) => updateDefaultAddress({ profileId, addressNickName }),
        (addresses) => addresses.some((saved) => saved.addressNickname === addressNickName && saved.defaultAddress),
      ),

    remove: (addressNickName) =>
      changeBook(
        'change',
        (profileId) => deleteAddressFromProfile({ profileId, addressNickName }),
        (addresses) => addresses.every((saved) => saved.addressNickname !== addressNickName),
      ),
  };
});

/** The customer's addresses as the gateway has them now; null when it doesn't say. */
async function fetchAddresses(awaitedBy?: AwaitedBy) {
  const { data } = await getAddressDetails(customerId() ?? '', awaitedBy);
  return addressesIn(data?.response);
}

function addressesIn({ addressList }: { addressList?: SavedAddress[] } = {}) {
  const addresses = readList(addressList, readAddress);
  const chosen = addresses.find(({ defaultAddress }) => defaultAddress);
  return addressList ? putFirst(addresses, chosen) : null;
}

const isAs = (saved: SavedAddress, wanted: AddressForm) =>
  addressKey(saved) === addressKey(wanted) && digitsIn(saved.phoneNumber) === digitsIn(wanted.phoneNumber);

/** The entry that an address has got in the book. The gateway may spell it otherwise: then it is the one that is new there. */
export const findAdded = (addresses: SavedAddress[], address: AddressForm, known?: SavedAddress[] | null) =>
  addresses.find((saved) => addressKey(saved) === addressKey(address)) ??
  (known && addresses.find(({ atgAddressId }) => !known.some((former) => former.atgAddressId === atgAddressId)));

export function noteError(kind: keyof AddressBook['errors'], outcome: Outcome) {
  if (outcome.kind === 'dropped') return;
  const { errors } = useAddressBook.getState();
  const name = outcome.kind === 'refused' ? outcome.code : '';
  const error = outcome.kind === 'done' ? null : { name, message: problemOf(outcome) };
  useAddressBook.setState({ errors: { ...errors, [kind]: error } });
}
