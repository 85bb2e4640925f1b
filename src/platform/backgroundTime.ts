import { requireOptionalNativeModule } from 'expo';

type BackgroundTime = { begin(): Promise<number>; end(time: number): Promise<void> };

/** Goes on with some work although the customer leaves the app, for half a minute at most. An iPhone would stop it at once. */
export async function finishInBackground<Result>(work: () => Promise<Result>) {
  const phone = requireOptionalNativeModule<BackgroundTime>('BackgroundTime');
  const time = phone?.begin();
  try {
    return await work();
  } finally {
    time?.then((begun) => phone?.end(begun)).catch(() => {});
  }
}
