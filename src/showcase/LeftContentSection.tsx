/*
 * Draws a dark block of page groups whose links appear when a group's header is pressed. The raw
 * data is first reduced to groups that have a title and at least one link. The titles of the open
 * groups are the sole state: a header press adds or removes its title, and the next render shows
 * or drops that group's `PageLink` rows. A press on such a row navigates to its address.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

/**
 * Both parts may be absent. Such a link still counts when a group is checked for links, and
 * `PageLink` then renders nothing for it.
 */
type NavigationLink = { linkText?: string; url?: string };

type LeftContentSectionProps = {
  /** Further pages in groups. Of each entry the first group counts. */
  data?: { navigation?: { name?: string; AugmentNavLinks?: NavigationLink[] }[] }[];
  /** The block ends a list of products and stays within the list's margins. */
  isFooter?: boolean;
};

/** Further pages of the shop, in groups that open one by one. */
export function LeftContentSection({ data = [], isFooter = false }: LeftContentSectionProps) {
  // Holds titles and not positions, so groups with the same title open and close together. It
  // starts empty, with all groups closed.
  const [openTitles, setOpenTitles] = useState<readonly string[]>([]);
  // Negative on purpose: as a margin it pulls the block out over the padding around it, and with
  // its sign turned it becomes the block's own padding. With a padding of 16, the margin is -16
  // and the inner padding 16, so the colour widens while the text stays in line.
  const margin = -CONTENT_HORIZONTAL_PADDING(useResponsiveDimensions().width);
  // The defaults cover an absent `navigation`, and `group ?? {}` covers an empty one. An entry
  // without a title or links yields an empty array, which `flatMap` drops.
  const groups = data.flatMap(({ navigation: [group] = [] }) => {
    const { name: title, AugmentNavLinks: links = [] } = group ?? {};
    return title && links.length > 0 ? [{ title, links }] : [];
  });

  // Works from the state React passes in, not from the rendered `openTitles`, so two quick presses
  // both count and cancel each other out.
  const toggle = (title: string) =>
    setOpenTitles((titles) => (titles.includes(title) ? titles.filter((open) => open !== title) : [...titles, title]));

  return (
    <View style={[styles.block, isFooter ? styles.footer : { marginHorizontal: margin, paddingHorizontal: -margin }]}>
      <Text headingLevel={2} style={styles.heading} testID="leftContentSection_exploreMoreTitle">
        Explore More
      </Text>
      {groups.map(({ title, links }, position) => {
        const isOpen = openTitles.includes(title);
        const id = testIdOf(title);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: groups may have the same title
          <View key={`${title} ${position}`}>
            <Touchable
              accessibilityState={{ expanded: isOpen }}
              onPress={() => toggle(title)}
              style={styles.header}
              testID={`leftContentSection_header_${id}`}
            >
              <Text style={styles.title}>{title}</Text>
              <Icon
                color={theme.palette.white}
                source={isOpen ? icons.chevronUp : icons.chevronDown}
                testID={`leftContentSection_icon_${id}`}
              />
            </Touchable>
            {isOpen && links.map((link) => <PageLink key={link.url} {...link} />)}
          </View>
        );
      })}
    </View>
  );
}

function PageLink({ linkText, url }: NavigationLink) {
  // A link needs a text to show and an address to open; an empty string counts as absent too.
  if (!linkText || !url) return null;
  return (
    <Touchable
      accessibilityRole="link"
      onPress={() => navigateToUrl(url)}
      style={styles.link}
      testID={`leftContentSection_subheader_${testIdOf(linkText)}`}
    >
      <Text style={styles.linkText}>{linkText}</Text>
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  block: { backgroundColor: palette.darkBlue, paddingVertical: spacing(3) },
  footer: { marginBottom: spacing(4), paddingHorizontal: spacing(2) },
  heading: { ...typography.heading2, color: palette.white, marginBottom: spacing(1) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  title: { ...typography.subTitle1, flex: 1, color: palette.white },
  link: { justifyContent: 'center', minHeight: 44, paddingLeft: spacing(2) },
  linkText: { ...typography.body1, color: palette.white },
});
