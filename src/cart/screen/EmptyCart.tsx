/*
 * Tells the customer that the cart is empty and offers a button that leads to the home screen.
 */
import { StyleSheet } from 'react-native';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { EmptyListPlaceholder } from '#/ui/sections/EmptyListPlaceholder';
import { theme } from '#/ui/theme/theme';

export const EmptyCart = () => (
  <>
    <EmptyListPlaceholder
      description="Visit Search or tap below to start shopping and explore what other readers are loving."
      style={styles.placeholder}
      title="Your Cart is Empty!"
    />
    <Button
      center
      onPress={() => navigate(Routes.HOME__MAIN)}
      style={styles.button}
      testID="emptyCart_shopNowButton"
      variant="contained"
    >
      SHOP NOW
    </Button>
  </>
);

/**
 * Declared below the component, which works because EmptyCart reads styles only when it renders,
 * after the whole module has run.
 */
const { spacing } = theme;

/**
 * With flexGrow 0 the placeholder doesn't stretch over the free height, so the button follows
 * right beneath its text.
 */
const styles = StyleSheet.create({
  placeholder: { flexGrow: 0, marginTop: spacing(4) },
  button: { paddingVertical: spacing(1.5), paddingHorizontal: spacing(4) },
});
