/*
 * Holds the three password entries and decides when each is checked and marked as wrong. Typing
 * only stores text and opens the criteria list; leaving a field or submitting runs the checks,
 * which pass their verdicts through `judge` into the shown errors and `wrongFields`. The checks
 * read the entries of the latest render, so text stored in the same event isn't seen by them yet.
 */
import { useState } from 'react';
import { findBrokenRules, userNameOf } from '#/auth/account/passwordRules';
import { Constant } from '#/core/validation/constant';
import { clearPasswordErrors, findConfirmationError, type PasswordFieldId, showPasswordError } from './newPassword';

const nothingTyped = { currentPassword: '', password: '', confirmPassword: '' };

/** What a signed-in customer types to change their password, and how it stands by the rules. */
export function useUpdatePasswordForm(email: string) {
  const [entries, setEntries] = useState(nothingTyped);
  const [isChecked, setIsChecked] = useState(false);
  const [isCriteriaListOpen, setIsCriteriaListOpen] = useState(false);
  const [isConfirmationDue, setIsConfirmationDue] = useState(false);
  const [wrongFields, setWrongFields] = useState<Partial<Record<PasswordFieldId, boolean>>>({});
  const { currentPassword, password, confirmPassword } = entries;

  /** Shows the error, if there is one, and gives whether the field is in order. */
  const judge = (field: PasswordFieldId, error?: string | null) => {
    // An empty string counts as wrong too: it marks the field without giving a text. Null and
    // undefined mean that the field is in order.
    const isWrong = typeof error === 'string';
    if (isWrong) showPasswordError(field, error);
    // Several verdicts can fall in one event, so each builds on the one before; spreading the
    // rendered `wrongFields` would lose the earlier ones.
    setWrongFields((others) => ({ ...others, [field]: isWrong }));
    return !isWrong;
  };

  const checkCurrentPassword = () =>
    judge('currentPassword', currentPassword ? null : Constant.CurrentPasswordRequiredErrorMessage);

  const checkPassword = () => {
    const brokenRules = findBrokenRules(password, userNameOf(email));
    setIsChecked(true);
    setIsCriteriaListOpen(brokenRules.length > 0);
    // The red border has to do until the customer leaves that field.
    judge('confirmPassword', isConfirmationDue && findConfirmationError(password, confirmPassword) ? '' : null);
    return judge('password', brokenRules.at(-1)?.message);
  };

  const checkConfirmation = () => {
    setIsConfirmationDue(true);
    return judge('confirmPassword', findConfirmationError(password, confirmPassword));
  };

  return {
    entries,
    isChecked,
    isCriteriaListOpen,
    hasErrors: Object.values(wrongFields).includes(true),

    enter(field: PasswordFieldId, text: string) {
      setEntries((others) => ({ ...others, [field]: text }));
      if (field !== 'password') return;
      setIsChecked(true);
      setIsCriteriaListOpen(true);
    },
    beginEditing(field: PasswordFieldId) {
      if (field === 'password') setIsCriteriaListOpen(true);
      if (field === 'confirmPassword') setIsConfirmationDue(true);
    },
    endEditing(field: PasswordFieldId) {
      checkCurrentPassword();
      if (field !== 'currentPassword') checkPassword();
      // Has to follow `checkPassword`, which judges the same field with an empty text or none; the
      // later verdict, with its message, is the one that stays.
      if (field === 'confirmPassword') checkConfirmation();
    },
    /** Checks the whole form, so that every error shows. */
    isInOrder() {
      clearPasswordErrors();
      // The array runs all three checks before looking at the results. Joined with `&&`, they
      // would stop at the first wrong field.
      return ![checkCurrentPassword(), checkPassword(), checkConfirmation()].includes(false);
    },
  };
}
