/*
 * Offers a share button for a public list and nothing otherwise.
 */
import { StyleSheet } from 'react-native';
import { nav } from '#/ui/assets/nav';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { theme } from '#/ui/theme/theme';
import { useWishListContext } from '../WishListContext';
import { shareList } from './shareList';

/** Shares a list, if others may see it. */
export function WishListShare({ id }: { id: string }) {
  // Undefined as long as the lists aren't loaded or don't contain this id, so the button stays
  // away then, too, and appears once the list is known to be public.
  const isPublic = useWishListContext(({ wishList }) => wishList.data?.get(id)?.isPublic);
  if (!isPublic) return null;
  return (
    <Touchable accessibilityLabel="Share" hitSlop={8} onPress={() => shareList(id)} style={styles.button}>
      <Icon size={32} source={nav.topBar.share} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { marginRight: theme.spacing(1) } });
