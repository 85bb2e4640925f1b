import { loseConnections } from './internet';
import { phone, tell } from './phone';
import { hurryTimers, resumeTimers } from './timers';

/** Moves the app on the phone, and tells it so. */
export function move(place: typeof phone.place) {
  if (phone.place === place) return;
  phone.place = place;
  tell('appStateDidChange', { app_state: place });
  if (place === 'active') resumeTimers();
}

/** Lets the phone's clock go on. An iPhone has put the app to sleep by then, and its connections are lost. */
export function letTimePass(ms: number) {
  phone.aheadMs += ms;
  hurryTimers(ms);
  loseConnections();
}
