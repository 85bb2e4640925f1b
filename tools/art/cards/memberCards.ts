/*
 * Draws the membership cards: full faces, their titles as separate pictures, stamp-sized
 * miniatures and promotional groups of tilted cards. A Kind carries the colours and words of one
 * card, and the same functions turn it into each of these forms. face paints the landscape and
 * titleText the words; card and title export them apart, while wholeCard and everyMembersCard put
 * them together inside rounded corners. The full-size forms share the measures in size and low,
 * but miniature has a small layout of its own.
 */
import { arch, ground, sage, sprig } from '../emptyStates/motifs';
import { text } from '../letters';
import { darkGold, green, ink, lightGold, lightTan, mix, navy, paper, tan, teal, white } from '../palette';
import { area, drawing, type Pictures, placed } from '../picture';
import { ampersand } from '../wordMark';

/**
 * The colours and words of one membership. The miniature uses the colours but not the words.
 */
type Kind = {
  ground: string;
  sun: string;
  /**
   * Colour of the ampersand on the sun. Each kind here repeats its ground colour, so the sign
   * looks cut out of the sun.
   */
  sign: string;
  title: string;
  name: string;
  subtitle: string;
  /**
   * Set for a light ground: its hills and furrows are then mixed with dark gold instead of ink.
   * Left out, it counts as false.
   */
  isPale?: boolean;
};

const premium: Kind = {
  ground: navy,
  sun: lightGold,
  sign: navy,
  title: white,
  name: 'Premium',
  subtitle: 'MEMBERSHIP',
};
const rewards: Kind = {
  ground: teal,
  sun: lightTan,
  sign: teal,
  title: white,
  name: 'Rewards',
  subtitle: 'MEMBERSHIP',
};
/**
 * The one kind with a light ground, so its title is ink rather than white.
 */
const legacy: Kind = {
  ground: lightGold,
  sun: darkGold,
  sign: lightGold,
  title: ink,
  name: 'Member',
  subtitle: 'QUILL & FIELD',
  isPale: true,
};
/**
 * Also the base of everyMembersCard, so a new ground, sign or title colour here changes that card
 * too.
 */
const employee: Kind = {
  ground: green,
  sun: tan,
  sign: green,
  title: white,
  name: 'Bookseller',
  subtitle: 'DISCOUNT CARD',
};

/**
 * The outlines in face and the corners in rounded repeat 382 and 242 as plain numbers, so they
 * must change together with this.
 */
const size = { width: 382, height: 242 };

/**
 * The middle of the sun and its halo, and also the point where all furrows meet.
 */
const low = { x: 292, y: 76 };

/** Ploughed rows that run towards the sun, all of the same width at the lower edge. */
function rows() {
  const width = 29;
  /** Where a line from the sun to the lower edge ends. Far beyond the card the renderer would lose it. */
  const end = (x: number) => {
    // Room from the sun to one row's width beyond the card: 321 to the left, 119 to the right. The
    // margin keeps the slanted end of a shortened row out of sight: the row with its middle at 116
    // ends at 393.5, 242 and about 411, 227.4, both to the right of 382.
    const room = x < 0 ? low.x + width : size.width + width - low.x;
    const share = Math.min(1, room / Math.abs(x));
    // Both distances shrink by the same share, so the point stays on its line from the sun and the
    // row keeps its direction.
    return `${low.x + x * share} ${low.y + (size.height - low.y) * share}`;
  };
  return Array.from({ length: 48 }, (_, index) => {
    // Rows are 29 wide and start 58 apart, which leaves gaps of equal width. Index 38 lies
    // straight below the sun, from 277.5 to 306.5; 38 rows go to its left and 9 to its right, as
    // the sun stands right of the middle.
    const middle = (index - 38) * 2 * width;
    return `M${low.x} ${low.y}L${end(middle - width / 2)}L${end(middle + width / 2)}Z`;
  }).join('');
}

/** A ploughed field under a low sun that carries the ampersand. The barcode lies on the lower half. */
function face({ ground, sun, sign, isPale = false }: Kind) {
  const shade = (share: number) => mix(ground, isPale ? darkGold : ink, share);
  const disc = (radius: number, colour: string) =>
    `<circle cx="${low.x}" cy="${low.y}" r="${radius}" fill="${colour}"/>`;
  const field = 'M0 146C90 116 190 103 292 103S360 107 382 111V242H0Z';
  // Painted from back to front. The halo's discs go from large to small, or the largest would hide
  // the others. The field comes after the sun and covers its foot: the disc reaches y = 114, but
  // the field's edge crosses its middle at 103. The furrows start inside the sun, so they are
  // clipped to the field.
  return [
    area('M0 0H382V242H0Z', ground),
    disc(148, mix(ground, paper, 0.05)),
    disc(106, mix(ground, paper, 0.11)),
    disc(68, mix(ground, paper, 0.2)),
    disc(38, sun),
    placed(ampersand(36, sign), low.x, low.y - 4),
    area('M0 116C60 98 130 98 210 109S340 109 382 96V242H0Z', shade(0.08)),
    area(field, shade(0.18)),
    `<clipPath id="field"><path d="${field}"/></clipPath><g clip-path="url(#field)">${area(rows(), shade(0.34))}</g>`,
  ].join('');
}

const card = (kind: Kind) => drawing(size.width, size.height, face(kind));

const titleText = ({ name, subtitle, title }: Kind) =>
  text(name, title, { size: 27, y: 24 }) +
  text(subtitle, title, { face: 'sansBold', size: 9.5, x: 1, y: 43, spacing: 1.6 });
const title = (kind: Kind) => drawing(141, 53, titleText(kind));

/**
 * The id repeats when several cards share a drawing, which works because the shape is the same
 * each time. Content must be in card units of 382 x 242.
 */
const rounded = (content: string) =>
  `<clipPath id="corners"><rect width="382" height="242" rx="16"/></clipPath><g clip-path="url(#corners)">${content}</g>`;

/** The whole card with its title, as wide as asked, its middle on x, y. */
function wholeCard(kind: Kind, width: number, x: number, y: number, turn = 0) {
  const edge = '<rect x="1" y="1" width="380" height="240" rx="15" fill="none" stroke="#ffffff" stroke-width="2.5"/>';
  const scale = width / size.width;
  const content = rounded(face(kind) + placed(titleText(kind), 28, 32, { scale: 1.25 })) + edge;
  // The inner step brings the card's middle to 0, 0, so that the outer one turns and scales around
  // it. A width of 108 gives a scale of about 0.283 and a height of about 68.
  return placed(placed(content, -size.width / 2, -size.height / 2), x, y, { turn, scale });
}

/** The card at the size of a stamp: its colour, the hill and a sun large enough to read the ampersand. */
function miniature({ ground, sun, sign, isPale = false }: Kind) {
  const hill = mix(ground, isPale ? darkGold : ink, 0.2);
  // The hill is painted last and hides the foot of the sun, which reaches down to y = 29.5.
  return drawing(
    64,
    40,
    '<clipPath id="corners"><rect width="64" height="40" rx="5"/></clipPath><g clip-path="url(#corners)">',
    `<path d="M0 0H64V40H0Z" fill="${ground}"/><circle cx="43" cy="17" r="12.5" fill="${sun}"/>`,
    placed(ampersand(14, sign), 43, 15.5),
    `<path d="M0 29C16 21 40 21 64 27V40H0Z" fill="${hill}"/></g>`,
  );
}

/** The one card of the membership tab, whatever the kind. */
function everyMembersCard() {
  // The changes stand after the spread, since later fields win.
  const kind: Kind = { ...employee, sun: lightGold, name: 'Member', subtitle: 'QUILL & FIELD' };
  const content = rounded(face(kind) + placed(titleText(kind), 28, 28));
  return drawing(350, 221.4, placed(content, 0, 0, { scale: 350 / size.width }));
}

/**
 * In the groups a later card lies over an earlier one, so premium, given last, is on top. The
 * flipped promo swaps premium's two colours and needs isPale because its ground becomes light.
 */
export const memberCards: Pictures = {
  'graphics/Membership/premiumCard.png': card(premium),
  'graphics/Membership/rewardsCard.png': card(rewards),
  'graphics/Membership/legacyCard.png': card(legacy),
  'graphics/Membership/employeeCard.png': card(employee),
  'graphics/Membership/premiumCardText.png': title(premium),
  'graphics/Membership/rewardsCardText.png': title(rewards),
  'graphics/Membership/legacyCardText.png': title(legacy),
  'graphics/Membership/employeeCardText.png': title(employee),
  'graphics/Membership/premiumMembershipCardImg.png': miniature(premium),
  'graphics/Membership/rewardMembershipCardImg.png': miniature(rewards),
  'graphics/Membership/legacyMembershipCardImg.png': miniature(legacy),
  'graphics/Membership/employeeMembershipCardImg.png': miniature(employee),
  'graphics/Membership/premiumCardPromo.png': miniature(premium),
  'graphics/Membership/rewardsCardPromo.png': miniature(rewards),
  'graphics/Membership/premiumCardPromoFlipped.png': miniature({
    ...premium,
    ground: lightGold,
    sun: navy,
    sign: lightGold,
    isPale: true,
  }),
  'graphics/Membership/ampersandGlitter.png': drawing(
    48,
    48,
    placed(ampersand(36, lightGold), 23, 26),
    [
      [42, 8, 5],
      [6, 12, 3.5],
      [43, 38, 3],
    ]
      .map(([x = 0, y = 0, r = 0]) => {
        // A four-pointed spark: the points lie r from the middle and the corners between them dip
        // to 0.18 r each way. For r = 5 at 42, 8 the top is 42, 3 and the next corner 42.9, 7.1.
        const dip = r * 0.18;
        return `<path d="M${x} ${y - r}L${x + dip} ${y - dip}L${x + r} ${y}L${x + dip} ${y + dip}L${x} ${y + r}L${x - dip} ${y + dip}L${x - r} ${y}L${x - dip} ${y - dip}Z" fill="${lightGold}"/>`;
      })
      .join(''),
  ),
  'graphics/Membership/ampersandGold.png': drawing(48, 48, placed(ampersand(36, darkGold), 24, 24)),
  'graphics/Membership/memberCardSet.png': drawing(
    311,
    112,
    wholeCard(legacy, 108, 60, 64, -9),
    wholeCard(rewards, 108, 122, 56, -3),
    wholeCard(employee, 108, 186, 56, 3),
    wholeCard(premium, 108, 250, 64, 9),
  ),
  'graphics/Membership/upgradeToPremium.png': drawing(
    311,
    150,
    wholeCard(rewards, 150, 104, 66, -8),
    wholeCard(premium, 172, 188, 84, 5),
  ),
  'graphics/Membership/guestMembershipPromo.png': drawing(
    343,
    190,
    placed(arch(190, 180), 171, 186),
    placed(sprig(96), 44, 186),
    placed(sprig(64, sage, 3), 304, 186),
    wholeCard(rewards, 170, 136, 80, -8),
    wholeCard(premium, 186, 200, 110, 5),
    ground(12, 331, 186),
  ),
  'graphics/qf.card.png': everyMembersCard(),
};
