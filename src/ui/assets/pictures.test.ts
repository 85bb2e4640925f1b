/*
 * Checks the picture files that the tables name, taking the paths from the tables' source text
 * instead of importing them. The paths are gathered once and feed both the blank check and the
 * packed name check. The test of look-alike pairs has its own list, and all three compare decoded
 * pixels.
 */
import { readdirSync, readFileSync } from 'node:fs';
import sharp from 'sharp';

const root = `${__dirname}/../../../assets/images`;

const tables = readdirSync(__dirname).filter((file) => !file.includes('.test.'));
/**
 * A path named by several tables is kept once, without its prefix, as in "nav/tabs/cart.png".
 */
const namedPictures = new Set(
  tables.flatMap((file) =>
    [...readFileSync(`${__dirname}/${file}`, 'utf8').matchAll(/#assets\/images\/([^']+)/g)].map(
      (match) => match[1] ?? '',
    ),
  ),
);

/**
 * The forced alpha channel gives four channels per pixel, which the blank check counts on.
 */
const pixels = (file: string) => sharp(`${root}/${file}`).ensureAlpha().raw().toBuffer({ resolveWithObject: true });

test('every picture of the tables is there and shows something', async () => {
  const blank: string[] = [];
  for (const file of namedPictures) {
    const { data } = await pixels(file);
    // Compares each value with the same channel of the first pixel, so index 6 with index 2; a
    // picture of one flat colour counts as blank.
    if (data.every((value, index) => value === data[index % 4])) blank.push(file);
  }
  // Keeps the test from passing when the pattern finds few paths or none.
  expect(namedPictures.size).toBeGreaterThan(200);
  expect(blank).toEqual([]);
});

test.each([
  ['icons/checkbox_checked.png', 'icons/checkbox_unchecked.png'],
  ['icons/checkbox_checked_disabled.png', 'icons/checkbox_unchecked_disabled.png'],
  ['icons/checkbox_checked_circle.png', 'icons/add_circle.png'],
  ['icons/radio_selected.png', 'icons/radio_deselected.png'],
  ['icons/radio_selected_disabled.png', 'icons/radio_deselected_disabled.png'],
  ['icons/favoriteStore.png', 'icons/radio_deselected.png'],
  ['icons/checked.png', 'icons/unchecked.png'],
  ['icons/fullStar.png', 'icons/emptyStar.png'],
  ['icons/favorite.png', 'icons/add_wishlist.png'],
  ['icons/eyeOn.png', 'icons/eyeOff.png'],
  ['icons/list_view.png', 'icons/grid_view.png'],
  ['icons/lock_closed.png', 'icons/public.png'],
  ['icons/private_ico.png', 'icons/public_ico.png'],
  ['icons/chevron_up.png', 'icons/chevron_down.png'],
  ['icons/add.png', 'icons/add_disabled.png'],
  ['icons/circle_checkmark.png', 'icons/icon_close_red.png'],
])('%s can be told from %s and takes the same room', async (one, other) => {
  const [first, second] = await Promise.all([pixels(one), pixels(other)]);
  expect([first.info.width, first.info.height]).toEqual([second.info.width, second.info.height]);
  expect(first.data.equals(second.data)).toBe(false);
});

test('pictures that Android packs under one name are the same picture', async () => {
  const packedNames = new Map<string, string>();
  for (const file of namedPictures) {
    // For example, "graphics/Membership/Circle_X.png" becomes "graphics_membership_circle_xpng".
    const packedName = file
      .toLowerCase()
      .replaceAll('/', '_')
      .replace(/[^a-z0-9_]/g, '');
    const twin = packedNames.get(packedName);
    // The set holds no path twice, so a twin is a different path.
    if (twin) expect((await pixels(file)).data.equals((await pixels(twin)).data)).toBe(true);
    packedNames.set(packedName, file);
  }
});
