/*
 * Writes a category's name in capitals over a line; the caller picks the text colour, while the
 * line's colour comes from the category record.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type Community, themeColorOf } from '../records/category';

type CategoryNameProps = { category: Community; color: string; isSmall?: boolean };

/** Underlined in the category's own colour. */
export const CategoryName = ({ category, color, isSmall }: CategoryNameProps) => (
  <Text
    style={[
      isSmall ? theme.typography.subTitle2 : theme.typography.subTitle1,
      styles.name,
      { color, borderColor: themeColorOf(category) },
    ]}
  >
    {category.name}
  </Text>
);

/**
 * The capitals are a matter of style alone, so category.name keeps its own spelling.
 */
const styles = StyleSheet.create({
  name: { paddingBottom: 2, borderBottomWidth: 2, textAlign: 'center', textTransform: 'uppercase' },
});
