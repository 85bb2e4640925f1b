import { performance } from 'node:perf_hooks';
import { isIos, phone } from './phone';

type Timer = { run: () => void; dueAt: number; every?: number; alarm?: NodeJS.Timeout };
type Callback<Given extends unknown[]> = (...given: Given) => void;

const FRAME_MS = 16;
const { setTimeout, clearTimeout } = globalThis;

const timers = new Map<number, Timer>();
let lastId = 0;

/** Android's timers come with the frames, and only an app in front has any. */
const areHeld = () => !isIos && phone.place !== 'active';

function start(run: () => void, ms = 0, every?: number) {
  lastId += 1;
  const timer: Timer = { run, dueAt: performance.now() + ms, every };
  timers.set(lastId, timer);
  setAlarm(lastId, timer);
  return lastId;
}

/** It lets the journeys end, however far away its time is. */
function setAlarm(id: number, timer: Timer) {
  clearTimeout(timer.alarm);
  timer.alarm = setTimeout(ring, timer.dueAt - performance.now(), id).unref();
}

function ring(id: number) {
  const timer = timers.get(id);
  if (!timer || areHeld()) return;
  if (timer.every === undefined) timers.delete(id);
  else setAlarm(id, Object.assign(timer, { dueAt: performance.now() + timer.every }));
  timer.run();
}

function stop(id = 0) {
  clearTimeout(timers.get(id)?.alarm);
  timers.delete(id);
}

/** With the next picture that the phone draws. */
export const onNextFrame = (run: () => void) => start(run, FRAME_MS);

/** The timers by the names that the app knows. Jest has others. */
export const appTimers = {
  setTimeout: <Given extends unknown[]>(callback: Callback<Given>, ms?: number, ...given: Given) =>
    start(() => callback(...given), ms),
  setInterval: <Given extends unknown[]>(callback: Callback<Given>, ms = 0, ...given: Given) =>
    start(() => callback(...given), ms, ms),
  requestAnimationFrame: (callback: (now: number) => void) => onNextFrame(() => callback(performance.now())),
  clearTimeout: stop,
  clearInterval: stop,
  cancelAnimationFrame: stop,
};

export const forgetTimers = () => timers.clear();

/** What has become due while they were held follows in its order, an interval once. */
export function resumeTimers() {
  const inOrder = [...timers].sort(([, one], [, other]) => one.dueAt - other.dueAt);
  for (const [id, timer] of inOrder) setAlarm(id, timer);
}

/** Lets all of them be due so much sooner. */
export function hurryTimers(ms: number) {
  for (const timer of timers.values()) timer.dueAt -= ms;
  resumeTimers();
}
