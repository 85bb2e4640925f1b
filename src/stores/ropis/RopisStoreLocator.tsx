import { StyleSheet } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { StorePicker } from '#/stores/picker/StorePicker';
import type { StoreDetails } from '#/stores/storeDetails';
import { ModalHost } from '#/ui/overlays/ModalHost';
import { useLeaveSheets } from '#/ui/overlays/sheetsAround';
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
  const leaveSheets = useLeaveSheets();
  const openStore = ({ id, name }: StoreDetails) =>
    leaveSheets(() => navigate(Routes.STORE_DETAILS, { [Params.STORE_ID]: id, [Params.STORE_NAME]: name }));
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

const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end' },
  sheet: { height: '95%', borderRadius: 12, overflow: 'hidden', backgroundColor: theme.palette.white },
});
