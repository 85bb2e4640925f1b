/*
 * Presses the buttons of an open alert and records the order of its callbacks, then checks which
 * part of a description turns bold.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, type AlertProps } from './Alert';

/** What the alert called, in order. */
function renderAlert(props: Partial<AlertProps> = {}) {
  const calls: string[] = [];
  render(
    <Alert
      buttons={[
        { title: 'Remove', onPress: () => calls.push('remove'), warning: true },
        { title: 'Check', onPress: () => calls.push('check'), withoutDismiss: true },
      ]}
      isOpen
      onCancelCallback={() => calls.push('cancel')}
      onDismiss={() => calls.push('dismiss')}
      title="Remove this book?"
      {...props}
    />,
  );
  return calls;
}

test.each([
  ['Remove', ['dismiss', 'remove']],
  ['Check', ['check']],
  ['Cancel', ['cancel', 'dismiss']],
])('a press on "%s" calls %s', (button, expected) => {
  const calls = renderAlert();
  fireEvent.press(screen.getByText(button));
  expect(calls).toEqual(expected);
});

test('bold words are found as they stand, signs included', () => {
  // Read as a pattern, the dot would match "(2nd edx)" too and its brackets would be lost; the
  // description is split at the plain string, so one bold piece comes out.
  renderAlert({ description: 'C++ (2nd ed.) and C++ (2nd edx)', boldMessage: '(2nd ed.)' });
  expect(screen.getAllByText('(2nd ed.)')).toHaveLength(1);
});
