/*
 * Follows the `refreshing` that reaches the native control while the page around it is covered and
 * comes back during a single load.
 */
import { render, screen } from '@testing-library/react-native';
import { RefreshControl as NativeRefreshControl, ScrollView } from 'react-native';
import { IsInFront } from './isInFront';
import { RefreshControl } from './RefreshControl';

const page = ({ isInFront = true, isLoading = true }) => (
  <IsInFront value={isInFront}>
    <ScrollView refreshControl={<RefreshControl refreshing={isLoading} />} />
  </IsInFront>
);

const isSpinning = () => screen.UNSAFE_getByType(NativeRefreshControl).props.refreshing;

test('the spinner of a page that is left before the reply stays away until the next pull', () => {
  const { rerender } = render(page({}));
  expect(isSpinning()).toBe(true);
  rerender(page({ isInFront: false }));
  expect(isSpinning()).toBe(false);
  rerender(page({}));
  // In front again, but the same load is still running: `hasLeft` stays true until a render with
  // `refreshing` false clears it, as the next one does.
  expect(isSpinning()).toBe(false);
  rerender(page({ isLoading: false }));
  rerender(page({}));
  expect(isSpinning()).toBe(true);
});
