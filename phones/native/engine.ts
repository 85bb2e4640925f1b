/** The phones' JavaScript engine, and what React Native adds to it before the app's code starts. */

let life = 0;

/** Ends the running app as the system does, at once: nothing reaches it any more of what it has waited for. */
export const endLife = () => {
  life += 1;
};

/** Calls back only the app that has asked for it. */
export function inThisLife<Given extends unknown[]>(callback: (...given: Given) => void) {
  const own = life;
  return (...given: Given) => {
    if (own === life) callback(...given);
  };
}

const { setTimeout, setInterval, setImmediate: soon } = globalThis;

export { soon };

/** They let the journeys end, however far away their time is. */
const timers = {
  setTimeout: (callback: () => void, ms?: number, ...given: []) =>
    setTimeout(inThisLife(callback), ms, ...given).unref(),
  setInterval: (callback: () => void, ms?: number, ...given: []) =>
    setInterval(inThisLife(callback), ms, ...given).unref(),
  requestAnimationFrame: (callback: (now: number) => void) =>
    setTimeout(
      inThisLife(() => callback(performance.now())),
      16,
    ).unref(),
  cancelAnimationFrame: clearTimeout,
};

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
    const goOn = inThisLife(() => {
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
    });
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

/** What every engine has to read: ISO 8601, and what a date itself writes. Browsers and Node read far more. */
const READABLE =
  /^([+-]\d{6}|\d{4})(-\d\d(-\d\d)?)?(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?$|^[A-Z][a-z]{2}(, \d\d [A-Z][a-z]{2}| [A-Z][a-z]{2} \d\d) \d{4} \d\d:\d\d:\d\d GMT([+-]\d{4}( \(.*\))?)?$/;

const NodeDate = Date;

function readDate(text: string) {
  if (READABLE.test(text)) return NodeDate.parse(text);
  if (!Number.isNaN(NodeDate.parse(text))) console.warn(`A phone can't read the date "${text}"`);
  return Number.NaN;
}

class PhoneDate extends NodeDate {
  constructor(...values: [] | [number | string | Date]) {
    const [value] = values;
    if (typeof value === 'string') super(readDate(value));
    else super(...(values as [number]));
  }
  static override parse = readDate;
  static override [Symbol.hasInstance] = (value: unknown) => value instanceof NodeDate;
}

export const engine = {
  ...timers,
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
