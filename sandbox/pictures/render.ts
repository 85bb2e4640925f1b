import { renderAsync } from '@resvg/resvg-js';
import { type Drawing, document } from './svg';

/** The boxes that pictures are fitted into, by the ending of their addresses. */
export const sizes = {
  s192x300: [192, 300],
  s550x406: [550, 406],
  s1200x630: [1200, 630],
} as const;

export type Size = keyof typeof sizes;

const rendered = new Map<string, Promise<Buffer>>();

/** The drawing as a PNG that just fits into its box. Each is made once and then kept. */
export function render(name: string, size: Size, draw: () => Drawing): Promise<Buffer> {
  const key = `${name} ${size}`;
  const known = rendered.get(key);
  if (known) return known;
  const drawing = draw();
  const [widest, highest] = sizes[size];
  const width = Math.round(Math.min(widest, (highest * drawing.width) / drawing.height));
  const picture = renderAsync(document(drawing), {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false },
  }).then((image) => image.asPng());
  rendered.set(key, picture);
  return picture;
}
