/*
 * Takes one signed-in customer through the states of a membership, from not loaded to loaded and
 * empty, and looks after each whether the rewards are offered. The component stays mounted
 * throughout, so it also has to follow the changes of the store.
 */
import { act, render, screen } from '@testing-library/react-native';
import { notLoaded } from '#/core/load';
import { useCustomer } from '#/customer/customer';
import { CheckoutVisitProvider, createCheckoutVisit } from '../visit/checkoutVisit';
import { RewardsOffer } from './RewardsOffer';

jest.mock('#/core/config/remoteConfig', () => ({
  ...jest.requireActual('#/core/config/remoteConfig'),
  // Switched on for the whole file, so that a missing offer is due to the customer and not to the
  // configuration.
  nodeConfig: () => ({ enableNewMembership: true }),
}));

const isOffered = () => screen.queryByTestId('checkoutScreen_joinRewardCheckbox') !== null;

test('the rewards are offered to those alone of whom it is known that they have none', () => {
  useCustomer.setState({ atgProfile: { atgUserId: '1001' } as never, membership: notLoaded });
  render(
    <CheckoutVisitProvider value={createCheckoutVisit(false)}>
      <RewardsOffer />
    </CheckoutVisitProvider>,
  );
  expect(isOffered()).toBe(false);
  // A failed load has no data either, but that doesn't show that the customer has no membership.
  act(() => useCustomer.setState({ membership: { data: null, status: 'failed' } }));
  expect(isOffered()).toBe(false);
  const premium = { membership: { termTypeVO: { id: '16', description: '' } } };
  act(() => useCustomer.setState({ membership: { data: premium, status: 'loaded' } }));
  expect(isOffered()).toBe(false);
  // Loaded and empty is the one state here that means "none".
  act(() => useCustomer.setState({ membership: { data: {}, status: 'loaded' } }));
  expect(isOffered()).toBe(true);
});
