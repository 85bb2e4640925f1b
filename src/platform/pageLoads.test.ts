/*
 * Plays web view events through `createPageLoads` as iOS and Android send them, and checks for
 * each one whether it is taken for a page's. A case gets a fresh tracker that has already seen
 * `page` load. The order of events matters, because the tracker carries over from one to the next
 * whether something is loading and which address came last.
 */
import * as os from './os';
import { createPageLoads } from './pageLoads';

const page = 'https://www.quillfield.example/h/terms';
const next = 'https://www.quillfield.example/h/privacy';

/** What each system tells, and whether it is about a page. */
test.each<[os.PhoneSystem, string, [event: 'begins' | 'ends', url: string, loading: boolean, isPage: boolean][]]>([
  [
    'ios',
    'a link to another page',
    [
      ['begins', next, false, true],
      ['ends', next, false, true],
    ],
  ],
  ['ios', 'a link to a part of the page', [['begins', `${page}#refunds`, false, false]]],
  ['ios', 'a page that names another address for itself', [['ends', next, false, false]]],
  [
    'ios',
    'a page that does so while it loads',
    [
      ['begins', next, false, true],
      ['ends', `${next}?tab=1`, true, true],
      ['ends', `${next}?tab=1`, false, true],
    ],
  ],
  [
    'android',
    'a link to another page',
    [
      ['begins', next, true, true],
      ['ends', next, false, true],
    ],
  ],
  [
    'android',
    'another page that has loaded in no time',
    [
      ['begins', next, false, false],
      ['ends', next, false, true],
    ],
  ],
  [
    'android',
    'a link to a part of the page',
    [
      ['begins', `${page}#refunds`, false, false],
      ['ends', `${page}#refunds`, false, false],
    ],
  ],
  ['android', 'a page that names another address for itself', [['begins', next, false, false]]],
])('%s: %s', (system, _, events) => {
  jest.replaceProperty(os, 'phoneSystem', system);
  const loads = createPageLoads();
  // Leaves the tracker with nothing loading and `page` as the address shown. A new tracker takes
  // itself to be loading, so without this the first end in a case would count as a page's whatever
  // its address.
  loads.hasBegun({ url: page, loading: true });
  loads.hasEnded({ url: page, loading: false });
  for (const [event, url, loading, isPage] of events) {
    const told = { url, loading };
    expect(event === 'begins' ? loads.hasBegun(told) : loads.hasEnded(told)).toBe(isPage);
  }
});
