import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { RouteParams } from './routes';

/** What the screen was opened with. One that needs nothing may have been opened without: then all of it is missing. */
export function useParams<Name extends keyof RouteParams>(_screen: Name) {
  return (useContext(NavigationRouteContext)?.params ?? {}) as RouteParams[Name];
}
