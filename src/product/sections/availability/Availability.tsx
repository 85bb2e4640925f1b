import type { AvailabilityStatus } from '#/catalog/availability';
import type { BookModel } from '#/catalog/bookModel';
import type { DELIVERY_OPTIONS } from '#/product/constants';
import type { StoreDetails } from '#/stores/storeDetails';

export type AvailabilityProps = {
  product: BookModel;
  /** The product is read or heard on a device, or goes by e-mail. */
  isElectronic: boolean;
  /** Of a magazine subscription. */
  editionDescription?: string;
  /** That of the chosen offer, where another seller has the product. */
  availabilityStatus: AvailabilityStatus;
  /** It can be sent home. */
  inStock: boolean;
  addDisabled: boolean;
  isPrintMagazineSubscriptionInCart: boolean;
  hasProtectionPlan: boolean;
  addToCartProgress: boolean;
  addToCartPickupProgress: boolean;

  hideBopisOption: boolean;
  bopisStore?: Pick<StoreDetails, 'id' | 'name'>;
  /** Whether stores hand out the product, and whether this one has it. */
  isBopisEligible: boolean;
  isBopisAvailable: boolean;
  /** Stores hand out orders at all. */
  isGlobalBopisEligible: boolean;
  storePickupMessage: string;

  onSelectOption: (option: DELIVERY_OPTIONS) => void;
  addToCart: (option: DELIVERY_OPTIONS) => void;
  /** Offers the protection plans first. */
  showWarrantyModal: () => void;
  pickUpInStorePressed: () => void;
  onPressChangeStore: () => void;
};

export function Availability(_: AvailabilityProps) {
  return null;
}
