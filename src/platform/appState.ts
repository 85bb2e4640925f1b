import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Whether the app is in front ("active"), covered for a moment ("inactive", iOS only) or in the background. */
export function useAppState() {
  const [state, setState] = useState(AppState.currentState);

  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (last !== 'active' && next === 'active') console.log('App has come to the foreground!');
      if (last === 'active' && next !== 'active') console.log('App has gone to the background!');
      last = next;
      setState(next);
    });
    return () => subscription.remove();
  }, []);

  return state;
}

const isInBackground = () => AppState.currentState === 'background';

/** Waits so long, or until the customer leaves the app: Android runs no timers then. */
export const pauseInFront = (ms: number) =>
  new Promise<void>((resolve) => {
    if (isInBackground()) return resolve();
    const end = () => {
      clearTimeout(clock);
      subscription.remove();
      resolve();
    };
    const clock = setTimeout(end, ms);
    const subscription = AppState.addEventListener('change', end);
  });

/** Settles at once, or when the customer comes back. */
export const untilInFront = () =>
  new Promise<void>((resolve) => {
    if (!isInBackground()) return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** Calls back whenever the app stops being in front. The phone may end it at any time after that. */
export function onLeave(callback: () => void) {
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') callback();
  });
}
