import type { Awaiter } from '#/core/gateway/awaiter';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import type { AtgUserDetails } from './atgProfile';

type UserDetailsReply = CommerceReply<unknown, { userDetails: AtgUserDetails }>;

export const getAccountDetails = (profileId: string, awaitedBy?: Awaiter) =>
  commercePost<UserDetailsReply>('/my-account/getUserDetails', { profileId }, { awaitedBy });

export const updateAccountDetails = (profileId: string, changes: object) =>
  commercePost<UserDetailsReply>('/my-account/updateUserDetails', { ...changes, profileId });

/** What the shop knows of a customer who works there; an active one has the status "A". */
export type EmployeeDetails = { status?: string; employeeCardNumber?: string; employeeDiscountId?: string };

/** Reward dollars and stamps; the service sends them as texts or as numbers. */
export type Rewards = { rewardsDollarsAvailable?: string | number; stamps?: string | number };

export type MembershipRecord = {
  /** "N" while the customer hasn't confirmed the e-mail address. */
  emailVerified?: string;
  membership?: {
    termTypeVO?: { id: string; description: string };
    employee?: EmployeeDetails;
    rewards?: Rewards;
    expirationDate?: string;
  };
};

/** Somebody without a membership gets the code 600, which is a number unlike all others. */
type MembershipReply = { response?: { code?: string | number; membership?: MembershipRecord } };

export const getMembershipService = (profileId: string, awaitedBy?: Awaiter) =>
  commercePost<MembershipReply>('/memberships/getMSS', { profileId }, { awaitedBy });

/** Makes a store the customer's favourite. */
export const atgGwSetFavoriteStore = ({ storeId, atgUserId }: { storeId: string; atgUserId: string }) =>
  commercePost('/my-account/addStoreToProfile', { profileStore: storeId, profileId: atgUserId });
