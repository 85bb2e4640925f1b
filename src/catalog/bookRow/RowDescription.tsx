import { StyleSheet, View } from 'react-native';
import { MarkupText } from '#/ui/text/MarkupText';
import { theme } from '#/ui/theme/theme';
import { convertHrefLink, formatHtmlText } from './formatHtmlText';

type RowDescriptionProps = { markup: string; isOnColor?: boolean; testID: string };

/** The description of a row, with working links. */
export function RowDescription({ markup, isOnColor, testID }: RowDescriptionProps) {
  return (
    <View style={styles.description} testID={testID}>
      {isOnColor ? (
        <MarkupText markup={convertHrefLink(markup)} style={[styles.text, styles.white]} tagStyles={tagStylesOnColor} />
      ) : (
        <MarkupText markup={formatHtmlText(markup, theme)} style={styles.text} />
      )}
    </View>
  );
}

const tagStylesOnColor = { a: { color: theme.palette.white, textDecorationLine: 'underline' } } as const;

const styles = StyleSheet.create({
  description: { marginBottom: theme.spacing(2) },
  text: { ...theme.typography.body1, lineHeight: 23 },
  white: { color: theme.palette.white },
});
