/*
 * Checks that author pages open at the same time keep their own books, and that a failed load
 * still leaves the name. Each page runs in a navigation context of its own, with a gateway that
 * answers by address.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { AuthorDetailsScreen } from './AuthorDetailsScreen';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const books: Record<string, string> = { '/b/doyle': 'Hound', '/b/stoker': 'Dracula' };

beforeEach(() =>
  jest.mocked(atgApiRequest).mockImplementation(async ({ params }) => {
    const commonId = books[String(params?.url)];
    // An address outside the table makes the request fail, which is how the last test gets an
    // author without a page.
    if (!commonId) throw new Error('DID NOT LOGIN');
    const primaryMainContent = [{ type: 'RecordSpotlight', records: [{ attributes: { commonId } }] }];
    return {
      ok: true,
      status: 200,
      headers: {},
      data: { response: { browseDetails: { primaryMainContent } } } as never,
    };
  }),
);

/**
 * The name in lower case makes the address, so "Doyle" asks for "/b/doyle".
 */
const pageOf = (name: string) => (
  <NavigationContext value={{} as never}>
    <NavigationRouteContext
      value={{ key: name, name, params: { author_details: { name, url: `/b/${name.toLowerCase()}` } } }}
    >
      <AuthorDetailsScreen />
    </NavigationRouteContext>
  </NavigationContext>
);
/**
 * The id of the book is the last part of the testID, after the final underscore.
 */
const booksShown = () =>
  screen.queryAllByTestId(/^bookHorizontalRow_bookImageT/).map(({ props }) => props.testID.split('_').at(-1));

test("an author's page that is opened over another one's leaves that one its books", async () => {
  render(<View>{pageOf('Doyle')}</View>);
  await act(async () => {});
  expect(booksShown()).toEqual(['Hound']);
  // The first page keeps its place in the tree, so React keeps it mounted while the second one
  // loads.
  screen.rerender(
    <View>
      {pageOf('Doyle')}
      {pageOf('Stoker')}
    </View>,
  );
  await act(async () => {});
  expect(booksShown()).toEqual(['Hound', 'Dracula']);
});

test('an author whose page is not to be had stands there by name', async () => {
  render(pageOf('Nobody'));
  await act(async () => {});
  expect(screen.getByText('Nobody')).toBeOnTheScreen();
  expect(booksShown()).toEqual([]);
});
