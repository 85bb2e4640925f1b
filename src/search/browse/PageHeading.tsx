import { StyleSheet, View } from 'react-native';
import { formatHtmlText } from '#/catalog/bookRow/formatHtmlText';
import { htmlToText } from '#/core/validation/htmlToText';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import type { BrowsePageData } from '#/search/replies/browsePage';
import { MarkupText } from '#/ui/text/MarkupText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** What a page of the shop is called, and what its editors say about it. */
export function PageHeading({ name, subheader, hasStoreTitle, browseSections: [first] }: BrowsePageData) {
  // A picture or a piece of HTML at the top brings a heading of its own.
  if (first && 'imageSource' in first && !hasStoreTitle) return null;
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={styles.name} testID="browseResultsWithFilter_nameText">
        {htmlToText(name)}
      </Text>
      {subheader !== '' && <Subheader message={subheader} />}
    </View>
  );
}

const Subheader = ({ message }: { message: string }) => (
  <MarkupText
    markup={formatHtmlText(message, theme)}
    onLinkPress={navigateToUrl}
    style={styles.subheader}
    tagStyles={{ h1: styles.subheader, h2: styles.subheader, h3: styles.subheader, span: styles.subheader }}
  />
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  heading: { gap: spacing(1), marginBottom: spacing(2) },
  name: { ...typography.heading1, color: palette.grey1 },
  subheader: { ...typography.body1, fontSize: 14, lineHeight: 19, letterSpacing: 0.14, color: palette.grey1 },
});
