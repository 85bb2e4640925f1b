/** Under these ids the form store holds what is wrong with a typed security code. */
export const CVV_FORM = 'CVV_CONFIRM';
export const CVV_FIELD = 'cvv_field';
