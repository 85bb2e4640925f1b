/*
 * Puts the reservation page together: product, store, payment choice, and below them either the
 * contact form or the button that adds to the cart. What the customer has done lives in the visit
 * held by RopisModal and is altered through change, so the flags here are worked out anew on each
 * render.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import type { Opening } from '#/navigation/useOpening';
import { crashReporter } from '#/platform/crashReporter';
import { Divider } from '#/stores/Divider';
import { Button } from '#/ui/buttons/Button';
import { useSheetTop } from '#/ui/overlays/useSheetTop';
import { SpokenText } from '#/ui/text/SpokenText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { BookInfoContainer } from './BookInfoContainer';
import { PaymentChoice } from './PaymentChoice';
import { isPickupPlace } from './pickupPlace';
import { RopisContactForm } from './RopisContactForm';
import type { RopisModalProps } from './RopisModal';
import { StoreDetailsSection } from './StoreDetailsSection';
import type { ChangeVisit, Visit } from './visit';

type RopisScreenProps = RopisModalProps & { visit: Visit; change: ChangeVisit; opening: Opening };

/** On iOS nothing else opens before a sheet has gone. */
const CLOSING_MS = 300;

/** What is picked up, where, and how the customer wants to pay. */
export function RopisScreen(props: RopisScreenProps) {
  const { pdpDetails, store, canPayNow, visit, change } = props;
  // The mark is a store's id and not a flag, so it lapses when another store is chosen: marked for
  // store 5, the page is sold out at 5 but not at 7.
  const isSoldOut = visit.soldOutAt === store.id;
  // The mark outweighs the parent's isAvailable, which is also true while the store hasn't
  // answered yet.
  const isAvailable = props.isAvailable && !isSoldOut;
  // True whatever the customer chose while online payment isn't possible. The choice itself stays
  // in the visit and counts again once canPayNow is true.
  const isPayingLater = visit.isPayingLater || !canPayNow;
  useSheetTop();

  // The last one may have gone since the store was asked, or another one have come.
  const begin = useEffectEvent(() => {
    crashReporter.event('Ropis_VIEWED', {});
    // Without clearing the mark, a store once sold out would stay so, even if the new lookup finds
    // stock.
    change({ soldOutAt: undefined, failure: undefined });
    props.lookUpStock();
  });
  // The screen stays mounted while the store locator is open, so mounting alone wouldn't notice a
  // return. The page going from 'stores' back to 'reservation' does, and begin runs again.
  const isOnTop = visit.page === 'reservation';
  useEffect(() => {
    if (isOnTop) begin();
  }, [isOnTop]);

  return (
    <View style={styles.page}>
      {visit.failure && <Failure>{visit.failure}</Failure>}
      <BookInfoContainer onPress={props.closeRopisModalFunction} product={pdpDetails} />
      <Divider />
      <StoreDetailsSection
        isAvailable={isAvailable}
        isSoldOut={isSoldOut}
        onPressChangeStore={() => change({ page: 'stores' })}
        store={store}
      />
      <Divider />
      <PaymentChoice
        canPayNow={canPayNow}
        isPayingLater={isPayingLater}
        onChange={(isLater) => change({ isPayingLater: isLater })}
      />
      {isPayingLater ? (
        <RopisContactForm {...props} isAvailable={isAvailable} />
      ) : (
        <PayNow {...props} isAvailable={isAvailable && isPickupPlace(store)} />
      )}
    </View>
  );
}

/** The customer has pressed a button at the far end of the form. */
function Failure({ children }: { children: string }) {
  // A component of its own lets this hook start with the message; RopisScreen couldn't call it
  // behind a condition.
  useSheetTop();
  return <SpokenText style={styles.failure}>{children}</SpokenText>;
}

/**
 * The caller narrows isAvailable to stores that are a pickup place as well. A press selects the
 * option first. Without a protection plan the product then goes straight to the cart; with one,
 * the sheet is closed and the warranty modal follows 300 ms later, as it couldn't open on iOS
 * before the sheet has gone.
 */
function PayNow(props: RopisModalProps) {
  function addForPickup() {
    props.onSelectOptionMethod(DELIVERY_OPTIONS.BOPIS);
    if (!props.hasProtectionPlan) return props.addToCartMethod(DELIVERY_OPTIONS.BOPIS);
    props.closeRopisModalFunction();
    setTimeout(() => props.showWarrantyModal(DELIVERY_OPTIONS.BOPIS), CLOSING_MS);
  }
  return (
    <>
      <Text style={styles.text}>
        Place your order online and it will be ready for pickup in 2 business hours or less! You'll receive an email
        when your order is ready.
      </Text>
      <Button
        disabled={props.addButtonDisabled || !props.isAvailable}
        large
        onPress={addForPickup}
        showSpinner={props.addToCartStatus}
        variant="contained"
      >
        Add To Cart
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: theme.spacing(2), paddingBottom: theme.spacing(3) },
  text: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 },
  failure: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.supportingError, textAlign: 'center' },
});
