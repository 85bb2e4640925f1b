/*
 * Puts a product page together and keeps it current while it is open. `PdpScreen` starts a fresh
 * visit for each ean it is given, and `ProductVisit` creates that visit's store and provides it to
 * everything beneath. Three siblings then share the store: `Upkeep` starts loads and stock
 * look-ups and draws nothing, `Rows` draws the scrolling content or a load failure, and `Sheets`
 * holds the dialogs. They speak to each other only through the store, so a change redraws just
 * those that read it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChangePickupStore } from '#/cart/delivery/ChangePickupStore';
import { changePickupStore, usePickupStore } from '#/cart/delivery/pickupStore';
import type { ReviewsByEan } from '#/catalog/reviews/productReviews';
import { SKU_TYPES } from '#/catalog/vocabulary';
import { openInReadingApp, openReadingAppStorePage } from '#/library/digital/readingApp';
import { Routes } from '#/navigation/routes';
import { useMovedOn } from '#/navigation/useMovedOn';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import { ProtectionPlanDetails } from '#/product/sections/protectionPlans/ProtectionPlanDetails';
import { RopisModal } from '#/stores/ropis/RopisModal';
import { Button } from '#/ui/buttons/Button';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { useWhileOpen } from '#/ui/screens/useWhileOpen';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import {
  AvailabilityRow,
  BenefitsRow,
  GiftCardRow,
  ProtectionPlansRow,
  useAddDisabled,
  WishListRow,
} from './DeliveryRows';
import { chosenPlanOf } from './derived';
import { FormatsRow, HeaderRow, PriceRow } from './FirstRows';
import { LowerRows } from './LowerRows';
import { usePickupStoreUpkeep } from './ownStore';
import { PdpContextProvider, usePdpContext, useProductPage } from './PdpContext';
import { createProductPage } from './productPage';
import type { Visit } from './reports';

/**
 * Merges the parameters of these two routes into the shared `RouteParams` type, so that
 * `useParams` below can be typed by route.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__MAIN]: Visit & {
      /** Stands in the header. */
      title?: string;
      /** Takes the customer back in another way than to the screen beneath. */
      onPressBack?: () => void;
      reviews?: ReviewsByEan;
      /** Names the way back from the next screen. */
      _title?: string;
    };
    [Routes.CART__PDP_MAIN]: Visit;
  }
}

/** The page that sells a product of any kind. */
export function PdpScreen() {
  // The ean serves as the key, so a new one unmounts the old visit and its store. New parameters
  // with the same ean leave the visit as it is.
  const visit = useParams(Routes.PDP__MAIN);
  // A link may give an open page another product: that is another visit.
  return <ProductVisit key={visit.ean} visit={visit} />;
}

function ProductVisit({ visit }: { visit: Visit }) {
  const toast = useToast();
  const whileOpen = useWhileOpen();
  // The initializer runs on mounting and not on later draws, so the store outlives each redraw.
  // Calling `createProductPage` directly in the body would throw away what was loaded whenever
  // this component draws again.
  const [page] = useState(() => createProductPage(visit, toast, whileOpen));
  return (
    <PdpContextProvider value={page}>
      <Upkeep openedFor={visit.ean} />
      <ScreenContainer>
        <Rows />
        <Sheets />
      </ScreenContainer>
    </PdpContextProvider>
  );
}

/** Everything that has to happen while the page is open. Apart from the rows, so that it redraws none of them. */
function Upkeep({ openedFor }: { openedFor: string }) {
  const ean = useProductPage((page) => page.ean);
  const loadProduct = useProductPage((page) => page.loadProduct);
  const renewProduct = useProductPage((page) => page.renewProduct);
  const findStore = useProductPage((page) => page.findStore);
  const lookUpStoreInventory = useProductPage((page) => page.lookUpStoreInventory);
  const setInFront = useProductPage((page) => page.setInFront);
  const { id: storeId } = usePickupStore();
  const isFocused = useIsFocused();
  usePickupStoreUpkeep(isFocused);
  // The store's ean may part from the one the page was opened for. From then on the new ean is
  // reported, and undefined again if the page comes back to the first one.
  useMovedOn(ean === openedFor ? undefined : { ean });

  // The cleanup also runs when the screen is unmounted, so a closed page doesn't go on counting as
  // the one in front.
  useEffect(() => {
    setInFront(isFocused);
    return () => setInFront(false);
  }, [isFocused, setInFront]);

  // On the first call the product is loaded, the view is logged and a store is looked for. On a
  // return the product that is already there is merely renewed, and the stock looked up again.
  useUpToDate((isReturn) => {
    if (isReturn) {
      renewProduct();
      return lookUpStoreInventory();
    }
    crashReporter.event(`PDP_${ean}_VIEWED`, { ean });
    loadProduct();
    findStore();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another product or another store has another stock
  useEffect(() => {
    // A covered page asks for no stock. If the pickup store changes meanwhile, the look-up happens
    // once the page has focus again, since `isFocused` is a dependency too.
    if (isFocused) lookUpStoreInventory();
  }, [isFocused, ean, storeId, lookUpStoreInventory]);

  return null;
}

function Rows() {
  const loadError = useProductPage((page) => page.loadError);
  const loadProduct = useProductPage((page) => page.loadProduct);
  const ean = useProductPage((page) => page.ean);
  const isAudiobook = useProductPage(({ product }) => product?.skuType === SKU_TYPES.AUDIO_BOOK);
  const [isRefreshing, setIsRefreshing] = useState(false);

  // The flag lives here and not in the store, so the spinner belongs to the customer's own pull.
  // Loads started by `Upkeep` don't show it.
  async function refresh() {
    setIsRefreshing(true);
    await loadProduct();
    setIsRefreshing(false);
  }
  // The store page is the fallback: it opens only when `openInReadingApp` answers with something
  // falsy.
  const listen = async () => (await openInReadingApp(ean)) || openReadingAppStorePage();

  // An error replaces the rows, including those already drawn. `Upkeep` and `Sheets` are siblings
  // and stay mounted, and the retry runs the same `loadProduct` as the first visit.
  if (loadError) return <LoadFailure onRetry={loadProduct} title={loadError} />;
  return (
    <>
      <ScrollContainer
        contentContainerStyle={styles.rows}
        onRefresh={refresh}
        refreshing={isRefreshing}
        withAnchor={isAudiobook}
      >
        <HeaderRow />
        <FormatsRow />
        <PriceRow />
        <GiftCardRow />
        <ProtectionPlansRow />
        <AvailabilityRow />
        <BenefitsRow />
        <WishListRow />
        <LowerRows />
      </ScrollContainer>
      {isAudiobook && (
        <Button isAnchor maxWidth onPress={listen} testID="pdpScreen_PagelynButton" variant="contained">
          Open in PAGELYN
        </Button>
      )}
    </>
  );
}

function Sheets() {
  // Reads the whole state, so this component redraws on every change in the store. Being a sibling
  // of `Rows`, it doesn't take the rows along.
  const page = usePdpContext();
  const addDisabled = useAddDisabled();
  const store = usePickupStore();
  // For paying now and for pickup, only an answer that was given can say no. If
  // `configuration.answer` is anything but 'given', `canPayNow` is true; once it is 'given',
  // `isBopisActive` decides. `isAvailable` follows `stockAnswer` in the same way, so a failed or
  // pending question doesn't close the road.
  return (
    <>
      {page.product && (
        <RopisModal
          addButtonDisabled={addDisabled}
          addToCartMethod={page.addToCart}
          addToCartStatus={page.addToCartPickupProgress}
          closeRopisModalFunction={page.closePickup}
          hasProtectionPlan={page.protectionPlans.length > 0}
          holdTime={page.configuration.holdTime}
          canPayNow={page.configuration.answer !== 'given' || page.configuration.isBopisActive}
          isAvailable={page.isBopisAvailable || page.stockAnswer !== 'given'}
          lookUpStock={page.lookUpStoreInventory}
          onSelectOptionMethod={page.onSelectOption}
          pdpDetails={page.product}
          setRopisStore={changePickupStore}
          shouldOpenModal={page.shouldOpenModal}
          showWarrantyModal={page.showWarrantyModal}
          store={store}
        />
      )}
      {page.isPlanSheetOpen && (
        <ProtectionPlanDetails
          addToCart={page.addToCart}
          closeWarrantyModal={page.closeWarrantyModal}
          protectionPlans={page.protectionPlans}
          selectedDeliveryOption={page.selectedDeliveryOption}
          selectedProtectionPlan={chosenPlanOf(page)}
          setSelectedProtectionPlan={page.setSelectedProtectionPlan}
          shouldOpenModal
        />
      )}
      <ChangePickupStore
        animationType="fade"
        bodyTextCentered
        isOpen={page.isStoreChangeAsked}
        onChangePress={page.onChangeStore}
        onDismiss={page.closePickup}
      />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { gap: theme.spacing(3) },
});
