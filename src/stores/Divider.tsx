/*
 * Draws a grey line one hairline thick, the thinnest the device can show.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '#/ui/theme/theme';

export const Divider = () => <View style={styles.line} />;

const styles = StyleSheet.create({ line: { height: StyleSheet.hairlineWidth, backgroundColor: theme.palette.grey4 } });
