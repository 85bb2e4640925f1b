/*
 * Renders a failure whose retry is a promise that the test itself ends, so the button can be
 * looked at while the load runs and afterwards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { LoadFailure } from './LoadFailure';

test('says what is missing and why, and tries again once however often it is asked', async () => {
  let end = () => {};
  const load = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        end = resolve;
      }),
  );
  render(<LoadFailure onRetry={load} reason="The shop is being tidied." title="Your orders couldn't be loaded." />);
  expect(screen.getByText("Your orders couldn't be loaded.")).toBeOnTheScreen();
  expect(screen.getByText('The shop is being tidied.')).toBeOnTheScreen();

  await act(async () => fireEvent.press(screen.getByText('Try again')));
  // The first load hasn't ended yet, so this press must not reach `load`: one call is all that the
  // next line allows.
  await act(async () => fireEvent.press(screen.getByText('Try again')));
  expect(load).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('loading')).toBeOnTheScreen();
  await act(async () => end());
  expect(screen.queryByLabelText('loading')).toBeNull();
});
