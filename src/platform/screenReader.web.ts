let liveRegion: HTMLElement | undefined;

/** A screen reader says what changes inside a live region; whether one runs, the browser doesn't tell. */
export async function announce(text: string) {
  liveRegion ??= createLiveRegion();
  // The same text twice in a row is a change too.
  liveRegion.textContent = liveRegion.textContent === text ? `${text}\u00a0` : text;
}

function createLiveRegion() {
  const region = document.createElement('div');
  region.setAttribute('aria-live', 'polite');
  region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(region);
  return region;
}
