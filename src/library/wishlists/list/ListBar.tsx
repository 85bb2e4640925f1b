import { StyleSheet, View } from 'react-native';
import { pluralizeCount } from '#/core/text/text';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

type ListBarProps = { count: number; isGrid: boolean; onSort: () => void; onToggleGrid: () => void };

/** How many products a wish list has, and the ways to another order and another look. */
export function ListBar({ count, isGrid, onSort, onToggleGrid }: ListBarProps) {
  const { width } = useResponsiveDimensions();
  return (
    <View style={[styles.bar, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
      <Touchable accessibilityLabel="Sort by" hitSlop={12} onPress={onSort}>
        <Icon source={icons.filter_wishlist} />
      </Touchable>
      <Text style={styles.count}>{pluralizeCount(count, 'item', 'items')}</Text>
      <Touchable accessibilityLabel={isGrid ? 'show list view' : 'show grid view'} hitSlop={12} onPress={onToggleGrid}>
        <Icon source={isGrid ? icons.listView : icons.gridView} />
      </Touchable>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
    height: 48,
    borderBottomWidth: 1,
    borderColor: palette.disabledGrey,
  },
  count: { ...typography.body2, color: palette.grey2 },
});
