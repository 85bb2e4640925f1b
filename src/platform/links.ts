import { requireOptionalNativeModule } from 'expo';
import { Linking } from 'react-native';
import { phoneSystem } from './os';

type AppLinks = {
  open(address: string): Promise<boolean>;
  /** Only on Android. */
  openInBrowser(address: string): Promise<boolean>;
};
const appLinks = () => requireOptionalNativeModule<AppLinks>('AppLinks');

/** Phones keep from an app which others are installed; for these there is practically always one. */
const ANSWERED_EVERYWHERE = /^(https?|mailto|tel|sms):/i;

/** By which address the app has been started last. */
let startedBy: string | null = null;

/** Addresses that other apps open, and those that open this one. Raises when the phone can't do what it is asked. */
export const links = {
  /** Says no for an app's own scheme that the build doesn't name: open such an address without asking. */
  canOpen: async (address: string) => ANSWERED_EVERYWHERE.test(address) || Linking.canOpenURL(address),

  async open(address: string) {
    await Linking.openURL(address);
    return true;
  },

  /**
   * Opens an address of another app: one of that app's own scheme, or a web address that the app claims. A browser, which
   * takes every web address, doesn't count. Without the app it says no, or raises.
   */
  async openInApp(address: string) {
    if (!/^https?:/i.test(address)) return links.open(address);
    return (await appLinks()?.open(address)) ?? false;
  },

  /**
   * Opens a web address in a browser, and never in this app, which claims some of them: an iPhone gives no app its own links,
   * but Android does. Says no on a phone without a browser.
   */
  openInBrowser: async (address: string) =>
    phoneSystem === 'android' ? ((await appLinks()?.openInBrowser(address)) ?? false) : links.open(address),

  /** The phone's own page of settings for this app. */
  openSettings: () => Linking.openSettings(),

  /**
   * The address that started the app, if one did. It is given once: while the code runs on, phones still name it when they
   * start the screens anew.
   */
  async initialAddress() {
    const address = (await Linking.getInitialURL()) ?? null;
    const isKnown = address === startedBy;
    startedBy = address;
    return isKnown ? null : address;
  },

  /** Calls back with every address that is opened in the running app. Gives the way to stop it. */
  onAddress(listener: (address: string) => void) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
