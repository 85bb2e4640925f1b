/*
 * Draws a title and a chevron as one pressable link.
 */
import { StyleSheet } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * The title is plain text and the icon is fixed; callers choose only words, action and test id.
 */
type GreenLinkProps = { title: string; onPress: () => void; testID?: string };

/** A short link to another screen, with its arrow right behind it. */
export const GreenLink = ({ title, onPress, testID }: GreenLinkProps) => (
  <Touchable accessibilityRole="link" hitSlop={8} onPress={onPress} style={styles.link} testID={testID}>
    <Text style={styles.text}>{title}</Text>
    <Icon size={20} source={icons.chevronRightGreen} />
  </Touchable>
);

/**
 * `flex-start` keeps the link as wide as its content. With the hitSlop of 8 on each side, the
 * least height to press is 29 + 8 + 8 = 45.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 29 },
  text: { ...theme.typography.subTitle2, color: theme.palette.linkGreen },
});
