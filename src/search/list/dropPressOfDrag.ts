/** On a phone, what is dragged isn't pressed. */
export const dropPressOfDrag = () => {};
