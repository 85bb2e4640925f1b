import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { logDanger, logInfo } from '#/core/log/console';
import { phoneSystem } from '#/platform/os';
import { startNetworkLoggingIfDebugEnabled } from '#/shell/debug/debugMode';
import { Application, decideApplicationState } from './Application';
import type { Decision } from './applicationState';

LogBox.ignoreLogs(phoneSystem === 'android' ? ['new NativeEventEmitter()'] : []);

export function Root() {
  const decision = useRootStartupSequence();
  return decision && <Application decision={decision} />;
}

/** Whatever it comes to, the app goes on. */
function useRootStartupSequence() {
  const [decision, setDecision] = useState<Decision>();
  logInfo(`Root StartupState is: ${decision ? 'Ready' : 'Starting'}`);

  useEffect(() => {
    startNetworkLoggingIfDebugEnabled()
      .catch((error) => logDanger(`Error: ${error}`))
      // The backend is asked while the first picture is being drawn.
      .then(() => setDecision(decideApplicationState()));
  }, []);

  return decision;
}
