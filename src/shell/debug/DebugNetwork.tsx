import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { codeStyle } from './DebugFacts';
import { analyticsEntries, crashReporterEntries, type Entry, requestEntries } from './networkEntries';
import { useRecordedRequests } from './networkLogging';

type Source = 'Requests' | 'Analytics' | 'Crashes';

/** What has left the phone, newest first: requests, and what the outside services were told. */
export function DebugNetwork() {
  const { width } = useResponsiveDimensions();
  const requests = useRecordedRequests((recorded) => recorded.requests);
  const [source, setSource] = useState<Source>('Requests');
  const [openId, setOpenId] = useState<string | null>(null);

  const entriesOf: Record<Source, () => Entry[]> = {
    Requests: () => requestEntries(requests),
    Analytics: analyticsEntries,
    Crashes: crashReporterEntries,
  };
  const padding = { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) };

  return (
    <View style={styles.fill}>
      <Text accessibilityRole="header" style={[styles.heading, padding]}>
        Network
      </Text>
      <View style={[styles.sources, padding]}>
        {(Object.keys(entriesOf) as Source[]).map((name) => (
          <Button
            key={name}
            variant="outlined"
            size="small"
            selected={name === source}
            accessibilityState={{ selected: name === source }}
            onPress={() => setSource(name)}
          >
            {name}
          </Button>
        ))}
      </View>
      <FlashList
        data={entriesOf[source]()}
        extraData={openId}
        keyExtractor={({ id }) => id}
        contentContainerStyle={padding}
        renderItem={({ item }) => (
          <EntryRow
            entry={item}
            isOpen={item.id === openId}
            onPress={() => setOpenId(item.id === openId ? null : item.id)}
          />
        )}
        ListEmptyComponent={<Text style={styles.title}>Nothing recorded yet.</Text>}
      />
    </View>
  );
}

type EntryRowProps = { entry: Entry; isOpen: boolean; onPress: () => void };

function EntryRow({ entry, isOpen, onPress }: EntryRowProps) {
  return (
    <View style={styles.row}>
      <Touchable accessibilityState={{ expanded: isOpen }} onPress={onPress} style={styles.head}>
        <View style={styles.fill}>
          <Text style={[styles.title, { color: entry.hasFailed ? palette.supportingError : palette.grey1 }]}>
            {entry.title}
          </Text>
          <Text style={styles.hint}>{entry.hint}</Text>
        </View>
      </Touchable>
      {isOpen && (
        <Text selectable style={styles.details}>
          {entry.describe()}
        </Text>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: typography.heading3,
  sources: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1), paddingVertical: spacing(1) },
  row: { borderBottomWidth: 1, borderColor: palette.disabledGrey },
  head: { paddingVertical: spacing(1) },
  title: typography.body2,
  hint: { ...typography.caption, color: palette.grey3 },
  details: { ...codeStyle, color: palette.grey2, paddingBottom: spacing(2) },
});
