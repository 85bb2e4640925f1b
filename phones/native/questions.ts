import { cover } from './foreground';
import { isIos, phone, type Subject } from './phone';

/** What the customer lets the app do so far, without asking them. */
export function answerTo(subject: Subject) {
  const status = phone.answers[subject] ?? 'undetermined';
  return {
    status,
    granted: status === 'granted',
    canAskAgain: status !== 'denied' || canAsk(subject),
    expires: 'never',
  };
}

/** iPhones ask once. Android asks whoever has said no once more. */
function canAsk(subject: Subject) {
  const answer = phone.answers[subject];
  return isIos ? !answer : answer !== 'granted' && phone.asked.filter((asked) => asked === subject).length < 2;
}

/** Shows the phone's own question, if it may still be asked. */
export async function ask(subject: Subject) {
  const isOpen = canAsk(subject);
  if (isOpen) phone.asked.push(subject);
  // Android covers the app even where it knows the answer.
  if (isOpen || !isIos) await cover();
  if (isOpen) phone.answers[subject] = phone.isAgreeable ? 'granted' : 'denied';
  return answerTo(subject);
}
