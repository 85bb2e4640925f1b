/** The password was reset too often. */
export const ExceedResetPasswordErrorCode = 'QF1066';
/** The new password equals an earlier one. */
export const PreviousPasswordErrorCode = 'QF895';

/** Compares two values as texts, in a time that tells nothing of where they differ. */
export function areStringsEqual(a: unknown, b: unknown) {
  const [left, right] = [String(a), String(b)];
  if (!left || !right) return left === right;
  let difference = left.length ^ right.length;
  for (let index = 0; index < Math.max(left.length, right.length); index++) {
    difference |= left.charCodeAt(index % left.length) ^ right.charCodeAt(index % right.length);
  }
  return difference === 0;
}
