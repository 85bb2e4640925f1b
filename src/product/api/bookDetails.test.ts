/*
 * Runs `fetchBookDetails` against a mocked gateway that answers by endpoint. The table starts from
 * replies that all succeed and spoils one at a time, to show that formats, rank and links may each
 * be absent while the rest of the record stands. Only missing texts leave no record at all.
 */
import { forgetCustomer } from '#/core/customer';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { fetchBookDetails } from './bookDetails';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

// The table asks for the same EAN in each case, so nothing kept from one case may answer the next.
beforeEach(forgetCustomer);

/** Answers each call by the end of its path; `null` refuses it. */
const answer = (replies: Record<string, object | null>) =>
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    // "/product-details/getAllFormatsAndEditions" is looked up as "getAllFormatsAndEditions". A
    // name that `replies` lacks is refused just like `null`.
    const response = replies[endpoint.split('/').at(-1) ?? ''];
    // The status is 200 even for a refusal, so the code under test has to go by `ok`.
    return { ok: Boolean(response), status: 200, headers: {}, data: response && { response } } as never;
  });

const texts = { productTabDetails: { Overview: 'A dog' } };
const formats = { formatAndEditions: { sortedFormatPriorityOrder: [] } };
/**
 * The rank sits in the second content block; the first is left empty.
 */
const rank = (salesRank: string) => ({
  searchDetails: { primaryMainContent: [{}, { records: [{ attributes: { salesRank } }] }] },
});

// The search that found nothing still carries rank 7, which shows that its message outweighs the
// rank.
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
])("a product's details: %s", async (_, replies, expected) => {
  answer({
    getProductTabInformation: texts,
    getAllFormatsAndEditions: formats,
    getSearchDetails: rank('7'),
    getPDPTemplate: { pdpTemplate: { seriesLinkURL: '/b/dogs' } },
    ...replies,
  });
  expect(await fetchBookDetails('1', 'book')).toMatchObject({
    ean: '1',
    description: { overview: 'A dog' },
    ...expected,
  });
});

test('a product without texts has no details', async () => {
  answer({ getAllFormatsAndEditions: formats });
  expect(await fetchBookDetails('2', 'book')).toBeNull();
});
