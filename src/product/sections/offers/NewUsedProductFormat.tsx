/*
 * Draws the offers as a scrolling strip of chips that acts as one radio group. The strip keeps no
 * choice of its own: a press hands the whole offer to the parent, and the mark moves only when a
 * new `selectedFormat` comes back. A chip shows just the format, while its spoken name adds the
 * price if there is one.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { currencyFormatted } from '#/core/text/currency';
import { beyondEdges } from '#/platform/overflow';
import type { NewUsedOffer } from '#/product/records';
import { Touchable } from '#/ui/buttons/Touchable';
import { sideways } from '#/ui/lists/sideways';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type NewUsedProductFormatProps = {
  /** In the order in which they show. */
  availableFormats: readonly NewUsedOffer[];
  /**
   * Without it no chip is marked.
   */
  selectedFormat?: NewUsedOffer;
  onPress: (offer: NewUsedOffer) => void;
};

/** New and used copies of the product, to choose from. */
export const NewUsedProductFormat = ({ availableFormats, selectedFormat, onPress }: NewUsedProductFormatProps) => (
  <ScrollView
    {...sideways}
    accessibilityRole="radiogroup"
    contentContainerStyle={styles.row}
    style={[styles.strip, beyondEdges]}
  >
    {availableFormats.map((offer) => {
      // Offers are compared by `ean`, not as objects, so a freshly loaded copy of the same offer
      // still counts as selected. The `ean` is the list key too and has to be unique among the
      // formats.
      const isSelected = offer.ean === selectedFormat?.ean;
      return (
        <Touchable
          accessibilityLabel={spokenNameOf(offer)}
          accessibilityRole="radio"
          accessibilityState={{ checked: isSelected }}
          key={offer.ean}
          onPress={() => onPress(offer)}
          style={[styles.chip, isSelected && styles.selected]}
        >
          <Text style={styles.name}>{offer.format}</Text>
        </Touchable>
      );
    })}
  </ScrollView>
);

/** Several sellers may have new copies. Their prices tell them apart. */
const spokenNameOf = ({ format, salePrice }: NewUsedOffer) =>
  salePrice === undefined ? format : `${format}, $${currencyFormatted(salePrice)}`;

const { palette, spacing, typography } = theme;

/**
 * Border and padding add up to the same in both states: 1 + p for a plain chip, 3 + (p - 2) for a
 * selected one. Change one width and the padding must follow, or the chips shift when pressed.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: spacing(1), marginHorizontal: 'auto' },
  chip: {
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: spacing(2.5),
    borderWidth: 1,
    borderRadius: 20,
    borderColor: palette.primaryGreen,
  },
  // The thicker rim takes nothing of the room inside.
  selected: { borderWidth: 3, paddingHorizontal: spacing(2.5) - 2 },
  name: { ...typography.button.small, color: palette.grey1, textTransform: 'uppercase' },
});
