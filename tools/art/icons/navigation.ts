/*
 * Builds the drawings of the tab bar, the top bar and two library buttons, keyed by file path.
 * Each entry of a small table yields a plain black icon and a green active one; the entries
 * written out by hand are spread after those, so on an equal path the later one would win.
 */
import { green, mix, white } from '../palette';
import { glyph, icon, type Pictures } from '../picture';
import { moveToCart } from './ownGlyphs';

const tabs = {
  community: 'messages-square',
  home: 'house',
  books: 'library-big',
  store: 'store',
  cafe: 'coffee',
  cart: 'shopping-cart',
  search: 'search',
};

/**
 * The lines are green and the fill is green taken three quarters of the way to white: #346250
 * gives #ccd8d3.
 */
const active = (name: string) => icon(glyph(name), { colour: green, fill: mix(green, white, 0.75) });

const tabPictures: Pictures = {};
for (const [tab, name] of Object.entries(tabs)) {
  tabPictures[`nav/tabs/${tab}.png`] = icon(glyph(name));
  tabPictures[`nav/tabs/active-${tab}.png`] = active(name);
}

export const navigation: Pictures = {
  ...tabPictures,
  'nav/tabs/tab-cafe.png': icon(glyph('coffee')),
  'nav/tabs/tab-active-cafe.png': active('coffee'),
  'nav/tabs/tab-cart.png': icon(glyph('shopping-cart')),
  'nav/tabs/tab-active-cart.png': active('shopping-cart'),
  'nav/tabs/move_cart.png': icon(moveToCart),

  'nav/top_bar/back.png': icon(glyph('arrow-left'), { size: 32 }),
  'nav/top_bar/dots.png': icon(glyph('ellipsis'), { size: 32 }),
  'nav/top_bar/settings.png': icon(glyph('settings'), { size: 32 }),
  'nav/top_bar/share.png': icon(glyph('share'), { size: 32 }),
  'nav/top_bar/loupe.png': icon(glyph('search')),
  'nav/top_bar/user.png': icon(glyph('circle-user-round'), { size: 32 }),

  'library/public_collection.png': icon(glyph('folder-open')),
  'library/list_grid_toggle.png': icon(glyph('layout-list')),
};
