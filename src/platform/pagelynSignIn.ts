/** What somebody signed in with to the e-reader's own app on the same phone. */
type PagelynSignIn = { currentEmail: string; currentPass: string };

/** Both apps would have to share a keychain. As long as they don't, there is nothing to take over. */
export const getPagelyn = async (): Promise<PagelynSignIn | null> => null;
