/*
 * Runs the shared product holder's loaders against a mocked gateway and reviews client, then reads
 * the resulting state. `answer` sets the replies by endpoint name, and a name left out is refused
 * like null. The holder's state carries over from test to test, so their order matters.
 */
import { getReviews } from '#/catalog/reviews/client';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { usePdpContext } from './PdpContext';

// Jest hoists these mocks above the imports, so the holder is built on them.
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/catalog/reviews/client', () => ({ getReviews: jest.fn() }));

const { fetchBookDetails, getReviewsData } = usePdpContext.getInitialState();

/** Answers each call by the end of its path; `null` refuses it. */
const answer = (replies: Record<string, object | null>) =>
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    const response = replies[endpoint.split('/').at(-1) ?? ''];
    // A refusal shows in `ok` and in the absent data; the status stays 200.
    return { ok: Boolean(response), status: 200, headers: {}, data: response && { response } } as never;
  });

const texts = { productTabDetails: { Overview: 'A dog' } };
const formats = { formatAndEditions: { sortedFormatPriorityOrder: [] } };
/**
 * The rank sits in the second block, behind an empty one.
 */
const rank = (salesRank: string) => ({
  searchDetails: { primaryMainContent: [{}, { records: [{ attributes: { salesRank } }] }] },
});

test.each([
  ['all', {}, { availableFormats: [], salesRank: '7', seriesLink: '/b/dogs' }],
  ['without formats', { getAllFormatsAndEditions: null }, { formatDetails: [] }],
  ['without a rank', { getSearchDetails: null }, { salesRank: '', seriesLink: '/b/dogs' }],
  [
    'for a search that found nothing',
    { getSearchDetails: { ...rank('7'), message: 'No results Page has been displayed successfully.' } },
    { salesRank: '' },
  ],
  ['without links', { getPDPTemplate: null }, { seriesLink: '', languageLink: '', pdpTemplate: { ok: false } }],
])("a product's record: %s", async (_, replies, expected) => {
  // The case's replies come last and override the defaults; null there refuses that endpoint.
  answer({
    getProductTabInformation: texts,
    getAllFormatsAndEditions: formats,
    getSearchDetails: rank('7'),
    getPDPTemplate: { pdpTemplate: { seriesLinkURL: '/b/dogs' } },
    ...replies,
  });
  await fetchBookDetails('1', 'book');
  expect(usePdpContext.getState().bookDetails).toMatchObject({
    ean: '1',
    bookData: { ean: '1', description: { overview: 'A dog' }, ...expected },
  });
});

// EAN 1 is what the cases above left behind. The texts are not among the answers, so
// fetchBookDetails returns before its first `set`.
test('a product without texts leaves the former one in its place', async () => {
  answer({ getAllFormatsAndEditions: formats });
  await fetchBookDetails('2', 'book');
  expect(usePdpContext.getState().bookDetails.ean).toBe('1');
});

test("only the last product's reviews are kept", async () => {
  for (const ean of ['1', '2']) {
    // The reply names no product, so the empty summary is stored; the second call replaces the
    // whole map, and 1 disappears.
    jest.mocked(getReviews).mockResolvedValueOnce({ ok: true, status: 200, headers: {}, data: { Includes: {} } });
    await getReviewsData(ean);
  }
  expect(usePdpContext.getState().reviews).toMatchObject({ 2: { reviewsCount: 0, reviewsResults: [] } });
  expect(usePdpContext.getState().reviews).not.toHaveProperty('1');
});
