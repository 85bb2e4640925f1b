/*
 * Draws the front covers of eight works as strings of SVG, 600 wide and 900 high. A cover joins
 * its shapes with plus signs, and since SVG paints in that order, a shape hides what was written
 * before it. A gradient or clip is named where it is made and used again as url(#name), so both
 * spellings must agree. The table at the end hands the covers to coverOf by the id of the work.
 * The first colours matter twice, because backCover takes its ground from the first six-digit fill
 * or stop colour in the string.
 */
import { bareTree, hills, pine, rays, stars } from '../scenery';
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

const mobyDick: Cover = ({ title, by }) => {
  // One crest moves 52 and then 28 to the right and ends at the height where it began, so nine of
  // them reach from -60 to 660. The shift raises the crests and slides the wave left by twice its
  // value: 14 makes it run from -88 to 632. Beyond a shift of 30 the right edge of the cover would
  // show a gap.
  const wave = (y: number, color: string, shift: number) =>
    path(`M-60 ${y}${`q20 -${34 + shift} 52 -10t28 10`.repeat(9)}V900H-60z`, color, {
      transform: `translate(${-shift * 2} 0)`,
    });
  // The waves at 430 and 490 lie behind the flukes. Those from 610 downwards are painted later and
  // swallow the stem, which reaches down to 700. The boat has to follow the wave at 610, or that
  // wave would cover its hull.
  return (
    rect(0, 0, 600, 900, '#e9e4d4') +
    circle(474, 300, 50, '#d96c4a') +
    wave(430, '#9fc1c4', 6) +
    wave(490, '#5d939e', 14) +
    // The flukes, just before they go under
    path(
      'M300 700C286 620 270 560 262 520 220 500 150 500 92 420c60 6 130 2 186 46 10 8 18 18 22 28 4-10 12-20 22-28 56-44 126-40 186-46-58 80-128 80-170 100-8 40-24 100-38 180z',
      '#fbfaf4',
    ) +
    path('M300 494c4-10 12-20 22-28 56-44 126-40 186-46-58 80-128 80-170 100-8 40-24 100-38 180z', '#dfe3df') +
    line('M288 560l-8 40M314 566l6 34', '#b9c4c4', 4) +
    wave(610, '#2c6377', 4) +
    path('M96 596h88l-16 22h-56z', '#17323f') +
    line('M112 596 74 566M168 596l40-30', '#17323f', 4) +
    times(3, (i) => circle(120 + i * 20, 586, 7, '#17323f')) +
    wave(690, '#1d4a60', 12) +
    wave(770, '#123549', 2) +
    capitals(title, { face: 'tall', color: '#123549', y: 62, size: 210, width: 520, lines: 1 }) +
    capitals(by, { face: 'geometric', color: '#e9e4d4', y: 836, size: 27, width: 460, spacing: 0.16 })
  );
};

/**
 * The relative steps of the dotted route lead from 206,640 to 400,544, close to the cross centred
 * on 403,563. Whoever moves one must move the other. The sheet's outline is drawn twice, first
 * filled and then as a broad darker edge.
 */
const treasureIsland: Cover = ({ title, by }) => {
  const ink = '#5a3720';
  const next = chance(8);
  return (
    rect(0, 0, 600, 900, '#2f6f73') +
    path('M40 60Q160 40 300 56T562 48Q552 240 560 460T554 842Q420 856 296 842T44 852Q54 640 42 440T40 60z', '#f1dcae') +
    path('M40 60Q160 40 300 56T562 48Q552 240 560 460T554 842Q420 856 296 842T44 852Q54 640 42 440T40 60z', 'none', {
      stroke: '#caa468',
      'stroke-width': 10,
    }) +
    path(
      'M196 330c40-44 96-30 130-42s74-2 96 34 56 60 44 108-40 66-34 118-52 116-108 118-84 40-128 12-24-74-52-112-32-78-8-122 18-66 60-114z',
      '#d9b878',
      { stroke: ink, 'stroke-width': 4 },
    ) +
    times(30, () => {
      const [x, y] = [70 + next() * 460, 280 + next() * 440];
      // Only points more than 215 from the middle of the island become waves, so fewer than thirty
      // may appear. A point at 310,700 is 230 away and is drawn; one at 400,600 is about 158 away
      // and gives an empty string, which adds nothing.
      return Math.hypot(x - 310, y - 470) > 215
        ? line(`M${x.toFixed(0)} ${y.toFixed(0)}q8-8 16 0t16 0`, '#b58c55', 2.5)
        : '';
    }) +
    times(3, (i) =>
      path(`M${236 + i * 60} ${420 - i * 22}l26-46 26 46`, 'none', {
        stroke: ink,
        'stroke-width': 4,
        'stroke-linejoin': 'round',
      }),
    ) +
    times(4, (i) => line(`M${246 + i * 22} ${560 + (i % 2) * 16}v-26m0 0q-12-6-16 2m16-2q12-6 16 2`, ink, 3.5)) +
    line('M206 640q60-40 40-100t70-70 60 20 24 54', '#b3262b', 6, { 'stroke-dasharray': '2 17' }) +
    line('M380 540l46 46M426 540l-46 46', '#b3262b', 14) +
    moved(
      rays([0, 0], 8, 0, 46, ink, { share: 0.12 }) +
        polygon('0,-66 12,-8 0,0 -12,-8', '#b3262b') +
        circle(0, 0, 30, 'none', { stroke: ink, 'stroke-width': 3 }),
      480,
      740,
    ) +
    words(title, { face: 'old', color: ink, y: 104, size: 84, width: 450, lines: 1 }) +
    capitals(by, { face: 'old', color: ink, y: 788, x: 250, size: 26, width: 340, lines: 1, spacing: 0.06 })
  );
};

/**
 * The group opened after the rivets clips the water, fish, arms and bubbles to the glass. Its
 * closing tag must come before the dark ring and the lettering, or they would be cut off at the
 * glass as well.
 */
const twentyThousandLeagues: Cover = ({ title, by }) => {
  // The clip path spells out the same centre and the radius 200 by hand, so it has to change
  // together with this point.
  const middle: Point = [300, 500];
  // An arm is one curve stroked twice: a broad dark line, then a narrow dashed one for the
  // suckers. Both dash and gap follow the width: at 42 the upper line is 12.6 wide with gaps of
  // 31.5.
  const arm = (d: string, width: number) =>
    line(d, '#7a2438', width) + line(d, '#c2506a', width * 0.3, { 'stroke-dasharray': `1 ${width * 0.75}` });
  return (
    glow('deep', '#8fe0d2', '#2f9aa0', '#0f4a63', '#0a2c45') +
    rect(0, 0, 600, 900, '#0d2233') +
    times(12, (i) => line(`M0 ${i * 80 + 20}H600`, '#12304a', 3)) +
    circle(...middle, 254, '#b8823a') +
    circle(...middle, 254, 'none', { stroke: '#8a5c22', 'stroke-width': 6 }) +
    times(16, (i) => {
      // Sixteen rivets, 22.5 degrees apart, sit at 227, halfway between the glass at 200 and the
      // rim at 254.
      const [x, y] = around(middle, i * 22.5 + 11, 227);
      return circle(x, y, 13, '#e2b465') + circle(x - 3, y - 3, 5, '#f6dca0');
    }) +
    `<clipPath id="porthole"><circle cx="300" cy="500" r="200"/></clipPath><g clip-path="url(#porthole)">` +
    circle(...middle, 200, 'url(#deep)') +
    times(9, (i) =>
      moved(
        ellipse(0, 0, 15, 7, '#f7d774') + polygon('12,0 24,-8 24,8', '#f7d774'),
        190 + (i % 3) * 40,
        380 + Math.floor(i / 3) * 26 + (i % 2) * 10,
      ),
    ) +
    arm('M520 720C470 560 330 640 300 540S400 420 360 380 290 400 300 440', 42) +
    arm('M90 700C150 640 130 560 190 560s60 60 20 80', 34) +
    arm('M540 420C480 400 460 470 420 470', 28) +
    times(12, (i) =>
      circle(380 + (i % 3) * 16, 640 - i * 26, 4 + (i % 4), 'none', { stroke: '#d9fff6', 'stroke-width': 2 }),
    ) +
    '</g>' +
    circle(...middle, 200, 'none', { stroke: '#6b4516', 'stroke-width': 10 }) +
    path('M160 400a200 200 0 0 1 130-92', 'none', {
      stroke: '#ffffff',
      'stroke-width': 12,
      'stroke-linecap': 'round',
      opacity: 0.35,
    }) +
    capitals(title, {
      face: 'geometric',
      color: '#e2b465',
      y: 62,
      size: 50,
      width: 520,
      lines: 3,
      spacing: 0.06,
      leading: 1.12,
    }) +
    capitals(by, { face: 'geometric', color: '#e2b465', y: 818, size: 32, width: 460, spacing: 0.16 })
  );
};

const timeMachine: Cover = ({ title, by }) => {
  // Rays, suns, moons, dial and hand share this centre. The hand is a kite with corners a quarter
  // turn apart, at distances of 150, 9, 34 and 9, which gives it a long point and a short tail.
  const middle: Point = [300, 470];
  return (
    rect(0, 0, 600, 900, '#f6ead2') +
    // Days and nights, flapping by
    rays(middle, 24, 130, 900, '#1b1a2b', { share: 0.5 }) +
    times(12, (i) => {
      // Twenty-four rays with a share of one half make a stripe and its gap 15 degrees wide. An
      // offset of 11.2 is about the middle of the second half, where the sun stands on the light
      // ground.
      const [x, y] = around(middle, i * 30 + 11.2, 340);
      return circle(x, y, 20, '#f26a3d');
    }) +
    times(12, (i) => {
      // An offset of 3.8 is about the middle of the first half, on a dark ray. The moon has the
      // colour of the ground and could not be seen anywhere else.
      const [x, y] = around(middle, i * 30 + 3.8, 275);
      return path('M0-16a16 16 0 1 0 14 22 13 13 0 1 1-14-22z', '#f6ead2', { transform: `translate(${x} ${y})` });
    }) +
    circle(...middle, 186, '#f26a3d') +
    circle(...middle, 170, '#f6ead2') +
    times(3, (ring) =>
      times(40 - ring * 8, (i) => {
        // The three rings have 40, 32 and 24 ticks, so the steps are 9, 11.25 and 15 degrees.
        // Fewer ticks on the smaller rings keep them from crowding.
        const turn = (i * 360) / (40 - ring * 8);
        const [x1, y1] = around(middle, turn, 156 - ring * 34);
        const [x2, y2] = around(middle, turn, 142 - ring * 34);
        // A remainder of zero marks the thick ticks, beginning with the first; the outer ring has
        // eight of them.
        return line(`M${x1.toFixed(1)} ${y1.toFixed(1)}L${x2.toFixed(1)} ${y2.toFixed(1)}`, '#1b1a2b', i % 5 ? 2 : 5);
      }),
    ) +
    polygon(
      [around(middle, 52, 150), around(middle, 142, 9), around(middle, 232, 34), around(middle, 322, 9)],
      '#1b1a2b',
    ) +
    circle(...middle, 14, '#f26a3d') +
    rect(0, 48, 600, 128, '#f26a3d') +
    capitals(title, { face: 'geometric', color: '#fffaf0', y: 88, size: 56, width: 540, lines: 1, spacing: 0.06 }) +
    rect(0, 776, 600, 76, '#f26a3d') +
    capitals(by, { face: 'geometric', color: '#fffaf0', y: 802, size: 32, width: 460, spacing: 0.16 })
  );
};

const frankenstein: Cover = ({ title, by }) => {
  // The seam serves three times: as the edge of the dark half, as the line along it and as the
  // path of the stitches. It has to run from the top edge to the bottom one in order, because the
  // dark polygon closes through the two right-hand corners.
  const seam: Point[] = [
    [360, 0],
    [230, 210],
    [330, 250],
    [190, 470],
    [350, 520],
    [230, 700],
    [320, 740],
    [250, 900],
  ];
  // Sews one stretch of the seam. The first point is paired with itself, which gives a length of
  // zero and therefore no stitches.
  const stitch = (from: Point, to: Point) => {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    const turn = (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI;
    // Stitches stand 38 apart. From 330,250 to 190,470 the length is about 261, which is 6.86
    // steps, so six fit.
    return times(Math.floor(length / 38), (i) => {
      // The 0.7 keeps the first stitch about 27 away from the corner. The share stays below 1,
      // since the last index plus 0.7 is less than the number of steps.
      const share = (i + 0.7) / (length / 38);
      const [x, y] = [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
      // The mark runs through the origin, so it turns about its own middle and crosses the seam at
      // the same slant on each stretch.
      return moved(line('M-5-22 5 22', '#f4f1de', 6), x, y, { turned: turn });
    });
  };
  return (
    rect(0, 0, 600, 900, '#8fb339') +
    polygon([[600, 0], ...seam, [600, 900]], '#1f2421') +
    line(`M${seam.map((point) => point.join(' ')).join('L')}`, '#0e110f', 12) +
    seam.map((to, i) => stitch(seam[i - 1] ?? to, to)).join('') +
    // One eye on each side
    circle(126, 350, 46, '#f4f1de') +
    circle(136, 354, 19, '#1f2421') +
    path('M70 330q56-44 112 0', 'none', { stroke: '#5f7a1f', 'stroke-width': 14 }) +
    circle(458, 352, 46, '#f4c542') +
    circle(448, 356, 19, '#1f2421') +
    path('M402 332q56-44 112 0', 'none', { stroke: '#4a524d', 'stroke-width': 14 }) +
    capitals(title, { face: 'tall', color: '#f4f1de', y: 560, size: 178, width: 540, lines: 1 }) +
    capitals(by, { face: 'geometric', color: '#f4f1de', y: 800, size: 32, width: 460, spacing: 0.16 })
  );
};

const dracula: Cover = ({ title, by }) => {
  // Drawn once from the origin, then placed four times with different sizes and turns.
  const bat = path(
    'M0 0q-8-10-12-4-12-14-40-8 14 6 14 20 12-6 18 2 8-6 20 10 12-16 20-10 6-8 18-2 0-14 14-20-28-6-40 8-4-6-12 4z',
    '#12090c',
  );
  // The hill is painted after the castle and hides its straight foot at 640. The pale path and the
  // tree need the hill beneath them, so they come later still.
  return (
    fade('blood', '#2a0a10', '#6d1017', '#b3202c') +
    rect(0, 0, 600, 900, 'url(#blood)') +
    circle(300, 380, 216, '#e9503f') +
    circle(300, 380, 190, '#f07a5c') +
    circle(236, 320, 26, '#e9664e') +
    circle(366, 450, 40, '#e9664e') +
    circle(390, 300, 16, '#e9664e') +
    moved(bat, 150, 270, { scaled: 1.3, turned: -12 }) +
    moved(bat, 420, 240, { scaled: 1, turned: 10 }) +
    moved(bat, 250, 210, { scaled: 0.6 }) +
    moved(bat, 480, 380, { scaled: 0.7, turned: -8 }) +
    // The castle, with one window lit
    polygon(
      '180,640 196,520 196,440 186,440 212,380 238,440 228,440 228,480 262,480 262,372 250,372 284,292 318,372 306,372 306,460 336,460 336,500 360,500 360,430 350,430 374,376 398,430 388,430 388,540 420,640',
      '#12090c',
    ) +
    rect(278, 392, 12, 24, '#ffd27a', { rx: 6 }) +
    polygon('0,900 0,760 90,700 150,640 250,600 330,590 430,640 500,730 600,780 600,900', '#12090c') +
    line('M420 660Q330 680 380 720T300 800 330 900', '#3a1319', 8) +
    bareTree([80, 770], 260, '#12090c', { seed: 5, lean: -4 }) +
    capitals(title, { face: 'fat', color: '#ffe3c2', y: 62, size: 130, width: 520, lines: 1 }) +
    capitals(by, { face: 'geometric', color: '#ffe3c2', y: 828, size: 30, width: 460, spacing: 0.16 })
  );
};

const monteCristo: Cover = ({ title, by }) => {
  const gold = '#f0c46a';
  // The sun reaches down to 652, but the sea painted from 600 cuts it off at the horizon. Its
  // reflection is nine strips centred on 300 that shrink from 180 to 52 in width and fade from 0.7
  // to 0.22.
  return (
    fade('dusk', '#2c1c4a', '#6c2f63', '#c9565a', '#f3a261') +
    rect(0, 0, 600, 900, '#1c1230') +
    rect(36, 36, 528, 828, 'url(#dusk)') +
    circle(300, 520, 132, '#ffe0a3') +
    rect(36, 600, 528, 264, '#2b1a44') +
    times(9, (i) =>
      rect(300 - (90 - i * 8), 612 + i * 22, (90 - i * 8) * 2, 6, '#f3a261', { opacity: 0.7 - i * 0.06, rx: 3 }),
    ) +
    // The island prison
    polygon('120,616 150,590 196,576 420,576 460,596 486,616', '#120b20') +
    rect(190, 500, 226, 84, '#120b20') +
    times(9, (i) => rect(190 + i * 26, 488, 15, 16, '#120b20')) +
    rect(170, 466, 62, 116, '#120b20', { rx: 6 }) +
    rect(376, 446, 58, 136, '#120b20', { rx: 6 }) +
    rect(280, 526, 10, 18, gold) +
    // A sack goes over the wall
    line('M470 560q40 24 44 74', gold, 3, { 'stroke-dasharray': '2 9' }) +
    ellipse(514, 648, 9, 16, gold) +
    times(3, (i) => path(`M${476 + i * 26} 676q14-10 28 0`, 'none', { stroke: gold, 'stroke-width': 3 })) +
    rect(36, 36, 528, 828, 'none', { stroke: gold, 'stroke-width': 4 }) +
    rect(48, 48, 504, 804, 'none', { stroke: gold, 'stroke-width': 1.5 }) +
    words(title, { face: 'fat', color: gold, y: 104, size: 96, width: 450, lines: 3, leading: 1 }) +
    capitals(by, { face: 'geometric', color: gold, y: 800, size: 28, width: 440, spacing: 0.16 })
  );
};

const callOfTheWild: Cover = ({ title, by }) => {
  const next = chance(31);
  // A pad and four toes around the origin, the outer two toes set lower than the inner ones.
  const paw =
    ellipse(0, 8, 13, 11, '#7f9db5') +
    times(4, (i) => ellipse(-15 + i * 10, i === 0 || i === 3 ? -6 : -14, 5, 7, '#7f9db5'));
  // Runs from the nearest print to the farthest. The height also sets the size: at 850 the scale
  // is about 1.23, at 588 about 0.43, so the trail recedes towards the trees.
  const trail: Point[] = [
    [250, 850],
    [320, 806],
    [284, 760],
    [346, 724],
    [322, 686],
    [374, 660],
    [352, 630],
    [392, 610],
    [378, 588],
  ];
  return (
    fade('north', '#0b1530', '#16305a', '#2f5d80') +
    fade('curtain', '#7df0c000', '#7df0c0bb', '#3fa7d600') +
    rect(0, 0, 600, 900, 'url(#north)') +
    stars(90, 12, '#ffffff', { height: 480 }) +
    times(26, (i) => {
      // Strips 20 wide stand 25 apart, from -20 to 605, so both edges of the cover are reached
      // with narrow gaps between.
      const x = -20 + i * 25;
      // The sine moves the tops between 134 and 246, and one full wave takes about 19 strips.
      const y = 190 + Math.sin(i / 3.1) * 56;
      // The outer colours of the curtain end in an alpha of 00, so a strip fades out at both ends
      // instead of showing a hard edge.
      return rect(x, y, 20, 250, 'url(#curtain)', { opacity: 0.35 + next() * 0.6 });
    }) +
    polygon('0,560 110,420 190,500 320,372 430,490 520,420 600,510 600,620 0,620', '#46688c') +
    polygon('320,372 276,416 300,408 322,430 344,410 372,428', '#eef5fb') +
    polygon('110,420 76,464 100,456 122,470 140,450', '#eef5fb') +
    times(15, (i) => pine([i * 44 - 6, 590 + (i % 3) * 8], 90 + next() * 70, '#10233d')) +
    hills(580, 12, 9, '#dfeaf4') +
    hills(680, 26, 4, '#f7fbfe') +
    trail.map(([x, y]) => moved(paw, x, y, { turned: 22, scaled: 0.35 + (y - 560) / 330 })).join('') +
    capitals(title, { face: 'tall', color: '#ffffff', y: 62, size: 132, width: 520, lines: 2, leading: 0.94 }) +
    capitals(by, { face: 'geometric', color: '#16305a', y: 844, x: 440, size: 24, width: 260, spacing: 0.12 })
  );
};

/**
 * The keys are work ids, which coverOf looks up after spreading this table among the others. An id
 * that also stands in a table spread later would lose its cover here, and an id found in none gets
 * a plain front.
 */
export const adventureCovers: Record<string, Cover> = {
  1401: mobyDick,
  1402: treasureIsland,
  1403: twentyThousandLeagues,
  1404: timeMachine,
  1405: frankenstein,
  1406: dracula,
  1407: monteCristo,
  1408: callOfTheWild,
};
