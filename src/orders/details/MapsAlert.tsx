/*
 * Turns a store's address into map links and offers them in an alert. Android gets one button with
 * the web link; on iOS, a check made after mounting decides whether a second button appears.
 */
import { useEffect, useState } from 'react';
import { openURLDeepLink, safeCanOpenURL, safeOpenURL } from '#/core/links/links';
import { phoneSystem } from '#/platform/os';
import type { StoreDetails } from '#/stores/storeDetails';
import { Alert } from '#/ui/overlays/Alert';

type MapsAlertProps = { isOpen: boolean; setIsOpen: (isOpen: boolean) => void; destination: StoreDetails };

/** Leads to a store with a maps app. An iPhone that has both leaves the choice. */
export function MapsAlert({ isOpen, setIsOpen, destination }: MapsAlertProps) {
  const { name, address, city, state, zip } = destination;
  // Missing parts leave no stray commas or spaces: "1 Main St", "Austin", "TX" and no zip give "1
  // Main St, Austin, TX", which is then encoded for use in a link.
  const query = encodeURIComponent([address, city, `${state ?? ''} ${zip ?? ''}`.trim()].filter(Boolean).join(', '));
  const webMaps = `https://www.google.com/maps/search/?api=1&query=${query}`;
  const phoneMaps = phoneSystem === 'android' ? webMaps : `maps:?q=${query}`;

  // False until the check has answered, so the alert starts with the single button, and stays so
  // on Android.
  const [hasChoice, setHasChoice] = useState(false);
  useEffect(() => {
    if (phoneSystem === 'ios') safeCanOpenURL(webMaps).then(setHasChoice);
  }, [webMaps]);

  const openPhoneMaps = () => openURLDeepLink(phoneMaps);
  return (
    <Alert
      buttons={
        hasChoice
          ? [
              { title: 'OPEN IN APPLE MAPS', onPress: openPhoneMaps },
              { title: 'OPEN IN GOOGLE MAPS', onPress: () => safeOpenURL(webMaps) },
            ]
          : [{ title: 'OPEN IN MAPS', onPress: openPhoneMaps }]
      }
      cancelText="not now"
      description={
        hasChoice
          ? 'Chose what maps app you want to use for directions to the Q&F Store'
          : `View ${name} in Maps to get directions.`
      }
      isOpen={isOpen}
      onDismiss={() => setIsOpen(false)}
      title="Get directions to Q&F Store"
    />
  );
}
