/*
 * Composes four tall scenes as SVG markup and passes each, scaled up from its drawing board, to
 * photo. Helpers return fragments such as gradients, trees, furrows and books, and a scene is an
 * array of them joined in order, so a later fragment covers an earlier one. Fragments find
 * gradients, clips and masks by id, so a scene has to define the ids it uses. The scenes are built
 * while the module loads, so the constants they read have to stand above them. Variety comes from
 * arithmetic on indexes and seeds, not from random numbers.
 */
import { placed } from './motifs';
import { amber, gold, green, ink, lightGold, mix, navy, paper, tan, white } from './palette';
import { type Pictures, photo } from './picture';
import { ampersand, wordMark } from './wordMark';

/**
 * The pictures behind the welcome screen, drawn on 960 x 1440. They cover the window, so a phone shows the middle two
 * thirds. The logo and a title lie on the upper quarter, the buttons on the lower one: both stay pale and calm.
 */
const board = { width: 960, height: 1440 };

/**
 * The gradient runs from the top to the bottom of the shape it fills, not of the board, because
 * SVG measures it on the shape's own box by default. An offset of 0.24 is thus y 346 on the full
 * sky, but lies much closer to the crest on a hill. An id may occur only once within a scene.
 */
const gradient = (id: string, ...stops: [offset: number, colour: string, opacity?: number][]) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops
    .map(
      ([offset, colour, opacity = 1]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('')}</linearGradient>`;

/**
 * With SVG's default centre and radius, the glow reaches opacity 0 exactly at the rim of a circle
 * it fills, so no edge shows. Both stops have the same colour, so only the opacity changes on the
 * way out.
 */
const glow = (id: string, colour: string, strength = 1) =>
  `<radialGradient id="${id}"><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`;

/** A tree like an upright quill: a vane in two tones, parted where its barbs have opened. It stands on 0, 0. */
function quillTree(height: number, colour: string, lean = 0) {
  // Takes fractions of the tree's height, with y counted upwards, and turns them into SVG units,
  // where up is negative. For a height of 200, at(-0.128, 0.4) gives "-25.6 -80.0".
  const at = (x: number, y: number) => `${(x * height).toFixed(1)} ${(-y * height).toFixed(1)}`;
  // The two straight segments cut the notch: from the outer edge at 0.4 in to 0.05 from the axis,
  // and out again at 0.45. The vane starts at 0.13 and closes at the tip, the same two points as
  // the right one, so the halves meet without a gap.
  const left = `M${at(0, 0.13)}C${at(-0.075, 0.16)} ${at(-0.125, 0.27)} ${at(-0.128, 0.4)}L${at(-0.05, 0.375)}L${at(-0.128, 0.45)}C${at(-0.12, 0.7)} ${at(-0.06, 0.9)} ${at(0.012, 1)}Z`;
  // Its notch sits higher, between 0.6 and 0.645, and its belly is slightly wider, so the two
  // halves are not mirror images.
  const right = `M${at(0, 0.13)}C${at(0.06, 0.15)} ${at(0.118, 0.24)} ${at(0.13, 0.36)}C${at(0.138, 0.45)} ${at(0.132, 0.53)} ${at(0.118, 0.6)}L${at(0.045, 0.57)}L${at(0.105, 0.645)}C${at(0.085, 0.8)} ${at(0.05, 0.92)} ${at(0.012, 1)}Z`;
  // The foot starts 2 units below the origin whatever the height, so it dips into the ground the
  // tree is placed on. The shaft ends at 0.93, short of the tip.
  const shaft = `M0 2C${at(0.006, 0.4)} ${at(0, 0.7)} ${at(0.01, 0.93)}`;
  // The shaft comes last to lie over the seam of the two vanes. Its width is 1.4 up to a height of
  // 100 and grows from there, to 3.5 at 250, so that small far trees keep a visible stem. The
  // rotation turns about the foot, so a leaning tree stays on its spot; a positive lean tips it to
  // the right.
  return `<g transform="rotate(${lean})"><path d="${left}" fill="${mix(colour, lightGold, 0.22)}"/><path d="${right}" fill="${colour}"/><path d="${shaft}" fill="none" stroke="${mix(colour, ink, 0.3)}" stroke-width="${Math.max(1.4, height * 0.014)}" stroke-linecap="round"/></g>`;
}

/**
 * A row without a lean passes undefined on, which makes quillTree use its default of 0. Trees are
 * painted in the order of the rows, so a later one covers its neighbour where they overlap.
 */
const trees = (colour: string, rows: [x: number, y: number, height: number, lean?: number][]) =>
  rows.map(([x, y, height, lean]) => placed(quillTree(height, colour, lean), x, y)).join('');

/** Lines of words on a page of the open book, closer together the farther off they are. */
function lines(side: 1 | -1) {
  // The gutter is at x 480, and side mirrors a line about it: -1 draws the left page, 1 the right
  // one.
  return Array.from({ length: 13 }, (_, index) => {
    // Runs from 1/13 for the farthest line to exactly 1 for the nearest. Position, length,
    // thickness, word size and opacity all derive from it.
    const depth = (index + 1) / 13;
    // The exponent above 1 makes the perspective: the first two lines lie about 15 apart, the last
    // two about 31.
    const y = 905 + 300 * depth ** 1.35;
    const inner = 480 + side * (16 + 10 * depth);
    // From the second line on, this end lies beyond the board's edge, at x 1240 for the nearest
    // line on the right, so the text runs out of the picture instead of stopping inside it.
    const outer = 480 + side * (430 + 330 * depth);
    // Lifts the curve's two control points, so that each line arches with the swelling page, and
    // more so near the viewer.
    const bulge = 34 + 26 * depth;
    // A dash pattern of five words and five gaps. The even count matters: with an odd one, SVG
    // would swap dashes and gaps on each repeat. Everything grows with depth, and words, at even
    // positions, also stretch by up to 4/9 depending on the line, so that the lines don't match.
    // The leading 70 becomes 43.9 on the first line and 156.7 on the last.
    const words = [70, 12, 44, 12, 96, 12, 30, 12, 62, 12].map(
      (part, word) => part * (0.55 + depth) * (word % 2 ? 1 : 1 + ((index * 7 + word) % 5) / 9),
    );
    // Opacity falls from 1.02, which SVG treats as 1, to 0.00 on the nearest line, so the words
    // fade out towards the foot of the page.
    return `<path d="M${inner} ${y}C${480 + side * 120} ${y - bulge} ${480 + side * 260} ${y - bulge} ${outer} ${y - 4}" fill="none" stroke="${mix(tan, gold, 0.12)}" stroke-width="${2 + 4.5 * depth}" stroke-dasharray="${words.map((word) => word.toFixed(1)).join(' ')}" opacity="${(1.1 * (1 - depth)).toFixed(2)}"/>`;
  }).join('');
}

/** A small shop on a hill, its windows lit. Its lower left corner is 0, 0. */
const farShop = (wall: string, roof: string) =>
  [
    `<path d="M0 0V-44H84V0Z" fill="${wall}"/><path d="M56 0V-44H84V0Z" fill="${mix(wall, ink, 0.12)}"/>`,
    `<path d="M-7 -42L12 -74H80L92 -42Z" fill="${roof}"/><path d="M62 -70V-88H72V-70Z" fill="${mix(wall, ink, 0.12)}"/>`,
    `<path d="M8 0V-24a8 8 0 0 1 16 0V0Z" fill="${mix(green, ink, 0.1)}"/><path d="M31 -11V-28H50V-11ZM62 -11V-28H77V-11Z" fill="${amber}"/>`,
    `<path d="M40.5 -28V-11M69.500 -28V-11" stroke="${wall}" stroke-width="2"/>`,
  ].join('');

/** Ploughed rows that follow a hill, seen through its own outline. */
function rows(id: string, hill: string, colour: string, from: [number, number], spread: number, count: number) {
  // The furrows all leave from this one point, which works as their vanishing point.
  const [x, y] = from;
  const furrows = Array.from({ length: count }, (_, index) => {
    // The ends are spaced evenly, 260 below the start. With x 600, a spread of 74 and 22 furrows
    // they run from -214 to 1340, well past both edges of the board; with an even count, the
    // furrow at index count / 2 falls straight down.
    const end = x + (index - count / 2) * spread;
    // The control point is halfway across but only 46 down, so the outer furrows set off almost
    // flat along the crest and then bend downwards.
    return `<path d="M${x} ${y}Q${x + (end - x) * 0.5} ${y + 46} ${end} ${y + 260}"/>`;
  }).join('');
  // The clip cuts off what overruns the hill, so the outline should be the one the hill itself is
  // filled with. Two calls in one scene need different ids, as 'rows' and 'nearRows' have. The
  // clip follows the furrows when a surrounding group is moved, as in the night scene.
  return `<clipPath id="${id}"><path d="${hill}"/></clipPath><g clip-path="url(#${id})" fill="none" stroke="${colour}" stroke-width="3" opacity=".5">${furrows}</g>`;
}

/**
 * Each outline reaches down behind the crest of the next: the far hill ends at 960, while the
 * middle crest stays above 800. Trees and the shop are placed on these crests by fixed
 * coordinates, so a changed crest leaves them floating or sunk. The day and the night scene share
 * far and middle; night draws its own near hill, which goes deeper because no book covers its
 * foot.
 */
const hills = {
  far: 'M0 700C120 640 230 650 340 684S560 720 700 676S880 640 960 668V960H0Z',
  middle: 'M0 770C150 700 300 724 430 760S700 800 960 716V980H0Z',
  near: 'M0 846C180 770 330 800 480 838S800 858 960 800V1010H0Z',
};

/** Dawn over fields that rise from the far edge of an open book. */
const bookField = [
  gradient('sky', [0, paper], [0.24, paper], [0.38, mix(lightGold, paper, 0.55)], [0.5, mix(amber, white, 0.68)]),
  glow('halo', white, 0.95),
  gradient('far', [0, mix(green, paper, 0.6)], [0.5, mix(green, paper, 0.84)]),
  gradient('middle', [0, mix(green, paper, 0.4)], [0.7, mix(green, lightGold, 0.66)]),
  gradient('near', [0, mix(green, paper, 0.1)], [0.8, mix(green, lightGold, 0.36)]),
  gradient('page', [0, mix(tan, paper, 0.2)], [0.14, paper], [1, paper]),
  `<linearGradient id="fold"><stop offset="0" stop-color="${tan}" stop-opacity="0"/><stop offset=".5" stop-color="${mix(tan, ink, 0.12)}" stop-opacity=".75"/><stop offset="1" stop-color="${tan}" stop-opacity="0"/></linearGradient>`,
  `<path d="M0 0H960V1440H0Z" fill="url(#sky)"/>`,
  `<circle cx="590" cy="640" r="300" fill="url(#halo)"/><circle cx="590" cy="636" r="84" fill="${mix(amber, white, 0.5)}"/>`,
  `<g fill="${white}" opacity=".75"><path d="M214 508a13 13 0 0 1 13 -13H388a13 13 0 0 1 0 26H227a13 13 0 0 1 -13 -13ZM268 482a10 10 0 0 1 10 -10H356a10 10 0 0 1 0 20H278a10 10 0 0 1 -10 -10ZM640 456a11 11 0 0 1 11 -11H772a11 11 0 0 1 0 22H651a11 11 0 0 1 -11 -11Z"/></g>`,
  `<path d="${hills.far}" fill="url(#far)"/>`,
  trees(mix(green, paper, 0.5), [
    [150, 664, 54],
    [174, 662, 74],
    [200, 660, 50],
    [742, 666, 52],
    [766, 660, 70],
    [790, 658, 46],
  ]),
  `<path d="${hills.middle}" fill="url(#middle)"/>`,
  rows('rows', hills.middle, mix(green, lightGold, 0.75), [600, 700], 74, 22),
  placed(farShop(mix(tan, white, 0.5), mix(green, ink, 0.25)), 382, 752, { scale: 1.1 }),
  trees(mix(green, paper, 0.2), [
    [286, 734, 118, -2],
    [318, 738, 158],
    [352, 745, 104, 2],
    [700, 782, 96],
    [732, 776, 132, 1],
  ]),
  `<path d="${hills.near}" fill="url(#near)"/>`,
  rows('nearRows', hills.near, mix(green, lightGold, 0.4), [430, 770], 92, 26),
  trees(green, [
    [166, 812, 210, -2],
    [226, 806, 280, 1],
    [756, 850, 176, -1],
    [808, 842, 250, 2],
  ]),
  `<path d="M-60 934C140 838 380 846 480 900C580 846 820 838 1020 934V1500H-60Z" fill="url(#page)"/>`,
  lines(-1),
  lines(1),
  gradient('fade', [0, white], [1, '#000000']),
  '<mask id="upper"><path d="M440 898H520V1100H440Z" fill="url(#fade)"/></mask><path d="M480 898L508 1100H452Z" fill="url(#fold)" mask="url(#upper)"/>',
].join('');

/**
 * Colours the upper floor, its window bars, every other stripe of the awning and a cushion.
 */
const cream = mix(tan, white, 0.62);
/**
 * spines steps through this list by 5 per book. As 5 and 6 share no factor, six books in a row get
 * six different colours; a list of 5 or 10 colours would break that, and at 5 a whole row would
 * have one colour.
 */
const spineColours = [
  green,
  mix(gold, paper, 0.2),
  mix(green, paper, 0.4),
  tan,
  mix(green, ink, 0.3),
  mix(amber, white, 0.3),
];

/** A row of book backs between two points of a board. The same seed gives the same books. */
function spines(from: number, to: number, y: number, height: number, seed: number, shade = 0) {
  const books: string[] = [];
  let x = from;
  // The seed is the first index, and everything about a book derives from its index. The loop
  // stops once 6 units or fewer remain, which leaves a small gap at the end rather than a sliver
  // of a book.
  for (let index = seed; x < to - 6; index++) {
    // Widths repeat as 8, 12, 16, 10, 14 from an index divisible by 5. The last book is cut to the
    // space left, which the loop's condition keeps above 6.
    const width = Math.min(8 + ((index * 7) % 5) * 2, to - x);
    // Between 0.72 and 0.99 of the given height, so a book never rises above it: 44.6 to 61.4 for
    // a height of 62.
    const tall = height * (0.72 + ((index * 5) % 7) * 0.045);
    // The remainder stays inside the list for whole seeds from 0 up, so the fallback to green is
    // not reached with them. A shade above 0 draws the colour towards light gold, as for the books
    // in the lit shop window.
    const colour = mix(spineColours[(index * 5 + seed) % spineColours.length] ?? green, lightGold, shade);
    // The book stands on y and grows upwards. Drawing it one unit narrower than its slot leaves a
    // thin line of background between neighbours.
    books.push(`<path d="M${x} ${y}v${-tall}h${width - 1}v${tall}Z" fill="${colour}"/>`);
    // Books whose index divides by 3 get a gold band at four fifths of their height.
    if (index % 3 === 0)
      books.push(`<path d="M${x} ${y - tall * 0.8}h${width - 1}" stroke="${lightGold}" stroke-width="2"/>`);
    // One book in nine is followed by a gap of 12. With seed 3 from 222, books of 10, 14 and 8 end
    // at 254 and the next one starts at 266.
    x += index % 9 === 5 ? width + 12 : width;
  }
  return books.join('');
}

/** Scalloped stripes over a shop window. */
function awning(x: number, y: number, width: number, height: number, stripes: number) {
  // The width of a stripe at the top only; at the bottom the stripes are wider, because the awning
  // spreads by flare on both sides.
  const step = width / stripes;
  const flare = 16;
  return Array.from({ length: stripes }, (_, index) => {
    const top = x + index * step;
    // Both lower corners are worked out from the index rather than added up, so a stripe's right
    // corner is the next one's left. For x 196, width 568 and 14 stripes, the lower edge runs from
    // 180 to 780 and each stripe is 42.9 wide there.
    const left = x - flare + (index * (width + 2 * flare)) / stripes;
    const right = x - flare + ((index + 1) * (width + 2 * flare)) / stripes;
    const colour = index % 2 ? cream : green;
    // Exactly half the stripe's lower width, which makes the arc a true half circle, 21.4 deep in
    // the shop's awning. The scallop hangs below y + height, so the awning is taller than its
    // height says.
    const radius = (right - left) / 2;
    // The first path is the stripe with its scallop; the second draws the same scallop again in a
    // darker tone, as the hanging edge. The opposite sweep flags belong together: one arc runs
    // from right to left, the other from left to right, and both bulge downwards.
    return `<path d="M${top} ${y}H${top + step}L${right} ${y + height}a${radius} ${radius} 0 0 1 ${left - right} 0Z" fill="${colour}"/><path d="M${left} ${y + height}a${radius} ${radius} 0 0 0 ${right - left} 0Z" fill="${mix(colour, ink, 0.12)}"/>`;
  }).join('');
}

/** A pot with three quill shrubs, standing on 0, 0. */
const planter = [
  placed(quillTree(120, mix(green, paper, 0.12), -14), -14, -40),
  placed(quillTree(120, mix(green, paper, 0.12), 14), 14, -40),
  placed(quillTree(150, green), 0, -40),
  `<path d="M-30 -52H30L24 0H-24Z" fill="${mix(gold, tan, 0.45)}"/><path d="M-34 -58H34V-46H-34Z" fill="${mix(gold, tan, 0.25)}"/>`,
].join('');

/**
 * Kept in a constant because the scene reads two outlines from it, the letters and the ampersand,
 * and fills them with different colours.
 */
const sign = wordMark();

/** The store at a quiet street, a set table before its window. */
const storeFront = [
  gradient('sky', [0, paper], [0.3, paper], [0.62, mix(lightGold, paper, 0.35)]),
  gradient('street', [0, mix(tan, paper, 0.25)], [0.3, paper], [1, paper]),
  gradient('inside', [0, mix(amber, white, 0.62)], [1, mix(amber, white, 0.36)]),
  glow('lamp', white, 0.95),
  `<path d="M0 0H960V1440H0Z" fill="url(#sky)"/>`,
  `<g fill="${mix(green, paper, 0.84)}"><path d="M-10 1010V560L70 500L150 560V1010ZM812 1010V590H860V540H900V590H980V1010Z"/></g>`,
  `<g fill="${mix(green, paper, 0.74)}"><path d="M60 1010V650L128 596L196 650V1010ZM766 1010V640L836 584L906 640V1010Z"/></g>`,
  trees(mix(green, paper, 0.55), [
    [40, 1004, 260],
    [920, 1004, 290],
    [874, 1004, 200],
  ]),
  // upper floor
  `<path d="M186 1006V452H774V1006Z" fill="${cream}"/><path d="M168 452L210 404H750L792 452Z" fill="${mix(green, ink, 0.28)}"/><path d="M640 420V376H676V420Z" fill="${mix(tan, gold, 0.2)}"/>`,
  [262, 438, 614]
    .map(
      (x) =>
        `<path d="M${x} 566V506a42 42 0 0 1 84 0V566Z" fill="${mix(green, paper, 0.5)}"/><path d="M${x + 42} 464V566M${x} 516H${x + 84}" stroke="${cream}" stroke-width="5"/><path d="M${x - 8} 566H${x + 92}v9H${x - 8}Z" fill="${tan}"/>`,
    )
    .join(''),
  // shop front
  `<path d="M186 596H774V1006H186Z" fill="${mix(green, ink, 0.12)}"/><path d="M174 592H786V654H174Z" fill="${green}"/>`,
  placed(`<path d="${sign.letters}" fill="${paper}"/><path d="${sign.ampersand}" fill="${lightGold}"/>`, 290, 607, {
    scale: 0.76,
  }),
  `<path d="M216 690H556V940H216Z" fill="url(#inside)"/>`,
  spines(222, 550, 800, 62, 3, 0.3),
  `<path d="M216 800H556v6H216Z" fill="${mix(gold, tan, 0.4)}"/>`,
  spines(222, 550, 878, 62, 8, 0.3),
  `<path d="M216 878H556v6H216Z" fill="${mix(gold, tan, 0.4)}"/>`,
  spines(222, 420, 940, 48, 14, 0.15),
  '<circle cx="300" cy="752" r="80" fill="url(#lamp)"/><circle cx="472" cy="752" r="80" fill="url(#lamp)"/>',
  `<path d="M300 690V738M472 690V738" stroke="${ink}" stroke-width="3"/><path d="M278 752a22 20 0 0 1 44 0ZM450 752a22 20 0 0 1 44 0Z" fill="${mix(green, ink, 0.4)}"/>`,
  `<path d="M386 690V940M216 690H556V940H216Z" fill="none" stroke="${mix(green, ink, 0.32)}" stroke-width="9"/>`,
  `<path d="M596 1000V690H738V1000Z" fill="${mix(green, ink, 0.32)}"/><path d="M616 904V712H718V904Z" fill="url(#inside)"/><path d="M616 904V800L718 712V800Z" fill="${white}" opacity=".35"/><circle cx="706" cy="930" r="6" fill="${gold}"/>`,
  awning(196, 654, 568, 54, 14),
  `<path d="M586 1000H748V1012H586Z" fill="${tan}"/><path d="M0 1006H960V1440H0Z" fill="url(#street)"/><path d="M150 1006H810v7H150Z" fill="${mix(tan, ink, 0.12)}" opacity=".5"/>`,
  placed(planter, 776, 1018),
  placed(planter, 186, 1012, { scale: 0.8 }),
  // the table
  `<ellipse cx="386" cy="1052" rx="170" ry="13" fill="${tan}" opacity=".8"/>`,
  `<g fill="none" stroke="${mix(green, ink, 0.45)}" stroke-width="8" stroke-linecap="round"><path d="M386 920V1044M350 1048L386 1020L422 1048"/><path d="M272 862C262 900 266 930 272 960M272 960H326M276 962L266 1048M322 962L332 1048"/><path d="M500 862C510 900 506 930 500 960M500 960H446M496 962L506 1048M450 962L440 1048"/></g>`,
  `<path d="M306 910H466a7 7 0 0 1 0 14H306a7 7 0 0 1 0 -14Z" fill="${mix(green, ink, 0.3)}"/>`,
  `<path d="M331 878H377V890C377 904 368 910 360 910H348C340 910 331 904 331 890Z" fill="${white}"/><path d="M377 884h5a8 8 0 0 1 0 16h-8" fill="none" stroke="${white}" stroke-width="5"/>`,
  `<path d="M396 910V900H452V910ZM402 900V891H446V900Z" fill="${gold}"/><path d="M402 900V891H446V900Z" fill="${paper}"/>`,
].join('');

/** A cat asleep, curled up on 0, 0. */
const cat = [
  `<path d="M-58 0C-66 -44 -22 -64 14 -58C50 -52 66 -22 58 0Z" fill="${mix(amber, white, 0.28)}"/>`,
  `<path d="M-62 -2C-40 10 20 8 54 -6C66 -12 60 -24 50 -18C26 -6 -20 -4 -46 -12Z" fill="${mix(amber, gold, 0.35)}"/>`,
  `<path d="M-66 -14C-70 -34 -54 -44 -38 -42C-20 -42 -12 -28 -16 -14C-20 0 -60 2 -66 -14Z" fill="${mix(amber, white, 0.16)}"/><path d="M-64 -24L-66 -52L-46 -40ZM-32 -41L-16 -52L-15 -24Z" fill="${mix(amber, white, 0.16)}"/>`,
  `<path d="M-54 -22q5 4 10 0M-34 -22q5 4 10 0" fill="none" stroke="${mix(ink, gold, 0.2)}" stroke-width="2.4" stroke-linecap="round"/>`,
].join('');

/**
 * An arch 448 wide whose radius of 224 is half of that, so its top lies at 616 - 224 = 392, where
 * the window's upright bar begins. The same outline clips the view and is then stroked 16 wide in
 * white, which hides the cut edge. The bars and the outer moulding repeat these measures as plain
 * numbers and have to change with it.
 */
const pane = 'M256 884V616a224 224 0 0 1 448 0V884Z';

/** A seat in a window that looks out on the fields. */
const readingNook = [
  gradient('wall', [0, paper], [0.28, paper], [0.66, mix(tan, paper, 0.35)]),
  gradient('floor', [0, mix(tan, gold, 0.12)], [0.18, mix(tan, paper, 0.5)], [0.4, paper], [1, paper]),
  gradient('sky', [0, mix(green, white, 0.8)], [0.5, mix(lightGold, white, 0.5)], [0.72, mix(amber, white, 0.55)]),
  gradient('far', [0, mix(green, paper, 0.55)], [1, mix(green, paper, 0.84)]),
  gradient('near', [0, mix(green, paper, 0.2)], [1, mix(green, lightGold, 0.5)]),
  glow('halo', white, 0.9),
  glow('lamp', mix(amber, white, 0.6), 0.7),
  `<path d="M0 0H960V1440H0Z" fill="url(#wall)"/>`,
  `<clipPath id="pane"><path d="${pane}"/></clipPath><g clip-path="url(#pane)">`,
  `<path d="M240 380H720V890H240Z" fill="url(#sky)"/><circle cx="590" cy="700" r="170" fill="url(#halo)"/><circle cx="590" cy="704" r="46" fill="${mix(amber, white, 0.35)}"/>`,
  '<path d="M240 750C330 700 420 716 500 740S640 760 720 716V890H240Z" fill="url(#far)"/>',
  trees(mix(green, paper, 0.42), [
    [300, 726, 74],
    [322, 724, 96],
    [660, 744, 66],
  ]),
  '<path d="M240 812C330 776 420 786 520 816S660 830 720 800V890H240Z" fill="url(#near)"/>',
  trees(mix(green, paper, 0.06), [
    [278, 808, 150, -2],
    [318, 802, 200, 1],
    [672, 830, 140, 1],
  ]),
  '</g>',
  `<g fill="none" stroke="${white}" stroke-width="16"><path d="${pane}"/></g><g fill="none" stroke="${white}" stroke-width="8"><path d="M480 392V884M256 616H704"/></g>`,
  `<path d="M240 884V616a240 240 0 0 1 480 0V884" fill="none" stroke="${mix(tan, ink, 0.08)}" stroke-width="6"/>`,
  // a lamp to read by, and the house's sign in a frame
  `<path d="M786 560V640M786 600C770 560 744 552 728 566" fill="none" stroke="${gold}" stroke-width="7" stroke-linecap="round"/><path d="M702 604L716 560H746L760 604Z" fill="${green}"/><circle cx="731" cy="640" r="90" fill="url(#lamp)"/>`,
  `<rect x="164" y="566" width="60" height="78" rx="4" fill="${white}" stroke="${mix(gold, paper, 0.2)}" stroke-width="6"/>`,
  placed(ampersand(34, green), 194, 605),
  // seat with books under it
  `<path d="M0 1010H960V1440H0Z" fill="url(#floor)"/>`,
  `<path d="M186 908H774V1014H186Z" fill="${white}"/><path d="M206 926H470V1002H206ZM490 926H754V1002H490Z" fill="${mix(tan, ink, 0.1)}"/>`,
  spines(214, 462, 1002, 62, 4),
  spines(498, 690, 1002, 62, 11),
  `<path d="M192 880H768a14 14 0 0 1 14 14V898a14 14 0 0 1 -14 14H192a14 14 0 0 1 -14 -14V894a14 14 0 0 1 14 -14Z" fill="${green}"/><path d="M186 904H774" stroke="${mix(green, ink, 0.3)}" stroke-width="3" opacity=".6"/>`,
  `<g transform="translate(250 880) rotate(-10)"><rect x="-44" y="-84" width="92" height="84" rx="18" fill="${mix(gold, paper, 0.25)}"/><path d="M-26 -42H30M2 -70V-14" stroke="${mix(gold, ink, 0.1)}" stroke-width="3" stroke-linecap="round" opacity=".5"/></g>`,
  `<g transform="translate(318 880) rotate(7)"><rect x="-36" y="-66" width="74" height="66" rx="15" fill="${cream}"/></g>`,
  placed(cat, 640, 882),
  `<path d="M420 880V868H506V880ZM428 868V857H498V868Z" fill="${mix(green, ink, 0.25)}"/><path d="M428 868V857H498V868Z" fill="${paper}"/><path d="M444 826H480V838C480 850 474 857 468 857H456C450 857 444 850 444 838Z" fill="${white}"/><path d="M480 832h4a7 7 0 0 1 0 14h-6" fill="none" stroke="${white}" stroke-width="4"/>`,
  `<ellipse cx="480" cy="1052" rx="300" ry="20" fill="${mix(green, paper, 0.78)}"/><ellipse cx="480" cy="1052" rx="262" ry="14" fill="none" stroke="${paper}" stroke-width="3"/>`,
  placed(planter, 168, 1040, { scale: 1.15 }),
].join('');

/**
 * Night over the same fields, 3 : 8 and anchored at the bottom: a phone shows the lower four fifths, a tablet the lower
 * half. White text lies on the sky of either, so everything that stands out keeps to the lowest quarter.
 */
const nightField = [
  gradient('sky', [0, mix(navy, ink, 0.72)], [0.55, mix(green, ink, 0.62)], [0.84, mix(green, ink, 0.12)]),
  gradient('far', [0, mix(green, ink, 0.3)], [1, mix(green, ink, 0.12)]),
  gradient('middle', [0, mix(green, ink, 0.46)], [1, mix(green, ink, 0.3)]),
  gradient('near', [0, mix(green, ink, 0.66)], [1, mix(green, ink, 0.5)]),
  '<path d="M0 0H960V2560H0Z" fill="url(#sky)"/>',
  `<g fill="${lightGold}">${Array.from({ length: 70 }, (_, index) => {
    const x = 480 + 480 * Math.sin(index * index * 1.7);
    const y = 950 + 900 * Math.sin(index * index * 2.9 + 1);
    return `<circle cx="${x}" cy="${y}" r="${1.6 + (index % 3) * 0.9}" opacity="${0.25 + (index % 4) * 0.15}"/>`;
  }).join('')}</g>`,
  `<circle cx="716" cy="1990" r="62" fill="${lightGold}"/>`,
  placed(ampersand(64, mix(green, ink, 0.3)), 716, 1986),
  placed(
    [
      `<path d="${hills.far}" fill="url(#far)"/>`,
      trees(mix(green, ink, 0.34), [
        [150, 664, 54],
        [174, 662, 74],
        [200, 660, 50],
        [792, 658, 60],
      ]),
      `<path d="${hills.middle}" fill="url(#middle)"/>`,
      rows('rows', hills.middle, mix(green, lightGold, 0.2), [600, 700], 74, 22),
      placed(farShop(mix(green, paper, 0.35), mix(green, ink, 0.75)), 382, 752, { scale: 1.1 }),
      trees(mix(green, ink, 0.52), [
        [286, 734, 118, -2],
        [318, 738, 158],
        [352, 745, 104, 2],
        [700, 782, 96],
        [732, 776, 132, 1],
      ]),
      '<path d="M0 846C180 770 330 800 480 838S800 858 960 800V1200H0Z" fill="url(#near)"/>',
      trees(mix(green, ink, 0.7), [
        [96, 850, 250, -2],
        [166, 836, 330, 1],
        [796, 866, 210, -1],
        [862, 850, 300, 2],
      ]),
    ].join(''),
    0,
    1420,
  ),
].join('');

/**
 * The scale of 1.5 turns the board of 960 x 1440 into exactly 1440 x 2160. The proportions have to
 * stay equal, or the drawing would be cropped or leave a bare strip.
 */
const background = (content: string) => photo(1440, 2160, placed(content, 0, 0, { scale: 1440 / board.width }));

/**
 * The night scene does not use the common board: it is drawn on 960 x 2560, and the scale of 1.125
 * brings that to 1080 x 2880.
 */
export const welcome: Pictures = {
  'loginScreen/shopping.jpg': background(bookField),
  'loginScreen/cafe.jpg': background(storeFront),
  'loginScreen/member.jpg': background(readingNook),
  'graphics/forceUpgradeScreen.png': photo(1080, 2880, placed(nightField, 0, 0, { scale: 1080 / 960 })),
};
