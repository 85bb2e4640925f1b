import { Linking } from 'react-native';
import { openURLDeepLink } from '#/core/links/links';
import { openInReadingApp } from '#/product/readingApp';

beforeEach(() => {
  // A phone answers only for the schemes that the build names.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
});

test.each([
  ['a mail link', () => openURLDeepLink('mailto:help@quillfield.example')],
  ['a book in the reading app', () => openInReadingApp('9780000120403')],
])('%s opens though the phone keeps its apps to itself, and a refusal is told', async (_, open) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  expect(await open()).toBe(true);
  openURL.mockRejectedValue(new Error('Unable to open URL'));
  expect(await open()).toBe(false);
});
