/*
 * Draws one row for a collection: its name, a lock unless it is public, and how many books it
 * holds. A press opens the list's screen with the id, and with the name as title. books is an
 * object, so the count is that of its keys. public stays inside the rest object because the word
 * is reserved in modules and can't name a variable.
 */
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { Collection } from './collection';

/** Leads to one of a reader's lists. */
export const CollectionItem = ({ collection: { id, name, books, ...collection } }: { collection: Collection }) => (
  <Touchable onPress={() => navigate(Routes.MY_BOOKS__LIST, { collectionId: id, title: name })} style={styles.row}>
    <View style={styles.heading}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {!collection.public && (
        <View accessibilityLabel="Private" role="img">
          <Icon color={palette.grey3} size={16} source={icons.lockClosed} />
        </View>
      )}
    </View>
    <Text style={styles.count}>{`${Object.keys(books).length} books`}</Text>
  </Touchable>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { gap: spacing(0.5), paddingVertical: spacing(2) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  name: { ...typography.subTitle1, flexShrink: 1, color: palette.grey1 },
  count: { ...typography.body2, color: palette.grey3 },
});
