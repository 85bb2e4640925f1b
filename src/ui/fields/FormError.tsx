import { View } from 'react-native';
import { FormHelperText } from './FormHelperText';
import { useAnnouncement } from './fieldErrors';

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
