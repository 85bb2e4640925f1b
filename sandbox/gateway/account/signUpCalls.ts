/*
 * Creates an account from a single form. The form is checked first; then the customer is stored
 * and a welcome mail is put in the outbox. A refusal ends the call before either happens.
 */
import type { FastifyInstance } from 'fastify';
import {
  emailRefusal,
  type Names,
  type NewEmail,
  type NewPassword,
  nameRefusal,
  passwordRefusal,
  secretAnswerRefusal,
} from '../../customers/checks';
import { addCustomer } from '../../customers/customers';
import { rewardsMembership } from '../../customers/memberships';
import { newCustomer } from '../../customers/newCustomer';
import { putInOutbox } from '../../outbox';
import { done, refusal } from '../replies';

type SignUp = Names &
  NewEmail &
  NewPassword & {
    /** The question itself. */
    secretQuestionId?: string;
    secretAnswer?: string;
    marketingEmail?: boolean;
    /**
     * True starts the account with a rewards membership; otherwise it has none.
     */
    joinReward?: boolean;
  };

/** For people who have no account yet, so without a session. */
export function addSignUpCalls(gateway: FastifyInstance) {
  gateway.post<{ Body: SignUp }>('/ecom/my-account/createUser', ({ body }) => {
    const { firstName = '', lastName = '', email = '', password = '', secretAnswer = '' } = body;
    // The checks run in this order and stop at the first refusal, so a form with a bad name and a
    // bad password hears only about the name. The password check gets the e-mail as well.
    const wrong =
      nameRefusal(body) ?? emailRefusal(body) ?? passwordRefusal(body, email) ?? secretAnswerRefusal(secretAnswer);
    if (wrong) return refusal(wrong.code, wrong.message);
    addCustomer(
      newCustomer({
        firstName,
        lastName,
        email,
        password,
        secretAnswer,
        secretQuestion: body.secretQuestionId ?? '',
        wantsMarketing: body.marketingEmail ?? false,
        membership: body.joinReward ? rewardsMembership() : null,
      }),
    );
    putInOutbox('mail', { to: email, subject: 'Welcome to Quillfield', text: 'Please confirm your enrollment.' });
    return done();
  });
}
