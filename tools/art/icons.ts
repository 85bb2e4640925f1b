/*
 * Maps the path of each icon file to its picture, drawn on a grid of 24 by 24. Glyphs are fetched
 * by name through `plain` and `coloured`, signs missing from the set come from `own`, and small
 * helpers draw the discs, rings, boxes and radio buttons for the states of a control. The table
 * calls these helpers while the module loads, so the constants must stay above it: an arrow
 * function held in a `const` can't be called before its line has run.
 */
import { letters } from './letters';
import { amber, gold, green, grey, ink, leaf, mix, paleGrey, paper, red, tan, white } from './palette';
import { drawing, glyph, icon, type Pictures } from './picture';

/** Glyphs that the set doesn't have, on its grid. */
const own = {
  ampersand: `<path d="${letters('&', { face: 'serifItalic', size: 26, x: 11.4, y: 20.4, align: 'centre' }).d}" fill="currentColor" stroke="none"/>`,
  barcode: '<path d="M3 6v12M6.5 6v12M10 6v12M14 6v12M17.5 6v12M21 6v12"/><path d="M12 6v12" opacity="0"/>',
  giftCard: '<rect x="2" y="5" width="20" height="14" rx="2"/><path d="M8 5v14M2 12h20M8 12c-3.6 0-4.4-3.6-2.4-4.3C7.200 7.100 8 9.500 8 12ZM8 12c3.600 0 4.400-3.600 2.400-4.300C8.800 7.100 8 9.500 8 12Z"/>',
  tote: '<path d="M4.500 9h15l1 11a1.500 1.500 0 0 1-1.500 1.600H5A1.500 1.500 0 0 1 3.500 20Z"/><path d="M8 12V6.500a4 4 0 0 1 8 0V12"/>',
  eReader: '<rect x="4.500" y="2.500" width="15" height="19" rx="2.500"/><path d="M8 7h8M8 10.500h8M8 14h4.500"/>',
  stamp: '',
};
/**
 * A leading `m` counts as absolute, the steps after it as relative: the tick goes from 7.6, 12.4
 * to 10.6, 15.4 and ends at 16.4, 9. That centres it on x = 12, and both `disc` and `box` rely on
 * this, since they add no transform.
 */
const check = 'm7.600 12.400 3 3 5.800-6.400';
/**
 * Five outer and five inner points in absolute coordinates, mirrored about x = 12: 14.9 pairs with
 * 9.1 and 21.5 with 2.5. Whoever moves a point must move its partner too, so that their x values
 * still add up to 24.
 */
const star = 'M12 2.600 14.900 8.600 21.500 9.500 16.700 14.100 17.900 20.700 12 17.500 6.100 20.700 7.300 14.100 2.500 9.500 9.100 8.600Z';

/** A filled disc or box with the sign cut out in white, as big as the ring or box of its empty twin. */
const disc = (sign: string, colour: string) =>
  icon(`<circle cx="12" cy="12" r="9.500" fill="${colour}"/><path d="${sign}" stroke="${white}"/>`, { colour });
/**
 * Keeps the radius of `disc` and `radio`, so a control doesn't jump when it swaps its unchecked
 * picture for the checked one. The circle names neither fill nor stroke and depends on what `icon`
 * sets around it.
 */
const ring = (colour: string) => icon('<circle cx="12" cy="12" r="9.500"/>', { colour });
/**
 * The colour is passed twice: as the fill of the square itself, and to `icon` for whatever the
 * markup leaves open, such as the square's outline. The tick overrides it with its own white
 * stroke.
 */
const box = (colour: string) =>
  icon(`<rect x="3" y="3" width="18" height="18" rx="4" fill="${colour}"/><path d="${check}" stroke="${white}"/>`, { colour });
/**
 * The square must match the one in `box`: 3 + 18 + 3 fills the grid of 24, so both states line up.
 */
const emptyBox = (colour: string) => icon('<rect x="3" y="3" width="18" height="18" rx="4"/>', { colour });
/**
 * The dot takes `currentColor`, because a fill of its own is what sets it apart from the open
 * circle around it. Between the two, 9.5 - 4.2 leaves 5.3, less half the outline.
 */
const radio = (colour: string) =>
  icon('<circle cx="12" cy="12" r="9.500"/><circle cx="12" cy="12" r="4.200" fill="currentColor"/>', { colour });
/**
 * Two strokes in one path: from 9, 9 to 15, 15, then a jump up to 15, 9 and down to 9, 15. The
 * square they span has its middle on 12, 12, like the disc it is cut from.
 */
const cross = 'm9 9 6 6m0-6-6 6';
/**
 * Transforms work from right to left: the glyph's middle moves to 0, 0, shrinks by half there and
 * lands on 12, 12.4. The grid of 24 thus covers 6 to 18 across, well inside the disc of 9.5.
 * Scaling first would move the heart off the disc, and the scale thins its stroke by half as well.
 */
const heartInside = `<g transform="translate(12 12.400) scale(.5) translate(-12 -12)" fill="${white}" stroke="${white}">${glyph('heart')}</g>`;
/**
 * Outline and inside share one colour, so the full and the empty star differ in colour alone; the
 * empty one isn't hollow.
 */
const starIcon = (colour: string) => icon(`<path d="${star}"/>`, { colour, fill: colour });

/**
 * Without a size, `icon` receives a `size` key that holds undefined. A default in a destructured
 * parameter still applies then, but spreading the options over defaults would overwrite the
 * default.
 */
const plain = (name: string, size?: number) => icon(glyph(name), { size });
/**
 * Takes no size; an icon that needs both a colour and a size calls `icon` directly, as the picture
 * upload button does.
 */
const coloured = (name: string, colour: string) => icon(glyph(name), { colour });

/**
 * Several paths may show the same glyph, and each has its own call, so one can change without the
 * others. Pictures for the states of one control should stay with matching helpers. In the round
 * ampersand the disc switches its stroke off, as `colour` is the light shade of the sign there and
 * would otherwise rim the disc. The phone with a warning ends in a line of length zero, which
 * shows as a dot only with round line caps.
 */
export const icons: Pictures = {
  'icons/action_close.png': plain('x'),
  'icons/close.png': plain('x'),
  'icons/cross.png': plain('x'),
  'icons/ic_close.png': plain('x', 32),
  'icons/icon_close.png': plain('x'),
  'icons/xmark.png': plain('x'),
  'icons/xmark_red.png': coloured('x', red),
  'icons/icon_close_red.png': disc(cross, red),
  'icons/search_close.png': disc(cross, grey),

  'icons/add.png': plain('plus'),
  'icons/icon_add.png': plain('plus'),
  'icons/plus.png': plain('plus'),
  'icons/plusNew.png': plain('plus'),
  'icons/plus_red.png': coloured('plus', red),
  'icons/add_disabled.png': coloured('plus', paleGrey),
  'icons/add_circle.png': plain('circle-plus'),
  'icons/minus.png': plain('minus'),
  'icons/minusCart.png': plain('minus'),
  'icons/icon_minus.png': plain('minus'),
  'icons/delete.png': plain('trash-2'),
  'icons/icon_delete.png': plain('trash-2'),

  'icons/checkmark.png': plain('check'),
  'icons/checkB.png': coloured('check', green),
  'icons/checkBold.png': icon(glyph('check'), { stroke: 3 }),
  'icons/checkmark_green.png': coloured('check', leaf),
  'icons/checkbox_checked.png': box(green),
  'icons/checkbox_checked_disabled.png': box(paleGrey),
  'icons/checkbox_unchecked.png': emptyBox(grey),
  'icons/checkbox_unchecked_disabled.png': emptyBox(paleGrey),
  'icons/checkbox_checked_circle.png': disc(check, green),
  'icons/circle_checkmark.png': disc(check, green),
  'icons/checked.png': disc(check, green),
  'icons/unchecked.png': ring(grey),
  'icons/radio_selected.png': radio(green),
  'icons/radio_selected_disabled.png': radio(paleGrey),
  'icons/radio_deselected.png': ring(grey),
  'icons/radio_deselected_disabled.png': ring(paleGrey),
  'icons/favoriteStore.png': icon(`<circle cx="12" cy="12" r="9.500" fill="${green}"/>${heartInside}`, { colour: green }),
  'icons/fullStar.png': starIcon(amber),
  'icons/emptyStar.png': starIcon(paleGrey),

  'icons/arrow_right.png': plain('chevron-right'),
  'icons/forward.png': plain('chevron-right'),
  'icons/chevron_right_green.png': coloured('chevron-right', leaf),
  'icons/chevron_up.png': plain('chevron-up'),
  'icons/chevron_down.png': plain('chevron-down'),
  'icons/expand.png': plain('chevron-down'),
  'icons/down.png': coloured('chevron-down', grey),

  'icons/add_wishlist.png': plain('heart-plus'),
  'icons/favorite.png': icon(glyph('heart'), { fill: '#000000' }),
  'icons/no-favorite.png': plain('heart'),
  'icons/new_list.png': coloured('list-plus', leaf),
  'icons/edit.png': plain('square-pen'),
  'icons/edit_pencil.png': plain('pencil'),
  'icons/setting_edit.png': plain('pencil'),
  'icons/rename.png': plain('text-cursor-input'),
  'icons/tag.png': plain('tag'),
  'icons/lock_closed.png': plain('lock'),
  'icons/private_ico.png': plain('lock'),
  'icons/public.png': plain('globe'),
  'icons/public_ico.png': plain('globe'),
  'icons/list_view.png': plain('list'),
  'icons/grid_view.png': plain('layout-grid'),
  'icons/sort.png': plain('arrow-down-up'),
  'icons/sort_default.png': plain('arrow-down-up'),
  'icons/filter.png': plain('sliders-horizontal'),
  'icons/icon_filter_wishlist.png': plain('arrow-down-up'),
  'icons/categories.png': plain('shapes'),

  'icons/eyeOn.png': plain('eye'),
  'icons/eyeOff.png': plain('eye-off'),
  'icons/faceID.png': plain('scan-face'),
  'icons/mobile_phone.png': plain('smartphone'),
  'icons/email_icon.png': plain('mail'),
  'icons/phone_warning.png': icon(
    '<path d="M17 10.500V4a2 2 0 0 0-2-2H7a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h5M10.500 18h1"/><path d="m17.500 13.500 4.500 8h-9ZM17.500 16.800v1.800M17.500 20.200v0"/>',
  ),
  'icons/profile_add_phone.png': icon(
    '<path d="M17 11V4a2 2 0 0 0-2-2H7a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h6M10.500 18h1M18 15v7M14.500 18.500h7"/>',
  ),
  'icons/buttonPictureUpload.png': icon(
    `<circle cx="12" cy="12" r="11" fill="${green}"/><g transform="translate(12 12) scale(.55) translate(-12 -12.500)" stroke="${white}" stroke-width="2.400">${glyph('camera')}</g>`,
    { colour: green, size: 32 },
  ),

  'icons/action_info.png': plain('info'),
  'icons/store_info.png': plain('info'),
  'icons/error.png': coloured('circle-alert', red),
  'icons/warning.png': coloured('triangle-alert', grey),
  'icons/warn.png': coloured('triangle-alert', red),
  'icons/protectionShield.png': coloured('shield-check', green),

  'icons/browser.png': plain('external-link'),
  'icons/transfer_to_web.png': plain('external-link'),
  'icons/share.png': plain('share'),
  'icons/upload.png': plain('upload'),
  'icons/calendar.png': plain('calendar'),
  'icons/preOrder.png': plain('calendar-clock'),
  'icons/pre-order.png': plain('calendar-clock'),
  'icons/stopwatch.png': plain('timer'),
  'icons/spinner.png': plain('loader-circle'),
  'icons/flag.png': plain('flag'),
  'icons/audio.png': plain('headphones'),
  'icons/eBook.png': icon(own.eReader),
  'icons/enable_notification.png': plain('bell'),
  'icons/disable_notification.png': plain('bell-off'),

  'icons/find_store.png': plain('store'),
  'icons/location_pin.png': plain('map-pin'),
  'icons/ic_pin.png': plain('map-pin'),
  'icons/direction.png': plain('navigation'),
  'icons/myLocation.png': plain('locate-fixed'),
  'icons/cafe.png': plain('coffee'),
  'icons/bopis_icon.png': plain('package-check'),
  'icons/ropis_button_icon.png': plain('package-check'),

  'icons/add_cart.png': plain('shopping-cart'),
  'icons/checkout.png': plain('shopping-cart'),
  'icons/credit_card.png': plain('credit-card'),
  'icons/gift.png': plain('gift'),
  'icons/gift_card.png': icon(own.giftCard),
  'icons/barcode_scanner.png': plain('scan-barcode'),
  'icons/membership/barcodeIcon.png': icon(own.barcode),

  'icons/ampersandIcon.png': icon(own.ampersand, { colour: gold }),
  'icons/ampersandCircle.png': icon(
    `<circle cx="12" cy="12" r="11" fill="${green}" stroke="none"/><g transform="translate(12 12) scale(.62) translate(-12 -12)">${own.ampersand}</g>`,
    { colour: paper },
  ),
  'icons/membership/ampersandLight.png': icon(own.ampersand, { colour: mix(tan, paper, 0.3), size: 48 }),
};
void ink;
void drawing;
