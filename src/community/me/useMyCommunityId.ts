import { useCustomer } from '#/customer/customer';
import { communityIdOf } from './selectors';

/** The customer as a member of the reading community; guests are none. */
export const useMyCommunityId = () => useCustomer(communityIdOf);
