/*
 * Passes the current user's id and sign-in state to the crash reporter and the logger, fetches
 * their engagement id and has their account refreshed. Each job is an effect of its own, so it
 * runs again only when the values it depends on change.
 */
import { useEffect } from 'react';
import { Logger } from '#/core/log/logger';
import { useLongAbsences } from '#/core/longAbsences';
import { crashReporter } from '#/platform/crashReporter';
import { refreshAccount } from './account/accountRefresh';
import { useCustomer } from './customer';
import { getLocalyticsUserHash } from './profileBackend';

/** Loads what belongs to each new user, and tells those who have to know them. */
export function useArrivals() {
  const { pId, obtained, loggedIn } = useCustomer(({ user }) => user);
  const isAuthenticated = useCustomer((customer) => customer.isAuthenticated);
  const absences = useLongAbsences();
  const atgUserId = useCustomer(({ userLoginSession }) => userLoginSession?.atg.atgAccount.atgUserId);

  useEffect(() => {
    if (!pId) return;
    crashReporter.user(pId);
    fetchEngagementId(pId);
  }, [pId]);

  useEffect(() => {
    if (loggedIn) Logger.getInstance().belongTo(pId);
  }, [loggedIn, pId]);

  useEffect(() => {
    for (const [name, value] of Object.entries({ obtained, loggedIn })) crashReporter.attribute(name, value);
  }, [obtained, loggedIn]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has another account, and each grows old
  useEffect(() => {
    if (isAuthenticated) refreshAccount();
  }, [isAuthenticated, atgUserId, absences]);
}

async function fetchEngagementId(pId: string) {
  // A failed call and a reply without a hash both end as the empty string. The effect doesn't
  // await this, so a rejection would go unhandled.
  const lLLocalyticsHash = (await getLocalyticsUserHash(pId).catch(() => null)) ?? '';
  // The user may have changed during the call; the former one's hash must not be stored for the
  // next.
  if (useCustomer.getState().user.pId === pId) useCustomer.setState({ lLLocalyticsHash });
}
