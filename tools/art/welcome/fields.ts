import { amber, gold, green, ink, lightGold, mix, navy, paper, tan, white } from '../palette';
import { area, placed } from '../picture';
import { ampersand } from '../wordMark';
import { circle, glow, gradient, type Place, trees } from './scenery';

const hills = {
  far: 'M0 700C120 640 230 650 340 684S560 720 700 676S880 640 960 668V960H0Z',
  middle: 'M0 770C150 700 300 724 430 760S700 800 960 716V980H0Z',
  near: 'M0 846C180 770 330 800 480 838S800 858 960 800V1200H0Z',
};

/** Ploughed rows that run down a hill from one point, cut off at its outline. */
function furrows(hill: keyof typeof hills, colour: string, x: number, y: number, spread: number) {
  const rows = Array.from({ length: 24 }, (_, index) => {
    const end = x + (index - 12) * spread;
    return `M${x} ${y}Q${(x + end) / 2} ${y + 46} ${end} ${y + 260}`;
  }).join('');
  return `<clipPath id="${hill}Rows"><path d="${hills[hill]}"/></clipPath><path d="${rows}" clip-path="url(#${hill}Rows)" fill="none" stroke="${colour}" stroke-width="3" opacity=".5"/>`;
}

const besideTheShop: Place[] = [
  [286, 734, 118, -2],
  [318, 738, 158],
  [352, 745, 104, 2],
  [700, 782, 96],
  [732, 776, 132, 1],
];

/** A small shop, its windows lit. */
function farShop(wall: string, roof: string) {
  const shade = mix(wall, ink, 0.12);
  return placed(
    [
      area('M0 0V-44H84V0Z', wall),
      area('M56 0V-44H84V0ZM62 -70V-88H72V-70Z', shade),
      area('M-7 -42L12 -74H80L92 -42Z', roof),
      area('M8 0V-24a8 8 0 0 1 16 0V0Z', mix(green, ink, 0.1)),
      area('M31 -11V-28H39.5V-11ZM41.5 -11V-28H50V-11ZM62 -11V-28H68.5V-11ZM70.5 -11V-28H77V-11Z', amber),
    ].join(''),
    382,
    752,
    { scale: 1.1 },
  );
}

/** Lines of words on a page of the open book, closer together the farther off they are. */
function wordsOnPage(side: 1 | -1) {
  return Array.from({ length: 13 }, (_, index) => {
    const depth = (index + 1) / 13;
    const y = 905 + 300 * depth ** 1.35;
    const crest = y - 34 - 26 * depth;
    const along = (distance: number) => 480 + side * distance;
    const words = [70, 12, 44, 12, 96, 12, 30, 12, 62, 12].map((length, word) => {
      const variety = word % 2 ? 1 : 1 + ((index * 7 + word) % 5) / 9;
      return (length * (0.55 + depth) * variety).toFixed(1);
    });
    const line = `M${along(16 + 10 * depth)} ${y}C${along(120)} ${crest} ${along(260)} ${crest} ${along(430 + 330 * depth)} ${y - 4}`;
    return `<path d="${line}" fill="none" stroke="${mix(tan, gold, 0.12)}" stroke-width="${2 + 4.5 * depth}" stroke-dasharray="${words.join(' ')}" opacity="${(1.1 * (1 - depth)).toFixed(2)}"/>`;
  }).join('');
}

/** The valley between the pages, darkest in its middle and fading towards the reader. */
const gutter = [
  `<linearGradient id="fold"><stop stop-color="${tan}" stop-opacity="0"/><stop offset=".5" stop-color="${mix(tan, ink, 0.12)}" stop-opacity=".75"/><stop offset="1" stop-color="${tan}" stop-opacity="0"/></linearGradient>`,
  gradient('fade', [0, white], [1, '#000000']),
  `<mask id="upper">${area('M440 898H520V1100H440Z', 'url(#fade)')}</mask><path d="M480 898L508 1100H452Z" fill="url(#fold)" mask="url(#upper)"/>`,
].join('');

const clouds =
  'M214 508a13 13 0 0 1 13 -13H388a13 13 0 0 1 0 26H227a13 13 0 0 1 -13 -13ZM268 482a10 10 0 0 1 10 -10H356a10 10 0 0 1 0 20H278a10 10 0 0 1 -10 -10ZM640 456a11 11 0 0 1 11 -11H772a11 11 0 0 1 0 22H651a11 11 0 0 1 -11 -11Z';

/** Dawn over fields that rise from the far edge of an open book. */
export const bookField = [
  gradient('sky', [0, paper], [0.24, paper], [0.38, mix(lightGold, paper, 0.55)], [0.5, mix(amber, white, 0.68)]),
  gradient('far', [0, mix(green, paper, 0.6)], [0.5, mix(green, paper, 0.84)]),
  gradient('middle', [0, mix(green, paper, 0.4)], [0.7, mix(green, lightGold, 0.66)]),
  gradient('near', [0, mix(green, paper, 0.1)], [0.45, mix(green, lightGold, 0.36)]),
  gradient('page', [0, mix(tan, paper, 0.2)], [0.14, paper]),
  glow('halo', white, 0.95),
  area('M0 0H960V1440H0Z', 'url(#sky)'),
  circle(590, 640, 300, 'url(#halo)'),
  circle(590, 636, 84, mix(amber, white, 0.5)),
  area(clouds, white, 0.75),
  area(hills.far, 'url(#far)'),
  trees(mix(green, paper, 0.5), [
    [150, 664, 54],
    [174, 662, 74],
    [200, 660, 50],
    [742, 666, 52],
    [766, 660, 70],
    [790, 658, 46],
  ]),
  area(hills.middle, 'url(#middle)'),
  furrows('middle', mix(green, lightGold, 0.75), 600, 700, 74),
  farShop(mix(tan, white, 0.5), mix(green, ink, 0.25)),
  trees(mix(green, paper, 0.2), besideTheShop),
  area(hills.near, 'url(#near)'),
  furrows('near', mix(green, lightGold, 0.4), 430, 770, 92),
  trees(green, [
    [166, 812, 210, -2],
    [226, 806, 280, 1],
    [756, 850, 176, -1],
    [808, 842, 250, 2],
  ]),
  area('M-60 934C140 838 380 846 480 900C580 846 820 838 1020 934V1500H-60Z', 'url(#page)'),
  wordsOnPage(-1),
  wordsOnPage(1),
  gutter,
].join('');

/** Bright at the sides; behind the text so faint that none looks like a full stop. */
const stars = Array.from({ length: 90 }, (_, index) => {
  const x = 480 + 480 * Math.sin(index * index * 1.7);
  const y = 950 + 900 * Math.sin(index * index * 2.9 + 1);
  const isBehindText = Math.abs(x - 480) < 380 && y < 1720;
  return circle(
    Math.round(x),
    Math.round(y),
    isBehindText ? 1.5 : 1.6 + (index % 3) * 0.9,
    mix(lightGold, mix(green, ink, 0.5), isBehindText ? 0.72 : (index % 4) * 0.2),
  );
}).join('');

/**
 * Night over the same fields, 960 x 2560 and anchored at the bottom: a phone shows the lower four fifths, a tablet the
 * lower half. White text lies on the sky of either, so everything that stands out keeps to the lowest quarter.
 */
export const nightField = [
  gradient('sky', [0, mix(navy, ink, 0.72)], [0.55, mix(green, ink, 0.62)], [0.84, mix(green, ink, 0.12)]),
  gradient('far', [0, mix(green, ink, 0.3)], [1, mix(green, ink, 0.12)]),
  gradient('middle', [0, mix(green, ink, 0.46)], [1, mix(green, ink, 0.3)]),
  gradient('near', [0, mix(green, ink, 0.66)], [1, mix(green, ink, 0.5)]),
  area('M0 0H960V2560H0Z', 'url(#sky)'),
  stars,
  circle(716, 1990, 62, lightGold),
  placed(ampersand(64, mix(green, ink, 0.3)), 716, 1986),
  '<g transform="translate(0 1420)">',
  area(hills.far, 'url(#far)'),
  trees(mix(green, ink, 0.34), [
    [150, 664, 54],
    [174, 662, 74],
    [200, 660, 50],
    [792, 658, 60],
  ]),
  area(hills.middle, 'url(#middle)'),
  furrows('middle', mix(green, lightGold, 0.2), 600, 700, 74),
  farShop(mix(green, paper, 0.35), mix(green, ink, 0.75)),
  trees(mix(green, ink, 0.52), besideTheShop),
  area(hills.near, 'url(#near)'),
  trees(mix(green, ink, 0.7), [
    [96, 850, 250, -2],
    [166, 836, 330, 1],
    [796, 866, 210, -1],
    [862, 850, 300, 2],
  ]),
  '</g>',
].join('');
