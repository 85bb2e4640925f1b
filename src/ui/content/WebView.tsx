import { useIsFocused } from '@react-navigation/native';
import { phoneSystem } from '#/platform/os';
import { PlatformWebView, type PlatformWebViewProps } from '#/platform/PlatformWebView';

/** Whether no other screen covers this one, or is about to. */
export const useNavigationAnimationComplete = () => ({ animationComplete: useIsFocused() });

/** A web view that Android's screen transitions can't crash: there it leaves its screen whenever another one covers it. */
export function WebView(props: PlatformWebViewProps) {
  const { animationComplete } = useNavigationAnimationComplete();
  return phoneSystem !== 'android' || animationComplete ? <PlatformWebView {...props} /> : null;
}
