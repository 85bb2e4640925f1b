import { useState } from 'react';
import { useWishListContext } from '../WishListContext';

/** A wish list as its page shows it: one that is gone, deleted here or on another device, keeps its name there. */
export function useShownList(id: string) {
  const lists = useListsBelowSheet();
  const current = lists?.get(id);
  const [last, setLast] = useState(current);
  if (current && current !== last) setLast(current);
  return { lists, list: current ?? last, isGone: Boolean(lists && last && !current) };
}

/**
 * The customer's lists. While they choose other lists for a product on the page, all stays as it is: the sheet belongs to
 * the product's row, which may have to go.
 */
function useListsBelowSheet() {
  const lists = useWishListContext(({ wishList }) => wishList.data);
  const isChoosing = useWishListContext((holder) => holder.isChoosing);
  const [shown, setShown] = useState(lists);
  if (!isChoosing && shown !== lists) setShown(lists);
  return isChoosing ? shown : lists;
}
