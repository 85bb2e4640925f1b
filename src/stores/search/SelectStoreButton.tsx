/*
 * Puts the store's name in the spoken label, since the visible text is the same beside every
 * store; the choice itself is left to onPress, and the caller also controls the disabled state and
 * spinner.
 */
import { StyleSheet } from 'react-native';
import type { StoreDetails } from '#/stores/storeDetails';
import { Button, type ButtonProps } from '#/ui/buttons/Button';

type SelectStoreButtonProps = Pick<ButtonProps, 'disabled' | 'onPress' | 'showSpinner' | 'testID'> & {
  store: StoreDetails;
};

/** Chooses the store beside which it stands. */
export const SelectStoreButton = ({ store, ...props }: SelectStoreButtonProps) => (
  <Button
    accessibilityLabel={`Select Store ${store.name}`}
    maxWidth
    size="small"
    style={styles.button}
    variant="contained"
    {...props}
  >
    Select Store
  </Button>
);

const styles = StyleSheet.create({ button: { height: 44 } });
