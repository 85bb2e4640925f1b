type Plan = { ean: string; planTerm: number; price: number };

/** The plans that each e-reader can be bought with, by its EAN. */
export const protectionPlans: Record<string, Plan[]> = {};
