import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { logDanger, logInfo } from '#/core/log/console';
import { phoneSystem } from '#/platform/os';
import { Application } from './Application';

LogBox.ignoreLogs(phoneSystem === 'android' ? ['new NativeEventEmitter()'] : []);

export function Root() {
  const { ready } = useRootStartupSequence();
  return ready && <Application />;
}

/** What must have happened before anything shows. */
const startupTasks: (() => Promise<unknown>)[] = [];

/** Runs the start-up tasks. One that fails holds nothing up. */
function useRootStartupSequence() {
  const [ready, setReady] = useState(startupTasks.length === 0);
  logInfo(`Root StartupState is: ${ready ? 'Ready' : 'Starting'}`);

  useEffect(() => {
    Promise.all(startupTasks.map((task) => task()))
      .catch((error) => logDanger(`Error: ${error}`))
      .then(() => setReady(true));
  }, []);

  return { ready };
}
