/*
 * Checks which padding wins when styles of different kinds are merged by settlePaddings, whatever
 * their order in the list.
 */
import type { ViewStyle } from 'react-native';
import { settlePaddings } from './paddings';

/**
 * Lists the edges clockwise from the top, as the rows expect them; undefined marks an edge that no
 * style has set.
 */
const edges = ({ paddingTop, paddingRight, paddingBottom, paddingLeft }: ViewStyle) => [
  paddingTop,
  paddingRight,
  paddingBottom,
  paddingLeft,
];

test.each<[string, ViewStyle[], (number | undefined)[]]>([
  [
    'one edge beats an axis that comes later',
    [{ paddingTop: 16, paddingBottom: 88 }, { paddingVertical: 0 }],
    [16, undefined, 88, undefined],
  ],
  ['an axis beats all edges that come later', [{ paddingHorizontal: 24 }, { padding: 0 }], [0, 24, 0, 24]],
  ['of one kind the later counts', [{ padding: 8 }, { padding: 16 }], [16, 16, 16, 16]],
])('%s', (_, styles, expected) => {
  expect(edges(settlePaddings(styles))).toEqual(expected);
});
