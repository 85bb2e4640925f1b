import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { crashReporter } from '#/platform/crashReporter';
import { DELIVERY_OPTIONS } from '#/product/constants';
import { Divider } from '#/stores/Divider';
import { Button } from '#/ui/buttons/Button';
import { useSheetTop } from '#/ui/overlays/useSheetTop';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { BookInfoContainer } from './BookInfoContainer';
import { PaymentChoice } from './PaymentChoice';
import { RopisContactForm } from './RopisContactForm';
import type { RopisModalProps } from './RopisModal';
import { StoreDetailsSection } from './StoreDetailsSection';
import type { ChangeVisit, Visit } from './visit';

type RopisScreenProps = RopisModalProps & { visit: Visit; change: ChangeVisit };

/** On iOS nothing else opens before a sheet has gone. */
const CLOSING_MS = 300;

/** What is picked up, where, and how the customer wants to pay. */
export function RopisScreen(props: RopisScreenProps) {
  const { pdpDetails, store, visit, change } = props;
  const isAvailable = props.isAvailable && visit.soldOutAt !== store.id;
  useSheetTop();
  useEffect(() => crashReporter.event('Ropis_VIEWED', {}), []);
  return (
    <View style={styles.page}>
      <BookInfoContainer onPress={props.closeRopisModalFunction} product={pdpDetails} />
      <Divider />
      <StoreDetailsSection
        isAvailable={isAvailable}
        onPressChangeStore={() => change({ page: 'stores' })}
        store={store}
      />
      <Divider />
      <PaymentChoice isPayingLater={visit.isPayingLater} onChange={(isPayingLater) => change({ isPayingLater })} />
      {visit.isPayingLater ? (
        <RopisContactForm {...props} isAvailable={isAvailable} />
      ) : (
        <PayNow {...props} isAvailable={isAvailable} />
      )}
    </View>
  );
}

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
});
