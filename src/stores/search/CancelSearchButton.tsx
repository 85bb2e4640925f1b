/*
 * Hands a press on to its owner and keeps no state, so clearing the text and leaving the field are
 * the owner's work; the hit slop takes touches up to 12 points beyond the button's edges.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Stands beside a search field while the customer types. */
export const CancelSearchButton = ({ cancelPressed }: { cancelPressed: () => void }) => (
  <Touchable
    accessibilityLabel="cancel"
    hitSlop={12}
    onPress={cancelPressed}
    style={styles.button}
    testID="searchStore_cancelSearchButton"
  >
    <Text style={styles.text} testID="searchStore_cancelSearchText">
      CANCEL
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { justifyContent: 'center', marginLeft: theme.spacing(2) },
  text: { ...theme.typography.button.small, color: theme.palette.linkGreen },
});
