/*
 * Gives the shared step heading the title and test ids of the address step, for guests and
 * customers alike.
 */
import { StepHeading } from '../StepHeading';
import { CheckoutStep } from '../steps';

const TEST_ID = 'checkoutScreen_addShippingAddressSection';

export const AddressHeading = () => (
  <StepHeading
    numberTestID={`${TEST_ID}_stepNumber`}
    step={CheckoutStep.SHIPPING_ADDRESS}
    title="Shipping Address"
    titleTestID={`${TEST_ID}_shippingAddressText`}
  />
);
