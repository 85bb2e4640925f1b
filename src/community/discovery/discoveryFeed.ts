/*
 * Holds the state of the personal feed and the operations that change it. Changes to cards go
 * through change, which applies a rule to the current list, or through changeCard, which applies
 * one to the card with a given id. The rules for order and tips are plain functions from the cards
 * module, so this code only connects them to the state. Cards are replaced and not altered in
 * place, so a list that was read earlier doesn't follow later changes.
 */
import type { BookModel } from '#/catalog/bookModel';
import { createHolder } from '#/core/holders/createHolder';
import {
  booksOf,
  type CardId,
  type DiscoveryCard,
  emptyCards,
  inReadingOrder,
  withoutUserTips,
  withUserTips,
} from './cards';
import type { TipType } from './tipTable';

type Id = DiscoveryCard['id'];

/** The customer's personal feed, which no screen shows at present. */
type DiscoveryFeed = {
  cards: readonly DiscoveryCard[];
  discoveryLoading: boolean;
  /** Says so of each card, too. */
  setDiscoveryLoading(isLoading: boolean): void;

  /** Changes the given fields of a card, which counts as loaded then. */
  updateCard(card: Partial<DiscoveryCard> & { id: Id }): void;
  markCardAsViewed(id: Id): void;
  removeCard(id: Id): void;
  /**
   * Viewing a card only notes the time; it moves when this is called.
   */
  orderCards(): void;
  clearCardsContent(): void;

  /**
   * Places depend on how many cards have content, so call this after the cards are filled.
   */
  insertUserTips(tips: readonly TipType[]): void;
  clearUserTips(): void;

  /** Takes out a book that doesn't interest the customer. */
  filterBook(id: CardId, ean: string): void;
  /** Brings such books back, each once. */
  restoreBooks(id: CardId, books: readonly BookModel[]): void;

  /** What the reading community tells the customer. */
  notifications: readonly object[];
  setNotifications(notifications: readonly object[]): void;
  socialLoading: boolean;
  setSocialLoading(isLoading: boolean): void;
};

/**
 * Adds the feed to the interface of known holders, which ties the name "discoveryFeed" to its
 * type.
 */
declare module '#/core/holders/createHolder' {
  interface Holders {
    discoveryFeed: DiscoveryFeed;
  }
}

export const { useHolder: useDiscoveryFeed } = createHolder('discoveryFeed', (set) => {
  const change = (rule: (cards: DiscoveryFeed['cards']) => DiscoveryFeed['cards']) =>
    set(({ cards }) => ({ cards: rule(cards) }));
  // If no card has the id, for instance after removeCard, the cards stay as they are.
  const changeCard = (id: Id, rule: (card: DiscoveryCard) => Partial<DiscoveryCard>) =>
    change((cards) => cards.map((card) => (card.id === id ? { ...card, ...rule(card) } : card)));

  return {
    cards: emptyCards,
    discoveryLoading: false,
    setDiscoveryLoading(isLoading) {
      set({ discoveryLoading: isLoading });
      change((cards) => cards.map((card) => ({ ...card, isLoading })));
    },

    // The given fields come last, so a caller can still pass isLoading: true. A field passed as
    // undefined would overwrite the old value, so leave out what shouldn't change.
    updateCard: (fields) => changeCard(fields.id, () => ({ isLoading: false, ...fields })),
    markCardAsViewed: (id) => changeCard(id, () => ({ timestamp: Date.now() })),
    removeCard: (id) => change((cards) => cards.filter((card) => card.id !== id)),
    orderCards: () => change(inReadingOrder),
    // Titles, view times and the loading flags stay, so the order can still be worked out
    // afterwards.
    clearCardsContent: () => change((cards) => cards.map((card) => ({ ...card, content: [] }))),

    insertUserTips: (tips) => change((cards) => withUserTips(cards, tips)),
    clearUserTips: () => change(withoutUserTips),

    // Meant for cards with a list of books: for any other content booksOf gives an empty list,
    // which would then replace it.
    filterBook: (id, ean) => changeCard(id, (card) => ({ content: booksOf(card).filter((book) => book.ean !== ean) })),
    restoreBooks: (id, books) =>
      changeCard(id, (card) => {
        // A Map keeps the order of insertion: the books still on the card come first, those
        // brought back follow. With b on the card, restoring b, a, a gives b, a.
        const known = new Map(booksOf(card).map((book) => [book.ean, book]));
        // A book already on the card keeps its present record, and a repeated one is added once.
        for (const book of books) if (!known.has(book.ean)) known.set(book.ean, book);
        return { content: [...known.values()] };
      }),

    notifications: [],
    setNotifications: (notifications) => set({ notifications }),
    socialLoading: false,
    setSocialLoading: (socialLoading) => set({ socialLoading }),
  };
});
