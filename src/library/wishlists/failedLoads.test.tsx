/*
 * Checks that a failed load is shown as a failure and never as emptiness. One case loses the lists
 * on their overview, one loses them on the page of a single list, and one finds the list but not
 * its products. Each page is rendered with the gateway and the product loader mocked.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { getPdpDetailsData } from '#/search/loaders';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { WishListsDetails } from './list/WishListsDetails';
import { MyLists } from './MyLists';
import { useWishListContext } from './WishListContext';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/search/loaders', () => ({ getPdpDetailsData: jest.fn() }));

const Stack = createNativeStackNavigator();
const lost = getStandardFailureAPIResponse();
const wishLists = [{ listId: 'a', name: 'Winter', items: [{ itemId: 'i7', catalogRefId: '1' }] }];
/**
 * The lists arrive, with one entry in the list a, so that only the loading of its product can
 * fail.
 */
const found = { ok: true, status: 200, headers: {}, data: { response: { wishLists } } };

test.each<[string, ComponentType, ApiResponse, string]>([
  ['the lists', MyLists, lost, "Your lists couldn't be loaded."],
  ['a list', WishListsDetails, lost, "Your lists couldn't be loaded."],
  ['the products of a list', WishListsDetails, found, "This list couldn't be loaded."],
])('when %s can’t be loaded, nobody is told that there are none', async (_, page, reply, told) => {
  jest.mocked(atgApiRequest).mockResolvedValue(reply);
  jest.mocked(getPdpDetailsData).mockResolvedValue(null);
  // The store outlives a single case, so it is put back to its first state; otherwise the outcome
  // of one load would carry over to the next case.
  useWishListContext.setState(useWishListContext.getInitialState());
  useCustomer.setState({ atgProfile: { atgUserId: 'u1' } as never });
  render(
    <ToastProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen component={page} initialParams={{ wishlistId: 'a' }} name="Page" />
        </Stack.Navigator>
      </NavigationContainer>
    </ToastProvider>,
  );
  // Lets the mocked answers arrive and the pages render them before anything is checked.
  await act(async () => {});
  expect(screen.getByText(told)).toBeOnTheScreen();
  // Covers both texts for emptiness: the one for no lists at all, and the title that LonelyList
  // shows.
  expect(screen.queryByText(/^You have no lists|Lonely/)).toBeNull();
});
