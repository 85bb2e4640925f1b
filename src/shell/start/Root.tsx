import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { logDanger, logInfo } from '#/core/log/console';
import { phoneSystem } from '#/platform/os';
import { startNetworkLoggingIfDebugEnabled } from '#/shell/debug/debugMode';
import { Application } from './Application';

LogBox.ignoreLogs(phoneSystem === 'android' ? ['new NativeEventEmitter()'] : []);

export function Root() {
  const { ready } = useRootStartupSequence();
  return ready && <Application />;
}

/** Whatever it comes to, the app goes on. */
function useRootStartupSequence() {
  const [ready, setReady] = useState(false);
  logInfo(`Root StartupState is: ${ready ? 'Ready' : 'Starting'}`);

  useEffect(() => {
    startNetworkLoggingIfDebugEnabled()
      .catch((error) => logDanger(`Error: ${error}`))
      .then(() => setReady(true));
  }, []);

  return { ready };
}
