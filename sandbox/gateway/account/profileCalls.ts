/*
 * Reads and changes the profile of the signed-in customer; changeAccount decides whether a change
 * is accepted, and the reply then carries the user record as it stands afterwards.
 */
import type { FastifyInstance } from 'fastify';
import { type AccountChange, changeAccount } from '../../customers/accountChange';
import { userRecord } from '../../customers/records';
import { done, refusal } from '../replies';

export function addProfileCalls(account: FastifyInstance) {
  account.post('/ecom/my-account/getUserDetails', ({ customer }) => done({ userDetails: userRecord(customer) }));

  account.post<{ Body: AccountChange }>('/ecom/my-account/updateUserDetails', ({ body, customer }) => {
    const wrong = changeAccount(customer, body);
    return wrong ? refusal(wrong.code, wrong.message) : done({ userDetails: userRecord(customer) });
  });

  account.post<{ Body: { profileStore?: string } }>('/ecom/my-account/addStoreToProfile', ({ body, customer }) => {
    // A call that names no store clears the favourite one.
    customer.favoriteStoreId = body.profileStore ?? '';
    return done();
  });
}
