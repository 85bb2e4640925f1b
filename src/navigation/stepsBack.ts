import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** How often the customer can go back before they stand on the first screen of all. */
export function stepsBack(state: State | undefined): number {
  if (state?.stale !== false) return 0;
  const beneath = state.type === 'stack' ? state.routes.slice(0, state.index + 1) : formerTabs(state);
  return beneath.reduce((steps, route) => steps + 1 + stepsBack(route.state), -1);
}

/** The current tab and those to which the way back leads. */
function formerTabs({ routes, history = [] }: NavigationState) {
  const keys = (history as { key?: string }[]).map(({ key }) => key);
  return routes.filter(({ key }) => keys.includes(key));
}
