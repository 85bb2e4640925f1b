/** One short pulse after something succeeded, where the browser can. */
export function vibrateOnce() {
  navigator.vibrate?.(30);
}
