import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShopContext } from '#/checkout/ShopContext';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { setCCAsDefault } from '#/payment/paymentCalls';
import type { SavedCreditCard } from '#/payment/savedCards';
import { validateSetDefaultCC } from '#/payment/validators';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AddMyCardModal } from './AddMyCardModal';
import { CreditCardBox } from './CreditCardBox';
import { EditMyCardModal } from './EditMyCardModal';
import { ProblemAlert } from './ProblemAlert';

/** The payment cards of the account. */
export function PaymentMethodsScreen() {
  const atgUserId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId) ?? '';
  const cards = useShopContext(({ creditCards }) => creditCards);
  const areMissing = useShopContext(({ areCreditCardsMissing }) => areCreditCardsMissing);
  const addedNewCC = useShopContext((shop) => shop.addedNewCC);
  const [isAdding, setIsAdding] = useState(false);
  const [editedCard, setEditedCard] = useState<SavedCreditCard | null>(null);
  const [problem, setProblem] = useState('');
  const { busyWith, run } = useBusy();

  useEffect(() => {
    useShopContext.getState().getCreditCards({ atgUserId });
  }, [atgUserId]);

  useEffect(() => {
    if (!addedNewCC) return;
    const shop = useShopContext.getState();
    shop.setAddedNewCC(false);
    shop.getCreditCards({ atgUserId });
  }, [addedNewCC, atgUserId]);

  async function makeDefault(creditCardNickName: string) {
    setProblem('');
    const reply = await setCCAsDefault({ atgUserId, creditCardNickName }).catch(getStandardFailureAPIResponse);
    const { success, errorMessage } = validateSetDefaultCC(reply);
    if (success) await useShopContext.getState().getCreditCards({ atgUserId });
    else setProblem(errorMessage || 'Something went wrong, please try again later.');
  }

  return (
    <ScreenContainer>
      <ScrollContainer withAnchor>
        <Text accessibilityRole="header" style={styles.heading} testID="paymentMethodsScreen_header">
          Payment Methods
        </Text>
        {cards && cards.length > 0 ? (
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
                selectAction={(nickName) => run(() => makeDefault(nickName), nickName)}
                selectedIndex={card.defaultPayment ? index : -1}
                totalCreditCards={cards.length}
              />
            ))}
          </View>
        ) : (
          <NoCards
            areMissing={areMissing}
            isLoading={!cards}
            onRetry={() => useShopContext.getState().getCreditCards({ atgUserId })}
          />
        )}
      </ScrollContainer>
      <Button
        isAnchor
        onPress={() => setIsAdding(true)}
        testID="paymentMethodScreen_addNewPaymentMethodButton"
        variant="contained"
      >
        + Add New Payment
      </Button>
      <ProblemAlert onDismiss={() => setProblem('')} problem={problem} title="Something went wrong with the order" />
      <AddMyCardModal addModal={isAdding} toggleAddModal={() => setIsAdding(false)} />
      {editedCard && <EditMyCardModal editCard={editedCard} editModal toggleEditModal={() => setEditedCard(null)} />}
    </ScreenContainer>
  );
}

type NoCardsProps = { areMissing: boolean; isLoading: boolean; onRetry: () => Promise<void> };

function NoCards({ areMissing, isLoading, onRetry }: NoCardsProps) {
  if (areMissing) return <LoadFailure onRetry={onRetry} title="Your payment methods couldn't be loaded" />;
  if (isLoading) return <LoadingIndicator isLoading />;
  return (
    <NothingToShow
      description="Add a credit or debit cart to speed up your checkout."
      picture={imageAssets.emptyCard}
      style={styles.empty}
      testID="paymentMethodsScreen_emptyComponent"
      title="No Saved Payment Methods"
    />
  );
}

const styles = StyleSheet.create({
  heading: { ...theme.typography.heading2, marginBottom: 20, color: theme.palette.grey1 },
  cards: { gap: 16 },
  empty: { justifyContent: 'center' },
});
