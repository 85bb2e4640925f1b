import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NameAlert } from './NameAlert';

test('a name that is taken late doesn’t close the alert that was opened for the next one', async () => {
  let take = () => {};
  const onDismiss = jest.fn();
  const alert = (isOpen: boolean) => (
    <NameAlert
      button="Create"
      formId="form"
      isOpen={isOpen}
      label="Name"
      onDismiss={onDismiss}
      onSubmit={() => new Promise((resolve) => (take = () => resolve({ kind: 'done', data: null })))}
      text=""
      title="New list"
    />
  );
  render(alert(true));
  fireEvent.changeText(screen.getByLabelText(/^Name, +edit box/), 'Winter');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Create' })));
  screen.rerender(alert(false));
  screen.rerender(alert(true));
  await act(async () => take());
  expect(onDismiss).not.toHaveBeenCalled();
});
