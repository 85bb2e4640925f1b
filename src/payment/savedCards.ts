import { readAddress } from '#/addresses/address';
import type { SavedAddress } from '#/addresses/addressCalls';
import { change, NOT_ARRIVED, type Outcome } from '#/core/change';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { createHolder } from '#/core/holders/createHolder';
import { needed, readList, shapedLike } from '#/core/http/records';
import { fieldOf, type Load, loadInto, notLoaded, outdate } from '#/core/load';
import { putFirst } from '#/core/putFirst';
import type { ErrorEnvelope } from '#/core/validation/validateAPIResponse';
import { customerId } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { getCreditCardList, type RawCard, removeCCFromProfile, setCCAsDefault } from './paymentCalls';

/** A payment card as the gateway keeps it for a customer. */
export type SavedCreditCard = {
  /** Names the card in most calls. */
  creditCardNickName: string;
  /** Names it when the account changes it. */
  creditCardId: string;
  creditCardType: string;
  /** The last digits. */
  displayNumber: string;
  defaultPayment: boolean;
  nameOnCard: string;
  /** One or two digits. */
  creditCardExpMo: string;
  /** Four digits. */
  creditCardExpYr: string;
  billingAddress: SavedAddress;
};

export type SavedCards = {
  /** The default card first. Guests have none, and nothing is loaded for them. */
  cards: Load<SavedCreditCard[]>;
  load(awaitedBy?: AwaitedBy): Promise<void>;
  /** The same after a change of them. When it fails, nothing stands there rather than what was before. */
  loadChanged(): Promise<void>;
  /** The list is loaded anew before they end. After a refusal the account's settings are open. */
  makeDefault(creditCardNickName: string): Promise<Outcome<ErrorEnvelope>>;
  remove(creditCardNickName: string): Promise<Outcome<ErrorEnvelope>>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    savedCards: SavedCards;
  }
}

/** The customer's payment cards, wherever they are shown. */
export const { useHolder: useSavedCards } = createHolder('savedCards', (set, get) => ({
  cards: notLoaded,

  async load(awaitedBy) {
    if (customerId()) await loadInto(fieldOf(get, set, 'cards'), () => fetchSavedCards(awaitedBy));
  },

  loadChanged() {
    outdate(fieldOf(get, set, 'cards'));
    return get().load();
  },

  async makeDefault(creditCardNickName) {
    const outcome = await change(() => setCCAsDefault({ atgUserId: customerId() ?? '', creditCardNickName }), {
      hasHappened: async () =>
        (await fetchSavedCards())?.some(
          (card) => card.creditCardNickName === creditCardNickName && card.defaultPayment,
        ),
    });
    return follow(outcome);
  },

  async remove(creditCardNickName) {
    const outcome = await change(() => removeCCFromProfile({ atgUserId: customerId() ?? '', creditCardNickName }), {
      hasHappened: async () =>
        (await fetchSavedCards())?.every((card) => card.creditCardNickName !== creditCardNickName),
    });
    return follow(outcome);
  },
}));

async function follow(outcome: Outcome<ErrorEnvelope>) {
  const { load, loadChanged } = useSavedCards.getState();
  await (outcome.kind === 'refused' ? load() : loadChanged());
  // What the gateway refuses here is put right in the account's settings.
  if (outcome.kind === 'refused' && outcome.code !== NOT_ARRIVED) navigate(Routes.ACCOUNT_SETTINGS);
  return outcome;
}

/** The customer's cards as the gateway has them now, the default card first; null when it doesn't say. */
export async function fetchSavedCards(awaitedBy?: AwaitedBy) {
  const { ok, data } = await getCreditCardList({ atgUserId: customerId() ?? '' }, awaitedBy);
  if (!ok) return null;
  const cards = readList(data?.response?.creditCardList, readCard);
  return putFirst(
    cards,
    cards.find(({ defaultPayment }) => defaultPayment),
  );
}

const example = {
  creditCardId: '',
  creditCardType: '',
  displayNumber: '',
  defaultPayment: false,
  nameOnCard: '',
  creditCardExpMo: '',
  creditCardExpYr: '',
};

const readCard = (card: RawCard): SavedCreditCard => ({
  ...example,
  ...shapedLike(card, example),
  // Nothing can be done with a card that has no name.
  creditCardNickName: needed(card.creditCardNickName),
  billingAddress: readAddress(card.billingAddress ?? {}),
});
