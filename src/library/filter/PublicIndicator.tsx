import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Tells that nobody else can see a list. One that others see, or of which that isn't known, needs no word. */
export const PublicIndicator = ({ isPublic }: { isPublic?: boolean }) =>
  isPublic === false ? (
    <View style={styles.row}>
      <Icon color={palette.grey3} size={16} source={icons.lockClosed} />
      <Text style={styles.text}>Private list</Text>
    </View>
  ) : null;

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  text: { ...typography.body2, color: palette.grey3 },
});
