import { phoneSystem } from './os';

/** What a web view tells when a page begins to load, and when it has loaded. */
type PageEvent = { url: string; loading: boolean; navigationType?: string };

/**
 * Web views tell of moves within a page, to one of its parts or by its script, as if another one loaded: Android of their
 * beginning, and of the way to a part also of the end, an iPhone of either. Finds out which events are those of a page.
 */
export function createPageLoads() {
  // The first page may begin without a word.
  let isLoading = true;
  let shown = '';

  /** An iPhone can't say yet whether anything loads, as it tells of the beginning before that. */
  const isMove = ({ url, loading, navigationType = '' }: PageEvent) =>
    phoneSystem === 'ios'
      ? hasPart(url) && withoutPart(url) === withoutPart(shown) && !/reload|submit/.test(navigationType)
      : !loading;

  return {
    hasBegun(event: PageEvent) {
      const isPage = !isMove(event);
      if (isPage) isLoading = true;
      return isPage;
    },

    hasEnded({ url, loading }: PageEvent) {
      const isPage = isLoading || (phoneSystem === 'android' && !hasPart(url));
      isLoading = loading;
      shown = url;
      return isPage;
    },
  };
}

const hasPart = (address: string) => address.includes('#');
const withoutPart = (address: string) => address.split('#')[0];
