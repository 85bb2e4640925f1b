/*
 * Tests what removing a gift card reports when the reply to the removal is lost, so that only the
 * account itself can tell whether it happened.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import type { AtgGiftCard } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';
import { removeGiftCardFromAccountAction } from './savedGiftCards';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const card = { giftCardId: 'g1', giftCardNumber: '600' };
const other = { giftCardId: 'g2', giftCardNumber: '601' };

test.each([
  ['gone', [other], undefined],
  ['still there', [card, other], expect.stringContaining('nothing has changed')],
])('a gift card is removed, the reply gets lost, and it is %s', async (_, giftCardList, expected) => {
  await AtgCookiesStore.set(['USER_FIRST_NAME=Ada; Path=/', 'DYN_USER_ID=1001; Path=/']);
  useCustomer.setState({ atgProfile: { atgUserId: '1001', giftCards: [card, other] } as never });
  const account = {
    response: { success: true, userDetails: { membershipDetails: {}, userInfo: { account: {}, giftCardList } } },
  };
  // The first request, the removal, gets a failure; whatever is asked afterwards gets the account.
  // With only g2 in its list, the removal counts as done and the result is undefined. With g1
  // still there, the customer gets a text saying that nothing has changed.
  jest
    .mocked(atgApiRequest)
    .mockResolvedValueOnce(getStandardFailureAPIResponse())
    .mockResolvedValue({ ok: true, status: 200, headers: {}, data: account });
  expect(await removeGiftCardFromAccountAction(card as AtgGiftCard)).toEqual(expected);
});
