import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { useCustomer } from '#/customer/customer';
import type { BillingAddress } from '#/payment/cardRequests';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { FormError } from '#/ui/fields/FormError';
import { Icon } from '#/ui/Icon';
import { CtaButton } from '#/ui/sections/CtaButton';
import { Text } from '#/ui/text/Text';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { findSavedAddress } from '../findSavedAddress';
import type { AddressSaveRecord } from '../saveAddress';
import { ADD_ADDRESS, VerifyShippingAddressScreen } from '../sheet/VerifyShippingAddressScreen';
import { AddressBox } from './AddressBox';
import { Scroll } from './Scroll';
import { tileWidthIn } from './tiles';

type SelectBillingAddressCarouselProps = {
  /** The host's billing address: the tile that is marked. */
  currentAddress?: BillingAddress | null;
  /** Marks a saved address by its place instead. */
  selectedBillingAddressIndex?: number;
  /** What a guest had typed before, as long as there is no `currentAddress`. */
  oldGuestAddress?: BillingAddress | null;
  /** A guest who has typed nothing yet isn't offered the address of the order. */
  shouldHideCarousel?: boolean;
  /** The customer has chosen, or the address book has been loaded and holds a likely address. */
  handleCarouselSelection: (address: BillingAddress) => void;
  isError?: boolean;
  /** Opened from the account, where only a person may change something. */
  isFromProfile?: boolean;
  /** The form doesn't ask whether the parcel service goes there. */
  isBillingAddressForm?: boolean;
  /** For a placed order: an address that is added is chosen at once. */
  isRemorsePeriod?: boolean;
  /** How far the content around it stands from the edges. */
  padding?: number;
  style?: StyleProp<ViewStyle>;
};

const TEST_ID = 'checkoutScreen_paymentDetails_selectBillingAddressCarousel';

/** Where a payment card's bills go: an address of the customer's address book, or the one that a guest types. */
export function SelectBillingAddressCarousel(props: SelectBillingAddressCarouselProps) {
  const { handleCarouselSelection, isRemorsePeriod, shouldHideCarousel = true, padding = 24 } = props;
  const isSignedIn = useCustomer(({ user }) => user.loggedIn);
  const savedAddresses = useCartContext(({ addressDetails }) => addressDetails);
  const [openSheet, setOpenSheet] = useState<'add' | 'edit' | null>(null);
  const addedAddress = useRef<AddressSaveRecord | null>(null);
  const tiles = useRef<ScrollView>(null);
  const { width } = useResponsiveDimensions();

  const currentAddress = props.currentAddress ?? (isSignedIn ? null : props.oldGuestAddress);
  const markedAddress = savedAddresses[props.selectedBillingAddressIndex ?? -1];
  const guestAddresses = currentAddress ? [currentAddress] : shouldHideCarousel ? [] : savedAddresses;
  const addresses: BillingAddress[] = isSignedIn ? savedAddresses : guestAddresses;
  const selected = isSignedIn ? (markedAddress ?? findSavedAddress(savedAddresses, currentAddress)) : currentAddress;

  const preselect = useEffectEvent(() => {
    const added = savedAddresses.find(({ address1 }) => address1 === addedAddress.current?.address1);
    if (added) addedAddress.current = null;
    const likely =
      added ??
      markedAddress ??
      findSavedAddress(savedAddresses, currentAddress) ??
      savedAddresses.find(({ defaultAddress }) => defaultAddress);
    if (likely) handleCarouselSelection(likely);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another list counts, and who reads it
  useEffect(() => {
    if (isSignedIn) preselect();
  }, [savedAddresses, isSignedIn]);

  function startAdding() {
    tiles.current?.scrollTo({ x: 0 });
    setOpenSheet('add');
  }

  function finish(address: AddressSaveRecord) {
    if (!isSignedIn) handleCarouselSelection(address);
    else if (isRemorsePeriod) addedAddress.current = address;
    setOpenSheet(null);
  }

  return (
    <View style={[styles.column, props.style]}>
      {(isSignedIn || !currentAddress) &&
        (addresses.length === 0 ? (
          <Touchable onPress={startAdding} style={styles.addButton}>
            <Icon size={20} source={icons.plus} testID={`${TEST_ID}_plusIcon`} />
            <Text style={styles.addLabel} testID={`${TEST_ID}_addBillingAddressText`}>
              ADD BILLING ADDRESS
            </Text>
          </Touchable>
        ) : (
          <View style={styles.addLink} testID={`${TEST_ID}_addNewBillingText`}>
            <CtaButton onPress={startAdding} title="Add NEW BILLING ADDRESS" />
          </View>
        ))}
      {addresses.length > 0 && (
        <Scroll padding={padding} ref={tiles}>
          {addresses.map((address, index) => (
            <AddressBox
              address={address}
              handleEditBtn={address === selected ? () => setOpenSheet('edit') : undefined}
              isAlone={!isSignedIn}
              isSelected={address === selected}
              key={('atgAddressId' in address && address.atgAddressId) || index}
              onPress={() => handleCarouselSelection(address)}
              separator=", "
              selectText={isSignedIn ? selectTextOf(address === selected) : 'billing address'}
              style={{ width: isSignedIn && addresses.length > 1 ? tileWidthIn(width) : width - 2 * padding }}
              testIDs={isSignedIn ? tileTestIDs : { ...tileTestIDs, select: `${TEST_ID}_billingAddress` }}
            />
          ))}
        </Scroll>
      )}
      <FormError>{props.isError ? 'Valid Billing Address is required' : undefined}</FormError>
      {openSheet && (
        <VerifyShippingAddressScreen
          add={openSheet === 'add'}
          addressToEdit={openSheet === 'edit' ? (selected ?? undefined) : undefined}
          edit={openSheet === 'edit'}
          handleModalClose={() => setOpenSheet(null)}
          handleVerifyDoneBtn={finish}
          isBillingAddressForm={props.isBillingAddressForm}
          isFromProfile={props.isFromProfile}
          isGuest={!isSignedIn}
          isRemorsePeriod={isRemorsePeriod}
          onAccount
          open
          returnAddress={!isSignedIn}
          shouldHideTitle={openSheet === 'add'}
          viewToDisplay={ADD_ADDRESS}
        />
      )}
    </View>
  );
}

const selectTextOf = (isSelected: boolean) => (isSelected ? 'Selected' : 'Select');

const tileTestIDs = {
  icon: `${TEST_ID}_selectedCard`,
  select: `${TEST_ID}_selectedCardText`,
  name: `${TEST_ID}_name`,
  street: `${TEST_ID}_address`,
  city: `${TEST_ID}_cityStateZip`,
  edit: `${TEST_ID}_editButton`,
};

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 12 },
  addButton: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.linkGreen,
  },
  addLabel: { ...typography.button.small, color: palette.linkGreen },
  addLink: { alignSelf: 'flex-start', marginLeft: -8 },
});
