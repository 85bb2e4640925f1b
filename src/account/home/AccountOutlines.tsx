/*
 * Stacks four placeholder blocks of fixed heights, one above the other. It takes no props and
 * reads no account data, so it can stand before anything is loaded.
 */
import { StyleSheet } from 'react-native';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { theme } from '#/ui/theme/theme';

/** The page while the phone signs its customer in again. */
export const AccountOutlines = () => (
  <Placeholder style={styles.page}>
    <PlaceholderBlock height={28} width="40%" />
    <PlaceholderBlock height={112} radius={12} width="100%" />
    <PlaceholderBlock height={24} width="50%" />
    <PlaceholderBlock height={178} width="100%" />
  </Placeholder>
);

const styles = StyleSheet.create({ page: { gap: theme.spacing(3) } });
