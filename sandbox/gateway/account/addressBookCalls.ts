/*
 * Lists, adds, changes and deletes the addresses of the signed-in customer and picks the default
 * one. The nickname is the key by which the calls find an address. A call that changes the book
 * answers with the user record, built after the change.
 */
import type { FastifyInstance } from 'fastify';
import { type AddressForm, keepAddress, makeDefault, readAddress } from '../../customers/addresses';
import { addressRecord, userRecord } from '../../customers/records';
import { done, refusal } from '../replies';

const UNKNOWN_ADDRESS = refusal('QF602', 'This address is no longer in your address book.');
const TAKEN_NICKNAME = refusal('QF604', 'You already have an address with this name.');

/** The addresses that a customer keeps on the account. */
export function addAddressBookCalls(account: FastifyInstance) {
  account.post('/ecom/my-account/v1/getAddressDetails', ({ customer }) =>
    done({ addressList: customer.addresses.map(addressRecord) }),
  );

  // Both paths share one handler and differ only in whether the nickname must be in the book
  // already.
  for (const [path, isChange] of Object.entries({ addAddressToProfile: false, updateAddressOnProfile: true })) {
    account.post<{ Body: AddressForm }>(`/ecom/my-account/${path}`, ({ body, customer }) => {
      const address = readAddress(body);
      if (!address) return refusal('QF601', 'Please complete your address.');
      const isKept = customer.addresses.some(({ nickname }) => nickname === address.nickname);
      // Adding "Home" when it is kept compares true with false and is refused as taken. Changing
      // "Work" when it is not kept compares false with true and is refused as unknown.
      if (isKept !== isChange) return isKept ? TAKEN_NICKNAME : UNKNOWN_ADDRESS;
      keepAddress(customer, address);
      return done({ userDetails: userRecord(customer) });
    });
  }

  account.post<{ Body: { addressNickName?: string } }>(
    '/ecom/my-account/deleteAddressFromProfile',
    ({ body, customer }) => {
      // A nickname that is not in the book removes nothing, and the call still succeeds.
      customer.addresses = customer.addresses.filter(({ nickname }) => nickname !== body.addressNickName);
      return done({ userDetails: userRecord(customer) });
    },
  );

  account.post<{ Body: { addressNickName?: string } }>(
    '/ecom/my-account/setDefaultAddressOnProfile',
    ({ body, customer }) => {
      const address = customer.addresses.find(({ nickname }) => nickname === body.addressNickName);
      if (!address) return UNKNOWN_ADDRESS;
      makeDefault(customer.addresses, address);
      return done({ userDetails: userRecord(customer) });
    },
  );
}
