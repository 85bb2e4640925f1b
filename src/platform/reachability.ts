import NetInfo from '@react-native-community/netinfo';

// On an iPhone it would go on asking another company's host, each minute, whether the internet is there. Nobody wants to know.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Calls back with whether the phone is connected, now and at each change; gives the way to stop listening. */
export function onConnectionChange(listener: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => listener(isConnected === true));
}

/** Settles as soon as the phone is connected: one that has just been taken out of a pocket may not be yet. */
export function untilConnected(): Promise<void> {
  let stop = () => {};
  const connected = new Promise<void>((resolve) => {
    stop = onConnectionChange((isConnected) => isConnected && resolve());
  });
  return connected.finally(() => stop());
}
