import { Linking } from 'react-native';

/** Opens addresses outside the app and hears of those that open the app. */
export const links = {
  canOpen: (address: string): Promise<boolean> => Linking.canOpenURL(address),
  open: (address: string): Promise<boolean> => Linking.openURL(address),
  /** The phone's page of settings for this app. */
  openSettings: (): Promise<void> => Linking.openSettings(),
  /** The address that started the app, if one did. */
  initialAddress: (): Promise<string | null> => Linking.getInitialURL(),
  /** Calls back with each address that opens the running app; gives the way to stop listening. */
  onAddress(listener: (address: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
