import { logDanger } from '#/core/log/console';
import { hasAcceptedCookies, storeAutoAcceptCookies } from '#/customer/storage/cookieConsent';
import type { PlatformWebViewHandle } from '#/platform/PlatformWebView';

/** Presses the button of the site's cookie banner for the customer. */
const INJECTED_JS_AUTO_ACCEPT = `document.getElementById('accept-cookies')?.click();`;

/** Tells the app which button of the banner the customer presses. */
const INJECTED_JS_INTERCEPT_ACCEPT = `
  for (const answer of ['accept', 'reject']) {
    document.getElementById(answer + '-cookies')?.addEventListener('click', () =>
      window.ReactNativeWebView.postMessage(JSON.stringify({ optanon: answer === 'accept' })));
  }`;

/** Answers the cookie banner of the page shown as the customer did before; the first time it is left to them. */
export async function autoAcceptCookiesIfPreviouslyAccepted(webView: PlatformWebViewHandle | null) {
  webView?.runScript((await hasAcceptedCookies()) ? INJECTED_JS_AUTO_ACCEPT : INJECTED_JS_INTERCEPT_ACCEPT);
}

/** Keeps the customer's answer to the cookie banner, when a page's message tells one. */
export function handleOptanonMessage(text: string) {
  try {
    const message: { optanon?: unknown } | null = JSON.parse(text);
    if (message && typeof message === 'object' && 'optanon' in message)
      storeAutoAcceptCookies(Boolean(message.optanon));
  } catch (error) {
    logDanger(`WebView - onMessage Error ${error instanceof Error ? error.message : error}`);
    logDanger(text);
  }
}
