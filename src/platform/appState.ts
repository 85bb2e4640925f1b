import { useEffect, useRef, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Whether the app is in front ("active"), covered for a moment ("inactive", iOS only) or in the background. */
export function useAppState() {
  const state = useCurrentState();
  const last = useRef(state);
  useEffect(() => {
    if (last.current !== 'active' && state === 'active') console.log('App has come to the foreground!');
    if (last.current === 'active' && state !== 'active') console.log('App has gone to the background!');
    last.current = state;
  }, [state]);
  return state;
}

/** Whether the customer can see the app. */
export const useIsInSight = () => useCurrentState() !== 'background';

const useCurrentState = () => useSyncExternalStore(follow, () => AppState.currentState);

function follow(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

export const isInBackground = () => AppState.currentState === 'background';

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

let awayMs = 0;
let leftAt: number | undefined;
let isFollowing = false;

/** How long the customer has been out of sight since this was asked first. Whoever asks twice learns of the time between. */
export function timeAway() {
  if (!isFollowing) {
    isFollowing = true;
    followAbsences();
  }
  return awayMs + (leftAt === undefined ? 0 : Date.now() - leftAt);
}

function followAbsences() {
  if (isInBackground()) leftAt = Date.now();
  AppState.addEventListener('change', (state) => {
    if (state === 'background') leftAt ??= Date.now();
    if (state !== 'active' || leftAt === undefined) return;
    awayMs += Date.now() - leftAt;
    leftAt = undefined;
  });
}

/** Starts a watch that stands still while the customer is away. What it gives reads it, in milliseconds. */
export function startWatch() {
  const [start, awayBefore] = [Date.now(), timeAway()];
  return () => Date.now() - start - (timeAway() - awayBefore);
}

/** Calls back whenever the app stops being in front. The phone may end it at any time after that. */
export function onLeave(callback: () => void) {
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') callback();
  });
}
