/*
 * Turns a tap on an order's item into a web page: the order's parcels are fetched anew, the item's
 * own is found by tracking number, and its address is pushed as a route, or a problem is told.
 */
import { getSeprator } from '#/core/links/links';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { useBusy } from '#/ui/buttons/useBusy';
import { useOrderToast } from '../changes/useOrderToast';
import { getTrackingLink } from '../orderCalls';
import type { OrderItem } from '../placedOrder';

const APP_VERSION = 'version_name=QF%20App%202023';

/** Opens the carrier's page about the parcel in which something travels. */
export function useTracking(orderNumber: string) {
  const { tellProblem } = useOrderToast();
  const { busyWith, run } = useBusy();

  const openTrackingPage = ({ trackingNumber }: OrderItem, button: string) =>
    run(async () => {
      const parcels = await getTrackingLink(orderNumber);
      // The last match wins if a number occurs twice. A failed call gives an empty list, so it
      // ends in the same message as an unknown number.
      const url = parcels.findLast((parcel) => parcel.trackingNumber === trackingNumber)?.url;
      if (url) push(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: url + getSeprator(url) + APP_VERSION });
      else tellProblem('Error retrieving tracking details. Please try again later.');
    }, button);

  return { busyWith, openTrackingPage };
}
