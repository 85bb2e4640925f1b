/*
 * Shows where a reserved product will be picked up, or asks for a store while none is known well
 * enough. Stock matters only once the store is known: then a warning can stand above its name and
 * facts. The button to change the store follows the same two questions for its label and its
 * weight.
 */
import { StyleSheet, View } from 'react-native';
import { StoreFacts } from '#/stores/StoreFacts';
import type { StoreDetails } from '#/stores/storeDetails';
import { useSheetTop } from '#/ui/overlays/useSheetTop';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { ChangeStoreButton } from './ChangeStoreButton';
import { isPickupPlace } from './pickupPlace';
import { NO_LONGER_AVAILABLE } from './reserve';

type StoreDetailsSectionProps = {
  store: StoreDetails;
  /** The store has what the customer wants. */
  isAvailable?: boolean;
  /** It has just sold the last one. */
  isSoldOut?: boolean;
  /** Without it the store stays. */
  onPressChangeStore?: () => void;
};

/** Where the customer picks up. */
export function StoreDetailsSection(props: StoreDetailsSectionProps) {
  // Stock counts as present unless the caller says otherwise. isSoldOut only picks the wording of
  // the warning, so it shows nothing while isAvailable is true.
  const { store, isAvailable = true, isSoldOut, onPressChangeStore } = props;
  // A store with an empty city, say, counts as not chosen even if it has an id and a name: the
  // prompt appears and the button reads "Select store".
  const isKnown = isPickupPlace(store);
  return (
    <View style={styles.section}>
      <Text headingLevel={2} style={styles.heading}>
        Picking Up At:
      </Text>
      {isKnown ? (
        <>
          {!isAvailable && <OutOfStock isSoldOut={isSoldOut} storeName={store.name} />}
          <Text style={styles.name}>{store.name}</Text>
          <StoreFacts store={store} />
        </>
      ) : (
        <Text style={styles.text}>Please select a pick up location.</Text>
      )}
      {onPressChangeStore && (
        <ChangeStoreButton isNextStep={!isKnown || !isAvailable} onPress={onPressChangeStore}>
          {isKnown ? 'Change store' : 'Select store'}
        </ChangeStoreButton>
      )}
    </View>
  );
}

/** The customer may be at the far end of the form when it comes. */
function OutOfStock({ isSoldOut, storeName }: { isSoldOut?: boolean; storeName: string }) {
  // The visible text below says the same with the name in bold, which a plain string can't carry,
  // so the two must change together.
  const unavailable = `Item is unavailable for pickup at ${storeName}. Check availability at nearby stores.`;
  // Both hooks belong to this small component and not to the section, so they run only while there
  // is a warning to show.
  useSheetTop();
  useAnnouncement(isSoldOut ? NO_LONGER_AVAILABLE : unavailable);
  return (
    <Text style={styles.error}>
      {isSoldOut ? (
        NO_LONGER_AVAILABLE
      ) : (
        <>
          Item is unavailable for pickup at <Text style={styles.bold}>{storeName}</Text>. Check availability at nearby
          stores.
        </>
      )}
    </Text>
  );
}

/**
 * Has to stand before the styles, which read it as soon as the module loads.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(0.5) },
  heading: { ...typography.subTitle1, color: palette.grey1, marginBottom: spacing(0.5) },
  name: { ...typography.subTitle2, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  bold: { fontFamily: typography.subTitle2.fontFamily },
  error: { ...typography.body2, lineHeight: 20, color: palette.supportingError },
});
