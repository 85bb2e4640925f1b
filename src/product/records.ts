import type { AvailabilityStatus } from '#/catalog/availability';
import type { Contributor, ProtectionPlanOffer } from '#/catalog/productRecord';
import type { ApiResponse } from '#/core/http/apiResponse';

// What a product page knows beside the product itself. Fields that a reply may lack are optional.

/** The texts about a product. All but the messages are markup. */
export type BookDescription = {
  overview?: string;
  booksellerContent: string | null;
  editorialReviews?: string;
  shipRestrictionMsg?: string;
  editionDescription?: string;
};

export type ProductTabDetails = {
  isbn?: string;
  publisher?: string;
  publisherUrl?: string;
  publicationDate?: string;
  series?: string;
  editionDescription?: string;
  pages?: number | string;
  productDimensions: string | null;
  lexile?: string;
  catalogNumber?: string;
  originalRelease?: string;
  /** The lower bound alone. */
  ageRange?: string;
  contentRating?: string;
  ageFrom?: string;
  ageTo?: string;
  regionCode?: string;
  time?: string;
  soldBy?: string;
  parentFormat?: string;
  fileSize?: string;
  language?: string;
  currentIssue?: string;
  sound?: string;
  presentation?: string;
};

export type Track = { trackTitle: string; discNumber?: number };

/** Who made a film or an album, and who appears in it. */
export type Credits = { production?: Contributor[]; performance: Contributor[] };

/** What the rows at the end of the page open. A row whose content is null is left out. */
export type BookTabs = {
  productDetails: ProductTabDetails | null;
  tracks: Track[] | null;
  contributors: Credits | null;
  /** Markup. */
  tableOfContents: string | null;
};

/** One form in which a title comes, such as "Paperback". */
export type FormatOption = { ean: string; format: string; salePrice?: number };

/** One edition in a format. */
export type FormatEdition = {
  ean: string;
  format: string;
  displayName?: string;
  publicationDate?: string;
  publisher?: string;
  listPrice?: number;
  stockStatus?: string;
  salesRank?: number | string;
  /** Of a magazine: which subscription this is, such as "Monthly". */
  subscriptionType?: string;
  pricePerIssue?: number;
};

/** A new or a used copy of the product. */
export type NewUsedOffer = {
  ean: string;
  format: 'BUY NEW' | 'BUY USED';
  available: boolean;
  stockStatus?: AvailabilityStatus;
  salePrice?: number;
  listPrice?: number;
  percentageSave?: number | string;
};

export type PdpTemplate = {
  seriesLinkURL?: string;
  languageLinkURL?: string;
  relatedCategories?: RelatedCategory[];
};
export type RelatedCategory = { name: string; url?: string };

/** All that is loaded for one product's page. Without `availableFormats` the formats could not be had. */
export type BookData = {
  ean: string;
  description: BookDescription;
  bookTabs: BookTabs;
  salesRank?: string;
  seriesLink?: string;
  languageLink?: string;
  /** The reply as it came, a failed one too. It comes last: a record without it is not complete yet. */
  pdpTemplate?: ApiResponse<{ response?: { pdpTemplate?: PdpTemplate } }>;
  /** A list of editions for each format. */
  formatDetails: FormatEdition[][];
  availableFormats?: FormatOption[];
  newUsedProducts?: NewUsedOffer[];
};

export type AuthorDetails = { description?: string; avatarUrl?: string; contributors: Contributor[] };

export type ProtectionPlan = ProtectionPlanOffer;

/** Another title of the product's series. */
export type MoreInThisSeriesItem = {
  ean: string;
  title: string;
  seriesNumber: string | null;
  itemImageUrl: string | null;
};

/** A product by its number, with the cover that the gateway gives for it. */
export type ProductCover = { ean: string; itemImageUrl: string };
