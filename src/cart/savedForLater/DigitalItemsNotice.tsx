import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { useBusy } from '#/ui/buttons/useBusy';
import { SpokenText } from '#/ui/text/SpokenText';
import { theme } from '#/ui/theme/theme';
import { useSaveForLaterContext } from './SaveForLaterContext';
import { isSoldElsewhere } from './savedItems';

/**
 * What is read or heard on a device can't be bought in the app: it moves from the cart to what is set aside, and this tells
 * how many items did.
 */
export function DigitalItemsNotice() {
  const digitalIds = useCartContext(({ cartData }) =>
    cartData.items
      .filter(isSoldElsewhere)
      .map(({ id }) => id)
      .join(),
  );
  const [movedCount, setMovedCount] = useState(0);
  const { run } = useBusy();

  const move = useEffectEvent((ids: string[]) =>
    run(async () => {
      const outcome = await useSaveForLaterContext.getState().addItemToSaveForLaterListAction(ids);
      if (outcome === 'done') setMovedCount(ids.length);
    }),
  );
  useEffect(() => {
    if (digitalIds) move(digitalIds.split(','));
  }, [digitalIds]);

  if (movedCount === 0) return null;
  return (
    <SpokenText style={styles.notice}>
      {`${movedCount} digital ${movedCount === 1 ? 'item was' : 'items were'} moved to Saved for Later.`}
    </SpokenText>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  notice: {
    ...typography.body2,
    lineHeight: 20,
    marginTop: spacing(2),
    padding: spacing(1.5),
    borderRadius: 4,
    color: palette.grey1,
    backgroundColor: palette.lightYellow,
  },
});
