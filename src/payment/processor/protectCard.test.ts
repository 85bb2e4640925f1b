/*
 * Runs protectCard through both ways of protecting a card, the pay page and the processor's
 * scripts, with only the network replaced. The flag `enableWPPGPhase2` in the customer store's
 * configuration picks the way, so each group sets it before its tests. Gateway, processor and
 * script download are mocks shared by the whole file: their recorded calls can outlast a test,
 * which is why some tests clear them or look at the latest calls only.
 */
import { deployment } from '#/core/config/config';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { Logger } from '#/core/log/logger';
import { useCustomer } from '#/customer/customer';
import { promiseXHRPost } from '#/customer/session/plainPost';
import { download } from './download';
import { prepareProtection, protectCard } from './protectCard';

// Only the post itself is replaced. The other exports stay real, so building the body and reading
// the reply are tested along with protectCard.
jest.mock('#/customer/session/plainPost', () => ({
  ...jest.requireActual('#/customer/session/plainPost'),
  promiseXHRPost: jest.fn(),
}));
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('./download', () => ({ download: jest.fn() }));

const toProcessor = jest.mocked(promiseXHRPost);
const card = { number: '4111111111111111', cvv: '123' };

const reply = (data: object, ok = true) => ({ ok, status: ok ? 200 : 500, data, headers: {} });
const usePayPage = (enableWPPGPhase2: boolean) =>
  useCustomer.setState({
    atgConfig: reply({
      response: {
        qfConfiguration: {
          enableWPPGPhase2,
          eProtectJSUrl: 'https://processor.example/pay/page',
          reportGroup: 'Web Store',
          paypageId: 'pp1',
        },
      },
    }),
  });

/**
 * Answers by endpoint: order details give the order `o1`, anything else a success with the fields
 * of `transaction`. An empty object thus means a transaction that opened but has no id.
 */
const gatewayAnswers = (transaction: object) =>
  jest
    .mocked(atgApiRequest)
    .mockImplementation(async ({ endpoint }) =>
      reply(endpoint.includes('detailed') ? { order: { id: 'o1' } } : { response: { success: true, ...transaction } }),
    );

// Set anew before each test, because some tests replace the gateway's answer or make it fail.
beforeEach(() => gatewayAnswers({ paymentTransactionId: 'tx-1001' }));

describe('on the pay page', () => {
  beforeEach(() => usePayPage(true));
  // Queues one reply per call, used up in order. An object becomes JSON text, since the pay page's
  // reply is parsed from text; a string goes out as it is, to stand for a broken page.
  const processorAnswers = (body: object | string) =>
    toProcessor.mockResolvedValueOnce({
      ok: true,
      status: 200,
      headers: {},
      data: typeof body === 'string' ? body : JSON.stringify(body),
    });

  test('a registration stands for the card', async () => {
    processorAnswers({ response: '870', paypageRegistrationId: 'reg-1', type: 'AX', lastFour: '1111' });
    // `AX` is read without regard to case and becomes `americanExpress` for the gateway, while
    // `registered` keeps the processor's own spelling. The transaction's id comes back as
    // `eProtectId`.
    expect(await protectCard(card)).toEqual({
      outcome: 'protected',
      card: { creditCardNumber: 'reg-1', creditCardType: 'americanExpress', eProtectId: 'tx-1001' },
      registered: { lastFour: '1111', type: 'AX' },
    });
    // The body is compared as one text, so the order of the fields counts, and so does the
    // encoding of the space as `%20`.
    expect(toProcessor).toHaveBeenCalledWith({
      url: 'https://processor.example/pay/page',
      headers: {
        'content-type': 'application/x-www-form-urlencoded;charset=utf-8',
        'User-Agent': 'Vantiv/1.0 CFNetwork/459 Darwin/10.0.0.d3',
      },
      body: 'reportGroup=Web%20Store&paypageId=pp1&id=tx-1001&accountNumber=4111111111111111&cvv=123&orderId=o1',
      isForPayment: true,
    });
  });

  test('a transaction without an id gets one', async () => {
    gatewayAnswers({});
    processorAnswers({ response: '870' });
    await protectCard(card);
    expect(toProcessor.mock.lastCall?.[0].body).toMatch(/&id=ATG-\d{1,9}&/);
  });

  test('a transaction that was opened while the card was typed, and has ended since, costs nobody their card', async () => {
    await prepareProtection();
    // A timer fires after the pending promise steps, so the first transaction has been had as
    // `tx-1001` before the gateway switches to `tx-1002`.
    await new Promise((resolve) => setTimeout(resolve));
    gatewayAnswers({ paymentTransactionId: 'tx-1002' });
    // Any response other than the text `870` makes withPaymentTransaction ask again with new ids,
    // so two replies are queued: the refusal meets `tx-1001`, the success `tx-1002`.
    processorAnswers({ response: '872', message: 'Unknown transaction' });
    processorAnswers({ response: '870', paypageRegistrationId: 'reg-1' });
    expect(await protectCard(card)).toMatchObject({ outcome: 'protected', card: { eProtectId: 'tx-1002' } });
    const ids = toProcessor.mock.calls.slice(-2).map(([{ body }]) => new URLSearchParams(body).get('id'));
    expect(ids).toEqual(['tx-1001', 'tx-1002']);
  });

  // The number 870 counts as a refusal because the code is compared strictly with a text. Without
  // a message from the processor, the general one is shown.
  test.each([
    ['a refusal', { response: '871', message: 'Not valid' }, 'Not valid'],
    ['a number in place of the text', { response: 870, message: 'ok' }, 'ok'],
    ['a refusal without a word', { response: '871' }, 'Please try again later'],
    ['a page of another kind', '<html>', 'Please try again later'],
  ])('%s is told as what it is', async (_, body, message) => {
    processorAnswers(body);
    expect(await protectCard(card)).toEqual({ outcome: 'refused', message });
  });

  test('without an order, no card leaves the phone', async () => {
    // Forgets the posts of earlier tests, or the last expectation would count them.
    toProcessor.mockClear();
    // The rejection doesn't escape: `open` turns it into a failure response and reports a
    // transaction that isn't open.
    jest.mocked(atgApiRequest).mockRejectedValue(new Error('DID NOT LOGIN'));
    expect(await protectCard(card)).toEqual({ outcome: 'noOrder' });
    expect(toProcessor).not.toHaveBeenCalled();
  });
});

describe("by the processor's scripts", () => {
  // These texts must stay as they are to the byte, since downloadScript compares their digests
  // with those in the deployment. Together they must define the three names that chaseEncryption
  // returns, or its built function raises an error.
  const scripts = {
    [deployment.cardScripts.CHASE_KEYS]: 'var PIE={K:"stand-in"};\n',
    [deployment.cardScripts.CHASE_ENCRYPTION]: [
      'function ValidatePANChecksum(n){for(var s=0,d=0,i=n.length-1,v;i>=0;i--,d^=1){v=+n.charAt(i);if(d&&(v*=2)>9)v-=9;s+=v}return s%10===0}',
      'function ProtectPANandCVV(p,c,f){function m(t){return t.replace(/\\d/g,function(x){return(+x+7)%10})}return/^\\d{13,19}$/.test(p)&&ValidatePANChecksum(p)?[m(p),m(c),"icv1"]:null}',
      '',
    ].join('\n'),
  };
  const scriptsAre = (published: Record<string, string>) =>
    jest.mocked(download).mockImplementation(async (address) => {
      const bytes = new TextEncoder().encode(published[address]);
      // The encoder's array may be a view into a larger buffer. Cutting out its own range keeps
      // foreign bytes out of the digest.
      return bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length) as ArrayBuffer;
    });

  beforeEach(() => {
    usePayPage(false);
    scriptsAre(scripts);
  });

  test('number and security code become unreadable', async () => {
    // The script adds 7 to each digit and keeps the last place: 4 gives 11, so 1, and 1 gives 8.
    // Likewise `123` becomes `890`.
    expect(await protectCard(card)).toEqual({
      outcome: 'protected',
      card: { creditCardNumber: '1888888888888888', cryptCvv: '890', integrityCheckVal: 'icv1', cvv: '123' },
    });
  });

  test('a number with a wrong check digit is no card', async () => {
    // The checksum of the valid number is 30. Ending in 2 it is 31, which 10 doesn't divide, so
    // the script gives null.
    expect(await protectCard({ ...card, number: '4111111111111112' })).toEqual({ outcome: 'noSuchCard' });
  });

  test('a script that the processor has not published is never run', async () => {
    const warn = jest.spyOn(Logger.getInstance(), 'warn').mockReturnValue(undefined);
    Object.assign(globalThis, { wasRun: false });
    // The added statement changes the digest and would also set the flag if it ran, so `wasRun`
    // staying false proves that the refusal comes before the script is executed.
    const tampered = `${scripts[deployment.cardScripts.CHASE_KEYS]}globalThis.wasRun=true;`;
    scriptsAre({ ...scripts, [deployment.cardScripts.CHASE_KEYS]: tampered });
    expect(await protectCard(card)).toEqual({ outcome: 'refused', message: 'Please try again later' });
    expect(globalThis).toHaveProperty('wasRun', false);
    expect(warn.mock.lastCall?.[0]).toMatch(/^chaseEncryption caught /);
  });
});

// With no configuration in the store and a gateway that fails, neither way can be chosen. The card
// must then be refused without a single post to the processor.
test('as long as nobody knows the way, the card stays here', async () => {
  toProcessor.mockClear();
  useCustomer.setState({ atgConfig: undefined });
  jest.mocked(atgApiRequest).mockResolvedValue(reply({}, false));
  expect(await protectCard(card)).toEqual({ outcome: 'refused', message: 'Please try again later' });
  expect(toProcessor).not.toHaveBeenCalled();
});
