/** A browser has no role of its own for a picture that can be pressed. */
export const imageButton = 'button';
