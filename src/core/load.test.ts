/*
 * Checks how `loadInto` and `outdate` change a load kept in a plain variable, which takes the part
 * of a holder's field. The tests look at it both while a request is under way and after its end,
 * since a load is shown as begun before anything is awaited.
 */
import { type Load, loadInto, notLoaded, outdate } from './load';

let kept: Load<string>;
const place = {
  read: () => kept,
  show: (load: Load<string>) => {
    kept = load;
  },
};
const fail = async () => null;

beforeEach(() => {
  kept = notLoaded;
});

test('what was there stays while it is loaded anew, and when that fails', async () => {
  await loadInto(place, fail);
  expect(kept).toEqual({ data: null, status: 'failed' });
  const again = loadInto(place, async () => 'Hound');
  // `begin` turns the null of the failed load into undefined, so a new attempt doesn't look like
  // one that has already failed.
  expect(kept).toEqual({ data: undefined, status: 'loading' });
  expect(await again).toEqual({ data: 'Hound', status: 'loaded' });
  // `answerOf` turns the rejection into null, so this ends like `fail`, but with "Hound" to fall
  // back on.
  const third = loadInto(place, () => Promise.reject(new Error('away')));
  expect(kept).toEqual({ data: 'Hound', status: 'loading' });
  expect(await third).toEqual({ data: 'Hound', status: 'failed' });
});

test('what was there before a change never stands for the present, however often that fails to come', async () => {
  await loadInto(place, async () => 'Hound');
  const former = loadInto(place, async () => 'Hound');
  // Puts a new object in the place. The load under way no longer finds the one it began with and
  // drops its answer, so the mark stays.
  outdate(place);
  await former;
  const overtaken = loadInto(place, fail);
  expect(kept.data).toBe('Hound');
  // The mark passes from one begun load to the next. The overtaken failure changes nothing, and
  // the latest one gives null instead of "Hound".
  await Promise.all([overtaken, loadInto(place, fail)]);
  expect(kept).toEqual({ data: null, status: 'failed' });
  // A successful load drops the mark, so "Emma" outlives the failure that follows.
  await loadInto(place, async () => 'Emma');
  await loadInto(place, fail);
  expect(kept.data).toBe('Emma');
});

test('a late reply shows neither over a newer one nor to the next customer', async () => {
  let answerFirst = (_: string) => {};
  // `ask` runs before `loadInto` first waits, so `answerFirst` is already the real resolver when
  // the next line begins.
  const first = loadInto(place, () => new Promise<string>((resolve) => (answerFirst = resolve)));
  await loadInto(place, async () => 'newer');
  answerFirst('older');
  expect((await first).data).toBe('newer');

  const late = loadInto(place, async () => 'of the former customer');
  kept = notLoaded;
  await late;
  // Compares identity: the late reply has put no object of its own there, not even an equal one.
  expect(kept).toBe(notLoaded);
});
