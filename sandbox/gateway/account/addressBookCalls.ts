import type { FastifyInstance } from 'fastify';
import { type AddressForm, keepAddress, makeDefault, readAddress } from '../../customers/addresses';
import { addressRecord, userRecord } from '../../customers/records';
import { done, refusal } from '../replies';

/** The addresses that a customer keeps on the account. */
export function addAddressBookCalls(account: FastifyInstance) {
  account.post('/ecom/my-account/v1/getAddressDetails', ({ customer }) =>
    done({ addressList: customer.addresses.map(addressRecord) }),
  );

  for (const path of ['addAddressToProfile', 'updateAddressOnProfile']) {
    account.post<{ Body: AddressForm }>(`/ecom/my-account/${path}`, ({ body, customer }) => {
      const address = readAddress(body);
      if (!address) return refusal('QF601', 'Please complete your address.');
      keepAddress(customer, address);
      return done({ userDetails: userRecord(customer) });
    });
  }

  account.post<{ Body: { addressNickName?: string } }>(
    '/ecom/my-account/deleteAddressFromProfile',
    ({ body, customer }) => {
      customer.addresses = customer.addresses.filter(({ nickname }) => nickname !== body.addressNickName);
      return done({ userDetails: userRecord(customer) });
    },
  );

  account.post<{ Body: { addressNickName?: string } }>(
    '/ecom/my-account/setDefaultAddressOnProfile',
    ({ body, customer }) => {
      const address = customer.addresses.find(({ nickname }) => nickname === body.addressNickName);
      if (!address) return refusal('QF602', 'This address is no longer in your address book.');
      makeDefault(customer.addresses, address);
      return done({ userDetails: userRecord(customer) });
    },
  );
}
