import type { Drawing } from './svg';

/** For products without a picture: a closed book in quiet colours. */
export const missingCover = (): Drawing => ({
  width: 400,
  height: 600,
  shapes: `<rect width="400" height="600" fill="#f3eee3"/>
<g fill="none" stroke="#b9ae98" stroke-width="10" stroke-linejoin="round" stroke-linecap="round">
<path d="M140 385V225a25 25 0 0 1 25-25h95v160h-95a25 25 0 0 0 0 50h95v-50"/></g>`,
});
