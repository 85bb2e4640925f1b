/*
 * Draws a level-two heading in the theme's style.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * Children must be one string, which is why TracksScreen builds "Disc 1" with a template.
 */
type SectionHeadingProps = { children: string; testID?: string };

/** Names a section of the product page. */
export const SectionHeading = ({ children, testID }: SectionHeadingProps) => (
  <Text headingLevel={2} style={styles.heading} testID={testID}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: { ...theme.typography.heading3, color: theme.palette.grey1 },
});
