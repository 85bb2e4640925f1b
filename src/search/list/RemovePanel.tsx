/*
 * Draws the red button that fills the space its parent gives it and passes a press on to onPress,
 * so the removal itself is up to the caller.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Takes a product out of the list that shows it. */
export const RemovePanel = ({ ean, name, onPress }: { ean: string; name: string; onPress: () => void }) => (
  <Touchable
    accessibilityLabel={`Remove ${name}`}
    onPress={onPress}
    style={styles.panel}
    testID={`pdpList_item_removeButton_${ean}`}
  >
    <Text style={styles.label} testID={`pdpList_item_removeButtonText_${ean}`}>
      Remove
    </Text>
  </Touchable>
);

const { palette, typography } = theme;

/**
 * The capitals come from the style alone; the text in the markup stays "Remove".
 */
const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: palette.red },
  label: { ...typography.button.small, color: palette.white, textTransform: 'uppercase' },
});
