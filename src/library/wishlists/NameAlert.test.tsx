/*
 * Checks that an answer to an earlier opening of the alert doesn't touch the present one. Two
 * names are sent from two openings, and the first is answered while the second is still waiting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Outcome } from '#/core/change';
import { BUTTON_DEBOUNCE_DELAY } from '#/ui/buttons/Button';
import { NameAlert } from './NameAlert';

test('an alert that is opened anew takes the next name at once, and stays when the one before has been taken', async () => {
  jest.useFakeTimers();
  // Keeps each name's resolve function, so the test decides when and in which order the answers
  // come.
  const sent = new Map<string, (outcome: Outcome) => void>();
  const onDismiss = jest.fn();
  const alert = (isOpen: boolean) => (
    <NameAlert
      button="Create"
      formId="form"
      isOpen={isOpen}
      label="Name"
      onDismiss={onDismiss}
      onSubmit={(name) => new Promise((resolve) => sent.set(name, resolve))}
      text=""
      title="New list"
    />
  );
  const create = async (name: string) => {
    fireEvent.changeText(screen.getByLabelText(/^Name, +edit box/), name);
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Create' })));
  };
  render(alert(true));
  await create('Winter');
  screen.rerender(alert(false));
  screen.rerender(alert(true));
  // Moves the clock past the button's debounce, which could otherwise swallow the second press.
  act(() => jest.advanceTimersByTime(BUTTON_DEBOUNCE_DELAY));
  await create('Spring');
  expect([...sent.keys()]).toEqual(['Winter', 'Spring']);

  // Winter belongs to the closed opening, so its success must not dismiss the one in which Spring
  // waits.
  await act(async () => sent.get('Winter')?.({ kind: 'done', data: null }));
  expect(onDismiss).not.toHaveBeenCalled();
});
