import { createHolder } from '#/core/holders/createHolder';

/** What the app knows about somebody who hasn't signed in. */
type GuestInfo = {
  /** In lower case. */
  email: string;
  /** Raised with every new address, until checkout has used it. */
  emailNeedsUpdate: boolean;
  /** The two steps of a password recovery: the question, and what the right answer to it gives. */
  securityQuestion: string;
  encodedUserId: string;
  /** Where to go after a sign-in that began in a feature: a route, or "Add_To_Wishlist_Drawer". */
  previousScreen?: string;
};

export type GuestInfoContextValue = {
  guestEmail: GuestInfo;
  setGuestEmailObj(email: string): void;
  setGuestEmailUpdate(emailNeedsUpdate: boolean): void;
  updateSecurityQuestion(securityQuestion: string): void;
  updateEncodedUserId(encodedUserId: string): void;
  setPreviousScreen(previousScreen?: string): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    guestInfo: GuestInfoContextValue;
  }
}

export const { Provider: GuestInfoContextProvider, useHolder: useGuestInfoContext } = createHolder(
  'guestInfo',
  (set) => {
    const change = (changed: Partial<GuestInfo>) =>
      set(({ guestEmail }) => ({ guestEmail: { ...guestEmail, ...changed } }));

    return {
      guestEmail: { email: '', emailNeedsUpdate: false, securityQuestion: '', encodedUserId: '', previousScreen: '' },
      setGuestEmailObj: (email) => change({ email: email.toLowerCase(), emailNeedsUpdate: true }),
      setGuestEmailUpdate: (emailNeedsUpdate) => change({ emailNeedsUpdate }),
      updateSecurityQuestion: (securityQuestion) => change({ securityQuestion }),
      updateEncodedUserId: (encodedUserId) => change({ encodedUserId }),
      setPreviousScreen: (previousScreen) => change({ previousScreen }),
    };
  },
);
