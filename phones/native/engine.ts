import { performance } from 'node:perf_hooks';
import { PhoneDate } from './dates';
import { forgetTimers } from './timers';

let life = 0;

/** Ends the running app as the system does, at once: nothing reaches it any more of what it has waited for. */
export const endLife = () => {
  life += 1;
  forgetTimers();
};

/** Calls back only the app that has asked for it. */
function inThisLife<Given extends unknown[]>(callback: (...given: Given) => void) {
  const own = life;
  return (...given: Given) => {
    if (own === life) callback(...given);
  };
}

const { setImmediate, setTimeout } = globalThis;

/** In the phone's next turn, if the app is still the same. */
export const soon = (callback: () => void) => setImmediate(inThisLife(callback));

/** The same after a while. */
export const later = (ms: number) => new Promise<void>((resolve) => setTimeout(inThisLife(resolve), ms).unref());

type Task = { run: ((isLate: boolean) => unknown) | null };

let priority = 3;

/** React hands its work to this in pieces; between two of them the phone sees to touches and replies. */
const nativeRuntimeScheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback(taskPriority: number, run: Task['run']) {
    const task: Task = { run };
    const goOn = () => {
      if (!task.run) return;
      const former = priority;
      priority = taskPriority;
      try {
        const rest = task.run(false);
        task.run = typeof rest === 'function' ? (rest as Task['run']) : null;
      } finally {
        priority = former;
      }
      soon(goOn);
    };
    soon(goOn);
    return task;
  },
  unstable_cancelCallback(task: Task) {
    task.run = null;
  },
  unstable_getCurrentPriorityLevel: () => priority,
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_now: () => performance.now(),
};

/** The phones' JavaScript engine, and what React Native adds to it before the app's code starts. */
export const engine = {
  Date: PhoneDate,
  nativeRuntimeScheduler,
  HermesInternal: {
    hasPromise: () => true,
    hasToStringBug: () => false,
    useEngineQueue: () => true,
    enablePromiseRejectionTracker() {},
    getRuntimeProperties: () => ({}),
  },
  __DEV__: true,
  RN$Bridgeless: true,
  RN$registerCallableModule() {},
  __nativeComponentRegistry__hasComponent: () => true,
};
