/*
 * Shows whether a product can be collected from the customer's store. The rest pattern splits the
 * pickup facts from the two props that only this row uses, and the same `facts` object then feeds
 * the heading, the mark and the choice of icon. The link to other stores appears only when the
 * flag asks for it and the store has a name.
 */
import { StyleSheet, View } from 'react-native';
import { canBePickedUp, isPickupKnown, type PickupFacts, pickupHeading } from '#/product/rules/pickup';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { DeliveryRow, deliveryTexts } from './DeliveryRow';

type BopisOptionProps = PickupFacts & { shouldShowCheckAvailability: boolean; onPressChangeStore: () => Promise<void> };

/** Whether the customer's store hands out the product. */
export function BopisOption({ shouldShowCheckAvailability, onPressChangeStore, ...facts }: BopisOptionProps) {
  const { before, name, after } = pickupHeading(facts);
  const { isBusy, run } = useBusy();
  // While pickup is not known, the store icon is passed and `DeliveryRow` prefers it to its own
  // mark. Once known, `icon` is undefined and `isPossible` picks check mark or cross.
  return (
    <DeliveryRow
      icon={isPickupKnown(facts) ? undefined : icons.store}
      isPossible={canBePickedUp(facts)}
      testID="pdpScreen_availibilitySection_bopisItemText"
      title="Pick Up in Store"
    >
      <Text style={deliveryTexts.text}>
        {before}
        <Text style={deliveryTexts.bold}>{name}</Text>
        {after}
      </Text>
      {shouldShowCheckAvailability && facts.bopisStore?.name && (
        <View style={styles.link} testID="pdpScreen_availibilitySection_bopisChangeStoreButton">
          <Button linkGreen onPress={() => run(onPressChangeStore)} showSpinner={isBusy} size="small">
            CHECK AVAILABILITY NEARBY
          </Button>
        </View>
      )}
    </DeliveryRow>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', marginTop: theme.spacing(0.5) } });
