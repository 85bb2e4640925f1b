import { View } from 'react-native';
import { FormHelperText } from '#/ui/fields/FormHelperText';
import { useAnnouncement } from '#/ui/fields/fieldErrors';

/** An error that stands apart from its field. A screen reader says it when it comes. */
export function FormError({ children = '', testID }: { children?: string; testID?: string }) {
  useAnnouncement(children, undefined);
  if (!children) return null;
  return (
    <View testID={testID}>
      <FormHelperText error>{children}</FormHelperText>
    </View>
  );
}
