import { makeRejections } from './rejections';

/** Hears of every error that nobody caught, also inside promises. */
export function onUncaughtError(listener: (error: unknown) => void) {
  const { raise, handle } = makeRejections(listener);
  window.addEventListener('error', ({ error }) => listener(error));
  window.addEventListener('unhandledrejection', ({ promise, reason }) => raise(promise, reason));
  window.addEventListener('rejectionhandled', ({ promise }) => handle(promise));
}
