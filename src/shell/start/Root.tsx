import { View } from 'react-native';
import { Text } from '#/ui/text/Text';

export function Root() {
  return (
    <View>
      <Text>Q&F</Text>
    </View>
  );
}
