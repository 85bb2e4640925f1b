/*
 * Draws two centred pieces of text and, given a label, an outlined button below them. It keeps no
 * state; BookListSection fills it with the props it doesn't use itself.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

export type BookListEmptyMessageProps = {
  errorText1?: string;
  /**
   * Cut off after two lines, while the first text may run on.
   */
  errorText2?: string;
  /** Without it there is no button. */
  emptyButtonText?: string;
  /**
   * Reached through the button alone, so it has no effect without emptyButtonText.
   */
  onAddToList?: () => void;
};

/** Stands where a list has no books yet. */
export const BookListEmptyMessage = ({
  errorText1,
  errorText2,
  emptyButtonText,
  onAddToList,
}: BookListEmptyMessageProps) => (
  <View style={styles.column}>
    <Text style={styles.text}>{errorText1}</Text>
    <Text numberOfLines={2} style={styles.text}>
      {errorText2}
    </Text>
    {emptyButtonText && (
      <Button center linkGreen onPress={onAddToList} variant="outlined">
        {emptyButtonText}
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: theme.spacing(2) },
  text: { ...theme.typography.body2, color: theme.palette.grey3 },
});
