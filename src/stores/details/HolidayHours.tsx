/*
 * Lists a store's holiday hours as rows of a day and its hours, cut to a few until the customer
 * asks for more. A store without such rows gets no section at all, not even a title.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { holidayRows } from '#/stores/hours';
import type { StoreDetails } from '#/stores/storeDetails';
import { CtaButton } from '#/ui/sections/CtaButton';
import { SectionContainer } from '#/ui/sections/SectionContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * With six rows, four show at first; once expanded, slice gets undefined as its end and returns
 * all six.
 */
const ROWS_AT_FIRST = 4;

export function HolidayHours({ store }: { store: StoreDetails }) {
  // This hook has to stay above the early return, since React needs the same hooks in each render,
  // with or without rows.
  const [isExpanded, setIsExpanded] = useState(false);
  const rows = holidayRows(store.holidayHours);
  if (rows.length === 0) return null;
  const label = isExpanded ? 'See Less' : 'See More';
  return (
    <SectionContainer
      ctaButton={
        <CtaButton
          customAccessibilityLabel={`${label} Holiday Hours`}
          onPress={() => setIsExpanded(!isExpanded)}
          title={label}
        />
      }
      last
      title="Holiday Hours"
    >
      {rows.slice(0, isExpanded ? undefined : ROWS_AT_FIRST).map(([day, hours]) => (
        <View key={`${day} ${hours}`} style={styles.row}>
          <Text style={[styles.text, hours !== undefined && styles.day]}>{day}</Text>
          <Text style={styles.text}>{hours}</Text>
        </View>
      ))}
    </SectionContainer>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: spacing(0.25) },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  day: { width: spacing(12) },
});
