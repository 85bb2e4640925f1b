/*
 * Lets the customer pick one of their saved addresses and go on with it. The picked id is local
 * state with three sources: the address the order ships to, the address the step holds (or the
 * default one), and a press on a tile. A press is reported to the parent at once, but the order is
 * only handed on by Continue. Errors come from the shared cart store and block Continue while they
 * concern the present selection.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SavedAddress } from '#/addresses/addressCalls';
import { AddressBox } from '#/addresses/tiles/AddressBox';
import { Scroll } from '#/addresses/tiles/Scroll';
import { tileWidthIn } from '#/addresses/tiles/tiles';
import { useCartContext } from '#/cart/CartContext';
import { useApi } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';
import { htmlToText } from '#/core/validation/htmlToText';
import { Button } from '#/ui/buttons/Button';
import { FormError } from '#/ui/fields/FormError';
import { CtaButton } from '#/ui/sections/CtaButton';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { StepHeading } from '../StepHeading';
import { CheckoutStep } from '../steps';

type SelectShippingAddressCarouselProps = {
  addressList?: SavedAddress[];
  /** The address that the step holds as the customer's choice. */
  currentAtgAddressId?: string;
  /** Where the order goes at present. */
  selectedAddressAtg?: SavedAddress | null;
  /** Without another choice, the default address is a good guess. */
  isShippingInfoAvailable?: boolean;
  /** The one that the gateway was asked for last, with or without the customer. */
  askedForId?: string;
  /** The order is being sent to the chosen address. */
  isRefreshing?: boolean;
  /**
   * Called on each press of a tile, before Continue. The literal type false means that a press
   * here can't turn an address into the default one.
   */
  setCurrentAddress: (address: SavedAddress, makeDefault: false) => void;
  handleEditBtn: (atgAddressId: string) => void;
  handleAddBtn: () => void;
  /** The customer goes on with this address. */
  handleCarouselSelection: (atgAddressId: string) => void;
};

const TEST_ID = 'checkoutScreen_selectShippingAddressCarousel';

/** The first step of checkout, for customers with an address book. */
export function SelectShippingAddressCarousel(props: SelectShippingAddressCarouselProps) {
  const { addressList = [], currentAtgAddressId, askedForId, isRefreshing = false } = props;
  const [selectedId, setSelectedId] = useState<string>();
  // A ref, because followStep has to see the new value at once and nothing on screen depends on
  // it. It isn't set back while the component is mounted.
  const hasGoneOn = useRef(false);
  const [hasChosen, setHasChosen] = useState(false);
  const latestError = useCartContext(({ selectShippingAddressError }) => selectShippingAddressError);
  // What is wrong with another address is nothing to who has selected this one.
  const error = hasChosen && askedForId && askedForId !== selectedId ? undefined : latestError;
  // Either request keeps Continue disabled, so nobody goes on while the cart or the delivery
  // options are still changing.
  const isLoading = useApi(({ apiState }) =>
    [apiState.deliveryOptions, apiState.cart].some(({ requestStatus }) => requestStatus === RequestStatus.FETCHING),
  );
  // The selected id can outlive its address, for example when that is deleted from the book;
  // Continue is then disabled. The check for a missing id matters, since an address without one
  // would otherwise equal an undefined selection.
  const isSelectionThere = addressList.some(({ atgAddressId }) => atgAddressId && atgAddressId === selectedId);
  const { width } = useResponsiveDimensions();

  const shippedId = props.selectedAddressAtg?.atgAddressId;
  // Follows the order only until the first press. An undefined id clears the selection. As an
  // effect event it reads the latest hasChosen, while the effect below reruns for a new shipped id
  // alone.
  const followOrder = useEffectEvent((id: string | undefined) => {
    if (!hasChosen) setSelectedId(id);
  });
  useEffect(() => followOrder(shippedId), [shippedId]);

  // Runs after followOrder on mount, so the step's own address wins over the shipped one. Its
  // effect watches props.addressList because the local default would be a new array on every
  // render.
  const followStep = useEffectEvent(() => {
    if (hasGoneOn.current) return;
    if (currentAtgAddressId) setSelectedId(currentAtgAddressId);
    else if (props.isShippingInfoAvailable) {
      // Without a default address in the list this leaves nothing selected, and Continue stays
      // disabled.
      setSelectedId(addressList.find(({ defaultAddress }) => defaultAddress)?.atgAddressId);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: these two are what it follows
  useEffect(() => followStep(), [props.addressList, currentAtgAddressId]);

  // The old error is reset first, because a standing one would keep Continue disabled for the new
  // choice as well.
  function choose(address: SavedAddress) {
    useCartContext.getState().setSelectShippingAddressError('');
    setHasChosen(true);
    setSelectedId(address.atgAddressId);
    props.setCurrentAddress(address, false);
  }

  // The ref is set before the parent is called, so that changes to the list or the current address
  // which follow from the call no longer move the selection.
  function goOn() {
    if (!selectedId) return;
    hasGoneOn.current = true;
    props.handleCarouselSelection(selectedId);
  }

  return (
    <View style={styles.column}>
      <StepHeading
        numberTestID={`${TEST_ID}_stepNumberText`}
        step={CheckoutStep.SHIPPING_ADDRESS}
        title="Shipping Address"
        titleTestID={`${TEST_ID}_shippingAddressText`}
      />
      <View style={styles.addLink} testID={`${TEST_ID}_addShippingAddressText`}>
        <CtaButton onPress={props.handleAddBtn} title="Add new shipping address" />
      </View>
      <Scroll>
        {addressList.map((address) => {
          // The handlers and the key need a string. A tile without an id still doesn't count as
          // selected while the selection is undefined.
          const { atgAddressId = '' } = address;
          const isSelected = atgAddressId === selectedId;
          return (
            <AddressBox
              address={address}
              handleEditBtn={() => props.handleEditBtn(atgAddressId)}
              isSelected={isSelected}
              key={atgAddressId}
              onPress={() => choose(address)}
              selectText={isSelected ? 'SELECTED' : 'SELECT'}
              style={{ width: tileWidthIn(width) }}
            />
          );
        })}
      </Scroll>
      <FormError>{error ? htmlToText(error.message) : undefined}</FormError>
      <Button
        center
        disabled={isRefreshing || isLoading || Boolean(error) || !isSelectionThere}
        large
        onPress={goOn}
        showSpinner={isRefreshing}
        testID={`${TEST_ID}_continueButton`}
        variant="contained"
      >
        Continue
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  addLink: { alignSelf: 'flex-start', marginLeft: -8 },
});
