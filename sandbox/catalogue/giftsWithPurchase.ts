export type GiftOffer = {
  giftEan: string;
  gwpFreeGiftMessage: string;
  viewGiftText?: string;
  gwpSpecialOfferMessage?: string;
  gwpEligibleItemLink?: string;
  cqUrl?: string;
};

/** Offers of a free gift, by the EAN of the article that brings one, and of the gift itself. */
export const giftsWithPurchase: Record<string, GiftOffer> = {};
