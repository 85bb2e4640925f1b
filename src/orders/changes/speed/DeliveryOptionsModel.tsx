/*
 * Draws the sheet in which a shipping speed is picked, and a purely informative one for printed
 * magazines; both share the frame DeliverySheet. It loads and sends nothing itself: speeds come in
 * as props, and the choice goes out through onUpdate. An empty list shows the refusal text, and a
 * list with entries mounts SpeedChoice, which keeps the current choice in its own state.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeliveryOption } from '#/cart/delivery/deliveryOptions';
import { speedTitleOf } from '#/cart/delivery/parcels';
import { Button } from '#/ui/buttons/Button';
import { RadioButton } from '#/ui/fields/RadioButton';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { MarkupText } from '#/ui/text/MarkupText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { REFUSED } from '../refusal';

type SpeedChoiceProps = {
  speeds: DeliveryOption[];
  /** The one that is marked until the customer chooses. */
  marked?: DeliveryOption;
  /**
   * While true, the rows are locked and the button spins, so the choice can't shift under a
   * running update.
   */
  isBusy: boolean;
  onUpdate: (speed: DeliveryOption) => void;
};

/**
 * Only the type of speeds differs from SpeedChoiceProps: here it may be null or undefined, while
 * SpeedChoice needs a real list.
 */
type DeliveryOptionsModelProps = PropsWithChildren<
  Omit<SpeedChoiceProps, 'speeds'> & {
    /** As a `Load` has them. */
    speeds: DeliveryOption[] | null | undefined;
    onRetry: () => unknown;
    onClose: () => void;
  }
>;

/** Lets the customer choose how fast a shipment of a placed order travels. Its children open above it. */
export const DeliveryOptionsModel = (props: DeliveryOptionsModelProps) => {
  // What is left in choice is marked, isBusy and onUpdate, passed on to SpeedChoice untouched.
  const { speeds, onRetry, onClose, children, ...choice } = props;
  return (
    <DeliverySheet onClose={onClose} title="Choose Shipping Speed">
      <UntilLoaded data={speeds} isSection onRetry={onRetry} title="The shipping speeds couldn't be loaded." />
      {speeds?.length === 0 && <Text style={styles.text}>{REFUSED}</Text>}
      {speeds && speeds.length > 0 && <SpeedChoice {...choice} speeds={speeds} />}
      {children}
    </DeliverySheet>
  );
};

function SpeedChoice({ speeds, marked, isBusy, onUpdate }: SpeedChoiceProps) {
  // The mark only seeds the state when this mounts, which is why it is mounted once speeds are
  // there. Rows are compared by identity, so marked must be one of the objects in speeds. It can
  // be undefined: for shipping of 12, likelySpeed takes the third speed, and a list of two has
  // none. Update then stays disabled until a row is pressed.
  const [chosen, setChosen] = useState(marked);
  return (
    <>
      {speeds.map((speed) => (
        <RadioButton
          disabled={isBusy}
          key={speed.shippingMethodId}
          onPress={() => setChosen(speed)}
          selected={speed === chosen}
        >
          <Text style={styles.name}>{speedTitleOf(speed)}</Text>
          <MarkupText markup={speed.deliveryPromise} style={styles.promise} />
        </RadioButton>
      ))}
      <Button
        center
        disabled={!chosen}
        large
        onPress={() => chosen && onUpdate(chosen)}
        showSpinner={isBusy}
        variant="contained"
      >
        Update
      </Button>
    </>
  );
}

/** A printed magazine has a way of its own, and nothing to choose. */
export const MagazineDelivery = ({ onClose }: { onClose: () => void }) => (
  <DeliverySheet onClose={onClose} title="Print Magazine Delivery">
    <Text style={styles.text}>
      Standard delivery time for magazines is 6 - 10 weeks. Magazines cannot be gift wrapped or accompanied by a gift
      message. Your order will be fulfilled by M2 Media Group who will share your name and mailing address with the
      publisher and a circulation audit company.
    </Text>
  </DeliverySheet>
);

/**
 * Open for as long as it is mounted; onClose has to make the parent stop rendering it.
 */
const DeliverySheet = ({ title, onClose, children }: PropsWithChildren<{ title: string; onClose: () => void }>) => (
  <ModalControl header={<SheetTitle text="Delivery Options" />} isOpen onDismiss={onClose}>
    <View style={styles.column}>
      <Text headingLevel={3} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  </ModalControl>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 16, paddingBottom: 16 },
  title: { ...typography.subTitle1, color: palette.grey1 },
  name: { ...typography.body1, lineHeight: 24, color: palette.grey1 },
  promise: { color: palette.grey3 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
