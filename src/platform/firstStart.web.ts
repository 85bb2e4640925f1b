/** A browser forgets everything of a site at once. */
export const isFirstStart = () => false;
