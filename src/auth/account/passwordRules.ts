import { Constant } from '#/core/validation/constant';

/** How a password stands by one rule. */
export const ValidType = { NoCheck: 'NoCheck', HaveError: 'HaveError', Checked: 'Checked' } as const;
export type ValidType = (typeof ValidType)[keyof typeof ValidType];

/** How a password stands by each rule, under the names that the list of criteria takes. */
export type PasswordCriteria = Record<
  'charLengthError' | 'upperCaseError' | 'numberError' | 'usernameMatchError',
  ValidType
>;

const allCriteria = (state: ValidType): PasswordCriteria => ({
  charLengthError: state,
  upperCaseError: state,
  numberError: state,
  usernameMatchError: state,
});

export const uncheckedCriteria = allCriteria(ValidType.NoCheck);

/** The server's own limit. */
export const LONGEST_PASSWORD = 15;

export const passwordCheck = (password: string) => password.length >= 8 && password.length <= LONGEST_PASSWORD;
export const passwordCheckForAtleastOneUpperCase = (password: string) => /[A-Z]/.test(password);
export const passwordCheckForAtleastOneDigit = (password: string) => /[0-9]/.test(password);

type BrokenRule = { criterion: keyof PasswordCriteria; message: string };

/** The rules that a new password breaks, in the order in which customers are told of them. */
export function findBrokenRules(password: string, userName: string): BrokenRule[] {
  const rules: [isMet: boolean, criterion: keyof PasswordCriteria, message: string][] = [
    [passwordCheck(password), 'charLengthError', Constant.PasswordMustBetweenCharacters],
    [passwordCheckForAtleastOneUpperCase(password), 'upperCaseError', Constant.PasswordAtleastOneCapitalLetter],
    [passwordCheckForAtleastOneDigit(password), 'numberError', Constant.PasswordAtleastOneNumber],
    [password !== userName, 'usernameMatchError', Constant.PasswordCannotBeUserName],
  ];
  return rules.flatMap(([isMet, criterion, message]) => (isMet ? [] : [{ criterion, message }]));
}

/** A checked password: every rule is met but the broken ones. */
export const criteriaWithout = (brokenRules: BrokenRule[]): PasswordCriteria => ({
  ...allCriteria(ValidType.Checked),
  ...Object.fromEntries(brokenRules.map(({ criterion }) => [criterion, ValidType.HaveError])),
});

/** The part of an e-mail address that a changed password must not repeat. */
export const userNameOf = (email: string) => email.split('@')[0] ?? '';
