import type { TextStyle } from 'react-native';
import { theme } from '#/ui/theme/theme';

// The face carries the weight.
export const bold: TextStyle = { fontFamily: theme.typography.subTitle1.fontFamily };

const COLOR = /^(#[\da-f]{3,8}|[a-z]+|rgba?\([\d\s.,%]+\))$/i;
const LINE_HEIGHT = 1.45;
const LARGEST = theme.typography.heading1.fontSize;

const readers: Record<string, (value: string) => TextStyle | false> = {
  color: (value) => COLOR.test(value) && { color: value },
  'font-size': (value) => /^[\d.]+px$/.test(value) && sized(Math.min(Number.parseFloat(value), LARGEST)),
  'font-weight': (value) => /^(bold|[6-9]00)$/.test(value) && bold,
  'font-style': (value) => value === 'italic' && { fontStyle: value },
  'text-align': (value) => (value === 'center' || value === 'right') && { textAlign: value },
  'text-decoration': (value) =>
    (value === 'none' || value === 'underline' || value === 'line-through') && { textDecorationLine: value },
};

/** A text size with room between the lines. */
export const sized = (fontSize: number): TextStyle => ({ fontSize, lineHeight: Math.round(fontSize * LINE_HEIGHT) });

/** What the `style` attribute of an element asks for, as far as a text can do it. Nothing outgrows our headings. */
export function inlineStyle(attribute = ''): TextStyle {
  const styles = attribute.split(';').map((declaration) => {
    const [name = '', value = ''] = declaration.split(':', 2).map((part) => part.trim().toLowerCase());
    return Object.hasOwn(readers, name) && readers[name]?.(value);
  });
  return Object.assign({}, ...styles);
}
