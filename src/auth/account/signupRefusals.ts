import { useFormContext } from '#/core/holders/forms';

export const SIGNUP_FORM = 'signupForm';

/** The fields that a refusal is about, by its code. Any other code is about none of them. */
const fieldsOf: Record<string, string[]> = {
  QF683: ['firstName'],
  QF684: ['firstName'],
  QF685: ['lastName'],
  QF686: ['lastName'],
  QF519: ['email'],
  QF717: ['email'],
  QF150: ['email'],
  QF658: ['password', 'confirmPassword'],
  QF659: ['password', 'confirmPassword'],
  QF660: ['password', 'confirmPassword'],
  QF661: ['password', 'confirmPassword'],
  QF712: ['password', 'confirmPassword'],
  QF713: ['secretAnswer'],
  QF714: ['secretAnswer'],
};

/** The gateway's messages that speak of a web page. */
const rewordings: Record<string, string> = {
  'First Name is not in a valid format this page requires, please update.':
    'First Name includes invalid characters, please update field to continue.',
  'Last Name is not in a valid format this page requires, please update.':
    'Last Name includes invalid characters, please update field to continue.',
};

export const convertErrorMessage = (message: string) => rewordings[message] ?? message;

/** Shows why the gateway created no account: under the fields that it is about, or else at the button. */
export function showSignupRefusal({ code = '', message = '' }: { code?: string; message?: string }) {
  for (const field of fieldsOf[code] ?? ['message']) {
    useFormContext.getState().setformErrorMessagesAction(SIGNUP_FORM, field, convertErrorMessage(message));
  }
}
