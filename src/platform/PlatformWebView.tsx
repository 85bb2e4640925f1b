import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { PanResponder, type StyleProp, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { untilInFront } from './appState';
import { createPageLoads } from './pageLoads';
import { scriptText } from './scriptText';

export type PlatformWebViewHandle = {
  /** Leaves what is shown for a web page. */
  openPage(address: string): void;
  /** Runs a script in the page that is shown. */
  runScript(script: string): void;
  clearCache(): void;
};

export type PageRequest = {
  address: string;
  /** The title of the page from which the request comes. */
  title: string;
};

export type PlatformWebViewProps = {
  ref?: Ref<PlatformWebViewHandle>;
  /** The document that is shown first. */
  html: string;
  /** Where its relative links start. */
  baseUrl?: string;
  /** Whether it stands among the content of a screen, which then scrolls for it. */
  isEmbedded?: boolean;
  /** Whether another page may take the place of the one shown. What a page loads into its own frames isn't asked. */
  mayOpen: (request: PageRequest) => boolean;
  onLoadStart?: (address: string) => void;
  onLoadEnd?: (address: string) => void;
  /** What the page says through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  onHttpError?: (status: number, address: string) => void;
  onError?: (code: number, address: string) => void;
  /** The system has ended the page time and again. */
  onCrash?: () => void;
  /** Shown in place of a page that failed. */
  failure?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** A page that is ended again so soon, in milliseconds, is itself the reason. */
const SHORT_LIFE = 30_000;

/**
 * A web page, or a document of the app's own, inside a screen. It never opens windows or other apps by itself. A phone that
 * is short of memory ends what is in a web view, mostly in the background, and leaves it blank: it begins anew then, with its
 * document, as soon as the app is in front.
 */
export function PlatformWebView(props: PlatformWebViewProps) {
  const [life, setLife] = useState<'running' | 'ended' | 'givenUp'>('running');
  const lastEnd = useRef(Number.NEGATIVE_INFINITY);
  useEffect(() => {
    if (life === 'ended') untilInFront().then(() => setLife('running'));
  }, [life]);

  function end() {
    const isSoon = Date.now() - lastEnd.current < SHORT_LIFE;
    lastEnd.current = Date.now();
    setLife(isSoon ? 'givenUp' : 'ended');
    if (isSoon) props.onCrash?.();
  }

  if (life === 'running') return <LiveWebView {...props} onProcessEnd={end} />;
  return life === 'givenUp' ? props.failure : null;
}

type LiveWebViewProps = PlatformWebViewProps & { onProcessEnd: () => void };

function LiveWebView({ ref, isEmbedded = false, failure, ...props }: LiveWebViewProps) {
  // Without `object`, which adds none, its type would allow no properties at all.
  const webView = useRef<WebView<object>>(null);
  const sidewaysScrolling = useSidewaysScrolling();
  const [loads] = useState(createPageLoads);

  useImperativeHandle(
    ref,
    () => ({
      openPage: (address) => webView.current?.injectJavaScript(openingScript(address)),
      runScript: (script) => webView.current?.injectJavaScript(`${script}\ntrue;`),
      clearCache: () => webView.current?.clearCache?.(true),
    }),
    [],
  );

  return (
    <WebView<object>
      {...(isEmbedded && { ...embedded, ...sidewaysScrolling })}
      containerStyle={props.style}
      mixedContentMode="always"
      onContentProcessDidTerminate={props.onProcessEnd}
      onError={({ nativeEvent }) => props.onError?.(nativeEvent.code, nativeEvent.url)}
      onHttpError={({ nativeEvent }) => props.onHttpError?.(nativeEvent.statusCode, nativeEvent.url)}
      onLoad={({ nativeEvent }) => loads.hasEnded(nativeEvent) && props.onLoadEnd?.(nativeEvent.url)}
      onLoadStart={({ nativeEvent }) => loads.hasBegun(nativeEvent) && props.onLoadStart?.(nativeEvent.url)}
      onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent.data)}
      onRenderProcessGone={props.onProcessEnd}
      // Android doesn't say which frame asks, and asks for the whole page only.
      onShouldStartLoadWithRequest={({ url, title, isTopFrame }) =>
        isTopFrame === false || props.mayOpen({ address: url, title })
      }
      // Addresses that aren't on this list would be handed to other apps without a question.
      originWhitelist={['*']}
      ref={webView}
      renderError={failure && (() => failure)}
      setSupportMultipleWindows={false}
      source={{ html: props.html, baseUrl: props.baseUrl }}
    />
  );
}

const embedded = {
  automaticallyAdjustContentInsets: false,
  bounces: false,
  scalesPageToFit: false,
  scrollEnabled: false,
};

/** Any address is only data in here, whatever it is made of. */
export const openingScript = (address: string) => `
  document.head.innerHTML =
    '<meta name="viewport" content="width=device-width, initial-scale=1"><meta charset="utf-8">';
  setTimeout(() => { window.location.href = ${scriptText(address)}; }, 20);
  true;`;

const CLEAR_DIRECTION = 10;

/** Sideways swipes reach what scrolls inside the document, the others scroll the screen around it (Android). */
function useSidewaysScrolling() {
  const [nestedScrollEnabled, setNestedScrollEnabled] = useState(false);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: () => true,
      // Or the screen could not be scrolled from here.
      onShouldBlockNativeResponder: () => false,
      onPanResponderMove: (_, { dx, dy }) => {
        const [across, down] = [Math.abs(dx), Math.abs(dy)];
        if (Math.max(across, down) > CLEAR_DIRECTION && across !== down) setNestedScrollEnabled(across > down);
      },
    }),
  );
  return { nestedScrollEnabled, ...panHandlers };
}
