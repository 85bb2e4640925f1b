import { StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { navigate, pop } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';

function continueShopping() {
  // The cart's tab goes back to the cart.
  pop();
  navigate(Routes.HOME_TAB);
}

/** Stands at the foot of an order's confirmation. */
export const ContinueShoppingButton = () => (
  <View style={styles.bar}>
    <Button center large maxWidth onPress={continueShopping} variant="contained">
      CONTINUE SHOPPING
    </Button>
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingVertical: 12, borderTopWidth: 1, borderColor: theme.palette.disabledGrey },
});
