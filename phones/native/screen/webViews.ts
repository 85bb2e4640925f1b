import { soon } from '../engine';
import { isIos } from '../phone';
import { tellView, type View } from './views';

type Move = { url: string; loading?: boolean; navigationType?: string; didCrash?: boolean };

const tellPage = (view: View, event: string, move: Move) =>
  tellView(view, event, { title: '', loading: false, canGoBack: false, canGoForward: false, ...move });

/** Loads a page, of which nothing runs here. */
export function loadPage(view: View, url: string) {
  // An iPhone tells of it before it begins.
  tellPage(view, 'topLoadingStart', { url, loading: !isIos, navigationType: 'other' });
  soon(() => tellPage(view, 'topLoadingFinish', { url }));
}

const questions = new Map<number, () => void>();

/** Asks the app first, as it is when something in a page leads to another. */
export function leadPage(view: View, url: string) {
  const lockIdentifier = questions.size + 1;
  questions.set(lockIdentifier, () => loadPage(view, url));
  tellView(view, 'topShouldStartLoadWithRequest', { url, title: '', isTopFrame: true, lockIdentifier });
}

export function answerPage(mayOpen: boolean, lockIdentifier: number) {
  if (mayOpen) questions.get(lockIdentifier)?.();
}

/** Follows the app's script where that leads to another page. */
export function runScript(view: View, script: string) {
  const [, address] = script.match(/location\.href = (".*?")/) ?? [];
  if (address) leadPage(view, JSON.parse(address));
}

/**
 * The page stays, and shows another part of itself or another state. Each system tells of that in its way: see
 * `doUpdateVisitedHistory` in `RNCWebViewClient.java`, and the script for the history in `RNCWebViewImpl.m`.
 */
export function movePage(view: View, url: string) {
  const isPart = url.includes('#');
  if (!isIos || isPart) tellPage(view, 'topLoadingStart', { url, navigationType: 'click' });
  if (isIos !== isPart) tellPage(view, 'topLoadingFinish', { url, navigationType: 'pushState' });
}

/** As systems do that are short of memory. */
export const endPage = (view: View) =>
  tellPage(view, isIos ? 'topContentProcessDidTerminate' : 'topRenderProcessGone', { url: '', didCrash: false });
