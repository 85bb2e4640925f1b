import { isIos, tell } from '../phone';
import { SCREEN } from './layout';
import { allViews, placeOf } from './views';

export const KEYBOARD_HEIGHT = 336;

/** What the app has run with each movement of the keyboard, or of something else. */
type Follower = { eventNames: string[]; worklet: (move: object) => void };

let followers = new Set<Follower>();

/** By these `react-native-reanimated` hands that over to the phone, each time the app starts. */
export function follow() {
  followers = new Set();
  return {
    registerForEvents(this: Follower) {
      followers.add(this);
    },
    unregisterFromEvents(this: Follower) {
      followers.delete(this);
    },
  };
}

function move(eventName: string) {
  const place = { height: KEYBOARD_HEIGHT, progress: 1, duration: 0, target: -1 };
  for (const { eventNames, worklet } of followers) if (eventNames.includes(eventName)) worklet({ eventName, ...place });
}

/** It lies over the lower part of the app, which has as much room as before. */
export function showKeyboard() {
  const screenY = SCREEN.height - KEYBOARD_HEIGHT;
  const endCoordinates = { screenX: 0, screenY, width: SCREEN.width, height: KEYBOARD_HEIGHT };
  if (isIos) tell('keyboardWillShow', { endCoordinates });
  for (const eventName of ['onKeyboardMoveStart', 'onKeyboardMove', 'onKeyboardMoveEnd']) move(eventName);
  tell('keyboardDidShow', { endCoordinates });
}

/** Where a view stands on the screen. */
export async function positionOf(tag: number) {
  const view = allViews().find((one) => one.tag === tag);
  const { pageX: x, pageY: y, width, height } = (view && placeOf(view)) ?? { pageX: 0, pageY: 0, width: 0, height: 0 };
  return { x, y, width, height };
}
