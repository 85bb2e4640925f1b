import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { makeGate } from '#/core/gate';
import { logDanger, logInfo } from '#/core/log/console';
import { pause } from '#/core/pause';
import { phoneSystem } from '#/platform/os';
import { startNetworkLoggingIfDebugEnabled } from '#/shell/debug/debugMode';
import { Application, decideApplicationState } from './Application';
import type { Decision } from './applicationState';

LogBox.ignoreLogs(phoneSystem === 'android' ? ['new NativeEventEmitter()'] : []);

export function Root() {
  const { decision, decideAnew } = useRootStartupSequence();
  return decision && <Application decision={decision} decideAnew={decideAnew} />;
}

/** How long screens may take to go, in milliseconds. */
const LONGEST_LEAVE = 1000;

/** Open as soon as the screens have gone that started last. */
let lastScreens = makeGate();

/**
 * When the size of texts has changed, Android starts the app's screens anew before it takes the former ones away. As all of
 * them share what the app knows, the new ones wait for that. Gives the way to say that they have gone themselves.
 */
function followLastScreens() {
  const former = lastScreens;
  const screens = makeGate();
  screens.close();
  lastScreens = screens;
  return { formerHaveGone: Promise.race([former.waitUntilOpen(), pause(LONGEST_LEAVE)]), leave: screens.open };
}

/** Whatever it comes to, the app goes on. */
function useRootStartupSequence() {
  const [decision, setDecision] = useState<Decision>();
  logInfo(`Root StartupState is: ${decision ? 'Ready' : 'Starting'}`);

  useEffect(() => {
    const { formerHaveGone, leave } = followLastScreens();
    startNetworkLoggingIfDebugEnabled()
      .catch((error) => logDanger(`Error: ${error}`))
      .then(() => formerHaveGone)
      // The backend is asked while the first picture is being drawn.
      .then(() => setDecision(decideApplicationState()));
    return leave;
  }, []);

  return { decision, decideAnew: () => setDecision(decideApplicationState()) };
}
