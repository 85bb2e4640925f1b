import { View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** What the account has now, above the fields that replace it. */
export const CurrentValue = ({ label, value }: { label: string; value?: string }) => (
  <View style={{ gap: 4 }}>
    <Text style={theme.typography.subTitle2}>{label}</Text>
    {value ? <Text style={theme.typography.body1}>{value}</Text> : null}
  </View>
);
