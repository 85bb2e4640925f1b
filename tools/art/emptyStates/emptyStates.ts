/*
 * Draws the pictures for empty screens and notices: still lifes of books, cups, parcels and the
 * like in front of an arched window. Motifs and subjects supply the parts as SVG strings, and this
 * code sets their places, turns and order. Most pictures go through scene or smallScene, which put
 * the window behind the parts and the ground line in front. The two helpers count differently:
 * scene uses the coordinates of the whole square, smallScene starts from the middle of the ground.
 * The bookcase brings its own window, so it is drawn without scene.
 */
import { gold, green, paper, red } from '../palette';
import { drawing, type Pictures, placed } from '../picture';
import { ampersand } from '../wordMark';
import {
  arch,
  bookRow,
  cup,
  dashed,
  ground,
  honey,
  line,
  lyingBack,
  lyingBook,
  mist,
  outlined,
  sage,
  sprig,
  standingBook,
  steam,
} from './motifs';
import {
  bubble,
  calendar,
  listeningBook,
  magnifier,
  mailbox,
  parcel,
  paymentCard,
  percentSign,
  pin,
  ticket,
  toteBag,
} from './subjects';

/**
 * Height of the ground in the square of 200. Things that stand are placed by their foot, so they
 * take this as y and subtract whatever lies beneath them.
 */
const floor = 176;

/** A subject before the window, on the ground, in a square of 200. */
function scene(...parts: string[]) {
  // The window goes first and the ground last, so the ground line runs over the feet of the
  // subjects. The arch is placed by the middle of its foot and covers x 38 to 162.
  return drawing(200, 200, placed(arch(124, 150), 100, floor), ...parts, ground(14, 186, floor));
}

/** The same in a smaller square, at the same width of line; the ground is at y = 0 and the middle at x = 0. */
function smallScene(size: number, ...parts: string[]) {
  // The same share as in scene, where 124 of 200 is 0.62.
  const width = size * 0.62;
  // Parts are moved but not scaled, which keeps their line width, so they must be given in sizes
  // that fit. Heights above the ground are negative. For a size of 160 the window is 99.2 x 121.6
  // and the origin lands at 80, 142.4, which leaves 17.6 below the ground.
  return drawing(
    size,
    size,
    placed([arch(width, size * 0.76), ...parts, ground(-size * 0.44, size * 0.44, 0)].join(''), size / 2, size * 0.89),
  );
}

/** A shelf in the shape of the window, with books on two boards. */
const bookcase = [
  placed(arch(130, 156, mist), 100, floor),
  `<path d="M35 ${floor}V85a65 65 0 0 1 130 0V${floor}Z" ${line}/>`,
  placed(
    bookRow([
      [15, 42, green],
      [12, 36, honey, 1],
      [17, 46, sage],
    ]),
    44,
    118,
  ),
  placed(standingBook(13, 42, paper, 1), 99, 117.5, { turn: -13 }),
  placed(sprig(44, green, 3), 138, 106),
  `<path d="M130 118v-12h16v12Z" ${outlined(gold)}/>`,
  `<path d="M35 118H165" ${line}/>`,
  placed(lyingBook(46, 13, honey), 44, floor),
  placed(lyingBook(40, 12, green), 48, floor - 13),
  placed(cup(20, 17), 66, floor - 25),
  placed(
    bookRow([
      [14, 44, sage],
      [17, 49, green],
      [12, 40, paper, 1],
      [15, 46, gold],
    ]),
    100,
    floor,
  ),
].join('');

/** Fields seen through the window, a dotted way leading far off. */
function farAway(size: number) {
  // Width and height repeat the shares of smallScene, so farAway must get the same size as the
  // scene around it, or the fields would not fit the window. At 148 the window is 91.76 x 112.48.
  const width = size * 0.62;
  const height = size * 0.76;
  const half = width / 2;
  // In a clip path only the arch's outline counts, not its colours. The fields run 4 past the
  // window at the sides and foot, so that their side and lower outlines are cut away. The far
  // field rises to about -57 and is painted first; the near one, up to about -31, covers its lower
  // part. The way and the pin come after the clipped group and may therefore cross the window's
  // edge.
  return [
    `<clipPath id="window">${arch(width, height)}</clipPath><g clip-path="url(#window)">`,
    `<path d="M${-half - 4} -46Q${-half * 0.2} -70 ${half + 4} -44V4H${-half - 4}Z" ${outlined(mist)}/>`,
    `<path d="M${-half - 4} -22Q${half * 0.3} -44 ${half + 4} -16V4H${-half - 4}Z" ${outlined(sage)}/>`,
    '</g>',
    dashed('M-16 -6C-34 -16 26 -24 12 -37C4 -46 -10 -48 -4 -56'),
    placed(pin(36, gold), -3, -60),
  ].join('');
}

/**
 * Stacks add up by hand: in bookStack the books are 20, 16 and 18 thick, so the next things stand
 * at floor - 20, floor - 36 and floor - 54. The cup is 26 high and its steam starts 6 above it, at
 * floor - 86. A new thickness moves everything above it. A sign placed inside a ticket's string,
 * as in coupons, turns with the ticket. Path ends such as v0 have no length and show as dots only
 * with round or square line caps. The sweepstakes picture fills its whole area first, since JPEG
 * has no transparency.
 */
export const emptyStates: Pictures = {
  'graphics/bookStack.png': scene(
    placed(lyingBook(94, 20, green), 46, floor),
    placed(lyingBack(80, 16, honey, green), 57, floor - 20),
    placed(lyingBook(88, 18, sage), 48, floor - 36),
    placed(cup(30, 26), 88, floor - 54),
    placed(steam(22), 82, floor - 86),
    placed(steam(22), 93, floor - 86),
    placed(sprig(64), 163, floor),
  ),
  'graphics/search.png': scene(
    placed(
      bookRow([
        [17, 74, green],
        [14, 62, honey, 1],
        [20, 80, sage],
      ]),
      44,
      floor,
    ),
    placed(standingBook(16, 68, paper, 1), 139, floor),
    placed(magnifier(27), 117, 104),
  ),
  'graphics/emptyCard.png': scene(
    placed(paymentCard(sage), 106, 108, { turn: 9 }),
    placed(paymentCard(paper), 92, 130, { turn: -7 }),
    placed(sprig(64), 166, floor),
  ),
  'graphics/emptyAddress.png': scene(
    placed(mailbox(), 92, floor),
    placed(sprig(58), 42, floor),
    placed(sprig(38, sage, 3), 152, floor),
  ),
  'graphics/noComments.png': scene(
    placed(bubble(78, 50, sage, 44), 86, 106),
    placed(bubble(84, 54, paper, 20), 34, 148),
    [63, 76, 89].map((x) => `<circle cx="${x}" cy="121" r="3.2" fill="${green}"/>`).join(''),
    placed(sprig(44, green, 3), 160, floor),
  ),
  'graphics/coupons.png': scene(
    placed(ticket(112, 58, honey), 104, 106, { turn: 10 }),
    placed(ticket(112, 58, paper) + placed(percentSign(22), 18, 0), 96, 126, { turn: -8 }),
    placed(sprig(44, green, 3), 168, floor),
  ),
  'graphics/bookShelfLogin.png': drawing(200, 200, bookcase, ground(14, 186, floor)),
  'graphics/emptyEvent.png': smallScene(160, placed(calendar(76, 84), -4, -8), placed(sprig(52), 52, 0)),
  'graphics/emptyStoreList.png': smallScene(148, farAway(148), placed(sprig(34, green, 3), 54, 0)),
  'graphics/comingSoon.png': smallScene(
    152,
    `<rect x="-26" y="-92" width="52" height="92" rx="9" ${outlined(paper)}/><path d="M-6 -84H6" ${line}/>`,
    placed(sprig(56), 0, -14),
    `<path d="M-14 -14H14" ${line}/>`,
  ),
  'icons/transferringToWeb2.png': smallScene(
    148,
    `<path d="M-46 -50H46" ${line}/>`,
    placed(
      bookRow([
        [12, 34, green],
        [10, 28, honey, 1],
        [14, 36, sage],
      ]),
      -36,
      -50,
    ),
    placed(parcel(46, 34), -18, 0),
    `<path d="M20 0L32 -96M40 0L44 -96M22.4 -18H40.6M25 -38H41.6M27.4 -58H42.4M30 -78H43.3" ${line}/>`,
  ),
  'icons/order_error.png': smallScene(
    120,
    placed(parcel(60, 46), -2, 0),
    `<circle cx="30" cy="-48" r="13" ${outlined(paper)}/><path d="M30 -55v8M30 -41.5v0" ${line.replace(/stroke="[^"]+"/, `stroke="${red}"`)}/>`,
  ),
  'icons/shopping_cart.png': smallScene(
    120,
    toteBag(
      56,
      48,
      green,
      placed(standingBook(13, 62, honey), -17, -10, { turn: -5 }) +
        placed(standingBook(15, 58, sage), 1, -10, { turn: 4 }),
    ),
    placed(ampersand(25, paper), -2, -24),
    placed(sprig(38, sage, 3), 43, 0),
  ),
  'graphics/EmptySearch.png': scene(placed(magnifier(36), 96, 104), placed(sprig(44, green, 3), 158, floor)),
  'graphics/bookShelf.png': drawing(200, 200, bookcase, ground(14, 186, floor)),
  'graphics/books.png': scene(
    placed(lyingBook(94, 20, green), 52, floor),
    placed(lyingBack(82, 16, honey, green), 60, floor - 20),
    placed(lyingBook(88, 18, sage), 55, floor - 36),
  ),
  'graphics/cafe.png': scene(
    placed(cup(64, 56), 94, floor - 6),
    placed(steam(34), 82, floor - 74),
    placed(steam(34), 100, floor - 74),
    `<path d="M48 ${floor - 6}H140a10 6 0 0 1 -10 6H58a10 6 0 0 1 -10 -6Z" ${outlined(honey)}/>`,
  ),
  'graphics/cafeSpill.png': scene(
    placed(cup(54, 46), 138, floor - 27, { turn: -90 }),
    `<path d="M44 ${floor}c4 -10 20 -4 28 -8c8 -4 16 -2 24 8Z" ${outlined(honey)}/>`,
  ),
  'graphics/cafeBrand.png': scene(
    placed(cup(74, 66, green), 94, floor),
    placed(ampersand(32, paper), 92, floor - 34),
    placed(steam(30), 94, floor - 80),
  ),
  'graphics/emptyInfo.png': scene(
    `<circle cx="100" cy="112" r="36" ${outlined(paper)}/><path d="M100 108v22M100 95v0" ${line}/>`,
    placed(sprig(44, green, 3), 158, floor),
  ),
  'graphics/emptyMembership.png': scene(
    placed(paymentCard(green), 100, 124, { turn: -7 }),
    placed(ampersand(21, paper), 124, 118, { turn: -7 }),
    placed(sprig(44, green, 3), 160, floor),
  ),
  'graphics/Alert.png': scene(
    `<path d="M100 74L142 146H58Z" ${outlined(honey)}/><path d="M100 98v22M100 132v0" ${line}/>`,
  ),
  'graphics/sweepstakes.jpg': drawing(
    1200,
    800,
    `<path d="M0 0H1200V800H0Z" fill="${mist}"/>`,
    placed(
      placed(ticket(112, 58, honey), 4, -16, { turn: 10 }) +
        placed(ticket(112, 58, paper) + placed(percentSign(22), 18, 0), 0, 6, { turn: -8 }),
      600,
      400,
      { scale: 5 },
    ),
  ),
  'icons/audio_book.png': drawing(
    320,
    320,
    `<path d="M0 0H320V320H0Z" fill="${sage}"/>`,
    placed(arch(232, 276, mist), 160, 320),
    placed(listeningBook() + placed(ampersand(27, paper), 3, -5), 160, 186, { scale: 2.6 }),
  ),
};
