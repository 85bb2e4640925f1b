/** A phone's screen reader finds back to the page by itself. */
export const useFocusBack = () => {};
