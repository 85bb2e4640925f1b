import type { Awaiter } from '#/core/gateway/awaiter';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import type { ApiRequestOptions } from '#/core/http/apiResponse';
import { AccountEndpoints } from './accountEndpoints';
import type { AtgUserDetails } from './atgProfile';

type UserDetailsReply = CommerceReply<unknown, { userDetails: AtgUserDetails }>;

export const getAccountDetails = (profileId: string, awaitedBy?: Awaiter) =>
  commercePost<UserDetailsReply>(AccountEndpoints.GET_ACCOUNT_DETAILS_ENDPOINT, { profileId }, { awaitedBy });

export const updateAccountDetails = (profileId: string, changes: object, onReply?: ApiRequestOptions['onReply']) =>
  commercePost<UserDetailsReply>(
    AccountEndpoints.UPDATE_ACCOUNT_DETAILS_ENDPOINT,
    { ...changes, profileId },
    { onReply },
  );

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
  commercePost<MembershipReply>(AccountEndpoints.GET_MEMBERSHIP_SERVICE, { profileId }, { awaitedBy });

/** Makes a store the customer's favourite. */
export const atgGwSetFavoriteStore = ({ storeId, atgUserId }: { storeId: string; atgUserId: string }) =>
  commercePost('/my-account/addStoreToProfile', { profileStore: storeId, profileId: atgUserId });
