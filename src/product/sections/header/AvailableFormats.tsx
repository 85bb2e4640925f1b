/*
 * Shows a title's formats as a sideways strip of pills that act as radio buttons. The parent holds
 * the choice: a press only reports the format, and the pill whose EAN matches `selectedFormat` is
 * drawn as chosen. That pill alone reports its layout, which the strip uses to scroll it to the
 * middle. Prices of digital formats are shown only where the catalogue's setting allows it.
 */
import { useRef } from 'react';
import { type LayoutRectangle, ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { allowToDisplayPriceForDigital } from '#/catalog/vocabulary';
import { currencyFormatted } from '#/core/text/currency';
import { beyondEdges } from '#/platform/overflow';
import type { FormatOption } from '#/product/records';
import { Touchable } from '#/ui/buttons/Touchable';
import { sideways } from '#/ui/lists/sideways';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { CONTENT_WIDTH, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

type AvailableFormatsProps = {
  availableFormats: readonly FormatOption[];
  selectedFormat?: FormatOption;
  onPress: (format: FormatOption) => void;
};

/** The forms in which a title comes, to choose from. The page begins with the chosen one in sight. */
export function AvailableFormats({ availableFormats, selectedFormat, onPress }: AvailableFormatsProps) {
  const { width: windowWidth } = useResponsiveDimensions();
  const strip = useRef<ScrollViewInstance>(null);
  // Puts the middle of the pill at the middle of the window. In a window 400 wide, a pill at x 500
  // with width 120 gives 500 - (400 - 120) / 2 = 360; its middle, 560, then lies 200 from the left
  // edge. It goes without animation so the strip does not visibly slide into place.
  const bringIntoSight = ({ x, width }: LayoutRectangle) =>
    strip.current?.scrollTo({ x: x - (windowWidth - width) / 2, animated: false });

  // EANs serve as keys and as the test for the chosen pill, so they must differ between formats.
  // With no `selectedFormat` nothing matches, and the strip stays at its start.
  return (
    <ScrollView
      {...sideways}
      accessibilityRole="radiogroup"
      contentContainerStyle={styles.row}
      ref={strip}
      style={beyondEdges}
    >
      {availableFormats.map((option) => (
        <FormatPill
          isSelected={option.ean === selectedFormat?.ean}
          key={option.ean}
          onLayout={option.ean === selectedFormat?.ean ? bringIntoSight : undefined}
          onPress={() => onPress(option)}
          option={option}
        />
      ))}
    </ScrollView>
  );
}

type FormatPillProps = {
  option: FormatOption;
  isSelected: boolean;
  onPress: () => void;
  onLayout?: (place: LayoutRectangle) => void;
};

/**
 * A missing price is left out, but a price of 0 is still shown, since the test is against
 * `undefined`. The dollar sign before the braces is plain text in the JSX.
 */
function FormatPill({ option: { format, salePrice }, isSelected, onPress, onLayout }: FormatPillProps) {
  const { width } = useResponsiveDimensions();
  // Lowercasing makes a format such as "eBook" match the entry `ebook`.
  const isPriceShown = allowToDisplayPriceForDigital || !DIGITAL_FORMATS.has(format.toLowerCase());
  return (
    <Touchable
      accessibilityHint={isSelected ? `selected,  ${format}` : format}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onLayout={onLayout && (({ nativeEvent }) => onLayout(nativeEvent.layout))}
      onPress={onPress}
      style={[styles.pill, { maxWidth: CONTENT_WIDTH(width) }, isSelected && styles.selected]}
      testID={`pdpScreen_itemFormat_${testIdOf(format)}`}
    >
      <Text style={styles.name}>{format}</Text>
      {isPriceShown && salePrice !== undefined && <Text style={styles.price}>${currencyFormatted(salePrice)}</Text>}
    </Touchable>
  );
}

/**
 * Entries must be in lower case, because the format is lowercased before the lookup; one with a
 * capital would never match and its price would show.
 */
const DIGITAL_FORMATS = new Set([
  'ebook',
  'audiobook',
  'pagelyn magazine',
  'pagelyn newspaper',
  'digital magazine',
  'digital newspaper',
  'e-mail gift card',
]);

const { palette, spacing, typography } = theme;

/**
 * The automatic margins centre the pills when they are narrower than the strip. For `selected`,
 * the rim grows from 1 to 3, so each padding gives up 2.
 */
const styles = StyleSheet.create({
  row: { gap: spacing(1), marginHorizontal: 'auto' },
  pill: {
    minHeight: 52,
    minWidth: 112,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing(0.75),
    paddingHorizontal: spacing(2.5),
    borderWidth: 1,
    borderRadius: 26,
    borderColor: palette.primaryGreen,
  },
  // The thicker rim takes nothing of the room inside.
  selected: { borderWidth: 3, paddingVertical: spacing(0.75) - 2, paddingHorizontal: spacing(2.5) - 2 },
  name: { ...typography.button.small, color: palette.grey1, textAlign: 'center', textTransform: 'uppercase' },
  price: { ...typography.body2, color: palette.grey2 },
});
