import { requireOptionalNativeModule } from 'expo';

type PushPermission = { request(): Promise<void> };

/** Has an iPhone ask whether the app may send messages, unless its customer has answered before. */
export const requestPushPermission = async () =>
  requireOptionalNativeModule<PushPermission>('PushPermission')?.request();
