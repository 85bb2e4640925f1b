/*
 * Renders the view with a plain text for each panel and checks which one shows, so that the order
 * in which status, results and missing panels are weighed stays fixed.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ResultStateView } from './ResultStateView';

const initialStateComponent = <Text>search first</Text>;
const noResultsStateComponent = <Text>nothing</Text>;
const errorStateComponent = <Text>failure</Text>;

// After a failure the error panel goes before results, but without one the list shows, even if a
// panel for no results was given.
test.each([
  ['search first', { apiStatus: null, initialStateComponent }],
  ['list', { apiStatus: null, initialStateComponent, dataArray: ['7'] }],
  ['list', { apiStatus: 'fetching', initialStateComponent, noResultsStateComponent }],
  ['nothing', { apiStatus: 'success', noResultsStateComponent }],
  ['list', { apiStatus: 'success', noResultsStateComponent, dataArray: ['7'] }],
  ['list', { apiStatus: 'success' }],
  ['failure', { apiStatus: 'failed', errorStateComponent, dataArray: ['7'] }],
  ['list', { apiStatus: 'failed', noResultsStateComponent }],
] as const)('shows “%s” for %j', (shown, search) => {
  render(<ResultStateView flatList={<Text>list</Text>} {...search} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});
