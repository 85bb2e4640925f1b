/*
 * Shows up to six lines of a text under a heading, and a button that opens the whole text on
 * another screen. Bookseller content goes before the overview text and is drawn by
 * `BooksellerComponent`, which may add a badge.
 */
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { type OverviewContentType, VIEW_OVERVIEW } from '#/product/constants';
import { SectionHeading } from '#/product/sections/SectionHeading';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { BooksellerComponent } from './BooksellerComponent';

/**
 * The button sends these props on unchanged as navigation parameters, so the next screen gets the
 * full texts, not the shortened preview. A prop added here travels there too.
 */
export type OverViewComponentProps = {
  overviewText: string;
  /** Shown in place of the overview. */
  booksellerContent?: string;
  contentType: OverviewContentType;
  /**
   * Not drawn here, only passed on to the next screen.
   */
  productName?: string;
};

/** The beginning of a text about the product, with the way to all of it. */
export function OverViewComponent(props: OverViewComponentProps) {
  const { overviewText, booksellerContent, contentType } = props;
  // With `||` an empty bookseller text falls back to the overview as well. A run of blank lines
  // shrinks to one break: "A\n\n \nB" becomes "A\nB".
  const preview = withoutGaps(booksellerContent || overviewText);
  // Holds a label only for bookseller notes in the overview. Otherwise it is falsy, and the
  // button's label is built from the content type, or is a plain "see more" if there is no
  // overview text.
  const notesLabel = contentType === VIEW_OVERVIEW && booksellerContent && 'See more notes from your bookseller';
  return (
    <View style={styles.section}>
      <SectionHeading testID="pdpScreen_overviewSection_titleText">{contentType}</SectionHeading>
      <View testID="pdpScreen_overviewSection_content">
        {booksellerContent ? (
          <BooksellerComponent booksellerContent={preview} contentType={contentType} numberOfLines={6} />
        ) : (
          <Text numberOfLines={6} style={styles.text}>
            {preview}
          </Text>
        )}
      </View>
      <Button
        accessibilityLabel={notesLabel || (overviewText ? `See more ${contentType.toLowerCase()}` : 'see more')}
        linkGreen
        onPress={() => navigate(Routes.PDP__OVERVIEW, props)}
        size="small"
        testID="pdpScreen_overviewSection_seeMoreButton"
      >
        See more {contentType}
      </Button>
    </View>
  );
}

/** A few lines are too short for empty ones. */
const withoutGaps = (text: string) => text.replace(/\n\s*\n/g, '\n');

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(1.5) },
  text: { ...typography.body2, lineHeight: 21, color: palette.grey1 },
});
