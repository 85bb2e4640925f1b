/** A desk has no camera that a book could be held in front of: its number is typed. */
export const BarcodeCamera = null;
