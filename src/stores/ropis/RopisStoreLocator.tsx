import { StyleSheet } from 'react-native';
import { StorePicker } from '#/stores/picker/StorePicker';
import type { StoreDetails } from '#/stores/storeDetails';
import { ModalHost } from '#/ui/overlays/ModalHost';
import { theme } from '#/ui/theme/theme';
import { RopisHeader } from './RopisHeader';

type RopisStoreLocatorProps = {
  isOpen: boolean;
  ean: string;
  onClose: () => void;
  onOpenStore: (store: StoreDetails) => void;
  setRopisStore: (store: StoreDetails) => void;
};

/** The stores to choose from. They have a sheet of their own over the reservation, which no pull on the map moves. */
export const RopisStoreLocator = ({ isOpen, ean, onClose, onOpenStore, setRopisStore }: RopisStoreLocatorProps) => (
  <ModalHost
    accessibilityLabel="Choose a store"
    contentStyle={styles.sheet}
    isVisible={isOpen}
    onRequestClose={onClose}
    style={styles.screen}
  >
    <RopisHeader onPressBack={onClose} />
    <StorePicker ean={ean} isForRopis onOpenStore={onOpenStore} onSelect={setRopisStore} />
  </ModalHost>
);

const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end' },
  sheet: { height: '95%', borderRadius: 12, overflow: 'hidden', backgroundColor: theme.palette.white },
});
