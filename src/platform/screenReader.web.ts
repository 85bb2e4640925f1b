import type { HostInstance } from 'react-native';

/** A browser doesn't tell, so there may always be one. */
export const isScreenReaderRunning = async () => true;

/** Most people see them, and a browser doesn't tell who doesn't. */
export const useIsScreenReaderOn = () => false;

/** In a browser the keys decide where somebody stands. */
export async function turnScreenReaderTo(_view: HostInstance) {}

let liveRegion: HTMLElement | undefined;

/** A screen reader says what comes into a live region. What is there already has just been said. */
export async function announce(text: string) {
  liveRegion ??= createLiveRegion();
  if ([...liveRegion.children].some((line) => line.textContent === text)) return;
  const line = document.createElement('p');
  line.textContent = text;
  liveRegion.append(line);
  setTimeout(() => line.remove(), 1000);
}

/** Closed off, so that the browser's search finds each message once, where it is seen. */
function createLiveRegion() {
  const host = document.createElement('div');
  host.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(host);

  const region = document.createElement('div');
  region.setAttribute('aria-live', 'polite');
  host.attachShadow({ mode: 'closed' }).append(region);
  return region;
}
