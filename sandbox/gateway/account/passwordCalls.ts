/*
 * Offers two ways back into an account: a mail, or the secret question. The second takes three
 * calls in order: forgotPassword gives the question, validateSecurityAnswer trades the right
 * answer for an encodedUserId, and confirmPassword takes that id along with the new password.
 */
import type { FastifyInstance } from 'fastify';
import type { NewPassword } from '../../customers/checks';
import { customerByEmail } from '../../customers/customers';
import { allowReset, resetPassword } from '../../customers/passwords';
import { putInOutbox } from '../../outbox';
import { done, refusal } from '../replies';

const UNKNOWN_EMAIL = refusal('QF891', 'We could not find an account with this email address.');
const WRONG_ANSWER = refusal(
  'QF892',
  'Your security question and answer combination does not match our records. Please try again.',
);

/** For people who can't sign in, so without a session. */
export function addPasswordCalls(gateway: FastifyInstance) {
  gateway.post<{ Body: { userEmail?: string } }>('/ecom/my-account/resetPasswordByEmail', ({ body }) => {
    const customer = customerByEmail(body.userEmail ?? '');
    if (!customer) return UNKNOWN_EMAIL;
    putInOutbox('mail', {
      to: customer.email,
      subject: 'Reset your password',
      text: 'Choose a new password on our site.',
    });
    return done();
  });

  gateway.post<{ Body: { userEmail?: string } }>('/ecom/my-account/forgotPassword', ({ body }) => {
    const customer = customerByEmail(body.userEmail ?? '');
    return customer ? done({ securityQuestion: customer.secretQuestion }) : UNKNOWN_EMAIL;
  });

  gateway.post<{ Body: { userEmail?: string; securityAnswer?: string } }>(
    '/ecom/my-account/validateSecurityAnswer',
    ({ body }) => {
      const customer = customerByEmail(body.userEmail ?? '');
      // Case and the outer spaces of the typed answer don't count, so " Rex " matches "rex". With
      // an unknown e-mail and no answer both sides are undefined and therefore equal, which is why
      // the next line asks for the customer too.
      const isRight = customer?.secretAnswer.toLowerCase() === body.securityAnswer?.trim().toLowerCase();
      // An unknown e-mail and a wrong answer get the same refusal here.
      return customer && isRight ? done({ encodedUserId: allowReset(customer) }) : WRONG_ANSWER;
    },
  );

  gateway.post<{ Body: NewPassword & { encodedUserId?: string } }>('/ecom/my-account/confirmPassword', ({ body }) => {
    const wrong = resetPassword(body.encodedUserId ?? '', body);
    return wrong ? refusal(wrong.code, wrong.message) : done();
  });
}
