import { commerceGet } from '#/core/gateway/commerceGet';
import type { CommerceReply } from '#/core/gateway/commercePost';
import type { FormatEdition, FormatOption, NewUsedOffer } from '#/product/records';

export const GET_BOOK_AVAILABLE_FORMATS_ENDPOINT = '/product-details/getAllFormatsAndEditions';

type RawOffer = Omit<NewUsedOffer, 'format' | 'available'>;

type RawFormats = {
  sortedFormatPriorityOrder?: string[];
  availableFormats?: Record<string, FormatOption>;
  formatDetails?: Record<string, FormatEdition[]>;
  /** EANs by the name of the subscription. */
  magazineSubscriptions?: Record<string, string>;
  newUsedProducts?: { new?: RawOffer; used?: RawOffer }[];
};

type FormatsContent = { formatAndEditions: RawFormats };
export type FormatsReply = CommerceReply<unknown, FormatsContent>;

/** In which forms a title comes, all of them in the order in which the shop shows them. */
export type BookAvailableFormats = {
  formats: FormatOption[];
  /** The editions of each format. */
  availableFormat: FormatEdition[][];
  newUsedProducts: NewUsedOffer[];
};

export const getBookAvailableFomats = (ean: string) =>
  commerceGet<FormatsContent>(GET_BOOK_AVAILABLE_FORMATS_ENDPOINT, { ean });

const SHOWN_NAMES = new Map([
  ['Gift Card', 'Mail Gift Card'],
  ['eGift Card', 'E-mail Gift Card'],
]);

/** What a reply leaves out counts as empty. */
export function normalizeBookAvailableFormatsResponseData(body: FormatsReply | null): BookAvailableFormats {
  const {
    sortedFormatPriorityOrder: order = [],
    availableFormats = {},
    formatDetails = {},
    magazineSubscriptions = {},
    newUsedProducts = [],
  } = body?.response?.formatAndEditions ?? {};

  const subscriptionOf = ({ ean }: FormatEdition) =>
    Object.keys(magazineSubscriptions).find((name) => magazineSubscriptions[name] === ean);

  return {
    formats: order
      .flatMap((key) => availableFormats[key] ?? [])
      .map((option) => ({ ...option, format: SHOWN_NAMES.get(option.format) ?? option.format })),
    availableFormat: order.map((key) =>
      (formatDetails[key] ?? []).map((edition) => ({ ...edition, subscriptionType: subscriptionOf(edition) })),
    ),
    newUsedProducts: newUsedProducts.flatMap((copies) => [
      ...(copies.new ? [{ ...copies.new, format: 'BUY NEW' as const, available: true }] : []),
      ...(copies.used ? [{ ...copies.used, format: 'BUY USED' as const, available: true }] : []),
    ]),
  };
}
