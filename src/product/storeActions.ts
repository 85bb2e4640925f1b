import { fetchAuthorDetails } from './api/authorDetails';
import { fetchBookDetails } from './api/bookDetails';
import { getBrowseDetailsData } from './api/browseDetails';
import { getPagelynDeviceSpecifications } from './api/deviceSpecifications';
import { getRecommendedForYouProducts } from './api/recommendations';

// @public What screens load for themselves, as store operations. The store keeps none of it: `dispatch` gives it to the
// caller.

export const fetchBookDetailsAction = (ean: string, skuType: string) => () => fetchBookDetails(ean, skuType);
export const fetchAuthorDetailsAction = (ean?: string) => () => fetchAuthorDetails(ean);
export const getBrowseDetailsAction = (url: string) => () => getBrowseDetailsData(url);
export const getRecommendedForYouProductsAction = (ean: string) => () => getRecommendedForYouProducts(ean);
export const getPagelynDeviceSpecificationsAction = (ean: string) => () => getPagelynDeviceSpecifications(ean);
