/*
 * Draws a plain cover: the title and the credited names on one of six grounds. The remainder of
 * the work's id by six picks the ground, so 1401 gets the fourth colour.
 */
import type { Product } from '../catalogue/product';
import { letter } from './lettering';
import type { Drawing } from './svg';

const GROUNDS = ['#264653', '#7a3b2e', '#3a5a40', '#4a3f6b', '#8a5a12', '#1d3557'];

export function coverOf({ work }: Product, _number: number): Drawing {
  const ground = GROUNDS[Number(work.id) % GROUNDS.length];
  const title = letter(work.title, { face: 'serif', color: '#fbf5e6', x: 300, y: 150, width: 460, size: 90, lines: 5 });
  // Empty credits join to an empty string, and then the publisher stands in.
  const names = Object.values(work.credits).flat().join(', ') || work.publisher;
  const by = letter(names, { face: 'sansBold', color: '#fbf5e6', x: 300, y: 800, width: 460, size: 30, spacing: 0.08 });
  return {
    width: 600,
    height: 900,
    shapes: `<rect width="600" height="900" fill="${ground}"/>
<rect x="30" y="30" width="540" height="840" fill="none" stroke="#fbf5e6" stroke-width="3" opacity=".5"/>
${title.svg}${by.svg}`,
  };
}
