/*
 * Renders a row's description markup, prepared in one of two ways. Normally formatHtmlText writes
 * colours into the paragraph and link tags; on a coloured card only the link addresses are
 * completed, and the white comes from the text style and the tag styles below.
 */
import { StyleSheet, View } from 'react-native';
import { MarkupWithSheet } from '#/content/MarkupWithSheet';
import { deployment } from '#/core/config/config';
import { theme } from '#/ui/theme/theme';
import { convertHrefLink, formatHtmlText } from './formatHtmlText';

type RowDescriptionProps = { markup: string; isOnColor?: boolean; testID: string };

/** The description of a row, with working links. */
export const RowDescription = ({ markup, isOnColor, testID }: RowDescriptionProps) => (
  <View style={styles.description} testID={testID}>
    <MarkupWithSheet
      markup={isOnColor ? convertHrefLink(markup) : formatHtmlText(markup, theme)}
      sheetSite={deployment.linkDispatchUrl}
      style={[styles.text, isOnColor && styles.white]}
      tagStyles={isOnColor ? tagStylesOnColor : undefined}
    />
  </View>
);

/**
 * White links on white text need the underline to stand out.
 */
const tagStylesOnColor = { a: { color: theme.palette.white, textDecorationLine: 'underline' } } as const;

const styles = StyleSheet.create({
  description: { marginBottom: theme.spacing(2) },
  text: { ...theme.typography.body1, lineHeight: 23, color: theme.palette.grey1 },
  white: { color: theme.palette.white },
});
