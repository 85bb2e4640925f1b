/** A person or company credited with a product. An address that begins with "/b/" is that of a page about them. */
export type Contributor = { name: string; url?: string; role?: string };

/** What another seller offers: the numbers of the new and of the used copy. */
type OutsourceEanDetails = {
  outsourceNewEan?: string;
  outsourceUsedEan?: string;
  outsourceUsedCondition?: string;
  outsourceUsed?: boolean;
};

/** A present that comes with a product. */
export type GiftWithPurchase = {
  giftEan?: string;
  gwpFreeGiftMessage?: string;
  viewGiftText?: string;
  gwpSpecialOfferMessage?: string;
  gwpEligibleItemLink?: string;
  cqUrl?: string;
};

export type ProtectionPlanOffer = { ean: string; planTerm: number; price: number | string };

/** A product as the commerce gateway tells of it. Any field but the number may be missing. */
export type ProductRecord = {
  eanChar: string;
  /** The same number once more; lines of an order are matched by it. */
  qfSKUId?: string;
  workId?: string;
  displayNamePrefix?: string;
  displayName?: string;
  skuType?: string;
  parentFormat?: string;
  secondaryFormat?: string;
  edition?: string;
  contributors?: Contributor[] | null;
  publisher?: string;
  publicationDate?: string;
  availableDate?: string;
  /** 1000 in stock, 1001 out of stock, 1002 preorder, 1003 backorder. */
  availabilityStatus?: number;
  imageUrlList?: string[];
  cartPageImageUrl?: string;
  listPrice?: number;
  /** What the maker suggests that it costs. */
  msrp?: number;
  salePrice?: number;
  percentageSave?: number | string;
  usedListPrice?: number;
  usedSalePrice?: number;
  averageRating?: number;
  reviewCount?: number;
  disableReview?: boolean;
  isHideCustomerReview?: boolean;
  isbn10?: string;
  isbn13?: string;
  seriesNumber?: string;
  /** "Not Applicable" when there is nothing to warn of. */
  warningMessage?: string;
  /** Markup. */
  eanNotes?: string;
  deliveryMessage?: string;
  pdpShipMessage?: string;
  /** Markup. */
  seoDescription?: string;
  eligibleForFreeShipping?: boolean;
  neverForSale?: boolean;
  webReaderUrl?: string;
  /** Follows the address of the web store and its "/". */
  pdpUrl?: string;
  /** Issues a year, of a magazine. */
  numberAnnualIssues?: number;
  deliveryFrequency?: string;
  /** Markup. */
  memberPromoMessage1?: string;
  rewardMessage1?: string;
  rewardMessage2?: string;
  rewardsEligible?: boolean;
  dealCategories?: { name: string; url: string }[];
  parentCategories?: { displayName: string }[];
  /** Present when another seller offers the product. */
  outsourceEanDetails?: OutsourceEanDetails | null;
  protectionPlansEAN?: { repositoryId: string }[];
  warrantyDetails?: Record<string, ProtectionPlanOffer[]>;
  gwp?: GiftWithPurchase;
  giftable?: boolean;
  giftMessageEligible?: boolean;
  giftWrapPrice?: number;
  deliveryPromiseDate?: string;
};
