import type { Product } from './product';

/** The plans that an e-reader can be bought with. Each is an article of the shop. */
const plans = [
  { ean: '2100000620104', planTerm: 3, price: 34.99 },
  { ean: '2100000620111', planTerm: 2, price: 24.99 },
];

export const protectionPlansFor = ({ skuType }: Product) => (skuType === 'device' ? plans : []);
