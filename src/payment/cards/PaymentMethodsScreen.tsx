/*
 * Shows the saved cards of the account and lets the customer add one, edit one or choose the
 * default. The list comes from the `useSavedCards` store, which `loadCards` fills; the screen
 * itself remembers only which sheet is open and which card is being worked on. A choice of default
 * goes to `makeUsual`, and the result shows once the store changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { type SavedCreditCard, useSavedCards } from '#/payment/savedCards';
import { imageAssets } from '#/ui/assets/imageAssets';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';
import { AddMyCardModal } from './AddMyCardModal';
import { CreditCardBox } from './CreditCardBox';
import { makeUsual } from './changeSavedCard';
import { EditMyCardModal } from './EditMyCardModal';

/**
 * Reads the store when called, so the same function serves both the first load and the retry.
 */
const loadCards = () => useSavedCards.getState().load();

/** The payment cards of the account. */
export function PaymentMethodsScreen() {
  const atgUserId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  const { data: cards } = useSavedCards((saved) => saved.cards);
  const [isAdding, setIsAdding] = useState(false);
  // The card as it was when its edit button was pressed. A later load of the list doesn't change
  // it; null means that no sheet is open.
  const [editedCard, setEditedCard] = useState<SavedCreditCard | null>(null);
  const { busyWith, run } = useBusy();

  // Nothing is loaded until there is a user id. The id is also passed as the second argument, so
  // the hook knows whose cards they are.
  useUpToDate(() => atgUserId && loadCards(), atgUserId);

  // `cards` is undefined until a load succeeds, which keeps a failed load apart from an empty
  // list: only a length of 0 shows `NoCards`. The nickname is both the list key and the mark of
  // the busy card, so it has to be unique. While the card at index 1 is being made the default,
  // its box gets `loadingIndex` 1 and the others get -1; `selectedIndex` works the same way. The
  // edit sheet is mounted only while a card is set, so closing it discards its entries.
  return (
    <ScreenContainer bottom>
      <ScrollContainer>
        <HeaderBodyText header="Payment Methods" testID="paymentMethodsScreen_header" />
        <UntilLoaded data={cards} onRetry={loadCards} title="Your payment methods couldn't be loaded." />
        {cards?.length === 0 && <NoCards />}
        {cards && cards.length > 0 && (
          <View style={styles.cards}>
            {cards.map((card, index) => (
              <CreditCardBox
                card={card}
                editAction={setEditedCard}
                fullWidth
                index={index}
                key={card.creditCardNickName}
                loadingIndex={busyWith === card.creditCardNickName ? index : -1}
                radioText={card.defaultPayment ? 'default' : 'set as default'}
                selectAction={(nickName) => run(() => makeUsual(card), nickName)}
                selectedIndex={card.defaultPayment ? index : -1}
                totalCreditCards={cards.length}
              />
            ))}
          </View>
        )}
      </ScrollContainer>
      <BottomBar>
        <Button
          center
          large
          onPress={() => setIsAdding(true)}
          testID="paymentMethodScreen_addNewPaymentMethodButton"
          variant="contained"
        >
          + Add New Payment
        </Button>
      </BottomBar>
      <AddMyCardModal addModal={isAdding} toggleAddModal={() => setIsAdding(false)} />
      {editedCard && <EditMyCardModal editCard={editedCard} editModal toggleEditModal={() => setEditedCard(null)} />}
    </ScreenContainer>
  );
}

/**
 * Used only after a load has returned no cards; a failed load is left to `UntilLoaded`, which
 * offers another try.
 */
const NoCards = () => (
  <View style={styles.fill} testID="paymentMethodsScreen_emptyComponent">
    <NothingToShow
      description="Add a credit or debit cart to speed up your checkout."
      picture={imageAssets.emptyCard}
      pictureSize={200}
      style={styles.centered}
      title="No Saved Payment Methods"
    />
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: theme.spacing(2), marginTop: theme.spacing(1) },
  fill: { flexGrow: 1 },
  centered: { justifyContent: 'center' },
});
