/*
 * Composes one SVG scene on 960 x 1440 as a string, painted from back to front: wall, view, window
 * frame, floor, bench, and then what rests on or before it. The parts fill themselves by id, such
 * as url(#sky) or url(#lamp), and those ids get their colours only from the gradients and glows at
 * the head of the final list. Other scenes use some of the same ids for other colours, so each
 * scene needs a document of its own.
 */
import { amber, gold, green, ink, lightGold, mix, paper, tan, white } from '../palette';
import { area, placed, stroke } from '../picture';
import { ampersand } from '../wordMark';
import { circle, cream, glow, gradient, planter, spines, trees } from './scenery';

/**
 * An arch 448 wide on a half circle of radius 224, so its top lies at 616 - 224 = 392. It serves
 * both as the clip of the view and as the line of the frame, which keeps the two in step.
 */
const pane = 'M256 884V616a224 224 0 0 1 448 0V884Z';

/**
 * The first string opens the clipped group and the last closes it, so new scenery belongs between
 * them. Sky and hills run past the pane, from 240 to 720 against 256 to 704, to leave no gap at
 * its edge. The hills follow the sun and cover the lower part of its halo.
 */
const view = [
  `<clipPath id="pane"><path d="${pane}"/></clipPath><g clip-path="url(#pane)">`,
  area('M240 380H720V890H240Z', 'url(#sky)'),
  circle(590, 700, 170, 'url(#halo)'),
  circle(590, 704, 46, mix(amber, white, 0.35)),
  area('M240 750C330 700 420 716 500 740S640 760 720 716V890H240Z', 'url(#far)'),
  trees(mix(green, paper, 0.42), [
    [300, 726, 74],
    [322, 724, 96],
    [660, 744, 66],
  ]),
  area('M240 812C330 776 420 786 520 816S660 830 720 800V890H240Z', 'url(#near)'),
  trees(mix(green, paper, 0.06), [
    [278, 808, 150, -2],
    [318, 802, 200, 1],
    [672, 830, 140, 1],
  ]),
  '</g>',
].join('');

/**
 * These numbers repeat those of the pane and must change with it: the upright starts at the arch's
 * top, 392, and the crossbar lies at 616, where the curve begins. The outer line keeps the same
 * centre with a radius of 240.
 */
const windowFrame = [
  `<path d="${pane}" fill="none" stroke="${white}" stroke-width="16"/>`,
  stroke('M480 392V884M256 616H704', white, 8),
  stroke('M240 884V616a240 240 0 0 1 480 0V884', mix(tan, ink, 0.08), 6),
].join('');

/** A lamp to read by, and the house's sign in a frame. */
const onTheWall = [
  circle(731, 640, 90, 'url(#lamp)'),
  stroke('M786 560V640M786 600C770 560 744 552 728 566', gold, 7),
  area('M702 604L716 560H746L760 604Z', green),
  `<rect x="164" y="566" width="60" height="78" rx="4" fill="${white}" stroke="${mix(gold, paper, 0.2)}" stroke-width="6"/>`,
  placed(ampersand(34, green), 194, 605),
].join('');

/** A cat asleep, curled up on 0, 0. */
const cat = [
  area('M-58 0C-66 -44 -22 -64 14 -58C50 -52 66 -22 58 0Z', mix(amber, white, 0.28)),
  area('M-62 -2C-40 10 20 8 54 -6C66 -12 60 -24 50 -18C26 -6 -20 -4 -46 -12Z', mix(amber, gold, 0.35)),
  area(
    'M-66 -14C-70 -34 -54 -44 -38 -42C-20 -42 -12 -28 -16 -14C-20 0 -60 2 -66 -14ZM-64 -24L-66 -52L-46 -40ZM-32 -41L-16 -52L-15 -24Z',
    mix(amber, white, 0.16),
  ),
  stroke('M-54 -22q5 4 10 0M-34 -22q5 4 10 0', mix(ink, gold, 0.2), 2.4),
].join('');

/**
 * Both are drawn upwards from 0, which lands on 880, the top of the bench's cushion. The second
 * overlaps the first, so their order matters.
 */
const pillows = [
  placed(
    `<rect x="-44" y="-84" width="92" height="84" rx="18" fill="${mix(gold, paper, 0.25)}"/>${stroke('M-26 -42H30M2 -70V-14', mix(gold, paper, 0.05), 3)}`,
    250,
    880,
    { turn: -10 },
  ),
  placed(`<rect x="-36" y="-66" width="74" height="66" rx="15" fill="${cream}"/>`, 318, 880, { turn: 7 }),
].join('');

/**
 * Stacked in absolute positions: one book from 880 to 868, the next up to 857, and the cup on
 * that. If the cushion moves, these move with it, as do the pillows and the cat.
 */
const cupOnBooks = [
  area('M420 880V868H506V880Z', mix(green, ink, 0.25)),
  area('M428 868V857H498V868Z', paper),
  area('M444 826H480V838C480 850 474 857 468 857H456C450 857 444 850 444 838Z', white),
  stroke('M480 832h4a7 7 0 0 1 0 14h-6', white, 4),
].join('');

/** A bench with books under it. */
const seat = [
  area('M186 908H774V1014H186Z', white),
  area('M206 926H470V1002H206ZM490 926H754V1002H490Z', mix(tan, ink, 0.1)),
  spines(214, 462, 1002, 62, 4),
  spines(498, 690, 1002, 62, 11),
  `<rect x="178" y="880" width="604" height="32" rx="14" fill="${green}"/>`,
  stroke('M186 904H774', mix(green, ink, 0.18), 3),
].join('');

/**
 * The inner ring lies 38 in from the sides but only 6 from the top and bottom, so that the rug
 * looks flat on the floor.
 */
const rug = `<ellipse cx="480" cy="1052" rx="300" ry="20" fill="${mix(green, paper, 0.78)}"/><ellipse cx="480" cy="1052" rx="262" ry="14" fill="none" stroke="${paper}" stroke-width="3"/>`;

/** A seat in a window that looks out on the fields. A member card turns before it in the animation over this picture. */
export const readingNook = [
  gradient('wall', [0, paper], [0.28, paper], [0.66, mix(tan, paper, 0.35)]),
  gradient('floor', [0, mix(tan, gold, 0.12)], [0.18, mix(tan, paper, 0.5)], [0.4, paper]),
  gradient('sky', [0, mix(green, white, 0.8)], [0.5, mix(lightGold, white, 0.5)], [0.72, mix(amber, white, 0.55)]),
  gradient('far', [0, mix(green, paper, 0.55)], [1, mix(green, paper, 0.84)]),
  gradient('near', [0, mix(green, paper, 0.2)], [1, mix(green, lightGold, 0.5)]),
  glow('halo', white, 0.9),
  glow('lamp', mix(amber, white, 0.6), 0.7),
  area('M0 0H960V1440H0Z', 'url(#wall)'),
  view,
  windowFrame,
  onTheWall,
  area('M0 1010H960V1440H0Z', 'url(#floor)'),
  seat,
  pillows,
  placed(cat, 640, 882),
  cupOnBooks,
  rug,
  placed(planter, 168, 1040, { scale: 1.15 }),
].join('');
