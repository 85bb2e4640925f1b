/**
 * What is read or heard on a device can't be bought in the app: it moves from the cart to what is set aside, and this tells
 * how many items did.
 */
export const DigitalItemsNotice = () => null;
