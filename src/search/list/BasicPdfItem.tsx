import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PdpListEntry } from '#/search/productRow';
import { icons } from '#/ui/assets/icons';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { CONTENT_WIDTH, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

type BasicPdfItemProps = {
  result: PdpListEntry;
  isChecked?: boolean;
  /** A press on the tick; only where one shows is it needed. */
  onPressed?: (result: PdpListEntry) => void;
  onPressedItem?: (result: PdpListEntry) => void;
  isGrid?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
  /** Products are ticked, by a press on any part of them. Covers of a grid have a tick as well. */
  isSelectStyle?: boolean;
  /** Counts from 0. */
  index: number;
  totalItems: number;
};

const WIDEST_COVER = 168;
/** Between the covers of a grid. */
const GAP = 16;

/** A product to be looked at or ticked: a row, or a cover in a grid. */
export function BasicPdfItem(props: BasicPdfItemProps) {
  const { result, isChecked = false, onPressed, onPressedItem, itemStyle } = props;
  const { ean, name, imageUrl, contributor, format } = result;
  const id = testIdOf(name);
  const press = onPressedItem && (() => onPressedItem(result));
  const { width } = useResponsiveDimensions();
  const coverWidth = Math.min(WIDEST_COVER, CONTENT_WIDTH(width) / 2 - GAP);

  /** Where products are ticked, a press beside the tick does the same: for a screen reader and a keyboard, one is enough. */
  const besideTick = props.isSelectStyle
    ? ({ 'aria-hidden': true, focusable: false, importantForAccessibility: 'no-hide-descendants' } as const)
    : {};

  const tick = (kind: string, iconName: string) => (
    <Touchable
      accessibilityLabel={[name, contributor, format].filter(Boolean).join(', ')}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChecked }}
      hitSlop={12}
      onPress={() => onPressed?.(result)}
      style={props.isGrid && styles.cornerTick}
      testID={`pdpList_${kind}_ovalButton_${id}`}
    >
      <Icon source={isChecked ? icons.checked : icons.unchecked} testID={`pdpList_${kind}_${iconName}_${id}`} />
    </Touchable>
  );

  if (props.isGrid) {
    return (
      <View style={[styles.cell, itemStyle]}>
        <Touchable
          {...besideTick}
          accessibilityLabel={`${props.index + 1} of ${props.totalItems}, ${name}`}
          onPress={press}
          testID={`pdpList_basicItemGrid_bookButton_${id}`}
        >
          <BookImage bookOrEan={ean} imageUrl={imageUrl} maxHeight={1.43 * coverWidth} maxWidth={coverWidth} />
        </Touchable>
        {props.isSelectStyle && tick('basicItemGrid', 'ovalImage')}
      </View>
    );
  }
  return (
    <View style={[styles.row, itemStyle]}>
      <Touchable {...besideTick} onPress={press} style={styles.product} testID={`pdpList_basicItem_bookButton_${id}`}>
        <BookImage bookOrEan={ean} imageUrl={imageUrl} resizeMode="contain" size="medium" />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title} testID={`pdpList_basicItem_titleText_${id}`}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.detail} testID={`pdpList_basicItem_contributorText_${id}`}>
            {contributor}
          </Text>
          <Text numberOfLines={1} style={styles.detail} testID={`pdpList_basicItem_formatText_${id}`}>
            {format}
          </Text>
        </View>
      </Touchable>
      {tick('basicItem', 'ovalIcon')}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  cell: { alignItems: 'center', paddingVertical: spacing(1.5), backgroundColor: palette.white },
  // On a cover of any colour.
  cornerTick: {
    position: 'absolute',
    top: spacing(1),
    right: spacing(1),
    borderRadius: 12,
    backgroundColor: palette.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingVertical: spacing(2),
    backgroundColor: palette.white,
  },
  product: { flex: 1, flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { ...typography.subTitle1, lineHeight: 21, color: palette.grey1 },
  // A product without one of them keeps the line.
  detail: { ...typography.body2, minHeight: 17, color: palette.grey3 },
});
