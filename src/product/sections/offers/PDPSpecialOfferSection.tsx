/*
 * Shows a framed box with the gift message of a product, and nothing for a product without a gift.
 * If the gift has a text for it, a button leads on to the gift's own screen, which receives the
 * whole product.
 */
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type PDPSpecialOfferSectionProps = { prod: BookModel };

/** Tells of the present that comes with the product. */
export function PDPSpecialOfferSection({ prod }: PDPSpecialOfferSectionProps) {
  // Returning early also keeps the destructuring below from reading fields of a missing gift.
  if (!prod.gwp) return null;
  const { gwpFreeGiftMessage, viewGiftText } = prod.gwp;
  return (
    <View style={styles.box} testID="pdpScreen_specialOfferSection">
      <Icon color={palette.primaryGreen} size={32} source={icons.gift} />
      <View style={styles.texts}>
        <Text headingLevel={2} style={styles.title}>
          Special Offer
        </Text>
        <Text style={styles.text}>{gwpFreeGiftMessage}</Text>
        {viewGiftText && (
          <Button linkGreen onPress={() => navigate(Routes.PDP__GIFTCONTENT, { product: prod })} size="small">
            {viewGiftText}
          </Button>
        )}
      </View>
    </View>
  );
}

/**
 * The component above already uses these names. That works because its body runs only on
 * rendering, when the whole module has been evaluated.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: spacing(2),
    padding: spacing(2),
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.grey5,
  },
  texts: { flex: 1, gap: spacing(0.75) },
  title: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
