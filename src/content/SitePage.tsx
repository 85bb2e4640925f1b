import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { isWebAddress } from '#/core/links/siteLinks';
import { Logger } from '#/core/log/logger';
import { WebPageRoom } from '#/platform/keyboard';
import type { PageRequest, PlatformWebViewHandle } from '#/platform/PlatformWebView';
import { icons } from '#/ui/assets/icons';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { autoAcceptCookiesIfPreviouslyAccepted, handleOptanonMessage } from './cookieConsent';
import { WebView } from './WebView';

/** The web view begins with an empty document, from which it goes on to the page. */
const EMPTY_DOCUMENT = '<html><head></head><body></body></html>';
const EMPTY_ADDRESS = 'about:blank';

/** After this time (in milliseconds) a page shows as far as it has come. */
const LONGEST_WAIT = 10_000;

/** The app has a header of its own, and each page begins at its top. */
const SETTLING_SCRIPT = `
  for (const id of ['header', 'footer']) document.getElementById(id)?.style.setProperty('display', 'none');
  setTimeout(() => window.scrollTo(0, 0), 10);`;

type SitePageProps = { address: string; mayOpen: (request: PageRequest) => boolean };

/** Shows a web page once it has loaded, and until then that it is on its way. Another address is another page. */
export const SitePage = (props: SitePageProps) => <Page key={props.address} {...props} />;

function Page({ address, mayOpen }: SitePageProps) {
  const webView = useRef<PlatformWebViewHandle>(null);
  const [isShown, setIsShown] = useState(false);
  const [attempt, setAttempt] = useState(1);
  /** Where the customer is. A web view that has to begin anew opens that page again. */
  const latest = useRef(address);
  const hasPage = isWebAddress(address);

  useEffect(() => {
    if (isShown) return;
    const clock = setTimeout(setIsShown, LONGEST_WAIT, true);
    return () => clearTimeout(clock);
  }, [isShown]);

  const openLatestPage = () => {
    if (!hasPage) return warn(`has no page to open: ${address}`);
    webView.current?.clearCache();
    webView.current?.openPage(latest.current);
  };
  const coverPage = (next: string) => {
    latest.current = next;
    setIsShown(false);
  };
  const settlePage = () => {
    setIsShown(true);
    webView.current?.runScript(SETTLING_SCRIPT);
    autoAcceptCookiesIfPreviouslyAccepted(webView.current);
  };

  const isWaiting = !isShown || !hasPage;
  return (
    <View style={styles.fill}>
      <WebPageRoom aria-hidden={isWaiting} style={styles.fill}>
        <WebView
          failure={<FailedPage onRetry={() => setAttempt(attempt + 1)} />}
          html={EMPTY_DOCUMENT}
          key={attempt}
          mayOpen={mayOpen}
          onCrash={() => setIsShown(true)}
          onError={(code, failed) => {
            warn(`error: ${code} ${failed}`);
            setIsShown(true);
          }}
          onHttpError={(status, failed) => warn(`http error: ${status} ${failed}`)}
          onLoadEnd={(loaded) => (loaded === EMPTY_ADDRESS ? openLatestPage() : settlePage())}
          onLoadStart={(started) => started !== EMPTY_ADDRESS && coverPage(started)}
          onMessage={handleOptanonMessage}
          ref={webView}
        />
      </WebPageRoom>
      {isWaiting && (
        <View style={styles.cover}>
          <Image source={icons.transferringToWeb} />
          <Text style={styles.text}>Checking in the back...</Text>
        </View>
      )}
    </View>
  );
}

const warn = (text: string) => Logger.getInstance().warn(`WebView ${text}`);

const FailedPage = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.cover}>
    <LoadFailure onRetry={onRetry} title="This page can't be shown right now." />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: theme.palette.white,
  },
  text: { ...theme.typography.body1, marginVertical: 16, textAlign: 'center' },
});
