import { useOrder } from '../OrderContext';

/** Brings the list of orders up to date behind the customer, and keeps the one that they have searched for. */
export async function reloadHistory() {
  const { searchedOrderHistory, getUserOrderHistory, setSearchedOrderHistory, searchOrderHistory } =
    useOrder.getState();
  const loading = getUserOrderHistory(true);
  setSearchedOrderHistory(searchedOrderHistory);
  await loading;
  const [found] = useOrder.getState().searchedOrderHistory;
  if (found) searchOrderHistory(found.orderNumber);
}
