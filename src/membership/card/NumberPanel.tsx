import { StyleSheet, View } from 'react-native';
import { Barcode } from '#/ui/Barcode';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type NumberPanelProps = {
  number: string;
  /** Of the whole card, whose lower half this is. */
  cardHeight: number;
  /** Names the card for tests. */
  id: string;
};

/** The member's number as the tills read it. */
export const NumberPanel = ({ number, cardHeight, id }: NumberPanelProps) => (
  <View style={[styles.panel, { height: cardHeight * 0.45 }]} testID={`${id}Barcode`}>
    <Barcode code={number} height={cardHeight * 0.25} unit={2.5} />
    <Text style={styles.number} testID={`${id}MembershipNumber`}>
      {number}
    </Text>
  </View>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  // Scanners want white around the bars.
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 24,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  number: { ...typography.body2, letterSpacing: 2, color: palette.black },
});
