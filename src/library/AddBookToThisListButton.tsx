/*
 * Draws an outlined button whose label, icon and accessibility text follow one flag. It keeps no
 * state: whoever renders it says whether the book is in the list and handles the press, for
 * putting in as for taking out.
 */
import { StyleSheet } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type AddBookToThisListButtonProps = { isAddedOverride?: boolean; disabled?: boolean; onPress: () => void };

/** Stands by a book while the customer fills a list: puts it in, or takes it out again. */
export const AddBookToThisListButton = ({
  isAddedOverride: isAdded = false,
  ...press
}: AddBookToThisListButtonProps) => (
  <Button
    icon
    variant="outlined"
    accessibilityLabel={isAdded ? 'Book added to this list' : 'Add Book to this List'}
    style={styles.button}
    {...press}
  >
    <Icon source={isAdded ? icons.edit : icons.add} size={16} />
    <Text style={styles.label}>{isAdded ? 'In this List' : 'Add to this List'}</Text>
  </Button>
);

/**
 * The component above reads styles only when it renders, by which time these lines have run.
 * Reading them while the module loads would raise.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  button: { flexShrink: 1, paddingHorizontal: spacing(1) },
  label: {
    ...typography.button.small,
    flexShrink: 1,
    marginLeft: spacing(0.5),
    letterSpacing: 0.4,
    textTransform: 'uppercase',
    color: palette.grey1,
  },
});
