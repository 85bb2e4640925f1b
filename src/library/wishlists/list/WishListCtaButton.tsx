import { useState } from 'react';
import { nav } from '#/ui/assets/nav';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { theme } from '#/ui/theme/theme';
import { useWishListContext } from '../WishListContext';
import type { WishList } from '../wishListCalls';
import { ListMenu } from './ListMenu';
import type { ListVisit } from './listVisit';

/** What can be done with a wish list, behind three dots. */
export function WishListCtaButton({ id, visit }: { id: string; visit: ListVisit }) {
  const list = useWishListContext(({ wishList }) => wishList.data?.get(id));
  // A list that is being deleted from the menu has its place there until the menu is gone.
  const [opened, setOpened] = useState<WishList>();
  const shown = opened && (list ?? opened);
  return (
    <>
      <Touchable accessibilityLabel="More options" disabled={!list} hitSlop={8} onPress={() => setOpened(list)}>
        <Icon color={list ? undefined : theme.palette.disabledGrey} size={32} source={nav.topBar.dots} />
      </Touchable>
      <ModalControl accessibilityLabel={shown?.name} isOpen={Boolean(shown)} onDismiss={() => setOpened(undefined)}>
        {shown && <ListMenu list={shown} visit={visit} />}
      </ModalControl>
    </>
  );
}
