/*
 * Loads the formats, editions and new or used offers of a title and turns the reply into lists.
 * The shop sends records keyed by format plus a separate list of those keys in display order; the
 * normalizer walks that list to look up options and editions. Each raw entry passes through a
 * small converter that checks its shape and the fields it can't do without.
 */
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { commerceGet } from '#/core/gateway/commerceGet';
import type { CommerceReply } from '#/core/gateway/commercePost';
import { needed, readList, shapedLike } from '#/core/http/records';
import type { FormatEdition, FormatOption, NewUsedOffer } from '#/product/records';

export const GET_BOOK_AVAILABLE_FORMATS_ENDPOINT = '/product-details/getAllFormatsAndEditions';

/**
 * The reply doesn't say `format` and `available`; the normalizer adds them according to whether an
 * offer stood under `new` or `used`.
 */
type RawOffer = Omit<NewUsedOffer, 'format' | 'available'>;

type RawFormats = {
  /**
   * Its entries are the keys of both `availableFormats` and `formatDetails`.
   */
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

export const getBookAvailableFomats = (ean: string, awaitedBy?: AwaitedBy) =>
  commerceGet<FormatsContent>(GET_BOOK_AVAILABLE_FORMATS_ENDPOINT, { ean }, { awaitedBy });

/**
 * Names that are shown differently from how the shop sends them. They replace only an option's
 * `format`; editions keep the shop's name, so the two can differ for gift cards.
 */
const SHOWN_NAMES = new Map([
  ['Gift Card', 'Mail Gift Card'],
  ['eGift Card', 'E-mail Gift Card'],
]);

function optionOf(raw: FormatOption): FormatOption {
  const option = shapedLike(raw, { ean: '', format: '', salePrice: 0 });
  const format = needed(option.format);
  return { ...option, ean: needed(option.ean), format: SHOWN_NAMES.get(format) ?? format };
}

function editionOf(raw: FormatEdition): FormatEdition {
  const edition = shapedLike(raw, { ean: '', format: '', publicationDate: '', listPrice: 0, pricePerIssue: 0 });
  return { ...edition, ean: needed(edition.ean), format: needed(edition.format) };
}

function offerOf(raw: RawOffer): RawOffer {
  const offer = shapedLike(raw, { ean: '', listPrice: 0, salePrice: 0 });
  return { ...offer, ean: needed(offer.ean) };
}

/** What a reply leaves out counts as empty. */
export function normalizeBookAvailableFormatsResponseData(body: FormatsReply | null): BookAvailableFormats {
  const {
    sortedFormatPriorityOrder: order = [],
    availableFormats = {},
    formatDetails = {},
    magazineSubscriptions = {},
    newUsedProducts = [],
  } = body?.response?.formatAndEditions ?? {};

  // Searches the record backwards, from EAN to name: with { Annual: "12" }, an edition with EAN
  // "12" gets "Annual". Without a match the type is undefined, and when two names share an EAN the
  // first one wins.
  const subscriptionOf = ({ ean }: FormatEdition) =>
    Object.keys(magazineSubscriptions).find((name) => magazineSubscriptions[name] === ean);

  // `order.map` makes one list of editions for each key, so the list at index 1 belongs to the
  // second key in `order`. A key without an option is passed over by `optionOf`. An entry of
  // `newUsedProducts` yields none, one or two offers, the new one first, and `flat` joins these
  // small lists into one.
  return {
    formats: readList(order, (key) => availableFormats[key] && optionOf(availableFormats[key])),
    availableFormat: order.map((key) =>
      readList(formatDetails[key], (edition) => ({ ...editionOf(edition), subscriptionType: subscriptionOf(edition) })),
    ),
    newUsedProducts: readList(newUsedProducts, (copies) => [
      ...(copies.new ? [{ ...offerOf(copies.new), format: 'BUY NEW' as const, available: true }] : []),
      ...(copies.used ? [{ ...offerOf(copies.used), format: 'BUY USED' as const, available: true }] : []),
    ]).flat(),
  };
}
