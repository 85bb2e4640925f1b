import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { closePage } from './service';

/**
 * Gives the way in which a page that has done its work closes itself, wherever it lies by then. It gives false when
 * the customer has closed it. `closePage(2)` takes the page beneath along.
 */
export function useClosePage() {
  const key = useContext(NavigationRouteContext)?.key;
  return (count = 1) => closePage(key, count);
}
