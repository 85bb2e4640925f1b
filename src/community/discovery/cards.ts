import type { BookModel } from '#/catalog/bookModel';
import type { QuestionOfTheDay } from './questionOfTheDay';
import { TipConfig, type TipType } from './tipTable';

type CardType =
  'FEATURED_CAROUSEL' | 'USER_TIP' | 'TOP_3_LIST' | 'PRODUCT_CAROUSEL' | 'PRODUCT_GRID' | 'QUESTION_OF_THE_DAY';

export type CardId =
  | 'FEATURED_RECOMMENDATIONS'
  | 'TOP_3_NEW_RELEASES_BY_CATEGORY'
  | 'TOP_3_BESTSELLERS_BY_CATEGORY'
  | 'TOP_3_RECOMMENDATIONS_BY_BOOK'
  | 'PRODUCT_CAROUSEL_COMING_SOON_BY_CATEGORY'
  | 'PRODUCT_CAROUSEL_BESTSELLERS_OVERALL'
  | 'PRODUCT_GRID_NEW_RELEASES_OVERALL'
  | 'PRODUCT_GRID_COMING_SOON_OVERALL'
  | 'QUESTION_OF_THE_DAY';

/** One card of the customer's personal feed. */
export type DiscoveryCard = {
  /** The card of a tip is named after the tip. */
  id: CardId | TipType;
  type: CardType;
  title: string;
  content: readonly BookModel[] | Partial<QuestionOfTheDay> | TipType;
  /** Stays on top, whatever the customer has viewed. */
  pinned: boolean;
  /** When the customer last viewed it, in milliseconds since 1970. */
  timestamp: number | null;
  isLoading: boolean;
};

type Cards = readonly DiscoveryCard[];

const buildCard = (card: Pick<DiscoveryCard, 'id' | 'type'> & Partial<DiscoveryCard>): DiscoveryCard => ({
  title: '',
  content: [],
  pinned: false,
  timestamp: null,
  isLoading: true,
  ...card,
});

/** The feed before anything is loaded. */
export const emptyCards: Cards = [
  buildCard({
    id: 'FEATURED_RECOMMENDATIONS',
    type: 'FEATURED_CAROUSEL',
    title: 'Featured Recommendations',
    pinned: true,
  }),
  buildCard({ id: 'TOP_3_NEW_RELEASES_BY_CATEGORY', type: 'TOP_3_LIST', title: 'New Releases by interest' }),
  buildCard({ id: 'TOP_3_BESTSELLERS_BY_CATEGORY', type: 'TOP_3_LIST', title: 'Bestsellers by interest' }),
  buildCard({ id: 'TOP_3_RECOMMENDATIONS_BY_BOOK', type: 'TOP_3_LIST', title: 'Recommended books' }),
  buildCard({
    id: 'PRODUCT_CAROUSEL_COMING_SOON_BY_CATEGORY',
    type: 'PRODUCT_CAROUSEL',
    title: 'Coming Soon by interest',
  }),
  buildCard({ id: 'PRODUCT_CAROUSEL_BESTSELLERS_OVERALL', type: 'PRODUCT_CAROUSEL', title: 'Bestsellers' }),
  buildCard({ id: 'PRODUCT_GRID_NEW_RELEASES_OVERALL', type: 'PRODUCT_GRID', title: 'New Releases' }),
  buildCard({ id: 'PRODUCT_GRID_COMING_SOON_OVERALL', type: 'PRODUCT_GRID', title: 'Coming Soon' }),
  buildCard({ id: 'QUESTION_OF_THE_DAY', type: 'QUESTION_OF_THE_DAY', title: 'Question of the day' }),
];

/** The pinned cards, then those not viewed yet, then the others, the one viewed longest ago first. */
export function inReadingOrder(cards: Cards): Cards {
  const others = cards.filter(({ pinned }) => !pinned).sort((a, b) => (a.timestamp ?? 0) - (b.timestamp ?? 0));
  return [...cards.filter(({ pinned }) => pinned), ...others];
}

export const withoutUserTips = (cards: Cards): Cards => cards.filter(({ type }) => type !== 'USER_TIP');

/**
 * Puts the tips, the most welcome first, after every third card that shows something, in place of earlier ones. There
 * are never more tips than such cards; where that leaves none, everything stays as it is.
 */
export function withUserTips(cards: Cards, tips: readonly TipType[]): Cards {
  const others = withoutUserTips(cards);
  const filledCards = others.filter(isFilled);
  const allowed = tips.slice(0, Math.floor(filledCards.length / tips.length));
  if (allowed.length === 0) return cards;
  return others.flatMap((card) => {
    const place = (filledCards.indexOf(card) + 1) / TipConfig.INSERT_POSITION;
    const tip = allowed[place - 1];
    return tip ? [card, buildCard({ id: tip, type: 'USER_TIP', content: tip, isLoading: false })] : [card];
  });
}

const isFilled = ({ content }: DiscoveryCard) => Object.keys(content).length > 0;

/** The books of a card; the question of the day and the tips have none. */
export const booksOf = ({ content }: DiscoveryCard): readonly BookModel[] => (isList(content) ? content : []);

const isList = (content: DiscoveryCard['content']): content is readonly BookModel[] => Array.isArray(content);
