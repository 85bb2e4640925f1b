/*
 * Checks which address a cover's picture gets and how the drawn cover treats that picture. No
 * picture is fetched: the tests send `load` and `error` to a mocked element themselves, and read
 * the styles and source that follow. The expected addresses repeat the host and path of the mocked
 * template, so the two have to change together.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { imageAssets } from '#/ui/assets/imageAssets';
import { BookImage, type BookImageProps } from './BookImage';
import { makeBookImageURL, normalizeImageUrl } from './bookAddresses';

// Jest lifts this call above the imports, so the modules under test find this template, in which
// `<ean>` gives way to the number.
jest.mock('#/core/config/config', () => ({
  config: { api: { atgGateway: { prodImageUrl: 'https://pictures.example/pimages/<ean>' } } },
}));
jest.mock('expo-image', () => ({ Image: 'Image' }));

const ean = '9780000000001';
const book = { ean, name: 'Emma Woodhouse', skuType: 'book' };
const cover = `https://pictures.example/pimages/${ean}`;
const noImage = 'https://pictures.example/mimages/0000000000000_s550x406.jpg.jpg';

// Spaces around the number are dropped, `http:` and a missing scheme become `https:`, and a number
// alone gives an address without a size.
test.each([
  [makeBookImageURL(` ${ean} `), `${cover}_s550x406.jpg`],
  [makeBookImageURL(book, 'thumb'), `${cover}_s192x300.jpg`],
  [makeBookImageURL('97800X'), noImage],
  [makeBookImageURL({}), noImage],
  [normalizeImageUrl(`http://pictures.example/pimages/${ean}_s1.jpg`), `${cover}_s1.jpg`],
  [normalizeImageUrl(`//pictures.example/pimages/${ean}_s1.jpg`), `${cover}_s1.jpg`],
  [normalizeImageUrl(ean), cover],
])('the picture address %s', (address, expected) => {
  expect(address).toBe(expected);
});

/**
 * Looks the element up at each call, so that the props are those of the last drawing.
 */
const picture = () => screen.UNSAFE_getByType('Image' as never);

/**
 * Gives the box's width and height, then the picture's share of each in percent. The load event
 * comes first, as the proportions depend on the size it tells.
 */
function show(props: BookImageProps, width: number, height: number) {
  render(<BookImage bookOrEan={book} {...props} />);
  fireEvent(picture(), 'load', { source: { width, height } });
  const box = StyleSheet.flatten(screen.getByTestId(/^bookImage_(regular|touchable)Container/).props.style);
  const { height: shareOfHeight, width: shareOfWidth } = StyleSheet.flatten(picture().props.style);
  return [box.width, box.height, Number.parseFloat(shareOfWidth), Number.parseFloat(shareOfHeight)].map(
    (size) => Math.round(size * 100) / 100,
  );
}

test.each<[string, BookImageProps, number, number, number[]]>([
  ['a medium portrait', { size: 'medium' }, 65, 100, [85.8, 132, 100, 100]],
  ['a medium landscape', { size: 'medium' }, 150, 100, [170, 132, 100, 85.86]],
  ['a fitted medium landscape', { size: 'medium', resizeMode: 'contain' }, 150, 100, [84, 132, 100, 85.86]],
  ['a ranked cover', { size: 'medium', isTopXModule: true }, 65, 100, [110, 132, 78, 100]],
  ['a square thumb', { size: 'thumb' }, 100, 100, [112, 112, 100, 100]],
  ['a portrait thumb', { size: 'thumb' }, 65, 100, [112, 160, 92.86, 100]],
  ['a small cover', {}, 65, 100, [54, 77, 92.69, 100]],
  ['a box of its own', { maxHeight: 104, maxWidth: 72 }, 200, 100, [72, 104, 100, 34.62]],
])('%s keeps its proportions', (_, props, width, height, sizes) => {
  expect(show(props, width, height)).toEqual(sizes);
});

test('a cover in a list shows nothing of the product before it', () => {
  const { rerender } = render(<BookImage bookOrEan={book} />);
  fireEvent(picture(), 'load', { source: { width: 65, height: 100 } });
  // Without this line, a picture that stays hidden for good would pass too.
  expect(picture()).not.toHaveStyle({ opacity: 0 });
  rerender(<BookImage bookOrEan="9780000000002" />);
  expect(picture()).toHaveStyle({ opacity: 0 });
});

test('a cover comes to rest, though an Android phone reduces its picture anew for each size', () => {
  render(<BookImage bookOrEan={book} />);
  const load = (url: string, width: number, height: number) => {
    fireEvent(picture(), 'load', { source: { url, width, height } });
    return StyleSheet.flatten(picture().props.style);
  };
  const former = load('of the row’s former book', 100, 100);
  const first = load(cover, 134, 202);
  expect(first).not.toEqual(former);
  // The proportions differ by a hair, 0.663 against 0.662. If the style followed them, the new
  // size would bring another reduced picture, and so on.
  expect(load(cover, 133, 201)).toEqual(first);
});

test('a cover that can’t be had gives way to the stand-in, once', () => {
  render(<BookImage bookOrEan={book} />);
  fireEvent(picture(), 'error');
  // The second error stands for a replacement that fails as well: the source has to stay as it is.
  fireEvent(picture(), 'error');
  expect(picture().props.source).toEqual({ uri: noImage });
});

test('a pressable cover names its product', () => {
  const onPress = jest.fn();
  render(<BookImage bookOrEan={book} onPress={onPress} />);
  fireEvent.press(screen.getByLabelText('cover: Emma Woodhouse'));
  expect(onPress).toHaveBeenCalledWith(ean);
});

// A given `imageUrl` goes before the address made from the number, unless it is the one for a
// missing picture.
test.each<[string, BookImageProps, unknown]>([
  ['the given picture', { imageUrl: `${cover}_p2.jpg` }, { uri: `${cover}_p2.jpg` }],
  ['its own picture in place of none', { imageUrl: noImage, quality: 'best' }, { uri: `${cover}_s1200x630.jpg` }],
  ['headphones for an audiobook', { skuType: 'digitalAudiobook' }, imageAssets.audioBook],
])('a cover shows %s', (_, props, source) => {
  render(<BookImage bookOrEan={book} {...props} />);
  expect(picture().props.source).toEqual(source);
});
