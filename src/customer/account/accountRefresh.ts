import { whileCustomerStays } from '#/core/customer';
import type { Awaiter } from '#/core/gateway/awaiter';
import { useApi } from '#/core/holders/api';
import { answerOf, loadInto } from '#/core/load';
import { logDanger } from '#/core/log/console';
import { customerId, membershipPlace, useCustomer } from '../customer';
import { AtgCookiesStore } from '../storage/cookieJar';
import { getAccountDetails, getMembershipService, type MembershipRecord } from './accountCalls';
import { type AtgProfile, type AtgUserDetails, normalizeAtgUserDetails } from './atgProfile';

/** Loads the signed-in customer's account and membership anew, for somebody who waits for them. Never fails. */
export const fetchAtgAccountDetails = () => refreshAccount('customer');

/** The same, without hurry unless it is said who waits for it. */
export async function refreshAccount(awaitedBy?: Awaiter) {
  await Promise.all([refreshMembership(awaitedBy), refreshProfile(awaitedBy)]);
}

export async function refreshMembership(awaitedBy?: Awaiter) {
  const profileId = customerId();
  if (profileId) await loadInto(membershipPlace, () => fetchMembership(profileId, awaitedBy), 'membership');
}

/** Brings the account up to date, which is there since the sign-in. Gives null when that fails. */
export async function refreshProfile(awaitedBy?: Awaiter): Promise<AtgProfile | null> {
  const profileId = customerId();
  if (!profileId) return null;
  const api = useApi.getState();
  api.fetching('account');
  const asked = answerOf(() => fetchProfile(profileId, awaitedBy));
  const profile = await whileCustomerStays(asked, () => null);
  if (customerId() !== profileId) return null;
  if (profile) keepProfile(profile);
  api[profile ? 'success' : 'failed']('account');
  return profile;
}

/** Takes over the account from the reply to a change of it. An incomplete record changes nothing. */
export function keepAccount(details?: AtgUserDetails) {
  try {
    if (details) keepProfile(normalizeAtgUserDetails(details));
  } catch (error) {
    logDanger(String(error));
  }
}

/** A record without an id is the customer's all the same. */
const keepProfile = (profile: AtgProfile) =>
  useCustomer.setState({ atgProfile: { ...profile, atgUserId: profile.atgUserId ?? customerId() } });

async function fetchProfile(profileId: string, awaitedBy?: Awaiter) {
  if (!(await isKnownToTheStore())) return null;
  const { ok, data } = await getAccountDetails(profileId, awaitedBy);
  const details = data?.response?.userDetails;
  return ok && details ? normalizeAtgUserDetails(details) : null;
}

const NO_MEMBERSHIP: MembershipRecord = { membership: { termTypeVO: { id: 'not-member', description: 'not-member' } } };

async function fetchMembership(profileId: string, awaitedBy?: Awaiter) {
  if (!(await isKnownToTheStore())) return null;
  const { ok, data } = await getMembershipService(profileId, awaitedBy);
  if (data?.response?.code === 600) return NO_MEMBERSHIP;
  const record = data?.response?.membership;
  return ok && record && tellsKind(record) ? record : null;
}

/** A record may lack what makes somebody a member. That makes nobody a non-member: only the code above does. */
const tellsKind = ({ membership }: MembershipRecord) =>
  membership?.termTypeVO?.id !== undefined || Boolean(membership?.employee?.status);

/** The cookies tell whether the web store sees a customer or a guest. */
async function isKnownToTheStore() {
  const cookies = (await AtgCookiesStore.get()) ?? '';
  return cookies.includes('USER_FIRST_NAME') && /atgusid|DYN_USER_ID/.test(cookies);
}
