/*
 * Draws the icons for membership: stamps with an ampersand, benefits as green lines over a golden
 * spot, and plain glyphs. `stamp` works around 0, 0 and leaves position and tilt to its callers,
 * which is how single and paired stamps share it. The table is filled while the module loads and
 * needs the helpers above it.
 */
import { gold, green, lightGold, mix, paper, red, white } from '../palette';
import { drawing, glyph, icon, type Pictures, placed } from '../picture';
import { ampersand } from '../wordMark';
import { eReader, toteBag } from './ownGlyphs';

/** The perforated edge of a stamp as a circle of small bites. */
function stamp(radius: number, colour: string) {
  const teeth = 18;
  const at = (index: number) => {
    const angle = (index / teeth) * 2 * Math.PI;
    // Two decimals keep the path short. The last point, at a full turn, rounds to the same place
    // as the first, so the edge closes without a sliver.
    return `${(radius * Math.cos(angle)).toFixed(2)} ${(radius * Math.sin(angle)).toFixed(2)}`;
  };
  // For radius 18.5 this is 2.58, less than half the distance between two neighbouring points,
  // 3.21. SVG enlarges an arc that is too small to reach its end, so the bites come out as half
  // circles, and small changes to 0.8 don't show.
  const bite = ((radius * Math.PI) / teeth) * 0.8;
  // The points go round clockwise while the sweep flag is 0, which turns the arcs towards the
  // centre; with 1 they would become bumps.
  const edge = Array.from({ length: teeth }, (_, index) => `A${bite} ${bite} 0 0 0 ${at(index + 1)}`).join('');
  // The ring has to clear the bites: at radius 18.5 they reach in to about 15, and the ring's
  // outer edge lies at 14.2.
  return [
    `<path d="M${at(0)}${edge}Z" fill="${colour}"/>`,
    `<circle r="${radius * 0.74}" fill="none" stroke="${lightGold}" stroke-width="${radius * 0.06}"/>`,
    placed(ampersand(radius * 0.8, paper), 0, 0),
  ].join('');
}

/** Two stamps, a gap between them where the front one overlaps. */
const twoStamps = (size: number) =>
  drawing(
    size * 1.5,
    size,
    `<mask id="gap"><path d="M0 0H${size * 1.5}V${size}H0Z" fill="#ffffff"/><circle cx="${size * 0.5}" cy="${size * 0.5}" r="${size * 0.49}" fill="#000000"/></mask>`,
    `<g mask="url(#gap)">${placed(stamp(size * 0.44, gold), size * 0.98, size * 0.5, { turn: 10 })}</g>`,
    placed(stamp(size * 0.44, green), size * 0.5, size * 0.5, { turn: -8 }),
  );

/** A benefit of the programme: green lines over a golden spot. */
const benefit = (lines: string) =>
  icon(`<circle cx="14" cy="14" r="8.5" fill="${mix(gold, white, 0.68)}" stroke="none"/>${lines}`, {
    colour: green,
    size: 32,
  });

const plain = (name: string) => icon(glyph(name));

/**
 * The argument of `twoStamps` is the height, and the picture is half as wide again: 40 gives 60 by
 * 40, and 32 gives 48 by 32.
 */
export const memberIcons: Pictures = {
  'icons/membership/stamp_3x.png': drawing(40, 40, placed(stamp(18.5, green), 20, 20, { turn: -8 })),
  'icons/membership/twoStamps.png': twoStamps(40),
  'icons/membership/doubleStamps.png': twoStamps(32),
  'icons/membership/sliderGrabber.png': drawing(
    32,
    32,
    `<circle cx="16" cy="17" r="14" fill="#000000" opacity=".14"/><circle cx="16" cy="16" r="13.5" fill="${white}"/><circle cx="16" cy="16" r="11" fill="${green}"/>`,
    placed(ampersand(12, paper), 16, 16),
  ),

  'icons/membership/storeDiscount.png': benefit(glyph('store')),
  'icons/membership/webDiscount.png': benefit(glyph('badge-percent')),
  'icons/membership/sorrelbyIcon.png': benefit(glyph('leaf')),
  'icons/membership/freeShipping.png': benefit(glyph('truck')),
  'icons/tote.png': benefit(toteBag),
  'icons/membership/toteShort.png': benefit(toteBag),
  'icons/pagelyn.png': benefit(eReader),
  'icons/beverageUpgrade.png': benefit(glyph('cup-soda')),
  'icons/cafeTreat.png': benefit(glyph('cake-slice')),
  'icons/giftBox.png': benefit(glyph('gift')),
  'icons/pen.png': benefit(glyph('feather')),
  'icons/exclusiveDeals.png': benefit(glyph('ticket-percent')),
  'icons/membership/Deal.png': icon(glyph('badge-percent'), { colour: green }),

  'icons/membership/shipping.png': plain('truck'),
  'icons/membership/coupons.png': plain('ticket-percent'),
  'icons/membership/book_deal.png': plain('book-marked'),
  'icons/membership/save.png': plain('badge-percent'),
  'icons/membership/access.png': plain('key-round'),
  'icons/membership/pagelyn_device.png': icon(eReader),
  'icons/membership/gift.png': plain('gift'),
  'icons/membership/icon_plus.png': plain('plus'),
  'icons/membership/error.png': icon(glyph('circle-alert'), { colour: red }),
  'graphics/Membership/Circle_Check_Green.png': icon(glyph('circle-check'), { colour: green, size: 48 }),
  'graphics/Membership/Circle_X.png': icon(glyph('circle-x'), { colour: red, size: 48 }),
  'graphics/Membership/Incomplete.png': icon(glyph('circle-dashed'), { colour: gold, size: 48 }),
};
