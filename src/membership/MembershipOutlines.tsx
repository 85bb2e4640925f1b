import { StyleSheet } from 'react-native';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { theme } from '#/ui/theme/theme';

/** Stands for the card and its benefits while it isn't known whether the customer has one. */
export const MembershipOutlines = () => (
  <Placeholder style={styles.outlines}>
    <PlaceholderBlock height={200} width="100%" />
    <PlaceholderBlock height={24} width="70%" />
    <PlaceholderBlock height={24} width="55%" />
  </Placeholder>
);

const styles = StyleSheet.create({ outlines: { alignItems: 'center', gap: theme.spacing(2) } });
