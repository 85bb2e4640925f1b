/** A fact about a product with its label. */
export type DetailRow = { fieldName: string; content?: string | number | null };
