import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { logDanger, logInfo } from '#/core/log/console';
import { phoneSystem } from '#/platform/os';
import { startNetworkLoggingIfDebugEnabled } from '#/shell/debug/debugMode';
import { Application, decideApplicationState } from './Application';
import type { ApplicationState } from './applicationState';

LogBox.ignoreLogs(phoneSystem === 'android' ? ['new NativeEventEmitter()'] : []);

export function Root() {
  const deciding = useRootStartupSequence();
  return deciding && <Application deciding={deciding} />;
}

/** Whatever it comes to, the app goes on. */
function useRootStartupSequence() {
  const [deciding, setDeciding] = useState<Promise<ApplicationState>>();
  logInfo(`Root StartupState is: ${deciding ? 'Ready' : 'Starting'}`);

  useEffect(() => {
    startNetworkLoggingIfDebugEnabled()
      .catch((error) => logDanger(`Error: ${error}`))
      // The backend is asked while the first picture is being drawn.
      .then(() => setDeciding(decideApplicationState()));
  }, []);

  return deciding;
}
