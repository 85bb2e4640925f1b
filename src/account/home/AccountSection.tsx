import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type AccountSectionProps = PropsWithChildren<{
  title: string;
  /** Names the title for tests. */
  titleId?: string;
  /** Leads to the whole of it; stands at the end of the title's line. */
  link?: ReactNode;
}>;

/** A part of the account's first page, with a line below it. */
export const AccountSection = ({ title, titleId, link, children }: AccountSectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text headingLevel={2} style={styles.title} testID={titleId}>
        {title}
      </Text>
      <View style={styles.link}>{link}</View>
    </View>
    {children}
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(1.5), paddingVertical: spacing(3), borderBottomWidth: 1, borderBottomColor: palette.grey5 },
  // As high as a link, so that nothing moves when one comes.
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  // The link's text, not its press area, ends where the content does.
  link: { marginRight: -spacing(1) },
  title: { ...typography.heading3, flex: 1, color: palette.grey1 },
});
