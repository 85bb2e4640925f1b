/*
 * Checks the reviews client against a faked backend: which query parameters its calls send, how a
 * status turns into `ok`, and what the form normalizer keeps. The request tests make the client
 * call first and then inspect the first request that the fake recorded.
 */
import { axiosBazaarVoice } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { getReviews, getReviewsByOffset, getStatictics, submitReviewDetailsNormalizer, submitReviews } from './client';

plugInPhone();

// A template string joins an array with commas, so two products give `ProductId:1,2` and an empty
// list gives a bare `ProductId:`. The limit is a string where it comes from the configuration and
// a number where it is the page size constant.
test.each([
  ['a page', () => getReviewsByOffset('1', 40), { Filter: 'ProductId:1', Limit: 20, Offset: 40 }],
  ['the reviews of several products', () => getReviews(['1', '2']), { Filter: 'ProductId:1,2', Limit: '100' }],
  ['ratings', () => getStatictics([]), { Filter: 'ProductId:' }],
])('asks for %s', async (_, call, params) => {
  const requests = answerRequests(axiosBazaarVoice, () => ({ data: {} }));
  await call();
  // The parameters common to these calls are split off, and the key is checked for presence only.
  // What is left must then match exactly.
  const { ApiVersion, Passkey, Include, Stats, ...others } = requests[0]?.params ?? {};
  expect([ApiVersion, Include, Stats, Boolean(Passkey)]).toEqual(['5.4', 'Products', 'Reviews', true]);
  expect(others).toEqual(params);
});

test.each([
  [204, true],
  [404, false],
  [401, false],
])('a reply with the status %i is ok: %s', async (status, ok) => {
  // The refusals resolve as well, because the client turns an error that carries a response into a
  // reply.
  const requests = answerRequests(axiosBazaarVoice, () => ({ status }));
  await expect(submitReviews({ ProductId: '1' })).resolves.toMatchObject({ ok, status });
  expect(Object.keys(requests[0]?.params ?? {})).toEqual(['ApiVersion', 'Passkey', 'ProductId']);
});

test('the form offers its tags and the kinds of readers that have a name', () => {
  // The tags stand in the order b, a to show that the result keeps the order of the fields and is
  // not sorted.
  const tags = {
    tagid_BookTags_b: { Id: 'b', Label: 'Slow Burn' },
    other: { Id: 'o', Label: 'Other' },
    tagid_BookTags_a: { Id: 'a', Label: 'Funny' },
  };
  const option = (Label: string) => ({ Label, Value: Label.toUpperCase(), Selected: false });
  const contextdatavalue_ReaderType = { Options: [option(''), option('Student'), option('Parent')] };
  expect(submitReviewDetailsNormalizer({ ...tags, contextdatavalue_ReaderType })).toEqual({
    tags: [
      { name: 'Slow Burn', id: 'b' },
      { name: 'Funny', id: 'a' },
    ],
    readerTypes: [
      { label: 'Student', value: 'STUDENT', selected: false },
      { label: 'Parent', value: 'PARENT', selected: false },
    ],
  });
  // Without the reader type's options both lists come back empty, even though the tags are there.
  expect(submitReviewDetailsNormalizer(tags)).toEqual({ tags: [], readerTypes: [] });
});
