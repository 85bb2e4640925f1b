/*
 * Fills the place of a list without products with a picture and a hint. The hint is a sentence
 * with an icon in its middle, so it is put together from texts and an image in a row that can
 * wrap. That row is one element for screen readers, which is why the icon has a label of its own.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Stands where a wish list has no products, and tells how they get there. */
export const LonelyList = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <Image source={imageAssets.bookStack} style={styles.picture} />
    <Text style={styles.title}>This List is Lonely</Text>
    <View accessible style={styles.hint}>
      <Text style={styles.text}>Tap </Text>
      <Image
        accessibilityLabel="Add to list icon"
        source={icons.addWishlist}
        style={styles.icon}
        tintColor={theme.palette.primaryGreen}
      />
      <Text style={styles.text}> to save items you love and books</Text>
    </View>
    <Text style={styles.text}>for your TBR to a list.</Text>
  </ScrollView>
);

const { palette, spacing, typography } = theme;

/**
 * Growing to the full height lets the page centre its content, while a larger text can still be
 * scrolled.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing(2) },
  picture: { width: 160, height: 160 },
  title: { ...typography.subTitle1, marginVertical: spacing(1), color: palette.grey1 },
  hint: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
  text: { ...typography.body2, lineHeight: 22, color: palette.grey2, textAlign: 'center' },
});
