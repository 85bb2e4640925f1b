import type { Awaiter } from '#/core/gateway/awaiter';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import type { Rewards } from '#/membership/MembershipContext';
import type { AtgUserDetails } from './atgProfile';

type UserDetailsReply = CommerceReply<unknown, { userDetails: AtgUserDetails }>;

export const getAccountDetails = (profileId: string, awaitedBy?: Awaiter) =>
  commercePost<UserDetailsReply>('/my-account/getUserDetails', { profileId }, { awaitedBy });

export const updateAccountDetails = (profileId: string, changes: object) =>
  commercePost<UserDetailsReply>('/my-account/updateUserDetails', { ...changes, profileId });

export type MembershipRecord = {
  /** "N" while the customer hasn't confirmed the e-mail address. */
  emailVerified?: string;
  membership?: {
    termTypeVO?: { id: string; description: string };
    employee?: object;
    rewards?: Rewards;
    expirationDate?: string;
  };
};

/** Somebody without a membership gets the code 600, which is a number unlike all others. */
type MembershipReply = { response?: { code?: string | number; membership?: MembershipRecord } };

export const getMembershipService = (profileId: string) =>
  commercePost<MembershipReply>('/memberships/getMSS', { profileId });

/** Makes a store the customer's favourite. */
export const atgGwSetFavoriteStore = ({ storeId, atgUserId }: { storeId: string; atgUserId: string }) =>
  commercePost('/my-account/addStoreToProfile', { profileStore: storeId, profileId: atgUserId });
