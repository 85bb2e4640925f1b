/** What each e-reader can do, by its EAN, as HTML. */
export const deviceSpecifications: Record<string, string> = {};
