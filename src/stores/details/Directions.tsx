/*
 * Opens a dialog that leads to a maps app with the way to the store. Whether the device can open
 * the Apple Maps address decides both the buttons and the description: with it there are two
 * choices, without it a single 'OPEN IN MAPS' that uses the Google Maps address. The check runs
 * when the component mounts, so its answer is usually there before the dialog is opened.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openURLDeepLink, safeCanOpenURL, safeOpenURL } from '#/core/links/links';
import type { StoreDetails } from '#/stores/storeDetails';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { Alert } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { appleMapsAddress, googleMapsAddress } from './mapsAddresses';

/** Hands the way to a store over to a maps app. Who has two may choose. */
export function Directions({ store }: { store: StoreDetails }) {
  const [isOpen, setIsOpen] = useState(false);
  // Starts as false, so until the check has answered the dialog offers the single button, which
  // doesn't need Apple Maps.
  const [hasAppleMaps, setHasAppleMaps] = useState(false);
  const appleMaps = appleMapsAddress(store);
  const googleMaps = googleMapsAddress(store);

  // It depends on the address rather than the store, so a new store object that gives the same
  // address doesn't cause another check.
  useEffect(() => {
    safeCanOpenURL(appleMaps).then(setHasAppleMaps);
  }, [appleMaps]);

  return (
    <>
      <Button accessibilityLabel="Directions" icon large onPress={() => setIsOpen(true)} variant="contained">
        <View style={styles.label}>
          <Icon color={palette.white} source={icons.direction} />
          <Text style={styles.text}>Directions</Text>
        </View>
      </Button>
      <Alert
        bodyTextCentered
        buttons={
          hasAppleMaps
            ? [
                { title: 'OPEN IN APPLE MAPS', onPress: () => openURLDeepLink(appleMaps) },
                { title: 'OPEN IN GOOGLE MAPS', onPress: () => safeOpenURL(googleMaps) },
              ]
            : [{ title: 'OPEN IN MAPS', onPress: () => openURLDeepLink(googleMaps) }]
        }
        cancelText="not now"
        description={
          hasAppleMaps
            ? 'Chose what maps app you want to use for directions to the Q&F Store'
            : `View ${store.name} in Maps to get directions.`
        }
        isOpen={isOpen}
        onDismiss={() => setIsOpen(false)}
        title="Get directions to Q&F Store"
      />
    </>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), minHeight: 32 },
  text: { ...typography.button.regular, color: palette.white, textTransform: 'uppercase' },
});
