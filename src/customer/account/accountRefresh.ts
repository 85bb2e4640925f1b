import { useApi } from '#/core/holders/api';
import { logDanger } from '#/core/log/console';
import { RequestStatus } from '#/core/store/requestStatus';
import { getAccountDetails, getMembershipService } from '#/customer/account/accountCalls';
import { normalizeAtgUserDetails } from '#/customer/account/atgProfile';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';
import { useMembershipContext } from '#/membership/MembershipContext';
import { useCustomer } from '../customer';

const NOT_A_MEMBER = { id: 'not-member', description: 'not-member' };

export const signedInUserId = () => useCustomer.getState().userLoginSession?.atg.atgAccount.atgUserId;

/** Loads the signed-in customer's account and membership anew. Never fails. */
export async function fetchAtgAccountDetails() {
  const userId = signedInUserId();
  if (!useCustomer.getState().isAuthenticated || !userId) return;
  if (await isKnownToTheStore()) {
    await refreshAccount(userId);
    await refreshMembership(userId);
  }
  if (signedInUserId() === userId && useMembershipContext.getState().membershipDetailsLoaded === false) {
    useMembershipContext.getState().setMembershipDetailsLoaded(true);
  }
}

/** The cookies tell whether the web store sees a customer or a guest. */
async function isKnownToTheStore() {
  const cookies = (await AtgCookiesStore.get()) ?? '';
  const isCustomer = cookies.includes('USER_FIRST_NAME') && /atgusid|DYN_USER_ID/.test(cookies);
  return isCustomer && useApi.getState().apiState.account.requestStatus !== RequestStatus.FETCHING;
}

async function refreshAccount(userId: string) {
  const api = useApi.getState();
  api.fetching('account');
  try {
    const { ok, data } = await getAccountDetails(userId);
    // The customer may have signed out meanwhile, and somebody else may have signed in.
    if (signedInUserId() !== userId) return;
    if (!ok || !data?.response?.userDetails) return api.failed('account', 'Error getting account details');
    const atgProfile = normalizeAtgUserDetails(data.response.userDetails);
    useCustomer.setState({ atgProfile });
    api.success('account');
  } catch (error) {
    logDanger(String(error));
    if (signedInUserId() === userId) api.failed('account', String(error));
  }
}

async function refreshMembership(userId: string) {
  const api = useApi.getState();
  api.fetching('membership');
  try {
    const { ok, data } = await getMembershipService(userId);
    if (signedInUserId() !== userId) return;
    const holder = useMembershipContext.getState();
    const record = data?.response?.membership;
    if (ok && record) {
      holder.updateMembershipType(record.membership?.termTypeVO);
      holder.updateEmployeeDetails(record.membership?.employee);
      holder.updateRewards(record.membership?.rewards);
      holder.updateIsVerified(record.emailVerified);
      holder.updateExpirationDate(record.membership?.expirationDate);
      holder.updateIsMembershipInfoError(false);
      api.success('membership');
    } else if (data?.response?.code === 600) {
      holder.updateMembershipType(NOT_A_MEMBER);
      holder.updateIsMembershipInfoError(false);
      api.success('membership');
    } else {
      // What was read before still holds. Without it, nobody shall be taken for a customer without a membership.
      if (!holder.rawMembershipType) holder.updateIsMembershipInfoError(true);
      api.failed('membership', 'Error getting user details');
    }
  } catch (error) {
    logDanger(String(error));
    // A refused session ends the customer's visit: the next one has nothing to do with it.
    if (signedInUserId() !== userId) return;
    useMembershipContext.getState().updateIsMembershipInfoError(true);
    api.failed('membership', String(error));
  }
}
