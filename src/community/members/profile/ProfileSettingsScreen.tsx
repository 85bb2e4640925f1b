/*
 * Frames the settings and offers signing out whatever else happens. On opening it asks the
 * community about the customer, and the answer reaches the page by way of the store, from which
 * the profile is selected. The settings need both an account profile and a community profile;
 * until then a loading indicator stands in their place. The sign-out button lies outside these
 * conditions, so it is there during loading and after a failure too.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { logoutUser } from '#/customer/session/signOut';
import { crashReporter } from '#/platform/crashReporter';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { useLoaded } from '#/ui/screens/useLoaded';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';
import { myYarnixProfileSelector } from '../../me/selectors';
import { fetchProfileAction } from '../members';
import { ProfileSettings } from './ProfileSettings';

/** What a member can change of themselves. Whom the community doesn't know can only sign out. */
export function ProfileSettingsScreen() {
  const isCustomer = useCustomer(({ atgProfile }) => atgProfile !== undefined);
  const yarnixProfile = useSelector(myYarnixProfileSelector);
  // Three states matter here: undefined while the question is open, null when it failed, true when
  // it was answered. An answer without a profile leaves neither spinner nor failure, just the
  // button.
  const { data: isAnswered, retry } = useLoaded('', hasAnsweredAboutMe);
  const { isBusy, run } = useBusy();
  // The empty dependency list reports one view per mount, not one per render.
  useEffect(() => crashReporter.event('ProfileSettings_VIEWED'), []);
  return (
    <ScreenContainer>
      <ScrollContainer>
        {isCustomer && yarnixProfile ? (
          <>
            <HeaderBodyText header="Settings" />
            <ProfileSettings yarnixProfile={yarnixProfile} />
          </>
        ) : (
          <LoadingIndicator isLoading={isAnswered === undefined} />
        )}
        {isAnswered === null && <LoadFailure isSection onRetry={retry} title="Your profile couldn't be loaded." />}
        <Button
          center
          large
          onPress={() => run(logoutUser)}
          showSpinner={isBusy}
          style={styles.signOut}
          variant="contained"
        >
          Sign Out
        </Button>
      </ScrollContainer>
    </ScreenContainer>
  );
}

/**
 * Gives true for any result but 'failed', and null for that one, since false || null is null. A
 * closed community thus counts as an answer and offers no retry.
 */
const hasAnsweredAboutMe = async () => (await storeBackDoor.dispatch(fetchProfileAction())) !== 'failed' || null;

const styles = StyleSheet.create({ signOut: { marginVertical: theme.spacing(4) } });
