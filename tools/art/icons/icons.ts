/*
 * Pairs the path of each icon file with a finished picture, built once as the module loads. Simple
 * icons wrap a named glyph in `icon`; controls with states go through helpers that share their
 * measurements; wider pictures, such as the row of stars and the map pins, are put together with
 * `drawing` at their own size. The ampersands come from the word mark and are placed by their
 * middle. Helpers and path constants have to stand above the table, because it uses them at once.
 */
import { amber, gold, green, grey, ink, leaf, lightGold, lightTan, mix, paleGrey, paper, red, white } from '../palette';
import { drawing, glyph, icon, type Pictures, placed } from '../picture';
import { ampersand } from '../wordMark';
import { barcode, eReader, giftCard, phoneWithWarning } from './ownGlyphs';

/**
 * Spans 7.6 to 16.4 across and 9 to 15.4 down, so it sits in the middle of both the disc and the
 * box without being moved.
 */
const check = 'm7.6 12.4 3 3 5.8-6.4';
/**
 * Reaches from 2.5 to 21.5 across. The 2.5 left on either side become the gaps of 5 between the
 * stars in `fiveStars`, before the outline takes its share.
 */
const star = 'M12 2.6 14.9 8.6 21.5 9.5 16.7 14.1 17.9 20.7 12 17.5 6.1 20.7 7.3 14.1 2.5 9.5 9.1 8.6Z';

/** A filled disc or box with the sign cut out in white, as big as the ring or box of its empty twin. */
const disc = (sign: string, colour: string) =>
  icon(`<circle cx="12" cy="12" r="9.5" fill="${colour}"/><path d="${sign}" stroke="${white}"/>`, { colour });
/**
 * Has no fill or stroke of its own, so the look comes from `icon`. Its radius of 9.5 has to follow
 * `disc` and `radio`, whose empty state it draws.
 */
const ring = (colour: string) => icon('<circle cx="12" cy="12" r="9.5"/>', { colour });
/**
 * The fill is written on the square because the option `colour` alone doesn't ask for a filled
 * shape; compare `emptyBox`, which passes the same option and stays open.
 */
const box = (colour: string) =>
  icon(`<rect x="3" y="3" width="18" height="18" rx="4" fill="${colour}"/><path d="${check}" stroke="${white}"/>`, {
    colour,
  });
/**
 * Shares position, size and corner radius with `box`; a change to one alone would make a checkbox
 * shift when it is ticked.
 */
const emptyBox = (colour: string) => icon('<rect x="3" y="3" width="18" height="18" rx="4"/>', { colour });
/**
 * The outer circle equals `ring`, so selecting adds just the dot. Its `currentColor` follows the
 * CSS colour in force around it instead of repeating the argument.
 */
const radio = (colour: string) =>
  icon('<circle cx="12" cy="12" r="9.5"/><circle cx="12" cy="12" r="4.2" fill="currentColor"/>', { colour });
/**
 * After each move the numbers are implied line steps of 6, giving the two diagonals of the square
 * from 9, 9 to 15, 15.
 */
const cross = 'm9 9 6 6m0-6-6 6';
/** A white heart, its middle on 0, 0. */
const heart = `<g transform="translate(-12 -12.5)" fill="${white}" stroke="${white}" stroke-width="2" stroke-linejoin="round">${glyph('heart')}</g>`;
/**
 * Passes the colour for the outline and the inside alike, which is why an empty star is a pale
 * filled one.
 */
const starIcon = (colour: string) => icon(`<path d="${star}"/>`, { colour, fill: colour });
/**
 * Reuses the `content` of a whole star icon instead of the bare path, as that is how the colour
 * reaches the row. Five stars at steps of 24 fill the width of 120 exactly; another number of
 * stars needs a new width and new offsets.
 */
const fiveStars = (colour: string) =>
  drawing(120, 24, ...[0, 24, 48, 72, 96].map((x) => placed(starIcon(colour).content, x, 0)));

/**
 * The size is optional and goes on as undefined when left out, so the choice of a default rests
 * with `icon`.
 */
const plain = (name: string, size?: number) => icon(glyph(name), { size });
const coloured = (name: string, colour: string) => icon(glyph(name), { colour });

/** A pin for the store map with its shadow lying to the right. */
function mapPin(width: number, height: number, colour: string, sign: string) {
  // The x of the point, and of the head's middle above it. A width of 35 puts it at 9.975 and
  // leaves about 25 to the right for the shadow. Code that anchors the pin on the map has to use
  // the same share of the width.
  const tip = width * 0.285;
  // Of the 1.5 kept free, 0.75 is the outer half of the white outline and 0.75 is air, so the head
  // isn't cut off at the left edge.
  const radius = tip - 1.5;
  // Works out to the same value as `tip`, which gives the head the same margin at the top as on
  // the left.
  const middle = radius + 1.5;
  // Distance from the head's middle down to the point. The 0.75 is half the outline, whose round
  // join then just touches the lower edge: for 35 by 28 it is 28 - 0.75 - 9.975 = 17.275.
  const point = height - 0.75 - middle;
  // Drawn around the middle of the head rather than the point, so a sign centred on 0, 0 needs no
  // shift. It must be longer below than the head's radius, or the sides can't taper.
  const body = `M0 ${point}C${-radius * 0.2} ${point * 0.72} ${-radius} ${radius * 0.85} ${-radius} 0a${radius} ${radius} 0 0 1 ${2 * radius} 0C${radius} ${radius * 0.85} ${radius * 0.2} ${point * 0.72} 0 ${point}Z`;
  // The shadow comes first, so the pin covers it. It is the same body, moved with its point to 0,
  // 0 before it is flattened and skewed; scale and skew leave that spot alone, and the shadow
  // stays joined to the pin's foot. In the pin of 35 by 28 the middle of the head falls about 9.6
  // to the right of the point and 8.6 above it.
  return drawing(
    width,
    height,
    `<g transform="translate(${tip} ${height - 0.75}) skewX(-48) scale(.9 .5) translate(0 ${-point})"><path d="${body}" fill="#000000" opacity=".16"/></g>`,
    `<g transform="translate(${tip} ${middle})"><path d="${body}" fill="${colour}" stroke="${white}" stroke-width="1.5" stroke-linejoin="round"/>${sign}</g>`,
  );
}

/**
 * The white heart serves both the favourite store and the favourite pin, scaled to 0.5 and 0.58,
 * so a change to it shows in both. In the member picture the shoulders reach down to 88.5 on a
 * height of 72, and the lower edge is meant to cut them; the gap of 5 to the head is what
 * separates the two shapes.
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
  'icons/favoriteStore.png': icon(
    `<circle cx="12" cy="12" r="9.5" fill="${green}"/>${placed(heart, 12, 12.4, { scale: 0.5 })}`,
    { colour: green },
  ),
  'icons/fullStar.png': starIcon(amber),
  'icons/emptyStar.png': starIcon(paleGrey),
  'icons/fiveFullStars.png': fiveStars(amber),
  'icons/fiveEmptyStars.png': fiveStars(paleGrey),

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
  'icons/phone_warning.png': icon(phoneWithWarning),
  'icons/member.png': drawing(
    72,
    72,
    `<g fill="${mix(grey, white, 0.4)}"><circle cx="36" cy="28" r="12.5"/><ellipse cx="36" cy="67" rx="24" ry="21.5"/></g>`,
  ),
  // The picture of 'nav/top_bar/user.png', and what it lacks.
  'icons/profile_add_phone.png': icon(
    `${glyph('circle-user-round')}<circle cx="18.9" cy="18.9" r="4.8" fill="${green}" stroke="${white}" stroke-width="1.2"/><g transform="translate(18.9 18.9) scale(.24) translate(-12 -12)" fill="${white}" stroke="${white}">${glyph('phone')}</g>`,
    { size: 32 },
  ),
  'icons/buttonPictureUpload.png': icon(
    `<circle cx="12" cy="12" r="11" fill="${green}"/><g transform="translate(12 12) scale(.55) translate(-12 -12.5)" stroke="${white}" stroke-width="2.4">${glyph('camera')}</g>`,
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
  'icons/eBook.png': icon(eReader),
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
  'icons/gift_card.png': icon(giftCard),
  'icons/barcode_scanner.png': plain('scan-barcode'),
  'icons/membership/barcodeIcon.png': icon(barcode),

  'icons/ampersandIcon.png': drawing(24, 24, placed(ampersand(19, gold), 12, 12)),
  'icons/ampersandCircle.png': drawing(
    24,
    24,
    `<circle cx="12" cy="12" r="11" fill="${green}"/>`,
    placed(ampersand(13, paper), 11.7, 12),
  ),
  'icons/membership/ampersandLight.png': drawing(48, 48, placed(ampersand(36, lightTan), 24, 24)),

  // The tip stands on the store: at 0.285 of the width, on the lower edge. What is left to the right holds the shadow.
  'icons/pin_map_prod.png': mapPin(35, 28, green, placed(ampersand(9, paper), 0, 0)),
  'icons/selected_pin.png': mapPin(48, 38, ink, placed(ampersand(13, lightGold), 0, 0)),
  'icons/pin_map_favorite_prod.png': mapPin(51, 42, red, placed(heart, 0, 0, { scale: 0.58 })),
};
