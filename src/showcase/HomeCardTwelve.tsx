/*
 * Draws a titled card of links, with one pressable row for an item that has an address. Items
 * without `url` are filtered out before the rows are built, so positions count what is shown and
 * not what the record holds. A press hands the item's name and address to `open`, which reports
 * the category and then navigates.
 */
import { StyleSheet } from 'react-native';
import { LL_ATT_CATEGORY, LL_HOME_CUSTOMER_FAVORITES } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { icons } from '#/ui/assets/icons';
import { FastImage } from '#/ui/book/FastImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import type { CardProps } from './records';

/** Some hosts of icons turn clients away by their name. */
const EMPTY_USER_AGENT_HEADERS = { 'User-Agent': '' };

/** Links to categories. */
export const HomeCardTwelve = ({ content: { name: title, items } }: CardProps<'TypeTwelve'>) => (
  <BackgroundLineBottom style={styles.card}>
    <Text headingLevel={2} style={styles.title} testID={`homeTab_footerSection_header_${testIdOf(title)}`}>
      {title}
    </Text>
    {items
      .filter(({ url }) => url)
      .map(({ name, url = '', iconUrl }, position) => {
        // Row, text and icon build their test ids from this one value. The position decides about
        // the line above a row: if the first of three items has no address, the second stands at
        // position 0 and gets no line.
        const id = testIdOf(name);
        return (
          <Touchable
            accessibilityRole="link"
            key={url}
            onPress={() => open(name, url)}
            style={[styles.row, position > 0 && styles.line]}
            testID={`homeTab_footerSection_${id}`}
          >
            {iconUrl ? (
              <FastImage source={{ uri: iconUrl, headers: EMPTY_USER_AGENT_HEADERS }} style={styles.icon} />
            ) : null}
            <Text style={styles.name} testID={`homeTab_footerSection_itemText_${id}`}>
              {name}
            </Text>
            <Icon size={16} source={icons.arrowRight} testID={`homeTab_footerSection_icon_${id}`} />
          </Touchable>
        );
      })}
  </BackgroundLineBottom>
);

/**
 * The report goes out before the navigation starts, so the press is recorded under this card's
 * event whatever page the address leads to.
 */
function open(category: string, url: string) {
  report(LL_HOME_CUSTOMER_FAVORITES, { [LL_ATT_CATEGORY]: category });
  navigateToUrl(url);
}

const { palette, spacing, typography } = theme;

/**
 * A row is 56 high even without an icon, so rows with and without one match. The name's `flex: 1`
 * takes the spare width and pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  card: { marginVertical: spacing(3) },
  title: { ...typography.heading2, color: palette.grey1, textTransform: 'uppercase', marginBottom: spacing(1) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), minHeight: 56 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.grey5 },
  icon: { width: 24, height: 24 },
  name: { ...typography.subTitle2, flex: 1, color: palette.grey1, textTransform: 'uppercase' },
});
