import type { CardRecord } from './records';

type Card = CardRecord | { type: 'CQType' };
type Product = { ean: string };

/** Whether the editors have put something into a card. Otherwise it takes no room on its page. */
export function hasContent(card: Card): boolean {
  switch (card.type) {
    case 'TypeThree':
    case 'TypeFive':
      return Boolean(card.ean);
    case 'TypeFour':
    case 'TypeEleven':
    case 'TypeFifteen':
      return card.contents.some(({ items }: { items: Product[] }) => items.some(({ ean }) => ean.trim()));
    // These look for their content themselves.
    case 'TypeThirteen':
    case 'CQType':
      return true;
    default:
      return Boolean(card.items?.length);
  }
}
