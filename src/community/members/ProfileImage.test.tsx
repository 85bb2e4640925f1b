/*
 * Tests the press on the customer's own photo, from the choice in the alert to the request that
 * saves it. The alert and the photo picker are mocks, while requests go to the in-memory client,
 * which records them in calls. Each test picks a source through choose, then checks what was sent
 * and whether the change was announced.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showAlert } from '#/platform/alerts';
import { pickSquarePhoto } from '#/platform/squarePhoto';
import { store } from '#/shell/start/store';
import { ProfileImageEventEmitter } from '../avatars/photoChanges';
import { calls } from '../client/inMemory/client';
import { ProfileImage } from './ProfileImage';

jest.mock('#/community/client/yarnixRequest', () => jest.requireActual('#/community/client/inMemory/client'));
jest.mock('#/platform/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/squarePhoto', () => ({ pickSquarePhoto: jest.fn() }));

const changed = jest.fn();
// Registered once for both tests; clearing the mocks forgets the calls made so far but leaves this
// listener in place.
ProfileImageEventEmitter.listen(changed);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  calls.length = 0;
  render(
    <Provider store={store}>
      <ProfileImage isOwnProfile uid="me" uri="https://photos.example/me" />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

async function choose(source: string) {
  fireEvent.press(screen.getByRole('button', { name: 'profile picture' }));
  // No dialog opens, so the buttons are read from the third argument of the first showAlert call.
  const buttons = jest.mocked(showAlert).mock.calls[0]?.[2];
  await act(async () => {
    buttons?.find(({ text }) => text === source)?.onPress?.();
    await jest.runAllTimersAsync();
  });
}

test('a new photo is saved, and shows wherever the old one did', async () => {
  jest.mocked(pickSquarePhoto).mockResolvedValue('Base64');
  await choose('Choose from Library...');
  expect(pickSquarePhoto).toHaveBeenCalledWith('library');
  expect(calls).toMatchObject([{ name: 'POST me/preferences', data: { image: 'Base64' } }]);
  expect(changed).toHaveBeenCalledWith('me');
});

test('who takes no photo keeps the old one', async () => {
  jest.mocked(pickSquarePhoto).mockRejectedValue(new Error('No photo was chosen'));
  await choose('Take Photo...');
  expect(calls).toEqual([]);
  expect(changed).not.toHaveBeenCalled();
});
