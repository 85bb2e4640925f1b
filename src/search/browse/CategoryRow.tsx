/*
 * Draws one category as a touchable row with its name, an arrow and, if it has one, a picture. A
 * press sends the category's address to the web view or to the browse screen, depending on its
 * path.
 */
import { StyleSheet } from 'react-native';
import { userAgent } from '#/core/http/clients';
import { pathOf } from '#/core/links/siteLinks';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import type { TopNavItem } from '#/search/replies/topNavigation';
import { icons } from '#/ui/assets/icons';
import { FastImage } from '#/ui/book/FastImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { iconAddress } from './highlights';
import { isOnSiteOnly } from './placeOf';

/** Leads to a department of the shop. */
export function CategoryRow({ category, isFirst }: { category: TopNavItem; isFirst: boolean }) {
  const { name, iconUrl } = category;
  // Only the row's own test ID uses this converted form; those of the picture, name and arrow
  // carry the name as it stands.
  const id = testIdOf(name);
  return (
    <Touchable
      onPress={() => open(category)}
      style={[styles.row, !isFirst && styles.line]}
      testID={`browsePage_category_${id}`}
    >
      {iconUrl !== '' && (
        <FastImage
          contentFit="contain"
          source={{ uri: iconAddress(iconUrl), headers: userAgent() }}
          style={styles.icon}
          testID={`browsePage_categoryImage_${name}`}
        />
      )}
      <Text style={styles.name} testID={`browsePage_categoryName_${name}`}>
        {name}
      </Text>
      <Icon source={icons.arrowRight} testID={`browsePage_categoryIcon_${name}`} />
    </Touchable>
  );
}

function open({ url }: TopNavItem) {
  // The choice rests on the path alone, but either screen receives the url as it came. Deciding
  // before navigating takes the customer straight to the web view, not by way of a browse screen
  // that would have to be replaced.
  if (isOnSiteOnly(pathOf(url))) navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: url });
  else navigate(Routes.HOME__BROWSE, { [Params.BROWSE_URL]: url });
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), minHeight: 64 },
  line: { borderTopWidth: 1, borderColor: palette.lightDisabledGrey },
  icon: { width: 32, height: 32 },
  name: { ...typography.body1, flex: 1, color: palette.grey1 },
});
