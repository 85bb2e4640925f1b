import { useRef, useState } from 'react';

/**
 * Runs an operation for a button, which shows its spinner meanwhile. Until the operation has ended, well or by an error,
 * further presses do nothing. Buttons that share an operation give their names, and only the pressed one spins:
 *
 *     const { busyWith, run } = useBusy<'card' | 'giftCard'>();
 *     <Button onPress={() => run(payByCard, 'card')} showSpinner={busyWith === 'card'}>Card</Button>
 *     <Button onPress={() => run(payByGiftCard, 'giftCard')} showSpinner={busyWith === 'giftCard'}>Gift card</Button>
 *
 * In a sheet that stays mounted, `opening` tells one opening from the next, in which the button is free again.
 */
export function useBusy<ButtonName extends string = string>(opening?: unknown) {
  const [running, setRunning] = useState<{ opening: unknown; button?: ButtonName } | null>(null);
  // A second press may come before the first has been drawn.
  const latest = useRef(running);
  const isBusy = running !== null && running.opening === opening;

  /** Gives what the operation gives, and its error too; nothing for a press that came too early. */
  const run = async <Result>(operation: () => Promise<Result>, button?: ButtonName): Promise<Result | undefined> => {
    if (latest.current && latest.current.opening === opening) return undefined;
    const own = { opening, button };
    const show = (now: typeof running) => {
      latest.current = now;
      setRunning(now);
    };
    show(own);
    return settled(operation).finally(() => latest.current === own && show(null));
  };

  return { isBusy, busyWith: isBusy ? running.button : undefined, run };
}

/** An error that the operation throws before its first wait is a rejection, too. */
const settled = async <Result>(operation: () => Promise<Result>) => operation();
