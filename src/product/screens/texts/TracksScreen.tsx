/*
 * Lists track titles grouped by disc. The tracks come from the route parameters, discsOf splits
 * them into one array per disc, and each array becomes a block with its own numbering.
 */
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import type { Track } from '#/product/records';
import { discsOf } from '#/product/rules/discs';
import { ProductScreen } from '#/product/screens/ProductScreen';
import { SectionHeading } from '#/product/sections/SectionHeading';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

declare module '#/navigation/routes' {
  interface RouteParams {
    /**
     * Without data the screen shows its title and no tracks.
     */
    [Routes.PDP__TRACKS]: { data?: Track[]; productName?: string };
  }
}

/** What is on a record, disc by disc. */
export function TracksScreen() {
  // With discs of three and two tracks, the headings are "Disc 1" and "Disc 2" and the numbers run
  // 1 to 3, then 1 to 2, because each number is the position within its disc. A single disc gets
  // no heading.
  const discs = discsOf(useParams(Routes.PDP__TRACKS).data ?? []);
  return (
    <ProductScreen title="Tracks">
      {discs.map((tracks, disc) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the discs never change places
        <View key={disc} style={styles.disc}>
          {discs.length > 1 && <SectionHeading>{`Disc ${disc + 1}`}</SectionHeading>}
          {tracks.map(({ trackTitle }, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: nor do their tracks
            <Text key={position} style={styles.track}>
              {position + 1}. {trackTitle}
            </Text>
          ))}
        </View>
      ))}
    </ProductScreen>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  disc: { gap: spacing(1), marginBottom: spacing(1) },
  track: { ...typography.body1, lineHeight: 23, color: palette.grey1 },
});
