import { StyleSheet } from 'react-native';
import { type BookModel, isFullBookModel } from '#/catalog/bookModel';
import { icons } from '#/ui/assets/icons';
import { asEan } from '#/ui/book/bookAddresses';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { theme } from '#/ui/theme/theme';

/** How books leave a list: by the badge on their cover while it is edited, else by a swipe of their row. */
export type Removal = {
  isEditing: boolean;
  /** Another change is under way. */
  isBusy: boolean;
  onRemove: (ean: string) => void;
};

export type EditableBook = { book: BookModel | string; removal?: Removal };

export const RemoveBadge = ({ book, removal }: EditableBook) =>
  removal?.isEditing ? (
    <Touchable
      accessibilityLabel={`Remove ${isFullBookModel(book) ? book.name : book}`}
      disabled={removal.isBusy}
      hitSlop={12}
      onPress={() => removal.onRemove(asEan(book) ?? '')}
      style={[styles.badge, removal.isBusy && styles.busy]}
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
  busy: { opacity: 0.5 },
});
