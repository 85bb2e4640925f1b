import { useEffect, useState } from 'react';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { logDanger } from '#/core/log/console';
import { AccountEndpoints } from '#/customer/account/accountEndpoints';
import { useCustomer } from '#/customer/customer';

/** Whether products are in a customer's library on the e-reader. The answers come in the order of the EANs. */
const getPagelynEanStatus = (request: { eans: string; custormerID?: string }) =>
  commercePost<CommerceReply<unknown, { lockerStatus: { exists: boolean }[] | null }>>(
    AccountEndpoints.PAGELYN_EAN_STATUS,
    request,
  );

/** Whether the customer has the product in the library of the e-reader already. */
export function useOwnedEbook(ean: string) {
  const [ownedEan, setOwnedEan] = useState<string>();
  const atgUserId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  const custormerID = useCustomer(({ atgProfile }) => atgProfile?.corvaneUserId);

  useEffect(() => {
    if (!ean || !atgUserId) return;
    let isWanted = true;
    getPagelynEanStatus({ eans: ean, custormerID })
      .then(({ data }) => {
        if (isWanted && data) setOwnedEan(data.response?.lockerStatus?.[0]?.exists ? ean : undefined);
      })
      .catch((error) => logDanger(`failed to get the ean status: ${error}`));
    return () => {
      isWanted = false;
    };
  }, [ean, atgUserId, custormerID]);

  return ownedEan === ean;
}
