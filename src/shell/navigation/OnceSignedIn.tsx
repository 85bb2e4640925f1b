import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { pause } from '#/core/pause';
import { useCustomer } from '#/customer/customer';
import { openMissingSession } from '#/customer/session/firstSession';
import { useKeptMember } from '#/membership/member';
import { Routes } from '#/navigation/routes';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useLoaded } from '#/ui/screens/useLoaded';
import { theme } from '#/ui/theme/theme';

/**
 * Shows what is the customer's own when they have been signed in again, which the start of the app doesn't wait for. A member's
 * card is there before: the phone has kept it.
 */
export function OnceSignedIn({ route, children }: PropsWithChildren<{ route: string }>) {
  const isReturning = useCustomer((customer) => customer.isReturning);
  const hasCard = useKeptMember(({ kept }) => kept?.qfMembership !== undefined);
  const isCardScreen = hasCard && route === Routes.MY_QF__MEMBERSHIP;
  return isReturning && !isCardScreen ? <SigningIn /> : children;
}

/** Nobody looks at outlines longer than that. A late answer still brings the page. */
const PATIENCE_MS = 10_000;

const openSessionInTime = () => Promise.race([openMissingSession(), pause(PATIENCE_MS).then(() => null)]);

function SigningIn() {
  const { data: session, retry } = useLoaded('session', openSessionInTime);
  return (
    <ScreenContainer>
      {session === null ? <LoadFailure onRetry={retry} title="Your account couldn't be loaded." /> : <Outlines />}
    </ScreenContainer>
  );
}

const Outlines = () => (
  <Placeholder style={styles.page}>
    <PlaceholderBlock height={28} width="40%" />
    <PlaceholderBlock height={112} radius={12} width="100%" />
    <PlaceholderBlock height={24} width="50%" />
    <PlaceholderBlock height={178} width="100%" />
  </Placeholder>
);

const styles = StyleSheet.create({ page: { gap: theme.spacing(3), padding: theme.spacing(2) } });
