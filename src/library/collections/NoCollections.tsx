/*
 * Chooses what to show when there are no lists: a failure with a retry, grey outlines while
 * loading, or an invitation to make the first one. CollectionsListScreen renders it when the store
 * has no lists for the reader.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { EmptyListPlaceholder } from '#/ui/sections/EmptyListPlaceholder';
import { theme } from '#/ui/theme/theme';

type NoCollectionsProps = {
  /** Undefined while they are on their way, null when they can't be had. */
  isLoaded?: true | null;
  isLocal: boolean;
  onRetry: () => void;
};

/** Stands where a reader's lists would be. */
export function NoCollections({ isLoaded, isLocal, onRetry }: NoCollectionsProps) {
  // Null has to be tested first, since the next check would take it for loading as well.
  if (isLoaded === null) return <LoadFailure onRetry={onRetry} title="The lists couldn't be loaded." />;
  if (!isLoaded) return <Outlines />;
  // The invitation speaks to the customer, so another reader's empty page stays blank.
  if (!isLocal) return null;
  return <EmptyListPlaceholder description="The sky's the limit." title="Start making your own lists today." />;
}

/**
 * The widths serve as React keys too, so they must differ from one another.
 */
const Outlines = () => (
  <Placeholder>
    {(['50%', '35%', '60%'] as const).map((width) => (
      <View key={width} style={styles.row}>
        <PlaceholderBlock height={16} width={width} />
        <PlaceholderBlock height={14} width={56} />
      </View>
    ))}
  </Placeholder>
);

const { spacing } = theme;

const styles = StyleSheet.create({ row: { gap: spacing(0.75), paddingVertical: spacing(2) } });
