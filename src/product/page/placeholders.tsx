import { StyleSheet, View } from 'react-native';
import { skeletonContentSpeed } from '#/product/constants';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { theme } from '#/ui/theme/theme';

/**
 * One entry for each circle of the rating; the numbers serve only as keys.
 */
const STARS = [1, 2, 3, 4, 5];

/** Cover, title, authors and rating. */
export const HeaderPlaceholder = () => (
  <View accessible accessibilityLabel="Loading, please wait">
    <Placeholder speed={skeletonContentSpeed} style={styles.header}>
      <PlaceholderBlock width={201} height={256} />
      <PlaceholderBlock width={321} height={24} />
      <PlaceholderBlock width={217} height={24} />
      <PlaceholderBlock width={217} height={16} />
      <View style={styles.row}>
        {STARS.map((star) => (
          <PlaceholderBlock key={star} width={24} height={24} radius={12} />
        ))}
      </View>
    </Placeholder>
  </View>
);

/**
 * A radius of 26 is half the height of 52, which gives the blocks round ends. Three of them take
 * 372 plus two gaps, and the row cuts off what is too wide for the screen.
 */
export const FormatsPlaceholder = () => (
  <Placeholder speed={skeletonContentSpeed} style={styles.column}>
    <View style={styles.row}>
      {['first', 'second', 'third'].map((format) => (
        <PlaceholderBlock key={format} width={124} height={52} radius={26} />
      ))}
    </View>
    <PlaceholderBlock width={196} height={29} />
  </Placeholder>
);

export const PricePlaceholder = () => (
  <Placeholder speed={skeletonContentSpeed}>
    <PlaceholderBlock width={116} height={25} />
  </Placeholder>
);

/**
 * Two groups, each a heading with indented lines and a high block below it; the second has one
 * line more.
 */
export const AvailabilityPlaceholder = () => (
  <Placeholder speed={skeletonContentSpeed} style={styles.column}>
    <PlaceholderBlock width={163} height={16} />
    <PlaceholderBlock width={211} height={16} style={styles.indented} />
    <PlaceholderBlock width={311} height={48} style={styles.indented} />
    <PlaceholderBlock width={163} height={16} />
    <PlaceholderBlock width={211} height={16} style={styles.indented} />
    <PlaceholderBlock width={211} height={16} style={styles.indented} />
    <PlaceholderBlock width={311} height={48} style={styles.indented} />
  </Placeholder>
);

/** A heading and the beginning of a text. */
export const LowerRowPlaceholder = () => (
  <Placeholder speed={skeletonContentSpeed} style={styles.column}>
    <PlaceholderBlock width={163} height={24} />
    <PlaceholderBlock width={311} height={16} />
    <PlaceholderBlock width={311} height={16} />
    <PlaceholderBlock width={211} height={16} />
  </Placeholder>
);

/**
 * Stands below the components that use it, which works because they read it only when they render.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: theme.spacing(1.5) },
  column: { gap: theme.spacing(1.5) },
  row: { flexDirection: 'row', gap: theme.spacing(1), overflow: 'hidden' },
  indented: { marginLeft: 32 },
});
