import { change, problemOf } from '#/core/change';
import { useFormContext } from '#/core/holders/forms';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { having, readList } from '#/core/http/records';
import { Logger } from '#/core/log/logger';
import { storeBackDoor } from '#/core/store/backDoor';
import { inTurn } from '../cafeChange';
import { reportCafeError, reportCafeProblem } from '../cafeErrorTexts';
import { isUnderWay, loadCafe, useCafe } from '../useCafe';
import type { Id } from '../wire';
import {
  addPaymentCard,
  getPaymentCards,
  getSpreedlyEnvironmentKey,
  ravidedodDeletePaymentCard,
  type TypedCard,
  tokenizePaymentCard,
} from './cardCalls';
import { type CafePaymentCard, paymentCardNormalizer } from './cardRecord';
import { removePaymentCardAction, setPreferedPaymentCardAction } from './paymentCardActions';

/** The form for a new card shows here what the vault has against it. */
export const ADD_CARD_FORM = 'CafeAddPaymentCard';

const NOT_SAVED = "Your card couldn't be saved. Please try again.";

/** Saves a card, and pays with it from now on. False when that isn't possible. @public */
export const addPaymentCardAction = (card: TypedCard) => addCard(card);

/** The same for a card that is there for one order only. @public */
export const addTempPaymentCardAction = (card: TypedCard) => addCard(card, { temp: true });

async function addCard(typed: TypedCard, kind: Pick<CafePaymentCard, 'temp'> = {}) {
  if (isUnderWay(useCafe.getState().newCard)) return false;
  const { status } = await loadCafe('newCard', async () => {
    const token = await tokenOf(typed);
    const card = token && (await saveCard(typed.nickname, token));
    if (!card) return null;
    changeCards((cards) => [...cards.filter(({ id }) => id !== card.id), { ...card, ...kind }]);
    storeBackDoor.dispatch(setPreferedPaymentCardAction({ cardId: card.id }));
    return card.id;
  });
  return status === 'loaded';
}

/** The vault's token for a card; undefined when it refuses the card, and the form says why. */
async function tokenOf(typed: TypedCard) {
  const { setformErrorMessagesAction, clearFormErrorMessagesAction } = useFormContext.getState();
  clearFormErrorMessagesAction(ADD_CARD_FORM);
  const environmentKey = await getSpreedlyEnvironmentKey();
  const { ok, data } = environmentKey
    ? await tokenizePaymentCard(environmentKey, typed).catch(getStandardFailureAPIResponse)
    : getStandardFailureAPIResponse();
  const token = ok ? data?.transaction?.payment_method?.token : undefined;
  const mistakes = having(data?.errors, 'attribute') ?? [];
  for (const { attribute = '', message = '' } of mistakes) {
    // Month and year share a field.
    setformErrorMessagesAction(ADD_CARD_FORM, attribute === 'year' ? 'month' : attribute, message);
  }
  if (!token && mistakes.length === 0) reportCafeError('body', NOT_SAVED);
  return token;
}

async function saveCard(nickname: string, token: string) {
  let saved: CafePaymentCard | undefined;
  const send = async () => {
    const reply = await addPaymentCard(nickname, token);
    [saved] = readList([reply.data?.data], (card) => card && paymentCardNormalizer(card));
    // Without the card it says nothing.
    return reply.ok && !saved ? getStandardFailureAPIResponse() : reply;
  };
  const outcome = await change(send, {
    judge: ({ ok }) => ({ success: ok }),
    async hasHappened() {
      const cards = await getPaymentCards();
      saved = cards?.find((card) => card.token === token);
      return cards ? saved !== undefined : undefined;
    },
  });
  reportCafeProblem(outcome, NOT_SAVED);
  return saved;
}

/** Loads the customer's cards. Which of them are for one order only, this phone alone knows. */
export const fetchPaymentCardsAction = () =>
  loadCafe('paymentCards', async () => {
    const cards = await getPaymentCards();
    const tempIds = temporaryCards().map(({ id }) => id);
    return cards?.map((card) => (tempIds.includes(card.id) ? { ...card, temp: true } : card)) ?? null;
  });

/** Removes a card, or gives the reason why it stays. One that is `gone` already is only forgotten. */
export async function deletePaymentCardsAction({ cardId }: { cardId: Id }, gone?: Id) {
  if (cardId !== gone) {
    const outcome = await inTurn(() => removeCard(cardId));
    if (outcome.kind !== 'done') return problemOf(outcome);
  }
  changeCards((cards) => cards.filter(({ id }) => id !== cardId));
}

const removeCard = (cardId: Id) =>
  change(() => ravidedodDeletePaymentCard(cardId), {
    judge: ({ ok }) => ({ success: ok }),
    async hasHappened() {
      const cards = await getPaymentCards();
      return cards ? cards.every(({ id }) => id !== cardId) : undefined;
    },
  });

/** Removes the cards that were there for one order, while the customer goes on. @public */
export function deleteTempPaymentCardAction() {
  for (const { id } of temporaryCards()) {
    storeBackDoor.dispatch(removePaymentCardAction({ cardId: id }));
    removeForGood(id);
  }
}

/** Left at the service, it would be listed among the saved cards. */
async function removeForGood(cardId: Id) {
  const problem = (await deletePaymentCardsAction({ cardId })) && (await deletePaymentCardsAction({ cardId }));
  if (problem) Logger.getInstance().warn(`A card for one order is still saved: ${problem}`);
}

const temporaryCards = () => (useCafe.getState().paymentCards?.data ?? []).filter(({ temp }) => temp);

function changeCards(change: (cards: CafePaymentCard[]) => CafePaymentCard[]) {
  const { paymentCards } = useCafe.getState();
  useCafe.setState({ paymentCards: { data: change(paymentCards?.data ?? []), status: 'loaded' } });
  // There may be others.
  if (paymentCards?.status !== 'loaded') fetchPaymentCardsAction();
}
