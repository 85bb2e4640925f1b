import { StyleSheet, View } from 'react-native';
import { MarkupWithSheet } from '#/content/MarkupWithSheet';
import { deployment } from '#/core/config/config';
import { theme } from '#/ui/theme/theme';

type PDPEventNotesProps = {
  /** Markup. */
  notes: string;
};

/** What goes on around a product, such as an event with its author. */
export const PDPEventNotes = ({ notes }: PDPEventNotesProps) => (
  <View style={styles.box} testID="pdpScreen_eventNotesSection">
    <MarkupWithSheet markup={notes} sheetSite={deployment.contentHostUrl} />
  </View>
);

const { palette, spacing } = theme;

const styles = StyleSheet.create({
  box: { padding: spacing(2), borderWidth: 1, borderRadius: 4, borderColor: palette.grey5 },
});
