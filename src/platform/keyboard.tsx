import { Platform, View, type ViewProps } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

export { KeyboardAvoidingView, KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

/** Later web views keep what is typed there in sight by themselves, as those of iPhones do. */
const LAST_ANDROID_WITH_COVERED_PAGES = 28;

/** The room for a web page, of which an older Android phone's keyboard would cover the lower part. */
export function WebPageRoom(props: ViewProps) {
  return Platform.OS === 'android' && Platform.Version <= LAST_ANDROID_WITH_COVERED_PAGES ? (
    <KeyboardAvoidingView {...props} automaticOffset behavior="padding" />
  ) : (
    <View {...props} />
  );
}
