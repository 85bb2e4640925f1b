/*
 * Renders the edit screen in a real navigator, ticks all three products and removes them while the
 * gateway is mocked. Each case sets what the list still holds and how removals are answered, then
 * checks the number that the toast names.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { Params, Routes } from '#/navigation/routes';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { EditWishLish } from './EditWishLish';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const Stack = createNativeStackNavigator();
const eans = ['1', '2', '3'];

const reply = (response: object) => ({ ok: true, status: 200, headers: {}, data: { response } });
/**
 * The last match is pressed because the alert repeats a label of the bar: the first press of
 * Remove opens the question, the second answers it.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getAllByText(name).at(-1) as never));

// First case: one removal succeeds and all later answers fail, so 3 - 1 = 2 are left. Second:
// product 2 is already absent and counts as removed beside 1 and 3. Third: 3 entries are announced
// but none is named, so their absence proves nothing and all 3 count as failed.
test.each([
  ['what has surely left the list', eans, 3, [true, false], 'Failed to remove 2 item(s)'],
  ['what another phone has removed', ['1', '3'], 2, [true, true], 'Successfully removed 3 item(s)'],
  ['nothing of a list whose products can’t be read', [], 3, [], 'Failed to remove 3 item(s)'],
])('as removed counts %s', async (_, eansThere, numOfItems, [first, second], told) => {
  const items = eansThere.map((ean) => ({ itemId: `entry ${ean}`, catalogRefId: ean }));
  jest
    .mocked(atgApiRequest)
    .mockResolvedValue(getStandardFailureAPIResponse())
    .mockResolvedValueOnce(reply({ wishLists: [{ listId: 'a', numOfItems, items }] }))
    .mockResolvedValueOnce(reply({ success: first }))
    .mockResolvedValueOnce(reply({ success: second }));
  useCustomer.setState({ atgProfile: { atgUserId: 'u1' } as never });
  const books = eans.map((ean) => ({ ean, name: ean }));
  const params = { [Params.WISHLIST_DETAILS]: { id: 'a' }, [Params.WISHLIST_BOOKS]: books };
  render(
    <ToastProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen component={EditWishLish} initialParams={params} name={Routes.WISHLIST__EDIT_MY_LISTS} />
        </Stack.Navigator>
      </NavigationContainer>
    </ToastProvider>,
  );
  await press('select all');
  await press('Remove');
  await press('Remove');
  expect(screen.getByText(told)).toBeOnTheScreen();
});
