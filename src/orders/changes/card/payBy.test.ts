/*
 * Runs `payByNewCard` against a mocked gateway and checks both what was sent and what the customer
 * is told. `payWith` answers each call by the last part of its path and keeps the bodies under the
 * same names. A call for which a test names no reply succeeds with `done`.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { OrderDetailsRecord } from '../../placedOrder';
import { payByNewCard } from './payBy';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/**
 * The two ids differ so that a mix-up shows: the card change must name the order '7', the security
 * code 'o7'.
 */
const order = { orderNumber: '7', atgOrderId: 'o7', billingAddress: { email: 'a@b.example' } } as OrderDetailsRecord;
const newCard = {
  name: 'Ada Reader',
  lastDigits: '1111',
  expiry: '0430',
  billingAddress: { firstName: 'Ada', address1: '12 Garden Street' },
  card: { creditCardNumber: 'reg-1', creditCardType: 'visa', eProtectId: 'tx-1' },
  cvvToken: 'chk-1',
};

type Reply = { status: number; data: object | null };

const done = { status: 200, data: { response: { success: true } } };
/**
 * A refusal still arrives with status 200; the body tells of it.
 */
const refused: Reply = { status: 200, data: { response: { success: false, code: 'QF1' } } };
const known: Reply = { status: 200, data: { response: { success: false, code: 'QF293' } } };
const lost: Reply = { status: 0, data: null };
/**
 * The answer is the text 'true' or 'false', not a boolean, because `isCvvNeeded` compares it with
 * 'true'.
 */
const asked = (cvvRequired: string) => ({ status: 200, data: { ...done.data, cvvRequired } });

/** Gives the calls that were made, by the last part of their path. */
async function payWith(replies: Record<string, Reply>) {
  const sent: Record<string, unknown> = {};
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint, data }) => {
    // '/cart-checkout/editBillingInfoPostOrder' becomes 'editBillingInfoPostOrder'. A repeated
    // call overwrites the body kept from the one before.
    const call = endpoint.split('/').at(-1) ?? '';
    sent[call] = data;
    const reply = replies[call] ?? done;
    // `includes` compares identity, so only these three constants themselves count as failed; a
    // copy of one would pass as ok.
    return { ...reply, ok: ![refused, known, lost].includes(reply), headers: {} };
  });
  return { refusal: await payByNewCard(order, newCard), sent };
}

test('a new card goes to the gateway under its registration, and its security code as a token', async () => {
  // The gateway has to want the code here, or the `ac` call checked below wouldn't be made.
  const { refusal, sent } = await payWith({ isCvvRequired: asked('true') });
  expect(refusal).toBeNull();
  expect(sent.editBillingInfoPostOrder).toMatchObject({
    orderId: '7',
    selectPayment: false,
    creditCardNumber: 'reg-1',
    creditCardExpirationMonth: '04',
    creditCardExpirationYear: '2030',
    email: 'a@b.example',
  });
  expect(sent.ac).toMatchObject({ isPostOrder: true, orderId: 'o7', eProtectId: 'tx-1', cvv: 'chk-1' });
});

// Each row holds the replies, a part of the expected refusal or null, and whether the security
// code goes out. Only a clear 'false' or a refused card change holds it back; a lost answer to the
// question doesn't.
test.each([
  ['the code isn’t wanted', { isCvvRequired: asked('false') }, null, false],
  ['nobody says whether it is', { isCvvRequired: lost }, null, true],
  ['the code is refused', { isCvvRequired: asked('true'), ac: refused }, 'Order cannot be updated', true],
  ['the card is refused', { editBillingInfoPostOrder: refused }, 'Order cannot be updated', false],
  ['the account has the card', { editBillingInfoPostOrder: known }, 'Given credit card/ billing address', false],
  ['the answer is lost', { editBillingInfoPostOrder: lost }, 'We got no answer', false],
])('when %s, the customer hears what is true', async (_, replies, expected, isCodeSent) => {
  const { refusal, sent } = await payWith(replies);
  // Null stays null here, so success has to be exactly null, while a refusal need only contain the
  // text.
  expect(refusal).toEqual(expected && expect.stringContaining(expected));
  expect('ac' in sent).toBe(isCodeSent);
});
