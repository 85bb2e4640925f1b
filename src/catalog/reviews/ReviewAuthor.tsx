/*
 * Lays out a reviewer's name and the age of the review in one row, where the name takes the free
 * width and is cut to one line so that the time keeps its place.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { TimeAgo } from '#/ui/text/TimeAgo';
import { theme } from '#/ui/theme/theme';

/** Who wrote a review, and how long ago. */
export function ReviewAuthor({ name, time }: { name?: string | null; time?: string }) {
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {name}
      </Text>
      <TimeAgo style={styles.text} time={time} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.spacing(2) },
  text: { ...theme.typography.body2, color: theme.palette.grey3 },
  name: { flex: 1 },
});
