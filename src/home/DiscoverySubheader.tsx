/*
 * Draws a row of two buttons from one shared component, which leaves the destination to its
 * caller. The first goes straight to the categories. The second dispatches a check to the store,
 * and its answer decides between opening the lists and only noting them as the screen to remember.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { storeBackDoor } from '#/core/store/backDoor';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { customCheckIsUserLoggedOutToBreakAction, GlobalModals } from '#/navigation/globalModals';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Short ways to the departments and to the customer's lists. */
export const DiscoverySubheader = () => (
  <View style={styles.row}>
    <Shortcut
      icon={icons.categories}
      label="Browse Categories"
      onPress={() => navigate(Routes.HOME__CATEGORIES)}
      testID="homepage_browseCategoriesButton"
    />
    <Shortcut icon={icons.unfavorite} label="My Lists" onPress={goToMyWishLists} testID="homepage_WishListsButton" />
  </View>
);

type ShortcutProps = { icon: ImageSourcePropType; label: string; onPress: () => void; testID: string };

const Shortcut = ({ icon, label, onPress, testID }: ShortcutProps) => (
  <Touchable onPress={onPress} style={styles.shortcut} testID={testID}>
    <Icon color={theme.palette.grey3} source={icon} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

/** A guest is asked to sign in first, and then led there. */
function goToMyWishLists() {
  // A truthy answer means that the check has stepped in: nothing navigates here, and only the
  // route is left in the guest context. Otherwise the lists open at once, told that the visit came
  // from the home screen.
  if (storeBackDoor.dispatch(customCheckIsUserLoggedOutToBreakAction(GlobalModals.GUEST_USER_NORMAL))) {
    useGuestInfoContext.getState().setPreviousScreen(Routes.WISHLIST__MY_LISTS);
  } else navigate(Routes.WISHLIST__MY_LISTS, { fromHomeScreen: true });
}

const { palette, spacing, typography } = theme;

/**
 * In `label`, the spacing and colour must follow the spread, or the typography's own values would
 * win wherever it sets them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  shortcut: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), minHeight: 44 },
  // Both labels fit side by side on the smallest phone.
  label: { ...typography.button.small, letterSpacing: 0.8, color: palette.grey2, textTransform: 'uppercase' },
});
