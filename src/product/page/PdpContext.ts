import { createContext, useContext } from 'react';
import { useStore } from 'zustand';
import type { ProductPage, ProductPageState } from './productPage';

/** The visit that the rows of a product page belong to: several pages may lie on one another. */
export const PdpContext = createContext<ProductPage | null>(null);
export const PdpContextProvider = PdpContext.Provider;

/** Reads from the page what `select` picks, and redraws when that changes. */
export function useProductPage<Selected>(select: (state: ProductPageState) => Selected): Selected {
  const page = useContext(PdpContext);
  if (!page) throw new Error('This belongs on a product page');
  return useStore(page, select);
}

/** The whole page, for those who need most of it. */
export const usePdpContext = () => useProductPage((page) => page);
