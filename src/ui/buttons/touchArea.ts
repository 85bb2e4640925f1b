import type { Insets, ViewStyle } from 'react-native';

const LEAST_HEIGHT = 44;
const BESIDE = 8;
/** Of a line of text, in font sizes. */
const LINE_HEIGHT = 1.2;

/** How far beside its label a button takes presses, so that a finger finds a small one too. */
export function touchAreaOf(fontSize: number, { paddingTop = 0, paddingBottom = 0 }: ViewStyle = {}): Insets {
  const height = LINE_HEIGHT * fontSize + Number(paddingTop) + Number(paddingBottom);
  const missing = Math.max(0, Math.ceil((LEAST_HEIGHT - height) / 2));
  return { top: missing, bottom: missing, left: BESIDE, right: BESIDE };
}
