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

/** Calls back whenever the app stops being in front. The phone may end it at any time after that. */
export function onLeave(callback: () => void) {
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') callback();
  });
}

/** Calls back now, or when the app has come back from the background. Gives the way to stop waiting. */
export function unlessInBackground(callback: () => void) {
  if (AppState.currentState !== 'background') {
    callback();
    return () => {};
  }
  const subscription = AppState.addEventListener('change', () => {
    subscription.remove();
    callback();
  });
  return () => subscription.remove();
}
