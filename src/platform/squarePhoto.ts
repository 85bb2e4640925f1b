import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

const SIDE = 300;

const options: ImagePickerOptions = {
  mediaTypes: 'images',
  allowsEditing: true,
  aspect: [1, 1],
  shape: 'oval',
  cameraType: CameraType.front,
};

/** Lets the customer take a photo or choose one, and gives it small and square, as Base64 text. Raises when there is none. */
export async function pickSquarePhoto(source: 'camera' | 'library') {
  if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted)
    throw new Error('The camera is off limits');
  const { assets } = await (source === 'camera' ? launchCameraAsync : launchImageLibraryAsync)(options);
  const photo = assets?.[0];
  if (!photo) throw new Error('No photo was chosen');

  // A browser lets nobody crop.
  const side = Math.min(photo.width, photo.height);
  const square = { originX: (photo.width - side) / 2, originY: (photo.height - side) / 2, width: side, height: side };
  const picture = await ImageManipulator.manipulate(photo.uri)
    .crop(square)
    .resize({ width: SIDE, height: SIDE })
    .renderAsync();
  const { base64 } = await picture.saveAsync({ base64: true, compress: 0.8, format: SaveFormat.JPEG });
  if (!base64) throw new Error('The photo could not be read');
  return base64;
}
