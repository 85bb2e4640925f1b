/*
 * Counts the circles that `Stamps` draws and those filled with its colour. Without a count ten
 * places stay unfilled; with 12 stamps the row grows past ten, and all are filled.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Stamps } from './Stamps';

test.each([
  [undefined, 0, 10],
  [7, 7, 10],
  [12, 12, 12],
])('for %j stamps, %i of %i circles are filled', (count, filled, all) => {
  render(<Stamps color="gold" count={count} testID="stamps" />);
  const circles = screen.getByTestId('stamps').children.flatMap((child) => (typeof child === 'string' ? [] : [child]));
  const isFilled = ({ props }: (typeof circles)[number]) => StyleSheet.flatten(props.style).backgroundColor === 'gold';
  expect([circles.filter(isFilled).length, circles.length]).toEqual([filled, all]);
});
