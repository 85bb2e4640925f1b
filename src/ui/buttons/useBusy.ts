import { useRef, useState } from 'react';

/**
 * Runs an operation for a button, which shows its spinner meanwhile. Until the operation has ended, well or by an error,
 * further presses do nothing. Buttons that share an operation give their names, and only the pressed one spins:
 *
 *     const { busyWith, run } = useBusy<'card' | 'giftCard'>();
 *     <Button onPress={() => run(payByCard, 'card')} showSpinner={busyWith === 'card'}>Card</Button>
 *     <Button onPress={() => run(payByGiftCard, 'giftCard')} showSpinner={busyWith === 'giftCard'}>Gift card</Button>
 */
export function useBusy<ButtonName extends string = string>() {
  const [running, setRunning] = useState<{ button?: ButtonName } | null>(null);
  // A second press may come before the first has been drawn.
  const isRunning = useRef(false);

  const end = () => {
    isRunning.current = false;
    setRunning(null);
  };

  /** Gives what the operation gives, and its error too; nothing for a press that came too early. */
  const run = async <Result>(operation: () => Promise<Result>, button?: ButtonName): Promise<Result | undefined> => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setRunning({ button });
    return settled(operation).finally(end);
  };

  return { isBusy: running !== null, busyWith: running?.button, run };
}

/** An error that the operation throws before its first wait is a rejection, too. */
const settled = async <Result>(operation: () => Promise<Result>) => operation();
