/*
 * Lets the customer pick a pickup store for one product, in a modal sheet that sits at the bottom
 * of the screen. The picker reports a choice through setRopisStore, while the header's back press
 * and the host's own close request both end in onClose. A choice closes nothing here: that is up
 * to whoever holds isOpen.
 */
import { StyleSheet } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { StorePicker } from '#/stores/picker/StorePicker';
import type { StoreDetails } from '#/stores/storeDetails';
import { ModalHost } from '#/ui/overlays/ModalHost';
import { theme } from '#/ui/theme/theme';
import { RopisHeader } from './RopisHeader';

type RopisStoreLocatorProps = {
  isOpen: boolean;
  ean: string;
  onClose: () => void;
  setRopisStore: (store: StoreDetails) => void;
};

/** The stores to choose from. They have a sheet of their own over the reservation, which no pull on the map moves. */
export function RopisStoreLocator({ isOpen, ean, onClose, setRopisStore }: RopisStoreLocatorProps) {
  return (
    <ModalHost
      accessibilityLabel="Choose a store"
      contentStyle={styles.sheet}
      isVisible={isOpen}
      onRequestClose={onClose}
      style={styles.screen}
    >
      <RopisHeader onPressBack={onClose} />
      <StorePicker ean={ean} isForRopis onOpenStore={openStore} onSelect={setRopisStore} />
    </ModalHost>
  );
}

/**
 * Looking at a store's details doesn't choose it. It uses no props, so it lives outside the
 * component and stays the same function across renders.
 */
const openStore = ({ id, name }: StoreDetails) =>
  navigate(Routes.STORE_DETAILS, { [Params.STORE_ID]: id, [Params.STORE_NAME]: name });

const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end' },
  sheet: { height: '95%', borderRadius: 12, overflow: 'hidden', backgroundColor: theme.palette.white },
});
