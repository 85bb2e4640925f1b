/*
 * Replays sequences of steps through `paged`, starting from `unread`, and compares the rows that
 * show and the page that would be asked for next. `walk` folds the steps into one state; `more` is
 * a request answered at once, while a page step written out plays the reply to something asked
 * earlier. Nothing has to be mocked or awaited, since `paged` returns a new state and leaves the
 * old one as it was.
 */
import type { PdpListEntry } from '#/search/productRow';
import { nextPage, type Paging, paged, rowsOf, type Step, unread } from './paging';

const numbers = (from: number, to: number) =>
  Array.from({ length: Math.abs(to - from) + 1 }, (_, index) => String(from < to ? from + index : from - index));
/**
 * Two full pages of 20 and a rest of 5, so the third page is a short one.
 */
const all = numbers(1, 45);
const without = (eans: string[], ...gone: string[]) => eans.filter((ean) => !gone.includes(ean));

const page = (eans: readonly string[]): Step => ({
  kind: 'page',
  eans,
  // The shop answers in an order of its own.
  products: [...eans].reverse().map((ean) => ({ ean, name: ean }) as PdpListEntry),
});
const reread = (eans: string[]): Step => ({ kind: 'reread', eans });
const sort = (eans: string[]): Step => ({ kind: 'sort', eans });
const reset = (eans: string[]): Step => ({ kind: 'reset', eans });
const missed = (eans: string[]): Step => ({ kind: 'missed', eans });
/** The next page is asked for and comes. */
const more = 'more';

const walk = (steps: (Step | typeof more)[]) =>
  steps.reduce<Paging>((list, step) => paged(list, step === more ? page(nextPage(list)) : step), unread);

// A case holds its name, the steps, the rows expected and the next page expected. In 'the order
// taken back', 45 to 26 show after the sort; the reset turns them into 26 to 45, while what is
// still to come keeps the sorted order, hence 25 to 6 next.
test.each<[string, (Step | typeof more)[], string[], string[]]>([
  ['an empty list', [reread([])], [], []],
  ['one product', [reread(['1']), more], ['1'], []],
  ['the first page', [reread(all), more], numbers(1, 20), numbers(21, 40)],
  ['the whole list', [reread(all), more, more, more], all, []],
  ['a product that the list names twice', [reread(['1', '2', '1']), more], ['1', '2'], []],
  ['a removal', [reread(all), more, reread(without(all, '3'))], without(numbers(1, 20), '3'), numbers(21, 40)],
  [
    'a removal while a page is on its way',
    [reread(all), more, reread(without(all, '3', '25')), page(numbers(21, 40)), more],
    without(all, '3', '25'),
    [],
  ],
  [
    'a list read anew before its first page has come',
    [reread(all), reread(all), page(numbers(1, 20))],
    numbers(1, 20),
    numbers(21, 40),
  ],
  [
    'a page that got lost',
    [reread(all), more, missed(numbers(21, 40)), more],
    [...numbers(1, 20), ...numbers(41, 45)],
    numbers(21, 40),
  ],
  ['an addition on top', [reread(all), more, reread(['99', ...all])], numbers(1, 20), numbers(21, 40)],
  ['an addition, in the end', [reread(all), more, reread(['99', ...all]), more, more], [...all, '99'], []],
  ['another order', [reread(all), more, more, sort(numbers(45, 1)), more], numbers(45, 26), numbers(25, 6)],
  [
    'a sorted list, thinned out and read anew to its end',
    [reread(all), more, sort(numbers(45, 1)), more, reread(without(all, '40')), more, more],
    without(numbers(45, 1), '40'),
    [],
  ],
  [
    'the order taken back',
    [reread(all), more, sort(numbers(45, 1)), more, reset(all)],
    numbers(26, 45),
    numbers(25, 6),
  ],
  [
    'a product put back after it was gone',
    [reread(['1', '2']), more, reread(['2']), reread(['1', '2']), more],
    ['2', '1'],
    [],
  ],
])('%s', (_, steps, rows, next) => {
  const list = walk(steps);
  expect(rowsOf(list).map(({ ean }) => ean)).toEqual(rows);
  expect(nextPage(list)).toEqual(next);
});

test('a page of products that the shop no longer has shows none, and isn’t asked for again', () => {
  // The EANs count as reached although no record came, and `rowsOf` skips a product without one.
  // If they didn't count, `nextPage` would give the same twenty again.
  const list = walk([reread(all), { kind: 'page', eans: numbers(1, 20), products: [] }]);
  expect(rowsOf(list)).toEqual([]);
  expect(nextPage(list)).toEqual(numbers(21, 40));
});
