import { getMembership } from '#/core/holders/accessors';
import type { ToastHandle } from '#/ui/toasts/toasts';

const openHosts: ToastHandle[] = [];

/**
 * An open sheet covers the screen's own toasts. So the toast host of the uppermost sheet lies in a slot where everyone
 * finds it. A reference callback: gives the way to take the host out again.
 */
export function offerSheetToasts(host: ToastHandle | null) {
  const slot = getMembership()?.toastRef;
  if (!host || !slot) return;
  openHosts.push(host);
  slot.current = host;
  return () => {
    openHosts.splice(openHosts.indexOf(host), 1);
    slot.current = openHosts.at(-1) ?? null;
  };
}

/** Where a toast is seen whether or not a sheet covers the screen, which gives its own host. */
export const uppermostToasts = (screen: ToastHandle | null) => getMembership()?.toastRef.current ?? screen;
