import { isFirstStart } from '#/platform/firstStart';
import { KEYS } from './accessors';
import { secrets } from './secrets';

/** An iPhone keeps its secure store when the app is deleted. Whoever installs it anew must not be signed in by that. */
export async function forgetFormerInstallation() {
  if (!isFirstStart()) return;
  await Promise.allSettled(Object.values(KEYS).map(secrets.remove));
}
