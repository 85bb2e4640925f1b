/*
 * Draws the bar above a list's products from what its parent hands in. It keeps no state: sorting
 * and switching the look are only reported through the callbacks, and the parent answers with new
 * props.
 */
import { StyleSheet, View } from 'react-native';
import { pluralizeCount } from '#/core/text/text';
import { BarButton, CountBar, GridToggle } from '#/library/filter/CountBar';
import { icons } from '#/ui/assets/icons';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

type ListBarProps = { count: number; isGrid: boolean; onSort: () => void; onToggleGrid: () => void };

/** How many products a wish list has, and the ways to another order and another look. */
export function ListBar({ count, isGrid, onSort, onToggleGrid }: ListBarProps) {
  // The side padding depends on the width of the screen, so it is worked out at each render and
  // laid over the fixed styles.
  const { width } = useResponsiveDimensions();
  return (
    <View style={[styles.bar, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
      <CountBar
        count={pluralizeCount(count, 'item', 'items')}
        end={<GridToggle disabled={false} isGrid={isGrid} onPress={onToggleGrid} />}
      >
        <BarButton disabled={false} icon={icons.filter_wishlist} label="Sort by" onPress={onSort} />
      </CountBar>
    </View>
  );
}

const styles = StyleSheet.create({ bar: { borderBottomWidth: 1, borderColor: theme.palette.disabledGrey } });
