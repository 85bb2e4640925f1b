import { useState } from 'react';
import { useCustomer } from '#/customer/customer';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { ChannelChoice } from './ChannelChoice';
import { CodeEntry } from './CodeEntry';
import { type CodeChannel, isOneTimeCodeRight, sendOneTimeCode } from './oneTimeCode';

const MOST_TRIES = 3;

const INCORRECT = 'Incorrect code. Please try entering your one-time code again.';
const NO_ANSWER = 'We got no answer, so we could not check your code. Please have a new one sent.';

type TwoFactorModalProps = {
  open: boolean;
  /** Called when the customer closes the sheet without a code. */
  toggle: () => void;
  /** Called with true once a code has been accepted. */
  validate: (isValid: boolean) => void;
  /** The guarded action changes the e-mail address or the phone number. */
  fromEmailorPhone?: boolean;
};

/** Asks for a one-time code before a sensitive action. Mount it only while it is open: each opening starts afresh. */
export function TwoFactorModal({ open, toggle, validate, fromEmailorPhone = false }: TwoFactorModalProps) {
  const [channel, setChannel] = useState<CodeChannel | null>(null);
  const [isCodeSent, setIsCodeSent] = useState(false);
  const [failedTries, setFailedTries] = useState(0);
  const [isUnanswered, setIsUnanswered] = useState(false);
  const [isLimitReached, setIsLimitReached] = useState(false);

  const sendCode = async () => {
    if (!channel) return;
    setIsCodeSent(true);
    setIsUnanswered(false);
    setIsLimitReached(false);
    await sendOneTimeCode(channel);
  };

  const verify = async (code: string) => {
    const isRight = channel && code ? await isOneTimeCodeRight(channel, code) : false;
    setIsUnanswered(isRight === undefined);
    if (isRight === undefined) return false;
    if (isRight) {
      useCustomer.setState({ askForTfaDate: Date.now() });
      setFailedTries(0);
      validate(true);
      return true;
    }
    const isLastTry = failedTries + 1 >= MOST_TRIES;
    setFailedTries(isLastTry ? 0 : failedTries + 1);
    setIsLimitReached(isLastTry);
    setIsCodeSent(!isLastTry);
    return false;
  };

  const refusal = failedTries > 0 ? INCORRECT : undefined;

  return (
    <ModalControl header={<SheetTitle text="Two Step Verification" />} isFullWidth isOpen={open} onDismiss={toggle}>
      {isCodeSent ? (
        <CodeEntry onResend={sendCode} onVerify={verify} problem={isUnanswered ? NO_ANSWER : refusal} />
      ) : (
        <ChannelChoice
          chosen={channel}
          isLimitReached={isLimitReached}
          onChoose={setChannel}
          onSend={sendCode}
          withPhoneWarning={fromEmailorPhone}
        />
      )}
    </ModalControl>
  );
}
