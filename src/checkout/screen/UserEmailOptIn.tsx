/*
 * Shows a checkbox for marketing e-mails to customers who have an address on their profile and
 * haven't opted in. The choice is written into the visit and nothing is sent from here.
 */
import { useCustomer } from '#/customer/customer';
import { CheckBox } from '#/ui/fields/CheckBox';
import { useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';

const TEST_ID = 'checkoutScreen_paymentDetails_emailOptIn';

/** Offers marketing e-mails to a customer who gets none. Guests are asked where they give their address. */
export function UserEmailOptIn() {
  const visit = useCheckoutVisit();
  const isOptedIn = useVisitState((state) => state.isOptedIn);
  // Without a profile the address is undefined, which rules guests out. Either of the two opt-ins,
  // the lasting or the temporary one, is enough to hide the box.
  const isOffered = useCustomer(
    ({ atgProfile, marketingOptedIn, temporaryMarketingOptin }) =>
      Boolean(atgProfile?.email) && !marketingOptedIn && !temporaryMarketingOptin,
  );
  if (!isOffered) return null;
  return (
    <CheckBox
      onChange={() => visit.setState({ isOptedIn: !isOptedIn })}
      testID={`${TEST_ID}_toggleCheckbox`}
      textTestID={`${TEST_ID}_signUpText`}
      value={isOptedIn}
    >
      I would like to receive curated bookseller recommendations, exclusive offers, and promotional emails.
    </CheckBox>
  );
}
