import { useState } from 'react';
import { nodeConfig } from '#/core/config/remoteConfig';
import { whileCustomerStays } from '#/core/customer';
import { useCustomer } from '#/customer/customer';
import { checkTfaFlag, shouldAskForTfa } from '#/customer/session/twoStepCheck';
import { showAlert } from '#/platform/alerts';
import { scoreVisitor } from '#/platform/botCheck';
import { useIsThere } from '#/ui/overlays/useIsThere';
import { TwoFactorModal } from './TwoFactorModal';

type Strictness = {
  /** Whoever has entered a one-time code lately passes, however they score. */
  trustsRecentCode?: boolean;
  /** So much is at stake that a good score alone isn't enough. */
  alwaysWantsCode?: boolean;
  /** The account itself is about to change: who enters a code may do that, however they score, and nobody else. */
  goesByCodeAlone?: boolean;
  /** The sheet warns of what a new phone number takes along. */
  changesPhoneNumber?: boolean;
};

/**
 * Lets nobody through who may be a robot or a thief. `verify` tells whether the guarded action may run, after a one-time
 * code where one is needed; the `sheet` that asks for it stands on the screen, or among the children of the sheet below.
 * Should that one be closed already, `isOpen` says so.
 */
export function useVerification(isOpen?: boolean) {
  const [waiting, setWaiting] = useState<{ end: (isVerified: boolean) => void; strictness?: Strictness } | null>(null);
  const isThere = useIsThere(isOpen);

  const verify = async (strictness?: Strictness) => {
    const verdict = await whileCustomerStays<Verdict>(judgeVisitor(strictness), () => 'stopped');
    if (verdict !== 'needsCode') return verdict === 'passed';
    if (!isThere()) {
      showAlert('This needs a one-time code, so nothing has been done yet. Please try again.');
      return false;
    }
    return new Promise<boolean>((end) => setWaiting({ end, strictness }));
  };

  const end = (isVerified: boolean) => {
    // A code that is accepted late leaves the next sheet alone.
    setWaiting((latest) => (latest === waiting ? null : latest));
    waiting?.end(isVerified);
  };

  const sheet = waiting && (
    <TwoFactorModal
      fromEmailorPhone={waiting.strictness?.changesPhoneNumber}
      open
      toggle={() => end(false)}
      validate={end}
    />
  );
  return { verify, sheet };
}

type Verdict = 'passed' | 'needsCode' | 'stopped';

async function judgeVisitor({ trustsRecentCode, alwaysWantsCode, goesByCodeAlone }: Strictness = {}): Promise<Verdict> {
  if (goesByCodeAlone) return (await checkTfaFlag(false)) && shouldAskForTfa() ? 'needsCode' : 'passed';
  if (!(await checkTfaFlag(true))) return 'passed';
  const score = await scoreVisitor();
  if (score === null) return 'stopped';

  const isCodeDue = shouldAskForTfa();
  if (trustsRecentCode && !isCodeDue) return 'passed';
  const { recaptchaScore = 0, blockLowRecaptureScore } = nodeConfig();
  const isLow = score <= recaptchaScore;
  const needsCode = isCodeDue && (isLow || alwaysWantsCode);
  if ((isLow && blockLowRecaptureScore) || (needsCode && !canGetCode())) {
    showAlert('A verification error occurred. Please try again later.');
    return 'stopped';
  }
  return needsCode ? 'needsCode' : 'passed';
}

/** A guest of whom nothing is known can't be sent a code. */
function canGetCode() {
  const { atgProfile, guestEmail } = useCustomer.getState();
  return Boolean(atgProfile || guestEmail);
}
