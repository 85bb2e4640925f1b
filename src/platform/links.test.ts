/*
 * Checks how addresses leave the app for other apps, with the phone's linking and the native
 * module mocked. What counts is the answer that callers get, and which of the two ways was taken.
 */
import { requireOptionalNativeModule } from 'expo';
import { Linking } from 'react-native';
import { openURLDeepLink } from '#/core/links/links';
import { openInReadingApp } from '#/library/digital/readingApp';
import { links } from './links';

jest.mock('expo', () => ({ ...jest.requireActual('expo'), requireOptionalNativeModule: jest.fn() }));

beforeEach(() => {
  // A phone answers only for the schemes that the build names.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
});

// canOpenURL says no throughout, so a true answer shows that the address was opened regardless.
// When openURL rejects, the callers get false rather than an error.
test.each([
  ['a mail link', () => openURLDeepLink('mailto:help@quillfield.example')],
  ['a book in the reading app', () => openInReadingApp('9780000120403')],
])('%s opens though the phone keeps its apps to itself, and a refusal is told', async (_, open) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  expect(await open()).toBe(true);
  openURL.mockRejectedValue(new Error('Unable to open URL'));
  expect(await open()).toBe(false);
});

test.each([true, false])(
  'a web address goes to the app that claims it, and never to a browser (%s)',
  async (isInstalled) => {
    jest.mocked(requireOptionalNativeModule).mockReturnValue({ open: async () => isInstalled });
    // Spying again returns the existing spy, so calls from earlier tests must be cleared before
    // asserting that there were none.
    const openURL = jest.spyOn(Linking, 'openURL').mockClear();
    expect(await links.openInApp('https://reading.example/app/yn')).toBe(isInstalled);
    expect(openURL).not.toHaveBeenCalled();
  },
);
