/*
 * Draws a pill for each entry of offeredFilters and hands a press to the parent. It keeps no
 * state: a pill looks selected when its value equals currentFilter, so a press shows once the
 * parent passes the new filter back.
 */
import { StyleSheet, View } from 'react-native';
import { Pill } from '#/ui/buttons/Pill';
import { theme } from '#/ui/theme/theme';
import { type FilterName, offeredFilters } from './sorting';

type RecommendationFilterProps = { currentFilter: FilterName; onFilterChange: (filter: FilterName) => void };

/** Chooses between everybody's questions and the customer's own posts. */
export const RecommendationFilter = ({ currentFilter, onFilterChange }: RecommendationFilterProps) => (
  <View style={styles.row}>
    {Object.entries(offeredFilters).map(([text, value]) => (
      <Pill
        accessibilityState={{ selected: currentFilter === value }}
        isSelected={currentFilter === value}
        key={value}
        onPress={() => onFilterChange(value)}
        text={text}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: theme.spacing(1) } });
