/*
 * Draws covers for books of ideas on a sheet of 600 by 900, each as one string of SVG shapes made
 * from the title and the author. Many build a small motif around 0,0 first, such as a leaf pair, a
 * soldier or a spoon, and then repeat it by place, angle or size. The string is in painting order,
 * so backgrounds come first and lettering usually last. Covers with chance in them read one number
 * source in sequence, so the order of the draws is part of the picture. The table at the end finds
 * a cover by its number.
 */
import { hills, leaf, pine } from '../scenery';
import {
  around,
  chance,
  circle,
  ellipse,
  fade,
  glow,
  line,
  moved,
  type Point,
  path,
  polygon,
  rect,
  times,
} from '../svg';
import { type Cover, capitals, words } from './cover';

const meditations: Cover = ({ title, by }) => {
  const gold = '#d8ab5a';
  // Side is 1 or -1 and flips the signs of the angles, so the two halves mirror each other.
  const wreath = (side: number) =>
    times(15, (i) => {
      // Climbs from 176, almost at the bottom, to 22 near the top, which leaves the wreath open by
      // 44 degrees above and nearly closed below, where the ribbon covers the join.
      const turn = side * (176 - i * 11);
      const at = around([300, 400], turn, 190);
      // The two leaves point 28 degrees to either side of the direction in which the branch
      // climbs, since 62 and 118 lie evenly around 90. They shorten from 62 to 48 towards the tip.
      return leaf(at, turn + side * -62, 62 - i, gold, 0.26) + leaf(at, turn + side * -118, 62 - i, gold, 0.26);
    });
  return (
    rect(0, 0, 600, 900, '#5a1f24') +
    rect(34, 34, 532, 832, 'none', { stroke: gold, 'stroke-width': 2 }) +
    rect(44, 44, 512, 812, 'none', { stroke: gold, 'stroke-width': 6 }) +
    wreath(1) +
    wreath(-1) +
    path('M276 584q24 16 48 0l10 40q-12-14-34-14t-34 14z', gold) +
    capitals(title, { face: 'old', color: '#f6e7c8', y: 376, size: 46, width: 290, lines: 1, spacing: 0.06 }) +
    capitals(by, { face: 'old', color: gold, y: 736, size: 38, width: 440, spacing: 0.1 })
  );
};

const artOfWar: Cover = ({ title, by }) => {
  // Centred on 0,0 so that moved can set it in ranks of eight. The red line goes round the right
  // of those ranks and back beneath them, so it has to be redrawn if the block grows.
  const soldier = polygon('0,-15 13,13 -13,13', '#1c1b1a');
  return (
    rect(0, 0, 600, 900, '#f2ead8') +
    // An army looks to the front
    times(48, (i) => moved(soldier, 96 + (i % 8) * 58, 440 + Math.floor(i / 8) * 50)) +
    // and the battle is decided behind it.
    line('M560 330Q590 700 430 776T210 770', '#c8281e', 9) +
    polygon('164,762 224,736 220,796', '#c8281e') +
    circle(560, 330, 12, '#c8281e') +
    capitals(title, { face: 'tall', color: '#c8281e', y: 64, size: 214, width: 460, lines: 2, leading: 0.9 }) +
    capitals(by, { face: 'geometric', color: '#1c1b1a', y: 832, size: 32, width: 460, spacing: 0.2 })
  );
};

const walden: Cover = ({ title, by }) => {
  const next = chance(18);
  // Built once, with its waterline at y = 0, and used twice. A second build would draw new tree
  // heights, and the reflection would no longer match the shore.
  const shore =
    times(22, (i) => pine([i * 29 - 6, 0], 90 + next() * 90, i % 2 ? '#2c5147' : '#3a6656')) +
    rect(348, -56, 84, 56, '#8a5a3a') +
    polygon('338,-54 390,-98 442,-54', '#5b3a26') +
    rect(376, -34, 20, 34, '#f6d488') +
    rect(414, -92, 13, 40, '#5b3a26');
  // The water is painted over the foot of the shore, and the reflection over the water. The flip
  // sends a roof edge at -54 to 544 + 54 = 598, while the upright one stands at 540 - 54 = 486.
  return (
    fade('morning', '#f3b79b', '#f8d9b8', '#fbeed6') +
    rect(0, 0, 600, 900, 'url(#morning)') +
    circle(170, 400, 48, '#fffaf0') +
    hills(430, 22, 7, '#a7c0b0') +
    moved(shore, 0, 540) +
    rect(0, 540, 600, 360, '#7fa9a6') +
    `<g transform="translate(0 544) scale(1 -1)" opacity=".42">${shore}</g>` +
    ellipse(170, 700, 48, 60, '#fffaf0', { opacity: 0.5 }) +
    times(24, (i) => line(`M${next() * 520} ${560 + i * 13}h${40 + next() * 130}`, '#dcebe4', 2.5, { opacity: 0.5 })) +
    words(title, { face: 'serif', color: '#2c5147', y: 78, size: 150, width: 510, lines: 1 }) +
    words(by, { face: 'serifItalic', color: '#2c5147', y: 230, size: 36, width: 460 })
  );
};

const originOfSpecies: Cover = ({ title, by }) => {
  const next = chance(71);
  const colors = ['#d1495b', '#edae49', '#00798c', '#66a182', '#2e4057'];
  // Draws one branch and then its two children, the first with its whole subtree before the
  // second. The lengths shrink by 0.8 over at most seven ages, about 506 in sum, so from 880 even
  // a straight line stops near 374, well below the title band.
  const grow = (from: Point, direction: number, length: number, age: number): string => {
    // Rounding happens only in the text of the line; the children start from the exact point, so
    // errors don't add up. The age limit also keeps the width above zero: 13 - 6 * 1.9 = 1.6,
    // while another age would go negative.
    const to = around(from, direction, length);
    const twig = line(
      `M${from.map((n) => n.toFixed(1)).join(' ')}L${to.map((n) => n.toFixed(1)).join(' ')}`,
      '#2e4057',
      13 - age * 1.9,
    );
    // Some lines end early.
    if (age > 5 || (age > 2 && next() < 0.16))
      return twig + circle(...to, age > 5 ? 9 : 5, colors[Math.floor(next() * 5)] ?? '');
    // Younger branches fork more narrowly: the base angle is 34 at the trunk and 22 at age 5. A
    // child turns by 0.5 to 1.2 of it, so the trunk's two differ from it by about 17 to 41
    // degrees.
    const spread = 34 - age * 2.4;
    return (
      twig +
      grow(to, direction - spread * (0.5 + next() * 0.7), length * 0.8, age + 1) +
      grow(to, direction + spread * (0.5 + next() * 0.7), length * 0.8, age + 1)
    );
  };
  return (
    rect(0, 0, 600, 900, '#f5efdf') +
    times(21, (i) => line(`M0 ${i * 45}H600`, '#e6dcc2', 2)) +
    grow([300, 880], 0, 128, 0) +
    rect(0, 0, 600, 236, '#2e4057') +
    words(title, {
      face: 'serif',
      color: '#f5efdf',
      x: 46,
      y: 50,
      size: 64,
      width: 510,
      lines: 2,
      align: 'left',
      leading: 1.06,
    }) +
    words(by, { face: 'sans', color: '#edae49', x: 46, y: 190, size: 31, width: 460, align: 'left' })
  );
};

/**
 * The open door shares its right edge, x = 322, with the left edge of the lit opening, and the
 * light on the floor starts at its foot, y = 706. These numbers must move together. The desk and
 * what stands on it are painted after the glow, so they show dark or bright against it.
 */
const roomOfOnesOwn: Cover = ({ title, by }) =>
  glow('lamp', '#fff2c0', '#ffd97a99', '#ffd97a00') +
  rect(0, 0, 600, 900, '#24335c') +
  polygon('330,706 490,706 600,850 600,900 180,900', '#f4c95d') +
  rect(322, 330, 176, 376, '#f8dc8c') +
  circle(420, 430, 100, 'url(#lamp)') +
  // A desk by the window, and a door that can be locked
  rect(344, 560, 140, 12, '#7a4a2b') +
  line('M360 572v92M468 572v92', '#7a4a2b', 9) +
  polygon('436,494 476,494 484,526 428,526', '#e4572e') +
  line('M456 526v34', '#7a4a2b', 6) +
  polygon('374,552 414,552 420,560 368,560', '#ffffff') +
  polygon('322,330 322,706 176,748 176,306', '#c8553d') +
  polygon('306,362 306,500 196,498 196,348', '#b04630') +
  polygon('306,532 306,676 196,706 196,530', '#b04630') +
  circle(200, 516, 10, '#f4c95d') +
  rect(0, 704, 176, 4, '#1a2544') +
  words(title, {
    face: 'soft',
    color: '#f8dc8c',
    x: 46,
    y: 64,
    size: 96,
    width: 510,
    lines: 2,
    align: 'left',
    leading: 1,
  }) +
  capitals(by, {
    face: 'geometric',
    color: '#f8dc8c',
    x: 46,
    y: 244,
    size: 25,
    width: 400,
    align: 'left',
    spacing: 0.12,
  });

const leavesOfGrass: Cover = ({ title, by }) => {
  const next = chance(1855);
  const greens = ['#1f4d2b', '#2f6b3a', '#4a8c4a', '#74ad5a', '#a7cc73'];
  return (
    rect(0, 0, 600, 900, '#f3edd6') +
    times(190, (i) => {
      // Grows from 0 towards 1 as blades are painted nearer to the viewer.
      const depth = i / 190;
      const x = next() * 640 - 20;
      // Nearer blades are up to 170 shorter, so they don't hide the ones behind. Halfway through,
      // with a draw of 0.5, this gives 330 + 165 - 85 = 410.
      const height = 330 + next() * 330 - depth * 170;
      const bend = (next() - 0.5) * 190;
      const width = 8 + next() * 9;
      // Blades are rooted at 910, ten below the sheet, so their cut ends stay out of sight. The
      // height of 410 puts the tip at 500. The two sides bend by different shares of the sway,
      // which makes the blade curve rather than lean.
      const tip = `${(x + bend).toFixed(0)} ${(910 - height).toFixed(0)}`;
      return path(
        `M${x} 910Q${x + bend * 0.15} ${910 - height * 0.6} ${tip}Q${x + width + bend * 0.25} ${910 - height * 0.55} ${x + width} 910Z`,
        greens[Math.floor(next() * 5)] ?? '',
      );
    }) +
    circle(452, 392, 9, '#c8281e') +
    line('M452 386v12', '#1c1b1a', 2) +
    words(title, { face: 'fat', color: '#1f4d2b', y: 58, size: 124, width: 520, lines: 2, leading: 0.96 }) +
    rect(120, 812, 360, 56, '#f3edd6', { rx: 28 }) +
    capitals(by, { face: 'geometric', color: '#1f4d2b', y: 830, size: 27, width: 310, spacing: 0.14 })
  );
};

const soulsOfBlackFolk: Cover = ({ title, by }) => {
  // The same curve at another height. The five shifts run from -30 to 66 in steps of 24, so the
  // lines stay evenly spaced along the wave.
  const stave = (shift: number) =>
    `M-20 ${430 + shift}C150 ${300 + shift} 240 ${620 + shift} 380 ${500 + shift}S540 ${330 + shift} 640 ${360 + shift}`;
  // Placed by hand to follow the stave, so they need new positions if its curve changes. The order
  // matters too: from the seventh on they are drawn as birds, and of the notes before that, the
  // odd indexes get a flag.
  const notes: [number, number][] = [
    [70, 420],
    [132, 386],
    [206, 470],
    [272, 520],
    [352, 476],
    [416, 452],
    [478, 380],
    [540, 372],
  ];
  // One shape for the two birds that replace notes and the two that fly above, which are scaled to
  // 0.8 and 0.6 and so seem further away.
  const bird = path('M0 0q18-26 44-16-20 4-26 20 22-6 34 6-26 2-34 16Q2 20 0 0z', '#f6ead2');
  return (
    rect(0, 0, 600, 900, '#1d1a1f') +
    circle(300, 470, 236, '#d98324') +
    circle(300, 470, 236, 'none', { stroke: '#f2b45a', 'stroke-width': 3 }) +
    times(5, (i) => line(stave(i * 24 - 30), '#f6ead2', 3.5)) +
    notes
      .map(([x, y], i) =>
        i > 5
          ? moved(bird, x, y - 20, { turned: -i * 3, scaled: 0.9 + i * 0.05 })
          : moved(
              ellipse(0, 0, 17, 12, '#1d1a1f', { transform: 'rotate(-22)' }) +
                line('M15-5V-66', '#1d1a1f', 5) +
                (i % 2 ? path('M15-66q24 14 14 44 0-18-14-24z', '#1d1a1f') : ''),
              x + 10,
              y + 20,
            ),
      )
      .join('') +
    moved(bird, 500, 250, { scaled: 0.8, turned: -18 }) +
    moved(bird, 420, 196, { scaled: 0.6, turned: -10 }) +
    words(title, { face: 'serif', color: '#f6ead2', y: 56, size: 72, width: 520, lines: 2, leading: 1.02 }) +
    capitals(by, { face: 'geometric', color: '#d98324', y: 810, size: 36, width: 480, spacing: 0.12 })
  );
};

const bostonCookBook: Cover = ({ title, by }) => {
  const spoon = ellipse(0, -40, 20, 28, '#b5452f') + line('M0-14V62', '#b5452f', 9);
  // Four wires leave the handle and meet again at the top; only their bulge differs, from -34 to
  // 32.
  const whisk =
    times(4, (i) =>
      path(`M0 0C${-34 + i * 22}-20 ${-34 + i * 22}-66 0-72`, 'none', { stroke: '#3a5a40', 'stroke-width': 4 }),
    ) + line('M0 0V60', '#3a5a40', 10);
  const egg = ellipse(0, 0, 25, 33, '#e9c46a') + ellipse(-7, -11, 7, 10, '#f7e3a8');
  const pear =
    path('M0-44q16 6 14 32 26 18 20 42-8 26-34 26t-34-26q-6-24 20-42-2-26 14-32z', '#7a9a4b') +
    line('M0-44q2-14 10-18', '#5b3a26', 5);
  // The pattern below picks with % 4, so a fifth thing would not appear until that number changes.
  const things = [spoon, egg, whisk, pear];
  return (
    rect(0, 0, 600, 900, '#fbf3e2') +
    times(35, (i) => {
      // A new row moves the choice on by 5 + 2, which is 3 after % 4, so a thing comes back one
      // column to the right in the next row: i = 0 and i = 6 are both spoons.
      const row = Math.floor(i / 5);
      return moved(things[(i + row * 2) % 4] ?? '', 60 + (i % 5) * 120 + (row % 2 ? 0 : 0), 66 + row * 130, {
        turned: ((i * 37) % 40) - 20,
      });
    }) +
    rect(76, 236, 448, 428, '#b5452f', { rx: 12 }) +
    rect(88, 248, 424, 404, 'none', { stroke: '#fbf3e2', 'stroke-width': 3, rx: 8 }) +
    words(title, { face: 'soft', color: '#fbf3e2', y: 296, size: 60, width: 370, lines: 4, leading: 1.12 }) +
    rect(260, 556, 80, 3, '#e9c46a') +
    capitals(by, { face: 'geometric', color: '#e9c46a', y: 590, size: 23, width: 370, lines: 1, spacing: 0.08 })
  );
};

/**
 * The values are the cover functions themselves, called later with a title and an author. A number
 * not listed here gives undefined, even though the type promises a Cover.
 */
export const ideaCovers: Record<string, Cover> = {
  1501: meditations,
  1502: artOfWar,
  1503: walden,
  1504: originOfSpecies,
  1505: roomOfOnesOwn,
  1506: leavesOfGrass,
  1507: soulsOfBlackFolk,
  1508: bostonCookBook,
};
