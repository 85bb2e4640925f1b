import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { RouteParams } from './routes';

/** What the screen around the component was opened with. Opened with nothing, it finds all its parameters missing. */
export function useParams<Name extends keyof RouteParams>(_screen: Name) {
  return (useContext(NavigationRouteContext)?.params ?? {}) as RouteParams[Name];
}
