// First: the clients look for a network while they load.
import '#/core/http/fakeNetwork';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { addPaymentCardAction } from '#/cafe/payment/paymentCards';
import { useCafe } from '#/cafe/useCafe';
import { plugInPhone } from '#/core/http/fakeBackend';
import { network, type SentRequest } from '#/core/http/fakeNetwork';
import { Logger } from '#/core/log/logger';
import { useCustomer } from '#/customer/customer';
import { AddCardPostOrder } from '#/orders/changes/card/AddCardPostOrder';
import type { OrderDetailsRecord } from '#/orders/placedOrder';
import { crashReporter } from '#/platform/crashReporter';
import { engagement } from '#/platform/engagement';
import { startNetworkLoggingIf, useRecordedRequests } from '#/shell/debug/networkLogging';
import { store } from '#/shell/start/store';
import { GuestAddCardForm, type GuestCardHandle } from './GuestAddCardForm';

/**
 * Has a right check digit, so the forms accept it, and starts with 37, so it is shown in groups of
 * 4, 6 and 5 digits. `findCard` looks for it with and without those blanks.
 */
const NUMBER = '378282246310005';
const CVV = '7391';
const PROCESSOR = 'https://processor.example/pay';

const isForProcessor = ({ url }: SentRequest) => url === PROCESSOR;
const isForVault = ({ url }: SentRequest) => url.includes('/v1/payment_methods.json');
/**
 * One name for each of the two calls that carry a new card to the gateway: for the open order and
 * for a placed one.
 */
const isNewCard = ({ url }: SentRequest) => /addBillingAddressAndCardDetails|editBillingInfoPostOrder/.test(url);

/** The card as typed, as shown, and the code alone. */
const findCard = (place: unknown) =>
  (typeof place === 'string' ? place : JSON.stringify(place)).match(/3782 ?822463 ?10005|\b7391\b/g) ?? [];

const home = { firstName: 'Ada', address1: '12 Garden Street' };

/**
 * Nothing is pressed to submit this form; its handle does it. The submit is given back unrun, so
 * that the test can fill in the fields first.
 */
function openGuestForm() {
  const form = createRef<GuestCardHandle>();
  render(
    <GuestAddCardForm
      hasBopisItem={false}
      ref={form}
      selectedShippingAddress={home}
      setCreditCardDetailsValid={() => {}}
      updateCardDefault={() => {}}
    />,
  );
  return async () => void (await form.current?.addNewCard());
}

/**
 * The billing address is chosen while opening, and the returned function just presses the save
 * button, so both forms can be driven by the same steps.
 */
function openFormOfPlacedOrder() {
  const order = { orderNumber: '7', atgOrderId: 'o7', shippingAddress: home } as OrderDetailsRecord;
  render(<AddCardPostOrder isOpen onAsked={() => {}} onClose={() => {}} order={order} />);
  fireEvent.press(screen.getByText('Use shipping address as billing address'));
  return async () => void fireEvent.press(screen.getByText('SAVE AND USE THIS PAYMENT'));
}

/**
 * Stands in for the console, whose five levels are replaced below, so that its lines can be
 * searched like any other place.
 */
const consoleLines: unknown[] = [];

beforeEach(() => {
  consoleLines.length = 0;
  for (const level of ['log', 'info', 'warn', 'error', 'debug'] as const) {
    jest.spyOn(console, level).mockImplementation((...line) => void consoleLines.push(line));
  }
  // Emptied in place, because the requests of an earlier test would otherwise be searched along
  // with the new ones.
  network.sent.length = 0;
  plugInPhone();
  // With recording off, the recorder would be empty and finding no card in it would prove nothing.
  startNetworkLoggingIf(true);
});

/** Looks through everything that was sent, written down or kept. */
async function expectNobodyElseToKnow(isForKeeper: (request: SentRequest) => boolean) {
  const keeperSaw = network.sent.filter(isForKeeper);
  // The keeper must have got the number and the code once each, in this order. That also proves
  // that the form was really submitted and that `findCard` recognizes the card as it is sent.
  expect(findCard(keeperSaw.map(({ body }) => body))).toEqual([NUMBER, CVV]);

  // Gives pairs of key and value, so a card in the name of a key would be found as well.
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  const places = {
    'other requests': network.sent.filter((request) => !isForKeeper(request)),
    'the recorder of debug mode': useRecordedRequests.getState().requests,
    'crash records': crashReporter.records,
    analytics: engagement.records,
    'the log': await Logger.getInstance().getLogs(),
    'the console': consoleLines,
    'the store': store.getState(),
    'the café': useCafe.getState(),
    storage: stored,
  };
  // Addresses are compared up to the question mark, so a recorded one may differ in its query.
  const pathOf = (address = '') => address.split('?')[0];
  // This and the next two checks make sure that the places were in use: the keeper's request was
  // recorded, a crash record exists and the log tells of a failure. Without them, empty places
  // would pass the search below.
  expect(places['the recorder of debug mode'].map(({ address }) => pathOf(address))).toContain(
    pathOf(keeperSaw[0]?.url),
  );
  expect(places['crash records'].length).toBeGreaterThan(0);
  expect(places['the log']).toContain('Failed: {');
  // The name is compared along with the finding, so that a failing test tells which place held the
  // card.
  for (const [name, place] of Object.entries(places)) expect([name, findCard(place)]).toEqual([name, []]);
}

test.each([
  ['the open order', openGuestForm],
  ['a placed order', openFormOfPlacedOrder],
])('only the card processor learns a card for %s, even when everything goes wrong', async (_, openForm) => {
  // The address of the processor is part of the configuration, so it is set to the one that
  // `isForProcessor` looks for.
  const qfConfiguration = { enableWPPGPhase2: true, eProtectJSUrl: PROCESSOR };
  useCustomer.setState({
    isAuthenticated: true,
    atgConfig: { ok: true, status: 200, headers: {}, data: { response: { qfConfiguration } } },
  });
  // The processor has to accept the card, or else the flow would end before the gateway is asked.
  // The gateway then fails with a quotation of the request, which puts that request's text into
  // error messages and whatever records them.
  network.answer = (request) => {
    if (isForProcessor(request)) return { body: { response: '870', paypageRegistrationId: 'reg-1', type: 'AX' } };
    // The reply quotes what it got, as replies do that tell of a mistake.
    if (isNewCard(request)) return { status: 500, body: { message: `Failed: ${request.body}` } };
    return { body: { response: { success: true, paymentTransactionId: 'tx-1' }, order: { id: 'o1' } } };
  };

  const submit = openForm();
  // The label becomes part of a pattern, which is why the brackets of the expiry's label are
  // escaped. The pattern is open at the end, so whatever follows "edit box" doesn't matter.
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(new RegExp(`^${label}, +edit box`, 'i')), text);
  type('Cardholder Name', 'Ada Reader');
  type('Card Number', NUMBER);
  type('EXP \\(MM/YY\\)', '12/39');
  type('CVV', CVV);
  await act(submit);
  // The gateway is called after the processor has answered. Searching before that would miss
  // whatever the failure leaves behind.
  await waitFor(() => expect(network.sent.some(isNewCard)).toBe(true));

  await expectNobodyElseToKnow(isForProcessor);
});

// The status is the vault's answer: 200 gives a token, the other two an error that quotes the
// request, card included.
test.each([
  ['saved', 200],
  ['refused', 422],
  ['lost', 500],
])('only the vault learns a card for the café, also when it is %s', async (_, status) => {
  useCustomer.setState({ isAuthenticated: true });
  network.answer = (request) => {
    // Apart from the configuration and a saved card, each answer carries this quotation, so a card
    // in any request would come back in an error text.
    const quotation = `Failed: ${request.body}`;
    if (isForVault(request)) {
      const body = { transaction: { payment_method: { token: 'vault-1' } } };
      return status === 200 ? { body } : { status, body: { errors: [{ attribute: 'number', message: quotation }] } };
    }
    // Answered properly in every row, so that the rows differ in nothing but the vault's answer.
    if (request.url.endsWith('/config')) return { body: { data: { spreedly_environment_key: 'key-1' } } };
    return { status: 500, body: { message: quotation } };
  };
  const typed = { nickname: '', name: 'Ada Reader', cardNumber: NUMBER, cardCvc: CVV, month: '12', year: '2039' };
  await addPaymentCardAction({ ...typed, address1: '', address2: '', postalCode: '', state: '', country: '' });
  // The same search as for the orders, with the vault as the one place that may know the card.
  await expectNobodyElseToKnow(isForVault);
});
