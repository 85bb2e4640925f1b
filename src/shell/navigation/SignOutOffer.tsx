import { StyleSheet } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { logoutUser } from '#/customer/session/signOut';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { theme } from '#/ui/theme/theme';

/** For a customer who can't be signed in: it leads to where everybody can enter as a guest. */
export function SignOutOffer() {
  const isReturning = useCustomer((customer) => customer.isReturning);
  const { isBusy, run } = useBusy();
  if (!isReturning) return null;
  return (
    <Button center linkGreen onPress={() => run(logoutUser)} showSpinner={isBusy} style={styles.offer}>
      Sign out
    </Button>
  );
}

const styles = StyleSheet.create({ offer: { paddingVertical: theme.spacing(2) } });
