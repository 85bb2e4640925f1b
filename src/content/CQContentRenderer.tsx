/*
 * Shows an HTML document in a web view whose height follows its content, so that the native scroll
 * view around it does the scrolling. The document posts its height as a JSON message, which sets
 * the height of the box around the web view. A spinner stands above until loading ends. Addresses
 * other than the document's own aren't opened in the web view but handed to the app's navigation.
 */
import { useContext, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { config } from '#/core/config/config';
import { isContactLink, isWebAddress } from '#/core/links/siteLinks';
import { WebRoutes } from '#/core/links/webRoutes';
import { handleDeveloperFlag, logDanger, logInfo } from '#/core/log/console';
import { Logger } from '#/core/log/logger';
import { Constant } from '#/core/validation/constant';
import { leadsToPageInFront, navigateToUrl } from '#/navigation/navigateToUrl';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { phoneSystem } from '#/platform/os';
import type { PlatformWebViewHandle } from '#/platform/PlatformWebView';
import { SheetsAround } from '#/ui/overlays/sheetsAround';
import { CQContentLoading } from './CQContentLoading';
import { readable } from './readable';
import { WebView } from './WebView';

/**
 * Serves both as the base of the document and as the one address that `mayOpen` lets through, so
 * the two have to stay the same.
 */
const BASE_URL = WebRoutes.PROD_SITE;

type CQContentRendererProps = { content: string; isBottomPaddingForCta?: boolean; onPressLink?: () => void };

/** Shows a document as high as its content is. */
export function CQContentRenderer({ content, isBottomPaddingForCta, onPressLink }: CQContentRendererProps) {
  const webView = useRef<PlatformWebViewHandle>(null);
  // Zero until the document tells its height, so the web view takes no room before that.
  const [height, setHeight] = useState(0);
  const [isLoading, setIsLoading] = useState(true);
  const closeSheets = useContext(SheetsAround);

  const onLoadEnd = () => {
    setIsLoading(false);
    if (phoneSystem === 'android') webView.current?.clearCache();
  };

  const onMessage = (text: string) => {
    const contentHeight = contentHeightIn(text);
    // A message without a usable height leaves the last one in place.
    if (contentHeight !== undefined) setHeight(contentHeight);
  };

  /** Shows elsewhere in the app where a link leads, which may be right beneath the sheet in which this stands. */
  function followLink(address: string) {
    // The order matters: this address has a meaning of its own and is caught before the general
    // checks. Next comes a page already in front beneath the sheet, for which closing the sheet is
    // enough. An address that fits no case is ignored.
    if (address === Constant.linkFreeShippingClickHere) {
      onPressLink?.();
      navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.MEMBERSHIP_TERMS });
    } else if (closeSheets && leadsToPageInFront(address)) closeSheets();
    else if (isContactLink(address)) navigateToUrl(address);
    else if (isWebAddress(address)) navigateToUrl(readable(address));
  }

  return (
    <ScrollView contentContainerStyle={isBottomPaddingForCta && styles.roomForButton} style={styles.box}>
      {isLoading && <CQContentLoading />}
      {/* Keeps the place of a web view that is gone for a while. */}
      <View style={{ height }}>
        <WebView
          baseUrl={BASE_URL}
          html={content}
          isEmbedded
          mayOpen={({ address }) => {
            // Returning false keeps the web view on the document while the app goes elsewhere. The
            // comparison is exact, so a longer address on the same site counts as a link.
            const isOwnAddress = address === BASE_URL;
            if (!isOwnAddress) followLink(address);
            return isOwnAddress;
          }}
          onCrash={() => warn('render process gone')}
          onError={(code, address) => warn(`error: ${code} ${address}`)}
          onHttpError={(status, address) => warn(`http error: ${status} ${address}`)}
          onLoadEnd={onLoadEnd}
          onMessage={onMessage}
          ref={webView}
        />
      </View>
    </ScrollView>
  );
}

const warn = (text: string) => Logger.getInstance().warn(`CQContent WebView ${text}`);

/** The height that a message of the document tells, if it does. */
function contentHeightIn(text: string) {
  // `JSON.parse` throws on text that isn't JSON. The error is logged and the result is undefined,
  // which the caller takes as no news of the height.
  try {
    const message: { contentHeight?: unknown } | null = JSON.parse(text);
    handleDeveloperFlag({
      flag: config.developerFlags.logCQContentWebViewMessages,
      whenEnabled: () => logInfo(`CQContentRenderer - onMessage\n${JSON.stringify(message, null, 2)}`),
    });
    // {"contentHeight": 640} gives 640, while "640" as a string gives undefined. The message
    // itself may be null, which is valid JSON.
    return typeof message?.contentHeight === 'number' ? message.contentHeight : undefined;
  } catch (error) {
    logDanger(`Error: ${error}`);
  }
}

const styles = StyleSheet.create({
  box: { marginHorizontal: -16 },
  roomForButton: { paddingBottom: phoneSystem === 'ios' ? 40 : 56 },
});
