/*
 * Renders the rows of a product page that deal with delivery and buying. The rows hold no state of
 * their own: they read the page, the cart, the pickup store and the membership through hooks, and
 * hand values and callbacks down to the sections. Apart from the benefits, a row that doesn't
 * apply to the product renders nothing. `usePdpContext` comes from the neighbouring page module,
 * not from the shared holder of the same name in `product/context`.
 */
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { usePickupStore } from '#/cart/delivery/pickupStore';
import { useReviewsOf } from '#/catalog/reviews/productReviews';
import { isAnyGiftCardType, isEGiftCardType, isGiftCardType } from '#/catalog/vocabulary';
import { AddToWishListButton } from '#/library/wishlists/add/AddToWishListButton';
import { useMembershipContext } from '#/membership/MembershipContext';
import { getIsDisabledAddtoCard, isPrintMagazineSubscriptionInCart } from '#/product/rules/addToCart';
import { isInStock } from '#/product/rules/offers';
import { Availability } from '#/product/sections/availability/Availability';
import { DigitalGiftCardForm } from '#/product/sections/giftCard/DigitalGiftCardForm';
import { MembershipBenefits } from '#/product/sections/notices/MembershipBenefits';
import { PdpWarrantyOptions } from '#/product/sections/protectionPlans/PdpWarrantyOptions';
import { isStoreChosen } from '#/stores/storeDetails';
import { SectionContainer } from '#/ui/sections/SectionContainer';
import { chosenPlanOf, isElectronic, isOfferAwaited, offerOf, pickupAnswerOf, statusOf } from './derived';
import { usePdpContext, useProductPage } from './PdpContext';
import { AvailabilityPlaceholder } from './placeholders';
import { benefitsText } from './texts';

// How the customer gets the product, and into the cart.

/** Whether the product may not go into the cart: the same for every button of the page. */
export function useAddDisabled() {
  // The cart isn't part of the page, so it is read on its own and the selector below closes over
  // it; the answer then follows from both together.
  const cart = useCartContext(({ cartData }) => cartData);
  return useProductPage((page) =>
    getIsDisabledAddtoCard({
      product: page.product,
      offer: offerOf(page),
      isBopisEligible: page.isBopisEligible,
      isBopisAvailable: page.isBopisAvailable,
      deliveryOption: page.selectedDeliveryOption,
      cart,
    }),
  );
}

export function GiftCardRow() {
  const page = usePdpContext();
  // Called before the early return, since React hooks must run in the same order on each render.
  const addDisabled = useAddDisabled();
  const { product } = page;
  // AvailabilityRow has the opposite test on the same type, so the form and the usual availability
  // don't appear together.
  if (!product || !isGiftCardType(product.skuType)) return null;
  return (
    <SectionContainer last title="Delivery Details">
      <DigitalGiftCardForm
        addDisabled={addDisabled}
        addToCart={page.addToCart}
        addToCartProgress={page.addToCartProgress}
        handleOnSubmit={page.handleOnSubmit}
        inStock={isInStock(product, offerOf(page))}
        isChecking={page.isChecking}
        isEGiftCardType={isEGiftCardType(product.skuType)}
        onChange={page.writeOnGiftCard}
        onSelectOption={page.onSelectOption}
        product={product}
        values={page.giftCard}
      />
    </SectionContainer>
  );
}

export function ProtectionPlansRow() {
  const protectionPlans = useProductPage((page) => page.protectionPlans);
  // The plan is derived from the page on reading, so this row keeps no second copy of the choice.
  const selectedProtectionPlan = useProductPage(chosenPlanOf);
  const setSelectedProtectionPlan = useProductPage((page) => page.setSelectedProtectionPlan);
  if (protectionPlans.length === 0) return null;
  return (
    <PdpWarrantyOptions
      protectionPlans={protectionPlans}
      selectedProtectionPlan={selectedProtectionPlan}
      setSelectedProtectionPlan={setSelectedProtectionPlan}
    />
  );
}

export function AvailabilityRow() {
  const page = usePdpContext();
  const addDisabled = useAddDisabled();
  const bopisStore = usePickupStore();
  // The selector closes over the product of this render, so the answer belongs to what the page
  // shows now.
  const isInCart = useCartContext(({ cartData }) => isPrintMagazineSubscriptionInCart(page.product, cartData));

  const { product, productDetails, configuration } = page;
  // May be absent, hence `offer?.format` below. An offer with the format 'BUY USED' hides the
  // store pickup option.
  const offer = offerOf(page);
  // The order matters: while the product or its offer is awaited the placeholder holds the place,
  // even for a gift card; the type is tested after that.
  if (!product || isOfferAwaited(page)) return <AvailabilityPlaceholder />;
  if (isGiftCardType(product.skuType)) return null;
  // The title is blank for types that pass isEGiftCardType and weren't caught by the check above.
  return (
    <SectionContainer last title={isEGiftCardType(product.skuType) ? '' : 'Availability'}>
      <Availability
        addDisabled={addDisabled}
        addToCart={page.addToCart}
        addToCartPickupProgress={page.addToCartPickupProgress}
        addToCartProgress={page.addToCartProgress}
        availabilityStatus={statusOf(page)}
        bopisStore={bopisStore}
        editionDescription={productDetails?.bookTabs.productDetails?.editionDescription}
        hasProtectionPlan={page.protectionPlans.length > 0}
        hasRoomForStore={page.mayHaveStore || isStoreChosen(bopisStore)}
        hideBopisOption={offer?.format === 'BUY USED'}
        inStock={isInStock(product, offer)}
        isBopisAvailable={page.isBopisAvailable}
        isBopisEligible={page.isBopisEligible}
        isElectronic={isElectronic(page)}
        isGlobalBopisEligible={configuration.isBopisActive}
        isPrintMagazineSubscriptionInCart={isInCart}
        pickupAnswer={pickupAnswerOf(page)}
        onPressChangeStore={page.handleOnPressCheckAvailibility}
        onSelectOption={page.onSelectOption}
        pickUpInStorePressed={page.handlePickupButtonPress}
        product={product}
        showWarrantyModal={page.showWarrantyModal}
        storePickupMessage={configuration.storePickupMessage}
      />
    </SectionContainer>
  );
}

export function BenefitsRow() {
  const product = useProductPage((page) => page.product);
  const stampMessages = useProductPage(({ configuration }) => configuration.stampMessages);
  const isDigitalProduct = useProductPage(isElectronic);
  // Undefined without a membership; benefitsText gets it as it is, along with a product that may
  // be absent.
  const membershipType = useMembershipContext(({ rawMembershipType }) => rawMembershipType?.id);
  return (
    <MembershipBenefits
      benefitsText={benefitsText(stampMessages, membershipType, product)}
      isElectronic={isDigitalProduct}
    />
  );
}

/** It comes when the rows above it have their final height. */
export function WishListRow() {
  const product = useProductPage((page) => page.product);
  const isAwaited = useProductPage(isOfferAwaited);
  // Called even while the product is still absent, because the early return has to come after the
  // hooks.
  const reviews = useReviewsOf(product);
  if (!product || isAwaited || isAnyGiftCardType(product.skuType)) return null;
  // The key by EAN remounts the button when the page turns to another product, so its inner state
  // doesn't carry over from one to the next.
  return (
    <View style={styles.wishList} testID="pdpScreen_addToWishListButton">
      <AddToWishListButton key={product.ean} product={product} reviews={reviews} />
    </View>
  );
}

/**
 * Without this the button would stretch to the row's width, which is the default in a column.
 */
const styles = StyleSheet.create({ wishList: { alignItems: 'flex-start' } });
