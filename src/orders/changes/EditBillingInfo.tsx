/*
 * Shows the customer's saved cards in a sheet and sends the chosen one to pay for the order. The
 * cards live in the shop context, which the sheet loads on opening and again after a card was
 * added. Submitting runs in two steps: the card is put on the order first, and then the security
 * code is confirmed if it is needed. Once the first step has succeeded, each way out goes through
 * close, which has the order reloaded and tells how it ended.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sessionState } from '#/auth/session/sessionState';
import { useShopContext } from '#/checkout/ShopContext';
import { AddMyCardModal } from '#/payment/cards/AddMyCardModal';
import { CreditCardBox } from '#/payment/cards/CreditCardBox';
import { EditMyCardModal } from '#/payment/cards/EditMyCardModal';
import type { SavedCreditCard } from '#/payment/savedCards';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { CtaButton } from '#/ui/sections/CtaButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { OrderDetailsRecord } from '../placedOrder';
import { CvvDialog } from './CvvDialog';
import { payBySavedCard } from './changeRequests';
import { confirmCvv, isCvvNeeded } from './confirmCvv';
import { REFUSED, useOrderToast } from './useOrderToast';

type EditBillingInfoProps = { order: OrderDetailsRecord; onClose: () => void; onChanged: () => void };

/**
 * The customer's id is read at the moment of the call, so a retry uses the session as it is then.
 */
const loadCards = () =>
  useShopContext.getState().getCreditCards({ atgUserId: sessionState.getState().atgProfile?.atgUserId });

/** Lets a customer choose which of their cards pays for a placed order. */
export function EditBillingInfo({ order, onClose, onChanged }: EditBillingInfoProps) {
  const creditCards = useShopContext((shop) => shop.creditCards);
  // Read together with creditCards: no cards and false means still loading, no cards and true
  // means that loading failed and can be retried.
  const areMissing = useShopContext(({ areCreditCardsMissing }) => areCreditCardsMissing);
  const addedNewCC = useShopContext((shop) => shop.addedNewCC);
  // The choice is kept by nickname, not as an object, so it survives a reload that brings new card
  // objects.
  const [chosenName, setChosenName] = useState<string>();
  const [isAdding, setIsAdding] = useState(false);
  const [edited, setEdited] = useState<SavedCreditCard | null>(null);
  const [isCvvAsked, setIsCvvAsked] = useState(false);
  const { isBusy, run } = useBusy();
  const { tellSuccess, tellProblem } = useOrderToast();

  useEffect(() => {
    loadCards();
  }, []);
  // The flag is lowered before the reload, so that the next added card raises it again and
  // triggers this effect. Lowering it runs the effect once more, which then returns at once.
  useEffect(() => {
    if (!addedNewCC) return;
    useShopContext.getState().setAddedNewCC(false);
    loadCards();
  }, [addedNewCC]);

  // The order knows its card just by the last digits, so the first saved card with the same digits
  // is taken. It is undefined when that card isn't saved or the cards haven't arrived.
  const paying = creditCards?.find(({ displayNumber }) => displayNumber === order.cardLastDigits);
  // The paying card moves to the front and the others keep their order: with A, B and C saved and
  // B paying, the sheet lists B, A, C.
  const cards = [...(paying ? [paying] : []), ...(creditCards ?? []).filter((card) => card !== paying)];
  // Before a choice, or when the chosen nickname is no longer in the list, the paying card counts
  // as chosen. If there is none either, the button stays disabled.
  const chosen = cards.find(({ creditCardNickName }) => creditCardNickName === chosenName) ?? paying;

  /** The gateway has taken the card already: whatever comes now, the order is another. */
  const close = (isConfirmed: boolean) => {
    onClose();
    onChanged();
    if (isConfirmed) tellSuccess('Payment method updated');
    else tellProblem(REFUSED);
  };

  const submit = () =>
    run(async () => {
      if (!chosen) return;
      // When the card is refused the order is unchanged, so the sheet closes without calling
      // onChanged.
      if (!(await payBySavedCard(order, chosen))) {
        onClose();
        return tellProblem(REFUSED);
      }
      // A truthy answer opens the dialog above this sheet. False means that no code is needed and
      // counts as confirmed, while any other empty answer closes with the refusal, although the
      // card is already on the order.
      const isNeeded = await isCvvNeeded(order);
      if (isNeeded) setIsCvvAsked(true);
      else close(isNeeded === false);
    });

  return (
    <ModalControl
      footer={
        <View style={styles.footer}>
          <Button center disabled={!chosen} large onPress={submit} showSpinner={isBusy} variant="contained">
            USE THIS PAYMENT METHOD
          </Button>
        </View>
      }
      header={
        <Text accessibilityRole="header" style={styles.title}>
          Change Billing{'\n'}Information
        </Text>
      }
      isOpen
      onDismiss={onClose}
    >
      <View style={styles.column}>
        {!creditCards && !areMissing && <LoadingIndicator isLoading />}
        {!creditCards && areMissing && (
          <LoadFailure isSection onRetry={loadCards} title="Your cards couldn't be loaded." />
        )}
        {cards.map((card, index) => (
          <CreditCardBox
            card={card}
            editAction={setEdited}
            fullWidth
            index={index}
            key={card.creditCardNickName}
            radioText={card === chosen ? 'Selected' : 'Select'}
            selectAction={setChosenName}
            selectedIndex={chosen ? cards.indexOf(chosen) : -1}
            totalCreditCards={cards.length}
          />
        ))}
        <View style={styles.link}>
          <CtaButton onPress={() => setIsAdding(true)} title="ADD A NEW CARD" />
        </View>
      </View>
      <AddMyCardModal addModal={isAdding} toggleAddModal={() => setIsAdding(false)} />
      {edited && <EditMyCardModal editCard={edited} editModal toggleEditModal={() => setEdited(null)} />}
      {isCvvAsked && (
        <CvvDialog
          cardType={chosen?.creditCardType}
          onCancel={() => close(false)}
          onConfirm={(cvv) => {
            // The dialog goes first, and the spinner on the sheet's button then shows that the
            // code is being confirmed.
            setIsCvvAsked(false);
            run(async () => close(await confirmCvv(order, cvv)));
          }}
        />
      )}
    </ModalControl>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  title: { ...typography.heading3, marginHorizontal: 72, marginBottom: 20, textAlign: 'center', color: palette.grey1 },
  column: { gap: 16, paddingBottom: 16 },
  link: { alignSelf: 'flex-start', marginLeft: -8 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
