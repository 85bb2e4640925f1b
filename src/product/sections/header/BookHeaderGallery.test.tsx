import { fireEvent, render, screen } from '@testing-library/react-native';
import { noImageUrl } from '#/ui/book/bookAddresses';
import { BookHeaderGallery } from './BookHeaderGallery';

jest.mock('expo-image', () => ({ Image: 'Image' }));

test('a picture that can’t be loaded gives way to the stand-in', () => {
  render(<BookHeaderGallery name="Emma" onPress={() => {}} urlList={['https://pictures.example/1_s192x300.jpg']} />);
  // Looked up anew at each call, so the last check reads the props rendered after the error.
  const picture = () => screen.UNSAFE_getByType('Image' as never);
  expect(picture().props.source.uri).toContain('1_s1200x630.jpg');
  fireEvent(picture(), 'error');
  expect(picture().props.source.uri).toBe(noImageUrl);
});
