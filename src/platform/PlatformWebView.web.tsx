import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { links } from './links';
import type { PageRequest, PlatformWebViewHandle, PlatformWebViewProps } from './PlatformWebView';
import { scriptText } from './scriptText';

export type { PageRequest, PlatformWebViewHandle, PlatformWebViewProps };

/**
 * What a page tells the window around it, as JSON text. A browser lets no script into a page of another origin, so the
 * sandbox's pages speak up by themselves, and so do the documents below.
 */
type PageReport = { page: 'loaded'; title: string; address: string } | { page: 'link'; address: string };

/** Other sites' pages report nothing. They have had their chance this long after loading, in milliseconds. */
const PATIENCE = 300;

type OpenPage = { address: string; opening: number };

/** Shows pages in a frame. The frame of a document has no origin, so that nothing in it can reach the app. */
export function PlatformWebView(props: PlatformWebViewProps) {
  const { ref, html, baseUrl = 'about:blank', isEmbedded, style } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const title = useRef('');
  const [page, setPage] = useState<OpenPage | null>(null);
  const [stage, setStage] = useState<'loading' | 'standing' | 'reported' | 'silent'>('loading');

  const openPage = (address: string) => {
    if (!props.mayOpen({ address, title: title.current })) return;
    props.onLoadStart?.(address);
    setStage('loading');
    // The same page can be opened twice in a row.
    setPage((former) => ({ address, opening: (former?.opening ?? 0) + 1 }));
  };
  useImperativeHandle(ref, () => ({ openPage, runScript() {}, clearCache() {} }));

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (!source || source !== frame.current?.contentWindow) return;
    const report = readReport(data);
    if (report?.page === 'loaded') {
      title.current = report.title;
      setStage('reported');
      props.onLoadEnd?.(page ? report.address : baseUrl);
    } else if (report?.page === 'link') openPage(report.address);
    else props.onMessage?.(String(data));
  });
  useEffect(() => {
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  const giveUpWaiting = useEffectEvent(() => {
    setStage('silent');
    if (page) props.onLoadEnd?.(page.address);
  });
  useEffect(() => {
    if (stage !== 'standing') return;
    const clock = setTimeout(giveUpWaiting, PATIENCE);
    return () => clearTimeout(clock);
  }, [stage]);

  return (
    <View style={[styles.fill, style]}>
      <iframe
        key={page?.opening}
        onLoad={() => setStage((former) => (former === 'loading' ? 'standing' : former))}
        ref={frame}
        scrolling={isEmbedded ? 'no' : undefined}
        style={frameStyle}
        title="Web page"
        {...(page
          ? { src: page.address, sandbox: sandboxFor(page.address) }
          : { srcDoc: withReports(html, baseUrl), sandbox: 'allow-scripts' })}
      />
      {stage === 'silent' && page && (
        // Many sites refuse to stand in a frame.
        <Text accessibilityRole="link" onPress={() => links.open(page.address)} style={styles.wayOut}>
          Open in browser
        </Text>
      )}
    </View>
  );
}

/** What a page may do. Browsers show a PDF only where everything is allowed. */
const sandboxFor = (address: string) =>
  address.endsWith('.pdf') ? undefined : 'allow-forms allow-popups allow-same-origin allow-scripts';

function readReport(data: unknown): PageReport | null {
  try {
    const report = JSON.parse(String(data));
    return report?.page ? report : null;
  } catch {
    return null;
  }
}

/** A document that says when it stands and which links are pressed, and that has the phones' way to send messages. */
const withReports = (html: string, baseUrl: string) =>
  html.replace(
    '<head>',
    () => `<head><base href="${baseUrl}"><script>
      const tell = (message) => parent.postMessage(JSON.stringify(message), '*');
      window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
      window.addEventListener('load', () => tell({ page: 'loaded', title: document.title, address: ${scriptText(baseUrl)} }));
      document.addEventListener('click', (event) => {
        const link = event.target.closest('a[href]');
        if (!link) return;
        event.preventDefault();
        tell({ page: 'link', address: link.href });
      });
    </script>`,
  );

const frameStyle = { flex: 1, width: '100%', border: 0 };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  wayOut: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 4,
    fontFamily: 'Lato-Bold',
    color: '#347d56',
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
});
