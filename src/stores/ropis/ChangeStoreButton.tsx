/*
 * Shows a button that leads to other stores, but first finds out whether a pickup would move. A
 * press awaits doesPickupMove through useBusy, whose isBusy drives the spinner. If the answer is
 * yes, ChangePickupStore opens and its onChangePress leads on; otherwise onPress runs straight
 * away.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChangePickupStore } from '#/cart/delivery/ChangePickupStore';
import { doesPickupMove } from '#/cart/delivery/pickupStore';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { theme } from '#/ui/theme/theme';

type ChangeStoreButtonProps = {
  children: string;
  /** The customer can't go on without it. */
  isNextStep: boolean;
  onPress: () => void;
};

/** Leads to other stores. What lies in the cart for pickup moves along, so the customer is asked before. */
export function ChangeStoreButton({ children, isNextStep, onPress }: ChangeStoreButtonProps) {
  const { isBusy, run } = useBusy();
  const [isAsked, setIsAsked] = useState(false);
  return (
    <>
      <Button
        large={isNextStep}
        onPress={() => run(async () => ((await doesPickupMove()) ? setIsAsked(true) : onPress()))}
        showSpinner={isBusy}
        size={isNextStep ? 'regular' : 'small'}
        style={styles.button}
        variant={isNextStep ? 'contained' : 'outlined'}
      >
        {children}
      </Button>
      <ChangePickupStore
        animationType="fade"
        bodyTextCentered
        isOpen={isAsked}
        onChangePress={onPress}
        onDismiss={() => setIsAsked(false)}
      />
    </>
  );
}

/**
 * Keeps the button as wide as its label where a column would otherwise stretch it.
 */
const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', marginTop: theme.spacing(1) } });
