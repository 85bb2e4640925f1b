/*
 * Checks that the button's label and the pre-order note fit together, for the shop's own product
 * and for another seller's. The status and stock go through the real rules, effectiveStatus and
 * isInStock, so the test covers those rules together with the component.
 */
import { render, screen } from '@testing-library/react-native';
import type { AvailabilityStatus } from '#/catalog/availability';
import { normalizeAtgBookDetailsToBookModel } from '#/catalog/bookModel';
import { effectiveStatus, isInStock } from '#/product/rules/offers';
import { Availability } from './Availability';

function show(isSellers: boolean, status: AvailabilityStatus) {
  // A seller's product says "inStock" itself, while the status under test sits in the offer. The
  // two differ on purpose: the test would notice if the wrong one were used.
  const product = {
    ...normalizeAtgBookDetailsToBookModel({ eanChar: '1', skuType: 'book' }),
    isOutSourceEan: isSellers,
    availabilityStatus: isSellers ? 'inStock' : status,
  };
  const offer = isSellers ? { stockStatus: status, available: true } : undefined;
  const press = () => {};
  render(
    <Availability
      addDisabled={false}
      addToCart={press}
      addToCartPickupProgress={false}
      addToCartProgress={false}
      availabilityStatus={effectiveStatus(product, offer)}
      hasProtectionPlan={false}
      hasRoomForStore={false}
      hideBopisOption={false}
      inStock={isInStock(product, offer)}
      isBopisAvailable={false}
      isBopisEligible={false}
      isElectronic={false}
      isGlobalBopisEligible={false}
      isPrintMagazineSubscriptionInCart={false}
      pickupAnswer="given"
      onPressChangeStore={async () => press()}
      onSelectOption={press}
      pickUpInStorePressed={press}
      product={product}
      showWarrantyModal={press}
      storePickupMessage=""
    />,
  );
}

// The last two columns are the expected label and the number of notes.
test.each([
  ["the shop's own book still to come", false, 'preorder', 'Pre-order', 1],
  ["another seller's, who takes no orders ahead", true, 'preorder', 'Out of stock', 0],
  ["another seller's that is there", true, 'inStock', 'Add to Cart', 0],
] as const)('%s has a button and a note that agree', (_, isSellers, status, label, notes) => {
  show(isSellers, status);
  // getByText also fails on several matches, so the label must appear exactly once.
  expect(screen.getByText(label)).toBeOnTheScreen();
  // queryAllByText gives an empty array where nothing matches, so zero notes can be checked too.
  expect(screen.queryAllByText(/Available for Pre-Order/)).toHaveLength(notes);
});
