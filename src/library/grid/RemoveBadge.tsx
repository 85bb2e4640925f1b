import { StyleSheet } from 'react-native';
import { isFullBookModel } from '#/catalog/bookModel';
import { icons } from '#/ui/assets/icons';
import { asEan } from '#/ui/book/bookAddresses';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { theme } from '#/ui/theme/theme';
import type { EditableBook } from './GridItem';

/** Sits on the corner of a cover while its list is edited. */
export const RemoveBadge = ({ book, isEditing, isRemovalOff, onRemove }: EditableBook) =>
  isEditing && onRemove ? (
    <Touchable
      accessibilityLabel={`Remove ${isFullBookModel(book) ? book.name : book}`}
      disabled={isRemovalOff}
      hitSlop={12}
      onPress={() => onRemove(asEan(book) ?? '')}
      style={[styles.badge, isRemovalOff && styles.off]}
    >
      <Icon color={theme.palette.white} size={16} source={icons.close} />
    </Touchable>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -8,
    left: -8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.palette.supportingError,
  },
  off: { opacity: 0.5 },
});
