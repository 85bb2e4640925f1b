import { useIsFocused } from '@react-navigation/native';
import { phoneSystem } from '#/platform/os';
import { PlatformWebView, type PlatformWebViewProps } from '#/platform/PlatformWebView';

/** A web view that Android's screen transitions can't crash: there it leaves its screen whenever another one covers it. */
export function WebView(props: PlatformWebViewProps) {
  const isUncovered = useIsFocused();
  return phoneSystem !== 'android' || isUncovered ? <PlatformWebView {...props} /> : null;
}
