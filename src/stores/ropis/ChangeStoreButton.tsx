import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { ChangePickupStore } from '#/cart/delivery/ChangePickupStore';
import { Button } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';

type ChangeStoreButtonProps = {
  children: string;
  /** The customer can't go on without it. */
  isNextStep: boolean;
  onPress: () => void;
};

/** Leads to other stores. What lies in the cart for pickup moves along, so the customer is asked before. */
export function ChangeStoreButton({ children, isNextStep, onPress }: ChangeStoreButtonProps) {
  const hasPickupItems = useCartContext(({ cartData }) => cartData.items.some(({ shipItem }) => !shipItem));
  const [isAsked, setIsAsked] = useState(false);
  return (
    <>
      <Button
        large={isNextStep}
        onPress={() => (hasPickupItems ? setIsAsked(true) : onPress())}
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

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', marginTop: theme.spacing(1) } });
