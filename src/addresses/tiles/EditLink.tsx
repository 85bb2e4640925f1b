/*
 * Draws the EDIT link of a tile; its spoken label adds what is edited, as the visible word is the
 * same on every tile.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type EditLinkProps = {
  /** What it changes, for a screen reader. */
  of: string;
  onPress: () => void;
  testID?: string;
};

/** The lower line of a tile. */
export const EditLink = ({ of, onPress, testID }: EditLinkProps) => (
  <Touchable accessibilityLabel={`Edit ${of}`} hitSlop={12} onPress={onPress} style={styles.link} testID={testID}>
    <Text style={styles.label}>EDIT</Text>
  </Touchable>
);

/**
 * The automatic top margin takes up spare height, which keeps the link at the bottom of a taller
 * tile.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginTop: 'auto' },
  label: { ...theme.typography.button.small, lineHeight: 20, color: theme.palette.linkGreen },
});
