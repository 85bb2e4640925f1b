/** The role of a picture that can be pressed. */
export const imageButton = 'imagebutton';
