/** On a phone, a page that another one covers keeps its layout. */
export const keepLayoutOfCoveredPages = () => {};
