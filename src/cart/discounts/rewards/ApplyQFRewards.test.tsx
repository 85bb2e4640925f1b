/*
 * Checks that an amount taken back from the order returns as the starting entry of the amount
 * field.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { normalizeShopOrderSummaryResponseData } from '#/cart/order/orderSummary';
import { cartItem } from '#/cart/testing/cartItem';
import { useMembershipContext } from '#/membership/MembershipContext';
import { ApplyQFRewards } from './ApplyQFRewards';

/**
 * Starts from an empty normalized summary and sets just the one amount that the component reads.
 */
const showApplied = (rewardsApplied: number) =>
  useCartContext.setState({
    cartOrderSummary: { ...normalizeShopOrderSummaryResponseData(null), rewardsApplied },
  });

test('whoever takes their rewards back finds the amount that they had chosen', () => {
  // An eligible 30 dollars and a balance of 15 leave room for the 5 dollars below.
  const tote = cartItem({ totalAmount: 30, bookDetails: { rewardsEligible: true } as never });
  useCartContext.setState({ cartData: { ...initialCartState(), items: [tote] } });
  useMembershipContext.setState({ isVerified: true, rewards: { rewardsDollarsAvailable: '15.00' } as never });
  // The cart keeps applied rewards as a negative amount.
  showApplied(-5);
  render(<ApplyQFRewards />);
  // Zero swaps the applied panel for the chooser, which mounts now and starts from the remembered
  // 5.
  act(() => showApplied(0));
  expect(screen.getByLabelText('Rewards to apply, in dollars').props.value).toBe('5.00');
});
