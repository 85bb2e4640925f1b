/*
 * Runs the screen with the real card store and replaces only the gateway call beneath it. `answer`
 * sets what the gateway replies from then on, and may be called again halfway through a test to
 * change it. The tests cover a failed load, a change of the default card, and a deletion that
 * finishes after its sheet has been closed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { plugInPhone } from '#/core/http/fakeBackend';
import { useCustomer } from '#/customer/customer';
import { useLateNews } from '#/navigation/tellLate';
import { useSavedCards } from '#/payment/savedCards';
import { PaymentMethodsScreen } from './PaymentMethodsScreen';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const card = (creditCardNickName: string, defaultPayment: boolean) => ({
  creditCardNickName,
  displayNumber: creditCardNickName,
  creditCardType: 'visa',
  defaultPayment,
  billingAddress: {},
});
const answer = (answers: Record<string, object>) =>
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    // The first key that occurs in the endpoint wins. An endpoint without a match counts as a
    // failed request, with status 0 and no data, so `answer({})` makes every call fail.
    const [, response] = Object.entries(answers).find(([path]) => endpoint.includes(path)) ?? [];
    return {
      ok: response !== undefined,
      status: response ? 200 : 0,
      data: response ? { response } : null,
      headers: {},
    };
  });

const open = async () => {
  render(<PaymentMethodsScreen />);
  // Lets the promises of the first load settle before a test looks at the screen.
  await act(async () => {});
};

beforeEach(() => {
  plugInPhone();
  // The screen loads nothing without a user id.
  useCustomer.setState({ atgProfile: { atgUserId: '1001' } as never });
  // `true` replaces the whole state instead of merging, so that cards or actions put in by one
  // test, such as `remove`, don't reach the next.
  useSavedCards.setState(useSavedCards.getInitialState(), true);
});

test('cards that could not be loaded are no empty list, and come with another try', async () => {
  answer({});
  await open();
  expect(screen.getByText("Your payment methods couldn't be loaded.")).toBeOnTheScreen();
  answer({ getCreditCardList: { success: true, creditCardList: [] } });
  await act(async () => fireEvent.press(screen.getByText('Try again')));
  expect(screen.getByText('No Saved Payment Methods')).toBeOnTheScreen();
});

test('a press makes another card the usual one, and a refusal is told where it has led', async () => {
  answer({ getCreditCardList: { success: true, creditCardList: [card('1111', false), card('2222', true)] } });
  await open();
  const cards = () => screen.getAllByText(/^Visa/).map(({ props }) => props.children);
  // The gateway lists 1111 first, yet the default card leads. The screen maps the cards in the
  // order it gets them, so the sorting is done before they reach it.
  expect(cards()).toEqual(['Visa *2222', 'Visa *1111']);

  answer({ setCreditCardAsDefault: { success: false, code: 'QF1' } });
  await act(async () => fireEvent.press(screen.getByText('set as default')));
  const refusal = { title: 'Your card ending in 1111', body: 'Something went wrong, please try again later.' };
  // The refusal is expected in the late news, not on the screen, and it names the card because the
  // customer may have moved on by then.
  expect(useLateNews.getState().news).toMatchObject([refusal]);

  // This replaces the earlier answers altogether. The list has to be given again, since the new
  // order is read from a fresh load.
  answer({
    setCreditCardAsDefault: { success: true },
    getCreditCardList: { success: true, creditCardList: [card('1111', true), card('2222', false)] },
  });
  await act(async () => fireEvent.press(screen.getByText('set as default')));
  expect(cards()).toEqual(['Visa *1111', 'Visa *2222']);
});

test('a card that is deleted late takes away no other that the customer has opened meanwhile', async () => {
  answer({ getCreditCardList: { success: true, creditCardList: [card('1111', true), card('2222', false)] } });
  await open();
  // Holds the `resolve` of the pending deletion, so that the test decides when it ends.
  let reply = (_outcome: { kind: 'done'; data: null }) => {};
  useSavedCards.setState({
    remove: () =>
      new Promise((resolve) => {
        reply = resolve;
      }),
  });
  fireEvent.press(screen.getByLabelText('Edit Visa *1111'));
  fireEvent.press(screen.getByLabelText('Delete this card'));
  await act(async () => fireEvent.press(screen.getByText('DELETE CARD')));
  fireEvent.press(screen.getByLabelText('close'));
  expect(screen.queryByText('Edit Payment')).toBeNull();

  fireEvent.press(screen.getByLabelText('Edit Visa *2222'));
  // The sheet for 1111 is closed by now. If its late reply still called the closing function, the
  // sheet for 2222 would disappear.
  await act(async () => reply({ kind: 'done', data: null }));
  expect(screen.getByText('Edit Payment')).toBeOnTheScreen();
});
