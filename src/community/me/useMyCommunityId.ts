import { useCustomer } from '#/customer/customer';

/** The customer as a member of the reading community; guests are none. */
export const useMyCommunityId = () => useCustomer(({ atgProfile, user }) => atgProfile && user.pId);
