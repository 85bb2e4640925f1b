import { createHolder } from '#/core/holders/createHolder';

type News = { id: number; title: string; body: string; isRead: boolean };

declare module '#/core/holders/createHolder' {
  interface Holders {
    lateNews: { news: News[] };
  }
}

export const { useHolder: useLateNews } = createHolder('lateNews', () => ({ news: [] }));

let lastId = 0;

/**
 * Tells what went wrong with something whose sheet or page the customer has closed by now: over the screen as soon as no sheet
 * is open, each after the one before.
 */
export function tellLate(title: string, body: string) {
  lastId += 1;
  const latest = { id: lastId, title, body, isRead: false };
  useLateNews.setState(({ news }) => ({ news: [...news.filter(({ isRead }) => !isRead), latest] }));
}

/** Settles when the customer has read all of it, or has left. */
export const untilRead = () =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (useLateNews.getState().news.some(({ isRead }) => !isRead)) return;
      stopFollowing();
      resolve();
    };
    const stopFollowing = useLateNews.subscribe(look);
    look();
  });

export const markRead = (id: number) =>
  useLateNews.setState(({ news }) => ({
    news: news.map((each) => (each.id === id ? { ...each, isRead: true } : each)),
  }));
