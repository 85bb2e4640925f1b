/*
 * Offers a button that, when pressed, asks for the parcels of the whole order, picks the one with
 * the item's tracking number and opens its page inside the app. If no address is found, a toast
 * says so.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { getSeprator } from '#/core/links/links';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { useOrderToast } from '../changes/useOrderToast';
import { getTrackingLink } from '../orderCalls';
import type { OrderItem } from '../placedOrder';

/**
 * Already percent-encoded, as it is appended to the address unchanged.
 */
const APP_VERSION = 'version_name=QF%20App%202023';

/** Opens the carrier's page about the parcel in which something travels. */
export function TrackingLink({ orderNumber, item }: { orderNumber: string; item: OrderItem }) {
  const navigation = useNavigation();
  const { tellProblem } = useOrderToast();
  const { isBusy, run } = useBusy();

  // The request runs inside run, and isBusy shows the spinner meanwhile.
  const openTrackingPage = () =>
    run(async () => {
      const parcels = await getTrackingLink(orderNumber);
      // Should several parcels bear the same number, the last one counts. Without a match url is
      // undefined, which leads to the toast below.
      const url = parcels.findLast(({ trackingNumber }) => trackingNumber === item.trackingNumber)?.url;
      // The customer may have gone on by now.
      if (!navigation.isFocused()) return;
      if (url) navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: url + getSeprator(url) + APP_VERSION });
      else tellProblem('Error retrieving tracking details. Please try again later.');
    });

  return (
    <View style={styles.link}>
      <Button
        accessibilityLabel={`View Tracking, ${item.name}`}
        linkGreen
        onPress={openTrackingPage}
        showSpinner={isBusy}
        size="small"
      >
        View Tracking
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ link: { flexDirection: 'row', justifyContent: 'flex-end', marginVertical: -8 } });
