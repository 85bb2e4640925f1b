/*
 * Shows the saved addresses and lets the customer add one, edit one or choose the default. The
 * list comes from a shared hook, while changes go through the address book's store. One sheet
 * serves both adding and editing, and what it was opened with decides which of the two a save
 * does. Closing it loads the list again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAddressBook } from '#/addresses/addressBook';
import type { SavedAddress } from '#/addresses/addressCalls';
import { VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { AddressBox } from '#/addresses/tiles/AddressBox';
import { loadAddresses, useSavedAddresses } from '#/addresses/useSavedAddresses';
import { problemOf } from '#/core/change';
import { putFirst } from '#/core/putFirst';
import { showRefusal } from '#/navigation/showError';
import { imageAssets } from '#/ui/assets/imageAssets';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';

/** The addresses of the account. */
export function AddressBook() {
  const addresses = useSavedAddresses();
  // Null means that the sheet is closed, an empty object that it is open for a new address, and an
  // object with an address that it is open to edit that one.
  const [openSheet, setOpenSheet] = useState<{ address?: SavedAddress } | null>(null);
  // A list that isn't there and an empty list are different things. The first is left to
  // UntilLoaded with its retry, and only a list that is known to have no entries shows the picture
  // for no addresses.
  return (
    <ScreenContainer bottom>
      <ScrollContainer>
        <HeaderBodyText header="Address Book" />
        <UntilLoaded data={addresses} onRetry={loadAddresses} title="Your addresses couldn't be loaded." />
        {addresses?.length === 0 && <NoAddresses />}
        {addresses && addresses.length > 0 && (
          <Addresses addresses={addresses} onEdit={(address) => setOpenSheet({ address })} />
        )}
      </ScrollContainer>
      <BottomBar>
        <Button center large onPress={() => setOpenSheet({})} variant="contained">
          + Add new address
        </Button>
      </BottomBar>
      {openSheet && (
        <VerifyShippingAddressScreen
          addressToEdit={openSheet.address}
          onClose={() => {
            setOpenSheet(null);
            // It may have changed all the same, where a reply got lost.
            loadAddresses();
          }}
          onSave={async (address) => {
            // The same test that filled the sheet chooses the call: with an address it edits,
            // without one it adds. What went wrong, if anything, is given back to the sheet to be
            // told there.
            const { add, edit } = useAddressBook.getState();
            return problemOf(await (openSheet.address ? edit(address) : add(address)));
          }}
          purpose="addressBook"
        />
      )}
    </ScreenContainer>
  );
}

type AddressesProps = { addresses: SavedAddress[]; onEdit: (address: SavedAddress) => void };

/** The default address stands first, then what came last. */
function Addresses({ addresses, onEdit }: AddressesProps) {
  const { busyWith, run } = useBusy();
  // Copied first, because reverse works in place and would turn round the list that the hook
  // shares. With A, B and C saved in that order and B the default, this gives C, B, A, and the
  // tiles stand as B, C, A.
  const byAge = [...addresses].reverse();
  // The copy holds the same objects, so comparing a tile's address with this one by identity is
  // enough. Without a default it is undefined, and every tile offers to become it.
  const chosen = addresses.find(({ defaultAddress }) => defaultAddress);

  // The nickname goes along as the mark of what is busy, so only the tile that was pressed shows
  // it. It is also the tile's key, which is why two addresses must not share one.
  const makeDefault = (nickname: string) =>
    run(async () => showRefusal(await useAddressBook.getState().makeDefault(nickname), undefined, 'account'), nickname);

  return (
    <View style={styles.tiles}>
      {putFirst(byAge, chosen).map((address) => (
        <AddressBox
          address={address}
          handleEditBtn={() => onEdit(address)}
          isBusy={busyWith === address.addressNickname}
          isSelected={address === chosen}
          key={address.addressNickname}
          onPress={() => address !== chosen && makeDefault(address.addressNickname ?? '')}
          selectText={address === chosen ? 'default' : 'set as default'}
        />
      ))}
    </View>
  );
}

const NoAddresses = () => (
  <NothingToShow
    description="Add an address to speed up your checkout."
    picture={imageAssets.emptyAddress}
    pictureSize={200}
    style={styles.empty}
    title="No Saved Addresses"
  />
);

const styles = StyleSheet.create({
  tiles: { gap: theme.spacing(2), marginTop: theme.spacing(1) },
  empty: { justifyContent: 'center' },
});
