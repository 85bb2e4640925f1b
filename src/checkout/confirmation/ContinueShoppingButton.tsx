import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { navigate, pop } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';

/** "Place order" has just stood in the same place: who presses it once too often keeps the number of their order. */
const IMPATIENCE_MS = 1000;

function continueShopping() {
  // The cart's tab goes back to the cart.
  pop();
  navigate(Routes.HOME_TAB);
}

/** Stands at the foot of an order's confirmation. */
export function ContinueShoppingButton() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsReady, IMPATIENCE_MS, true);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.bar}>
      <Button
        accessibilityState={{ disabled: !isReady }}
        center
        large
        maxWidth
        onPress={isReady ? continueShopping : undefined}
        variant="contained"
      >
        CONTINUE SHOPPING
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingVertical: 12, borderTopWidth: 1, borderColor: theme.palette.disabledGrey },
});
