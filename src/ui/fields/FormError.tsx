import { View } from 'react-native';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { FormHelperText } from './FormHelperText';

/** An error that stands apart from its field. A screen reader says it when it comes. */
export function FormError({ children = '', testID }: { children?: string; testID?: string }) {
  useAnnouncement(children);
  if (!children) return null;
  return (
    <View testID={testID}>
      <FormHelperText error>{children}</FormHelperText>
    </View>
  );
}
