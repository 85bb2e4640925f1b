import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { announce } from '#/platform/screenReader';
import type { PdpListEntry } from '#/search/productRow';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

const TIME_TO_UNDO = 5000;

/** What is on its way out of a list, and what is out, by EAN. */
export type Removals = ReadonlyMap<string, 'leaving' | 'gone'>;

export type Removed = {
  products: Removals;
  /** Puts the product back, and gives whether that has worked. */
  undo: (ean: string) => Promise<boolean>;
  /** The customer has let the time for it pass. */
  onExpired: (ean: string) => void;
};

type UndoItemProps = { result: PdpListEntry; removed: Removed; itemStyle?: StyleProp<ViewStyle> };

/** Stands for a while in the place of a product that the customer takes out of a wish list. */
export function UndoItem({ result, removed, itemStyle }: UndoItemProps) {
  const { ean, name, imageUrl } = result;
  const { isBusy, run } = useBusy();
  const isGone = removed.products.get(ean) === 'gone';
  const state = isGone ? `${name} removed from list` : `Removing ${name}`;
  useAnnouncement(isGone ? state : '');

  const undo = async () => {
    if (await removed.undo(ean)) announce(`${name} is back in the list`);
  };

  const expire = useEffectEvent(() => removed.onExpired(ean));
  useEffect(() => {
    if (isBusy || !isGone) return;
    const timer = setTimeout(expire, TIME_TO_UNDO);
    return () => clearTimeout(timer);
  }, [isBusy, isGone]);

  return (
    <View style={[styles.row, itemStyle]}>
      <BookImage bookOrEan={ean} imageUrl={imageUrl} size="small" style={styles.faded} />
      <View style={styles.column}>
        <Text style={styles.text} testID={`pdpList_undoItem_nameText_${testIdOf(name)}`}>
          {state}
        </Text>
        <Button
          accessibilityLabel={`Undo removing ${name}`}
          end
          linkGreen
          onPress={() => run(undo)}
          showSpinner={isBusy || !isGone}
          testID={`pdpList_undoItem_undoButton_${ean}`}
        >
          Undo
        </Button>
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingVertical: spacing(2) },
  faded: { opacity: 0.7 },
  column: { flex: 1, gap: spacing(1) },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
