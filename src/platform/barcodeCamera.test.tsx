/*
 * Checks when the camera asks for permission, and what it passes on of a barcode. `expo-camera` is
 * mocked: a test sets `mockPermission` before it renders, and the component takes that as the
 * phone's answer. In the tests of the question, the alert is mocked too and presses its own
 * button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { BarcodeCamera } from './barcodeCamera';

const Camera = BarcodeCamera as NonNullable<typeof BarcodeCamera>;

/**
 * Jest lifts `jest.mock` above the imports, and lets its factory use such variables only if their
 * names begin with `mock`.
 */
let mockPermission = {};
const mockRequest = jest.fn();
jest.mock('expo-camera', () => ({
  CameraView: 'CameraView',
  useCameraPermissions: () => [mockPermission, mockRequest, () => {}],
}));

const notAsked = { granted: false, status: 'undetermined', canAskAgain: true };
const deniedOnce = { granted: false, status: 'denied', canAskAgain: true };
const deniedForGood = { granted: false, status: 'denied', canAskAgain: false };

// Where `pressed` is null, no alert may appear at all.
test.each([
  ['asks a newcomer', notAsked, null, { asked: 1, denied: 0 }],
  ['explains itself before it asks again', deniedOnce, 'Ok', { asked: 1, denied: 0 }],
  ["doesn't ask who won't be asked again", deniedOnce, 'Cancel', { asked: 0, denied: 1 }],
  ["doesn't ask where the phone would not", deniedForGood, null, { asked: 0, denied: 1 }],
])('the camera %s', async (_, permission, pressed, { asked, denied }) => {
  mockPermission = permission;
  mockRequest.mockReset().mockResolvedValue({ granted: true });
  const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
    buttons?.find(({ text }) => text === pressed)?.onPress?.();
  });
  alert.mockClear();
  const onDenied = jest.fn();

  render(<Camera onDenied={onDenied} onRead={() => {}} />);
  // Lets the promises of the alert and the request settle before the calls are counted.
  await act(async () => {});

  expect(alert).toHaveBeenCalledTimes(pressed ? 1 : 0);
  expect(mockRequest).toHaveBeenCalledTimes(asked);
  expect(onDenied).toHaveBeenCalledTimes(denied);
});

// The 12 digits of 602547247971 get a 0 in front under either type; the book's 13 stay as they
// are.
test.each([
  ['a book', 'ean13', '9780000140807', '9780000140807'],
  ['a record on an iPhone', 'ean13', '602547247971', '0602547247971'],
  ['a record on Android', 'upc_a', '602547247971', '0602547247971'],
])('the barcode of %s gives all its digits', (_, type, data, ean) => {
  mockPermission = { granted: true };
  const onRead = jest.fn();
  render(<Camera onDenied={() => {}} onRead={onRead} />);
  fireEvent(screen.UNSAFE_getByType('CameraView' as never), 'barcodeScanned', { type, data });
  expect(onRead).toHaveBeenCalledWith({ type: 'ean13', data: ean });
});
