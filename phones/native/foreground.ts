import { later, soon } from './engine';
import { loseConnections } from './internet';
import { isIos, phone, tell } from './phone';
import { drawAgain } from './screen/views';
import { hurryTimers, resumeTimers } from './timers';

/** Moves the app on the phone, and tells it so. */
export function move(place: typeof phone.place) {
  if (phone.place === place) return;
  phone.place = place;
  tell('appStateDidChange', { app_state: place });
  if (place !== 'active') return;
  resumeTimers();
  drawAgain();
}

/** For the home screen, or another app. */
export function leave() {
  if (isIos) move('inactive');
  move('background');
}

/** Customers are quick here. */
const LOOK_MS = 200;

/** Covers the app with something of the phone's own until the customer has seen to it. */
export async function cover() {
  move(isIos ? 'inactive' : 'background');
  await later(LOOK_MS);
  // An iPhone's app hears first what they have done, Android's is in front by then.
  if (isIos) soon(() => move('active'));
  else move('active');
}

/** Lets time go on, for the phone and for the services. An iPhone has put the app to sleep by then, and its connections are lost. */
export function letTimePass(ms: number) {
  outside.clock.aheadMs += ms;
  hurryTimers(ms);
  loseConnections();
}
