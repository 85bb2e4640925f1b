/*
 * Checks how the app gets the customer's position: when it asks for permission, and what it gives
 * when an answer or the position fails to come. One mutable object plays the phone, and the mocked
 * location library reads it at each call, so a test can change the phone's behaviour midway.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { askForPosition, currentPosition } from './location';

const mockPlace = { latitude: 40.7, longitude: -74 };
const mockPhone = {
  status: 'undetermined',
  /** What the customer answers; nothing while the question stands there, or when the phone takes it away. */
  answer: undefined as string | undefined,
  questions: 0,
  isQuick: true,
};

jest.mock('expo-location', () => ({
  Accuracy: { Lowest: 1 },
  getForegroundPermissionsAsync: async () => ({ status: mockPhone.status, granted: mockPhone.status === 'granted' }),
  // Without an answer the promise never settles, like a question that is left standing. With one,
  // the new status holds for later permission checks.
  requestForegroundPermissionsAsync() {
    mockPhone.questions += 1;
    mockPhone.status = mockPhone.answer ?? mockPhone.status;
    return mockPhone.answer ? Promise.resolve() : new Promise(() => {});
  },
  enableNetworkProviderAsync: async () => {},
  // The last known place counts as more than a minute old: a caller that sets a maxAge of 60,000
  // ms or less gets null.
  getLastKnownPositionAsync: async ({ maxAge = Number.POSITIVE_INFINITY } = {}) =>
    maxAge > 60_000 ? { coords: mockPlace } : null,
  // A fresh position has latitude 41 and the last known one 40.7, which tells the tests where a
  // result came from.
  getCurrentPositionAsync: () =>
    mockPhone.isQuick ? Promise.resolve({ coords: { ...mockPlace, latitude: 41 } }) : new Promise(() => {}),
}));

let tellState: (state: AppStateStatus) => void;

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(mockPhone, { status: 'undetermined', answer: undefined, questions: 0, isQuick: true });
  AppState.currentState = 'active';
  // Keeps the listener, so that a test can send the app to the background and back by hand.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tellState = listener as typeof tellState;
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
});
afterEach(() => jest.useRealTimers());

// Two simultaneous calls share one question, and a third call asks none. Each askForPosition then
// asks again, even after a refusal, which makes three.
test('a customer who refuses is asked once, and again only when they want to be found', async () => {
  mockPhone.answer = 'denied';
  expect(await Promise.all([currentPosition(), currentPosition()])).toEqual([null, null]);
  expect(await currentPosition()).toBeNull();
  expect(mockPhone.questions).toBe(1);
  expect(await askForPosition()).toBe('refused');
  mockPhone.answer = 'granted';
  expect(await askForPosition()).toEqual({ ...mockPlace, latitude: 41 });
  expect(mockPhone.questions).toBe(3);
});

// While the app is inactive, even a minute doesn't end the wait. Once it is active again with the
// question unanswered, the position settles as null within five seconds.
test('a question that the phone takes away holds nobody up', async () => {
  const position = currentPosition();
  const hasEnded = jest.fn();
  position.then(hasEnded);
  await jest.advanceTimersByTimeAsync(100);
  tellState('inactive');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(hasEnded).not.toHaveBeenCalled();
  tellState('active');
  await jest.advanceTimersByTimeAsync(5000);
  expect(await position).toBeNull();
});

// The current position never arrives here, so after five seconds the last known one, at 40.7, is
// given instead.
test('a phone that takes long to find itself gives where it was last', async () => {
  Object.assign(mockPhone, { status: 'granted', isQuick: false });
  const position = currentPosition();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await position).toEqual(mockPlace);
});
