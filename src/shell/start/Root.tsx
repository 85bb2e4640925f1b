import { LogBox } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { Application } from './Application';

LogBox.ignoreLogs(phoneSystem === 'android' ? ['new NativeEventEmitter()'] : []);

export function Root() {
  return <Application />;
}
