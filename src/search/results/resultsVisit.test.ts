/*
 * Drives a visit through its store while the test decides when, and in which order, the replies
 * arrive. Each request leaves its resolver in `answers`, and `answer(n, …)` settles the one made
 * at place n, counted from 0 within a test. Requests that the visit makes by itself, such as for
 * the page after an empty one, take a place too, so the indexes also show what was asked and when.
 */
import { engagement } from '#/platform/engagement';
import { forgetRecords } from '#/platform/recorder';
import { completeRows } from '#/search/completeRows';
import { getSearchResultsData, type SearchOutcome } from '#/search/loaders';
import type { SearchResultsData } from '#/search/replies/searchResults';
import { createResultsVisit } from './resultsVisit';

jest.mock('#/search/loaders', () => ({ getSearchResultsData: jest.fn() }));
// The rest of the module stays real. `completeRows` does nothing here, and a test that needs its
// findings calls the callback it was given.
jest.mock('#/search/completeRows', () => ({
  ...jest.requireActual('#/search/completeRows'),
  completeRows: jest.fn(async () => {}),
}));

type Answer = (outcome: SearchOutcome) => void;
let answers: Answer[];
const asked = jest.mocked(getSearchResultsData);

// `mockClear` forgets the calls of `completeRows` but keeps its implementation, whereas the loader
// gets a new one that fills the fresh `answers`.
beforeEach(() => {
  answers = [];
  jest.mocked(completeRows).mockClear();
  asked.mockReset().mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
});

/**
 * By default the first of three pages, without `totalFound`. `more` overrides any of it.
 */
const page = (eans: string[], more: Partial<SearchResultsData> = {}): SearchOutcome => ({
  type: 'results',
  results: {
    results: eans.map((ean) => ({ ean, name: ean })),
    totalResults: eans.length,
    page: 1,
    totalPages: 3,
    appliedFilters: [],
    filterGroups: [],
    sort: [],
    currentFilterTerm: '',
    ...more,
  },
});

function begin() {
  const onFailure = jest.fn();
  const visit = createResultsVisit({ onFailure });
  // The wait lets the promise steps behind the reply finish before the test looks at the state. An
  // index that nobody has asked for is passed over silently, so a missing request shows up in a
  // later expectation.
  const answer = async (index: number, outcome: SearchOutcome) => {
    answers[index]?.(outcome);
    await new Promise(process.nextTick);
  };
  // Gives the products' numbers for a list, the type for another outcome, and undefined as long as
  // nothing is shown.
  const eans = () => {
    const { shown } = visit.getState();
    return shown?.type === 'results' ? shown.results.results.map(({ ean }) => ean) : shown?.type;
  };
  return { state: visit.getState, answer, eans, onFailure };
}

test('the results belong to the last words, in whatever order the replies come', async () => {
  const { state, answer, eans } = begin();
  state().start({ searchTerm: 'cats' });
  state().start({ searchTerm: 'dogs' });
  // The later search is answered first. The reply for "cats" then comes too late to replace it.
  await answer(1, page(['dog']));
  await answer(0, page(['cat']));
  expect(eans()).toEqual(['dog']);
  // Starting anew clears the old list at once, before any reply.
  state().start({ searchTerm: 'birds' });
  expect(eans()).toBeUndefined();
});

test('an author’s name that finds nothing gives way to the product that led there', async () => {
  const { state, answer } = begin();
  state().start({ searchTerm: '"A"', curResult: '978', searchMode: 'mode matchall' });
  await answer(0, { type: 'nothingFound' });
  // The second search keeps the mode but no longer carries `curResult`.
  expect(asked.mock.lastCall?.[0]).toEqual({ searchTerm: '978', searchMode: 'mode matchall' });
});

test('a first page without a row gives way to the next, and when none has any, nothing was found', async () => {
  const { state, answer, eans } = begin();
  state().start({ searchTerm: 'plans' });
  // No call of `loadMore` is needed: the empty page itself makes the visit ask for page 2, which
  // becomes request 1.
  await answer(0, page([]));
  await answer(1, page(['1'], { page: 2 }));
  expect(eans()).toEqual(['1']);

  state().start({ searchTerm: 'more plans' });
  // Both pages of this search are empty and the second is the last, so there is nowhere left to
  // look.
  await answer(2, page([], { totalPages: 2 }));
  await answer(3, page([], { page: 2, totalPages: 2 }));
  expect(eans()).toBe('nothingFound');
});

test('a list without a row yet goes on to the next page when a filter can’t be had', async () => {
  const { state, answer, eans } = begin();
  state().start({ searchTerm: 'plans' });
  await answer(0, page([]));
  // Request 1, for page 2, is still open when the filter becomes request 2. The filter's failure
  // leads to request 3, which asks for page 2 once more, and the late reply to request 1 no longer
  // counts.
  state().applyFilter('romance');
  await answer(2, { type: 'failed' });
  await answer(1, page(['late'], { page: 2 }));
  await answer(3, page(['1'], { page: 2 }));
  expect(eans()).toEqual(['1']);
});

test('a search counts once, with the number that the customer reads, as soon as there is a row', async () => {
  // The records are shared by the whole module, so those of earlier tests have to go first.
  forgetRecords();
  const { state, answer } = begin();
  state().start({ searchTerm: 'cats' });
  // The reply claims 5000 products but shows no row, so nothing is recorded yet.
  await answer(0, page([], { totalFound: 5000 }));
  expect(engagement.records).toEqual([]);
  await answer(1, page(['1'], { page: 2, totalFound: 5000 }));
  state().applyFilter('romance');
  await answer(2, page(['2'], { totalFound: 70 }));
  state().loadMore();
  await answer(3, page(['3'], { page: 2, totalFound: 70 }));
  // The number is the larger of the rows shown and the total told: 1 and 5000 give 5000. Neither
  // the filter, with its 70, nor the further page adds a record.
  expect(engagement.records).toEqual([
    { call: 'tagEvent', details: { name: 'Searched', attributes: { term: 'cats', resultNumber: 5000 } } },
  ]);
});

test('after some pages without a row, the customer says whether it goes on', async () => {
  const { state, answer } = begin();
  state().start({ searchTerm: 'plans' });
  // Six empty pages in a row, with 93 still to come. The outcome remains a list and not
  // `nothingFound`, since later pages may have rows.
  for (let number = 0; number < 6; number++) await answer(number, page([], { page: number + 1, totalPages: 99 }));
  expect(state()).toMatchObject({ hasMoreFailed: true, isLoadingMore: false, shown: { type: 'results' } });
  // Goes on behind the pages already read, with page 7, and the row it brings clears the flag.
  state().loadMore();
  await answer(6, page(['1'], { page: 7, totalPages: 99 }));
  expect(state().hasMoreFailed).toBe(false);
});

describe('a list', () => {
  // Uses up request 0, so the requests of the tests below count from 1.
  async function listed(more?: Partial<SearchResultsData>) {
    const visit = begin();
    visit.state().start({ searchTerm: 'cats', searchMode: 'mode matchall' });
    await visit.answer(0, page(['1', '2'], { currentFilterTerm: '8q8', currentSortTerm: 'Newest', ...more }));
    return visit;
  }

  test('grows by its own next page, without showing a product twice', async () => {
    const { state, answer, eans } = await listed();
    state().loadMore();
    state().loadMore();
    // The second call finds a page on its way and asks for nothing. The request takes filter and
    // sort from the page shown, as the search itself named neither.
    expect(asked.mock.calls.slice(1).map(([search]) => search)).toEqual([
      { searchTerm: 'cats', searchMode: 'mode matchall', filterTerm: '8q8', sortTerm: 'Newest', page: 2 },
    ]);
    await answer(1, page(['2', '3'], { page: 2 }));
    // Product 2 is on both pages and shows once. `totalResults` counts the rows held, 3, not the 4
    // received.
    expect(eans()).toEqual(['1', '2', '3']);
    expect(state().shown).toMatchObject({ results: { totalResults: 3, page: 2 } });
  });

  test('learns more about its products while it shows, each page by itself', async () => {
    const { state, answer } = await listed();
    const completion = jest.mocked(completeRows);
    // Plays the part of `completeRows` reporting back: `call` picks the batch of rows, and the map
    // goes by product number.
    const learn = (call: number, ean: string, rating: number) =>
      completion.mock.calls[call]?.[1](new Map([[ean, { rating }]]));
    const ratings = () => {
      const { shown } = state();
      return shown?.type === 'results' && shown.results.results.map(({ rating }) => rating);
    };
    state().loadMore();
    // The rating arrives while page 2 is loading. That page brings product 2 again without one,
    // and the 4 has to survive.
    learn(0, '2', 4);
    await answer(1, page(['2', '3'], { page: 2 }));
    // The second batch holds only product 3, because product 2 was in the first.
    expect(completion.mock.calls.map(([rows]) => rows.map(({ ean }) => ean))).toEqual([['1', '2'], ['3']]);
    // The batches report in reverse order, and each finding still reaches its own row.
    learn(1, '3', 5);
    learn(0, '1', 3);
    expect(ratings()).toEqual([3, 4, 5]);
  });

  test('goes on when a page brings nothing new, and stops after the last', async () => {
    const { state, answer, eans } = await listed();
    state().loadMore();
    // Page 2 holds only a product that is already listed, so page 3 is asked for without another
    // `loadMore`.
    await answer(1, page(['1'], { page: 2 }));
    await answer(2, page(['3'], { page: 3 }));
    expect(eans()).toEqual(['1', '2', '3']);
    // Page 3 of 3 has been read: the number of requests stays at 3.
    state().loadMore();
    expect(asked).toHaveBeenCalledTimes(3);
  });

  test('drops a late page of the list that a filter has replaced', async () => {
    const { state, answer, eans } = await listed();
    state().loadMore();
    state().applyFilter('romance');
    // The filter is request 2 and is answered before the old list's page 2. That page must not be
    // added to the new list, nor leave it waiting.
    await answer(2, page(['5']));
    await answer(1, page(['3'], { page: 2 }));
    expect(eans()).toEqual(['5']);
    expect(state().isLoadingMore).toBe(false);
  });

  test('stays, and can be asked again, when its next page or another form of it can’t be had', async () => {
    const { state, answer, eans, onFailure } = await listed();
    state().applySort('Price');
    await answer(1, { type: 'failed' });
    // A failed sort leaves the rows in place, and the label doesn't keep "Price".
    expect([eans(), state().sortLabel, state().isReloading]).toEqual([['1', '2'], '', false]);
    expect(onFailure).toHaveBeenCalledTimes(1);
    state().loadMore();
    await answer(2, { type: 'failed' });
    expect(state()).toMatchObject({ hasMoreFailed: true, isLoadingMore: false });
    // The failed page isn't skipped: the next try brings page 2, and the flag doesn't stand in its
    // way.
    state().loadMore();
    await answer(3, page(['3'], { page: 2 }));
    expect(eans()).toEqual(['1', '2', '3']);
  });
});
