import { StepHeading } from '../StepHeading';

const TEST_ID = 'checkoutScreen_addShippingAddressSection';

export const AddressHeading = () => (
  <StepHeading
    numberTestID={`${TEST_ID}_stepNumber`}
    step={1}
    title="Shipping Address"
    titleTestID={`${TEST_ID}_shippingAddressText`}
  />
);
