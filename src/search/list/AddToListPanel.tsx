/*
 * Draws the green panel that opens the choice of wish lists for one product. The hook supplies
 * both the action and the sheets, which are rendered beside the panel, outside its touch area.
 */
import { StyleSheet } from 'react-native';
import { isGuestAskedToSignIn, useListsOf } from '#/library/wishlists/add/useListsOf';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Lets the customer choose the lists that a product belongs to. */
export function AddToListPanel({ ean, name }: { ean: string; name: string }) {
  const lists = useListsOf(ean);

  // The guest check comes first: when it returns true, the choice of lists isn't opened. It runs
  // at each press, so a customer who has signed in meanwhile isn't held to an earlier answer.
  const open = () => !isGuestAskedToSignIn() && lists.choose();

  return (
    <>
      <Touchable
        accessibilityLabel={`Add to list, ${name}`}
        onPress={open}
        style={styles.panel}
        testID={`pdpList_item_addToListButton_${ean}`}
      >
        <Icon color={theme.palette.white} source={icons.unfavorite} testID={`pdpList_item_favIcon_${ean}`} />
        <Text style={styles.label}>Add to list</Text>
      </Touchable>
      {lists.sheets}
    </>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    backgroundColor: palette.linkGreen,
  },
  label: { ...typography.button.small, color: palette.white, textAlign: 'center', textTransform: 'uppercase' },
});
