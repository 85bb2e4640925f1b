import { useEffect, useRef } from 'react';
import { logDanger } from '#/core/log/console';
import { engagement } from '#/platform/engagement';
import { phoneSystem } from '#/platform/os';
import { requestPushPermission } from '#/platform/pushPermission';

/** New customers are led on from the home page to the question about cookies; in milliseconds. */
const TIME_TO_SETTLE = 1000;

/** Prepares the phone for the shop's messages, as soon as the customer looks at the home page. */
export function usePushMessages(isHomeInSight: boolean) {
  const isPrepared = useRef(false);
  useEffect(() => {
    if (!isHomeInSight || isPrepared.current) return;
    const settling = setTimeout(() => {
      isPrepared.current = true;
      registerPushNotifications();
    }, TIME_TO_SETTLE);
    return () => clearTimeout(settling);
  }, [isHomeInSight]);
}

/** An iPhone asks its customer; on Android the marketing service sees to it. */
function registerPushNotifications() {
  if (phoneSystem === 'android') return engagement.registerPush();
  requestPushPermission().catch((error) => logDanger(`failed to request push notifications with error: ${error}`));
}
