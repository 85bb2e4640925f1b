import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isIPhoneX } from '#/ui/theme/metrics';

/** How much an overlay keeps free at the bottom of the screen for the phone's own bar. */
export function useBottomRoom() {
  const insets = useContext(SafeAreaInsetsContext);
  // Phones younger than the list of notched ones tell it themselves.
  return isIPhoneX() ? 30 : (insets?.bottom ?? 0);
}
