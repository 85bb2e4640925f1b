import { setStringAsync } from 'expo-clipboard';

/** False when the phone, or the browser, doesn't let the app copy. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false);
