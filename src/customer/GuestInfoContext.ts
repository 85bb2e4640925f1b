import { createHolder } from '#/core/holders/createHolder';
import type { PlainRoute } from '#/navigation/routes';

/** The screen where a guest was asked to sign in, or the drawer that stays open beneath the sign-in. */
export type PreviousScreen = PlainRoute | 'Add_To_Wishlist_Drawer';

/** What the app knows about somebody who hasn't signed in. */
type GuestInfo = {
  /** In lower case. */
  email: string;
  /** Raised with every new address, until checkout has used it. */
  emailNeedsUpdate: boolean;
  /** The two steps of a password recovery: the question, and what the right answer to it gives. */
  securityQuestion: string;
  encodedUserId: string;
  /** Where to go after a sign-in that began in a feature. */
  previousScreen?: PreviousScreen;
};

type GuestInfoContextValue = {
  guestEmail: GuestInfo;
  setGuestEmailObj(email: string): void;
  setGuestEmailUpdate(emailNeedsUpdate: boolean): void;
  updateSecurityQuestion(securityQuestion: string): void;
  updateEncodedUserId(encodedUserId: string): void;
  setPreviousScreen(previousScreen?: PreviousScreen): void;
  /** Forgets who it was; where to go after signing in stays. */
  forgetGuest(): void;
};

const nobody = { email: '', emailNeedsUpdate: false, securityQuestion: '', encodedUserId: '' };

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
      guestEmail: nobody,
      setGuestEmailObj: (email) => change({ email: email.toLowerCase(), emailNeedsUpdate: true }),
      setGuestEmailUpdate: (emailNeedsUpdate) => change({ emailNeedsUpdate }),
      updateSecurityQuestion: (securityQuestion) => change({ securityQuestion }),
      updateEncodedUserId: (encodedUserId) => change({ encodedUserId }),
      setPreviousScreen: (previousScreen) => change({ previousScreen }),
      forgetGuest: () => change(nobody),
    };
  },
);
