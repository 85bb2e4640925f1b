import { loadAsync } from 'expo-font';

let loading: Promise<void> | undefined;

/** Loads the theme's faces under the names that its text styles use. Never fails: without a face the phone's own stands in. */
export function loadFonts(): Promise<void> {
  loading ??= loadAsync({
    'Lato-Regular': require('#assets/fonts/Lato-Regular.ttf'),
    'Lato-Medium': require('#assets/fonts/Lato-Medium.ttf'),
    'Lato-Bold': require('#assets/fonts/Lato-Bold.ttf'),
    'Lato-Heavy': require('#assets/fonts/Lato-Heavy.ttf'),
    'PoynterOSDisp-Semibold': require('#assets/fonts/SourceSerif4-SemiBold.ttf'),
    'PoynterOSDisp-Bold': require('#assets/fonts/SourceSerif4-Bold.ttf'),
    'PoynterOSDisp-BoldItalic': require('#assets/fonts/SourceSerif4-BoldItalic.ttf'),
  }).catch(() => {});
  return loading;
}
