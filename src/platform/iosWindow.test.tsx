import { act, render, screen } from '@testing-library/react-native';
import { ModalWindow } from './ModalWindow';

jest.mock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () => ({
  __esModule: true,
  default: 'ModalHostView',
}));

// Without onShow, visible drops to false at 1000 ms and returns on the next timer turn. Once
// onShow has come, it stays true.
test('a window that an iPhone declines is offered again, until it is there', () => {
  jest.useFakeTimers();
  const window = () => screen.UNSAFE_getByType('ModalHostView' as never).props;
  const seen: boolean[] = [];
  const wait = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    seen.push(window().visible);
  };
  render(<ModalWindow isCovered={false} visible />);
  wait(900);
  wait(100);
  wait(0);
  window().onShow();
  wait(5000);
  expect(seen).toEqual([true, false, true, true]);
});
