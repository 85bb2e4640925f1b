import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Says in the middle of its place what has gone wrong there. @public */
export const UnfortunateEvent = ({ children }: PropsWithChildren) => (
  <View style={styles.column}>
    <Image resizeMode="contain" source={icons.error} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { ...theme.typography.body1, marginTop: theme.spacing(1), textAlign: 'center' },
});
