import { useEffect, useEffectEvent } from 'react';
import { useAppState } from '#/platform/appState';
import { type ApplicationState, askForState, type Decision } from './applicationState';

const INTERVAL_MS = 60_000;

/** As long as the services keep the app shut, asks them at each return and every minute, and decides anew once they let it run. */
export function useReopening(state: ApplicationState | null, decision: Decision, decideAnew: () => void) {
  const isShut = state !== null && state !== 'good' && state !== 'untrustedDevice';
  const isInFront = useAppState() === 'active';
  const open = useEffectEvent(decideAnew);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new decision may shut the app again
  useEffect(() => {
    if (!isShut || !isInFront) return;
    let isWanted = true;
    const look = async () => {
      const isChanged = (await askForState()) !== state;
      if (!isChanged || !isWanted) return;
      isWanted = false;
      open();
    };
    look();
    const timer = setInterval(look, INTERVAL_MS);
    return () => {
      isWanted = false;
      clearInterval(timer);
    };
  }, [isShut, isInFront, state, decision]);
}
