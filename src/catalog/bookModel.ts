/** A product of any kind as the app shows it. */
export type BookModel = {
  /** The 13 digits that name the product. */
  ean: string;
  name: string;
  skuType: string;
};
