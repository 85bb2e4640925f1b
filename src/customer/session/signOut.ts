import { queue } from '#/core/gateway/callQueue';
import { logInfo } from '#/core/log/console';
import { Logger } from '#/core/log/logger';
import { pause } from '#/core/pause';
import type { ActionFunction } from '#/core/store/actions';
import { persistor } from '#/core/store/persistor';
import { Routes } from '#/navigation/routes';
import { reset } from '#/navigation/service';
import { nodeLogout } from '../profileBackend';
import { runUnderGate } from './loginGate';
import { abandonPosts } from './plainPost';
import { resetSignedInState } from './resetSignedInState';
import { eraseStoredSession } from './storedSession';

/** How long a customer waits for the backend to hear of the sign-out. */
const PATIENCE_MS = 2000;

/** Signs the customer out. It always comes to its end, whether or not the backend answers. */
export async function logoutUser() {
  // A sign-in or a renewal under way would only hold the customer up.
  await abandonPosts(endSession);

  logInfo('Logout: navigate to onboarding route');
  // Going there by a reset leaves no way back to the former customer's screens.
  reset(0, [{ name: Routes.ONBOARDING }]);
}

async function endSession() {
  await attempt(queue.clear);
  logInfo('Logout: node logout');
  // When the backend is slow, the request goes on by itself.
  await Promise.race([attempt(nodeLogout), pause(PATIENCE_MS)]);

  // Under the gate, because nobody may sign in again with credentials that are about to go.
  await runUnderGate(async () => {
    await eraseStoredSession();
    resetSignedInState();
    await attempt(persistor.flush);
    return { kind: 'signOut' };
  });
  logInfo('Logout: logged out');
}

/** The same for those who dispatch it. */
export const logoutAction = (): ActionFunction<Promise<void>> => logoutUser;

/** A step that fails must not keep the others from running. */
async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    Logger.getInstance().error(`Unable to logout ${error}`);
  }
}
