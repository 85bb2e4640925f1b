const PAGE = /^https?:/i;
// The backends' texts hold links too: one that would run as a script in this page must not open.
const OPENABLE = /^(https?|mailto|tel|sms):/i;

export const links = {
  canOpen: async (address: string) => OPENABLE.test(address),

  async open(address: string) {
    if (!OPENABLE.test(address)) throw new Error('A browser does not open this kind of address');
    if (PAGE.test(address)) window.open(address, '_blank', 'noopener');
    else window.location.assign(address);
    return true;
  },

  /** A page reaches no apps. */
  openInApp: async (_address: string) => false,

  openInBrowser: (address: string) => links.open(address),

  /** A browser's settings aren't open to a page. */
  async openSettings() {},

  initialAddress: async (): Promise<string | null> => window.location.href,

  /** A browser opens each address in a page of its own; `applink` events stand for the phone's. */
  onAddress(listener: (address: string) => void) {
    const hear = (event: Event) => listener((event as CustomEvent<string>).detail);
    window.addEventListener('applink', hear);
    return () => window.removeEventListener('applink', hear);
  },
};
