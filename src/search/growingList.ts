import type { WhileOpen } from '#/core/gateway/pageCalls';
import type { Waiting } from '#/core/http/apiResponse';
import { completeRows, type RowDetails, renewRows, withDetails } from './completeRows';
import { makeLatest } from './latestOnly';
import type { PdpListEntry } from './productRow';
import type { ProductListPage } from './replies/listReply';

/** How the next page of a list stands. */
export type Growth = { isLoadingMore: boolean; hasMoreFailed: boolean };

/** Where a visit keeps its list, and how that goes on. */
type Place<List> = {
  get(): Growth;
  set(growth: Partial<Growth>): void;
  /** What shows, also while another list is on its way. */
  read(): List | null;
  rowsOf(list: List): readonly PdpListEntry[];
  show(list: List, rows: PdpListEntry[]): void;
  /** The page that follows; null when it can't be had. */
  askNext(list: List, waiting: Waiting): Promise<List | null>;
  whileOpen: WhileOpen;
};

/** A page may hold only what can't be shown, or what is listed already. So many of them in a row are a fault. */
const MOST_BARREN_PAGES = 5;

/**
 * Lets a list of products grow page by page. No product is in it twice, and a late page of a former list is dropped. Whoever
 * loads another list calls `begin`, and `goOn` once that shows, or once it is clear that the former one stays.
 */
export function makeGrowingList<List extends Pick<ProductListPage, 'page' | 'totalPages'>>(place: Place<List>) {
  const { get, set, read, rowsOf, show, askNext, whileOpen } = place;
  const loads = makeLatest();
  /** Aborted as soon as another list is asked for. */
  let signal = loads.current();

  /** What more is known about products comes to their rows where they are. */
  function addDetails(details: RowDetails) {
    const list = read();
    if (list) show(list, withDetails(rowsOf(list), details));
  }

  const complete = (rows: readonly PdpListEntry[]) =>
    completeRows(rows, addDetails, { signal, awaitedBy: whileOpen('page') });

  /** Says whether that was enough: without a new row a page is none to the customer. */
  async function addPage() {
    const wanted = signal;
    const list = read();
    if (!list || wanted.aborted || get().isLoadingMore || list.page === list.totalPages) return true;
    set({ isLoadingMore: true, hasMoreFailed: false });
    const next = await askNext(list, { signal: wanted, awaitedBy: whileOpen('customer') });
    const former = read();
    if (wanted.aborted || !former) return true;
    set({ isLoadingMore: false, hasMoreFailed: !next });
    if (!next) return true;
    const rows = rowsOf(former);
    const listed = new Set(rows.map(({ ean }) => ean));
    const newRows = rowsOf(next).filter(({ ean }) => !listed.has(ean));
    show(next, [...rows, ...newRows]);
    complete(newRows);
    return newRows.length > 0 || next.page === next.totalPages;
  }

  async function loadMore() {
    for (let pages = 0; pages < MOST_BARREN_PAGES; pages++) if (await addPage()) return;
    set({ hasMoreFailed: true });
  }

  return {
    begin: loads.begin,
    /** Nobody waits any more. */
    drop: loads.drop,
    loadMore,
    /** The rows have stood for long. They keep their places, and say what holds now. */
    async renew() {
      const list = read();
      if (list) await renewRows(rowsOf(list), addDetails, { signal, awaitedBy: whileOpen('page') });
    },
    async goOn() {
      signal = loads.current();
      const list = read();
      const rows = list ? rowsOf(list) : [];
      await (rows.length > 0 ? complete(rows) : loadMore());
    },
  };
}
