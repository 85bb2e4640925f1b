import type { Format, SkuType } from './formats';

export type Availability = 'inStock' | 'outOfStock' | 'preorder' | 'backorder';

/** Names under their role: "Author", "Narrated by", "Illustrator", "Director", … */
export type Credits = Record<string, string[]>;

/** A title, with all that its formats and editions have in common. Longer texts are HTML. */
export type Work = {
  id: string;
  title: string;
  credits: Credits;
  publisher: string;
  series?: { name: string; number: number };
  /** Names of the shop's subject pages, the closest first. */
  subjects: string[];
  /** Tables in the shop on which it lies. */
  collections?: string[];
  overview: string;
  booksellerNotes?: string;
  editorialReviews?: string;
  chapters?: string[];
  /** In the order of the gateway, which isn't always that of the discs. */
  discs?: { disc: number; tracks: string[] }[];
  details?: Details;
};

/** Lines of the product details screen, as texts. */
export type Details = {
  language?: string;
  lexile?: string;
  ageFrom?: string;
  ageTo?: string;
  fileSize?: string;
  catalogNumber?: string;
  originalRelease?: string;
  contentRating?: string;
  regionCode?: string;
  sound?: string;
  presentation?: string;
  currentIssue?: string;
  shipRestrictionMsg?: string;
};

export type Subscription = {
  /** How it is paid: "Monthly" or "Yearly". */
  name: string;
  issuesPerYear: number;
  issuesPerPayment: number;
  /** "Monthly", "Four times a year", … */
  frequency: string;
};

export type Size = [width: number, height: number, depth: number];

/** One article of a title, as its shelf lists it. */
export type Edition = {
  ean: string;
  format: Format;
  /** What it costs today, in dollars. */
  price: number;
  /** What it costs without the reduction. */
  listPrice?: number;
  /** "2026-10-13". Like the first edition's where it is missing, and so are the pages. */
  released?: string;
  /** In stock unless it says otherwise. */
  availability?: Availability;
  /** When one that is ordered again comes back: "2027-01-20". */
  expected?: string;
  /** Where it differs from the work's. */
  publisher?: string;
  /** "Annotated edition", "Unabridged", … */
  edition?: string;
  /** Who joined for this edition, such as its narrators. */
  credits?: Credits;
  salesRank?: number;
  pages?: number;
  /** In inches: width, height, depth. Books have the size that their format and pages give them. */
  size?: Size;
  minutes?: number;
  details?: Details;
  /** How many pictures it has; one unless it says otherwise. */
  pictures?: number;
  /** The EAN of the article that it looks like. */
  copyOf?: string;
  isUsed?: boolean;
  /** Comes only as a gift with something else. */
  isNeverForSale?: boolean;
  warning?: string;
  /** What a customer should know of, such as an event around the book, as HTML. */
  notes?: string;
  deliveryNote?: string;
  subscription?: Subscription;
};

/** One article with all that the shop knows about it. */
export type Product = Edition & {
  work: Work;
  skuType: SkuType;
  /** The format as the product's own record names it. */
  parentFormat: string;
  released: string;
  salePrice: number;
  listPrice: number;
  availability: Availability;
  publisher: string;
};

/** A title on its shelf; the edition that stands in front comes first. */
export type Title = Work & { editions: Edition[] };
