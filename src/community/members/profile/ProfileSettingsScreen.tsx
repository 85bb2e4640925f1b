import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { logoutUser } from '#/customer/session/signOut';
import { crashReporter } from '#/platform/crashReporter';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';
import { fetchProfileAction } from '../../members';
import { myYarnixProfileSelector } from '../../selectors';
import { ProfileSettings } from './ProfileSettings';

/** What a member can change of themselves. Whom the community doesn't know can only sign out. */
export function ProfileSettingsScreen() {
  const isCustomer = useCustomer(({ atgProfile }) => atgProfile !== undefined);
  const yarnixProfile = useSelector(myYarnixProfileSelector);
  const { isBusy, run } = useBusy();
  useEffect(() => {
    crashReporter.event('ProfileSettings_VIEWED');
    storeBackDoor.dispatch(fetchProfileAction());
  }, []);
  return (
    <ScreenContainer>
      <ScrollContainer>
        {isCustomer && yarnixProfile && (
          <>
            <HeaderBodyText header="Settings" />
            <ProfileSettings yarnixProfile={yarnixProfile} />
          </>
        )}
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

const styles = StyleSheet.create({ signOut: { marginVertical: theme.spacing(4) } });
