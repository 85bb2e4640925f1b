/** Hears of every error that nobody caught, also inside promises. */
export function onUncaughtError(listener: (error: unknown) => void) {
  window.addEventListener('error', ({ error }) => listener(error));
  window.addEventListener('unhandledrejection', ({ reason }) => listener(reason));
}
