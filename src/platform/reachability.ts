import NetInfo from '@react-native-community/netinfo';

/** Calls back with whether the phone is connected, now and at each change; gives the way to stop listening. */
export function onConnectionChange(listener: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => listener(isConnected === true));
}
