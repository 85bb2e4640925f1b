/*
 * Shows a text, cut to a number of lines if one is given, with the booksellers' badge above it
 * only for the overview content type. The badge is a picture, so its label says in words what it
 * stands for.
 */
import { Image, StyleSheet, View } from 'react-native';
import { type OverviewContentType, VIEW_OVERVIEW } from '#/product/constants';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type BooksellerComponentProps = {
  booksellerContent: string;
  /**
   * Decides about the badge alone; the text is drawn the same way for every type.
   */
  contentType: OverviewContentType;
  /** Without it the whole text shows. */
  numberOfLines?: number;
};

/** What the shop's booksellers say, under their badge, or the reviews of others. */
export const BooksellerComponent = ({ booksellerContent, contentType, numberOfLines }: BooksellerComponentProps) => (
  <View style={styles.column}>
    {contentType === VIEW_OVERVIEW && (
      <Image
        accessibilityLabel="Notes from your bookseller"
        accessible
        source={imageAssets.booksellerContent}
        style={styles.badge}
      />
    )}
    <Text numberOfLines={numberOfLines} style={styles.text}>
      {booksellerContent}
    </Text>
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * The badge has a fixed size and doesn't scale with the screen.
 */
const styles = StyleSheet.create({
  column: { gap: spacing(1.5) },
  badge: { width: 272, height: 44 },
  text: { ...typography.body2, lineHeight: 21, color: palette.grey1 },
});
