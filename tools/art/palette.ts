/** The theme's colours that pictures are drawn with, and no others but mixtures of them. */
export const ink = '#21282d';
export const green = '#346250';
export const leaf = '#347d56';
export const tan = '#e1d9c9';
export const gold = '#c29f2e';
export const amber = '#f2a80c';
export const paper = '#fefbf3';
export const white = '#ffffff';
export const red = '#cf4134';
export const grey = '#6f7980';
export const paleGrey = '#d3d4d5';
export const navy = '#01577c';
export const teal = '#1d7d91';
export const lightGold = '#efdd99';
export const lightTan = '#eee0ba';
export const darkGold = '#9c8226';

/** A colour between two others: 0 gives the first, 1 the second. */
export function mix(from: string, to: string, share: number) {
  const channel = (colour: string, index: number) => Number.parseInt(colour.slice(1 + 2 * index, 3 + 2 * index), 16);
  const mixed = [0, 1, 2].map((index) => Math.round(channel(from, index) * (1 - share) + channel(to, index) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
