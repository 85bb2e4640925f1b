/*
 * Draws the front covers of six detective works as SVG strings, painted in the order in which they
 * are joined. Four of them belong to a series: they pass the whole front on to seriesPanel, which
 * adds the title, name and volume number last and covers everything below 640, so their pictures
 * may run past that line but must not need what lies there. The other two letter their own title
 * and name. The table at the end gives the covers to coverOf by work id.
 */
import { hills, rays, stars } from '../scenery';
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
import { type Cover, capitals, type Front, words } from './cover';

/** The lower third that the volumes of the series have in common. */
const seriesPanel = ({ title, by }: Front, number: number, ground: string, ink: string) =>
  rect(0, 640, 600, 260, ground) +
  circle(300, 640, 46, ground) +
  circle(300, 640, 36, 'none', { stroke: ink, 'stroke-width': 2.5 }) +
  words(String(number), { face: 'old', color: ink, y: 623, size: 48 }) +
  words(title, { face: 'old', color: ink, y: 712, size: 58, width: 520, height: 100, lines: 2, leading: 1 }) +
  capitals(by, { face: 'geometric', color: ink, y: 846, size: 22, width: 460, spacing: 0.16 });

const studyInScarlet: Cover = (front) => {
  const next = chance(5);
  // A call takes two numbers from next and bends one thread with them. Threads end at 660, so the
  // panel that starts at 640 hides their ends.
  const skein = (x: number) => {
    const [a, b] = [next() * 50 - 25, next() * 50 - 25];
    return `M${x} 0C${x + a} 200 ${x + b} 420 ${x + a / 2} 660`;
  };
  const scarlet = 'M262 0C330 150 190 300 300 400S420 560 330 660';
  // Under the lens, threads 8 wide and 38 apart stand for those 2.6 wide and 13.4 apart, so it
  // seems to enlarge about three times. They are new threads, not enlarged copies. The dark ring
  // covers 147 to 165 from the centre and so hides the edge of the clip at 150.
  return (
    rect(0, 0, 600, 900, '#efe6d2') +
    times(46, (i) => line(skein(i * 13.4), '#b9ae99', 2.6)) +
    line(scarlet, '#c8202f', 6) +
    `<clipPath id="lens"><circle cx="292" cy="316" r="150"/></clipPath><g clip-path="url(#lens)">` +
    rect(100, 100, 400, 440, '#fbf6ea') +
    times(9, (i) => line(skein(150 + i * 38), '#cfc5b0', 8)) +
    line('M262 60C350 190 170 300 320 440', '#c8202f', 22) +
    line('M262 60C350 190 170 300 320 440', '#e8606a', 5, { 'stroke-dasharray': '14 10' }) +
    '</g>' +
    circle(292, 316, 156, 'none', { stroke: '#2b2622', 'stroke-width': 18 }) +
    circle(292, 316, 164, 'none', { stroke: '#a8833f', 'stroke-width': 5 }) +
    moved(rect(-15, 162, 30, 190, '#2b2622', { rx: 14 }) + rect(-17, 168, 34, 26, '#a8833f'), 292, 316, {
      turned: -38,
    }) +
    seriesPanel(front, 1, '#c8202f', '#fbf6ea')
  );
};

/**
 * The water reaches 646, just under the panel, so no gap shows between them. The launch comes
 * after the lamps and thus covers their reflections.
 */
const signOfTheFour: Cover = (front) =>
  fade('night', '#0d2430', '#1c4a55', '#3d7673') +
  rect(0, 0, 600, 900, 'url(#night)') +
  // The far bank: roofs, chimneys and a dome
  polygon(
    '0,360 0,300 50,300 50,270 66,270 66,300 120,300 150,268 180,300 216,300 216,252 236,252 236,300 268,300 268,262 300,222 332,262 332,300 390,300 390,276 404,276 404,300 470,300 470,248 484,230 498,248 498,300 600,300 600,360',
    '#0a1a22',
  ) +
  path('M262 264a38 36 0 0 1 76 0z', '#0a1a22') +
  rect(0, 356, 600, 290, '#12333d') +
  times(4, (i) => {
    // Four lamps at 96, 232, 368 and 504, each with a gradient named after its index. Eight
    // ellipses below a lamp make its reflection: they swing to either side, shrink from 30 to
    // about 12 and fade from 0.85 to 0.22.
    const x = 96 + i * 136;
    return (
      glow(`lamp${i}`, '#fff3c4', '#f6c65b99', '#f6c65b00') +
      line(`M${x} 356V236`, '#0a1a22', 8) +
      circle(x, 226, 74, `url(#lamp${i})`) +
      circle(x, 226, 17, '#fff3c4') +
      times(8, (j) =>
        ellipse(x + (j % 2 ? 5 : -4), 378 + j * 32, 30 - j * 2.6, 5, '#f6c65b', { opacity: 0.85 - j * 0.09 }),
      )
    );
  }) +
  // The launch Aurora, running without lights
  path('M120 520h300l-34 44H160z', '#0a1a22') +
  rect(206, 484, 116, 38, '#0a1a22') +
  rect(254, 440, 22, 50, '#a13d2b') +
  path('M266 430q-60-26-20-58t-50-54q90 0 70 48t18 64z', '#d9dfd6', { opacity: 0.5 }) +
  line('M60 574q70-14 130 0t130 0 160 0', '#7fb1aa', 4, { opacity: 0.7 }) +
  seriesPanel(front, 2, '#efe6d2', '#12333d');

/** One small picture for each of the twelve cases, in their order. */
const twelveCases = (ink: string) => [
  path('M-40 24v-44l20 20 20-30 20 30 20-20v44z', ink),
  path('M-34 34-6-36h12l28 70h-16l-6-18h-36l-6 18zM-10 4h20L0-22z', ink, { 'fill-rule': 'evenodd' }),
  circle(0, 0, 34, 'none', { stroke: ink, 'stroke-width': 7 }) +
    words('e', { face: 'serif', color: ink, x: 0, y: -12, size: 50 }),
  line('M0 38V-8M0 10-22-16M0 2 20-26M0-8-4-38', ink, 7) +
    circle(-22, -20, 12, ink) +
    circle(20, -28, 12, ink) +
    circle(-4, -36, 12, ink),
  times(5, (i) => {
    // One angle sets both place and turn, 72 degrees further each time, so the five seeds form an
    // even ring.
    const [x, y] = around([0, 0], i * 72, 26);
    return moved(path('M0-14q10 14 0 24-10-10 0-24z', ink), x, y, { turned: i * 72 });
  }),
  path('M-42 0q20-26 42-12 22-14 42 12-20 28-42 28T-42 0z', ink) + line('M-34 2q34 8 68 0', '#f0d9a0', 4),
  polygon('-34,-12 -18,-32 18,-32 34,-12 0,36', ink) + line('M-34-12h68M-12-12 0 34 12-12 0-32z', '#f0d9a0', 3),
  line('M-36 30q24-30 0-34t14-26 26 22 12 30 22-8', ink, 11) + circle(39, 12, 8, ink),
  times(8, (i) => moved(rect(-7, -40, 14, 18, ink), 0, 0, { turned: i * 45 })) +
    circle(0, 0, 20, 'none', { stroke: ink, 'stroke-width': 15 }),
  circle(0, 10, 25, 'none', { stroke: ink, 'stroke-width': 8 }) + polygon('-14,-24 0,-40 14,-24 0,-10', ink),
  path('M-40 26q-6-26 6-44l14 22 20-36 20 36 14-22q12 18 6 44z', ink) +
    times(3, (i) => circle(-22 + i * 22, 16, 4, '#f0d9a0')),
  path('M0 40q-34-34-18-60Q-8-36 0-42q8 6 18 22 16 26-18 60z', ink) +
    line('M0 40V-30M0 6l14-12M0 16l-14-12', '#f0d9a0', 3),
];

const adventuresOfSherlockHolmes: Cover = (front) =>
  rect(0, 0, 600, 900, '#1f3d36') +
  twelveCases('#f0d9a0')
    .map((shape, i) => {
      // Four columns and three rows. Index 5 is column 1 of row 1 and lands on 232,290. The
      // pictures are drawn around the origin, so the same point centres both picture and frame.
      // The last frame ends at 548, clear of the panel's round top at 594.
      const [x, y] = [96 + (i % 4) * 136, 110 + Math.floor(i / 4) * 180];
      return (
        rect(x - 60, y - 78, 120, 156, 'none', { stroke: '#5d8473', 'stroke-width': 2.5, rx: 8 }) +
        moved(shape, x, y, { scaled: 1.1 })
      );
    })
    .join('') +
  seriesPanel(front, 3, '#f0d9a0', '#1f3d36');

/**
 * Three closed outlines in one path: the body with head and tail, then two more legs. The pieces
 * are split only to keep the lines short.
 */
const HOUND =
  'M4 52Q16 44 30 40Q34 28 44 22L52 6Q62 14 62 28Q80 40 102 42Q134 50 160 46Q178 48 184 58Q202 52 210 30Q218 28 218 38Q214 66 190 78' +
  'Q196 92 186 108L196 126L192 166Q182 172 170 168L178 130L164 112Q154 104 148 96Q126 96 108 108L104 118L102 164Q92 172 80 168L88 160L82 114' +
  'Q62 100 56 78Q46 72 38 70L12 74L30 62Q14 64 6 60Z' +
  'M70 100L58 126L64 164Q54 172 44 166L52 160L46 124L56 92ZM150 100L144 132L136 164Q128 172 116 166L128 158L132 128L136 96Z';

/**
 * The hound's feet, at 172 in its own drawing, land at about 403 after scaling by 1.32 and moving
 * by 176, which puts them on the rock. The eye is placed in the cover's coordinates, so it does
 * not follow when the hound is moved or scaled. One band of mist lies behind the rock and one in
 * front of it.
 */
const houndOfTheBaskervilles: Cover = (front) =>
  fade('dusk', '#10151f', '#26384a', '#5f7a86', '#b9c4b4') +
  fade('mist', '#d5dcd200', '#d5dcd2cc', '#d5dcd200') +
  glow('eye', '#fff7c0', '#f7b733cc', '#f7b73300') +
  rect(0, 0, 600, 900, 'url(#dusk)') +
  stars(40, 4, '#ffffff', { height: 260 }) +
  circle(366, 250, 158, '#f1ead2') +
  circle(318, 206, 20, '#dfd6ba') +
  circle(420, 292, 34, '#dfd6ba') +
  circle(400, 186, 12, '#dfd6ba') +
  hills(470, 26, 14, '#4c626b') +
  rect(0, 430, 600, 110, 'url(#mist)') +
  polygon('90,660 130,520 176,470 210,426 262,408 330,396 432,392 470,420 488,470 540,520 600,580 600,660', '#161d22') +
  polygon('236,420 262,408 330,396 432,392 440,404 330,412', '#28343b') +
  moved(path(HOUND, '#0b0f13'), 212, 176, { scaled: 1.32 }) +
  circle(273, 231, 17, 'url(#eye)') +
  circle(273, 231, 3.6, '#fffbe0') +
  rect(0, 530, 600, 130, 'url(#mist)') +
  hills(610, 16, 3, '#0d1216') +
  seriesPanel(front, 5, '#0d1216', '#e8dcb8');

/**
 * Envelope and dagger are each drawn around their own origin, then moved and turned as a whole, so
 * the shadow, flap and seal tilt together. The dagger has to come second to lie over the seal.
 */
const rogerAckroyd: Cover = ({ title, by }) =>
  rect(0, 0, 600, 900, '#e8b23a') +
  rays([300, 560], 18, 0, 900, '#efc057', { share: 0.5 }) +
  moved(
    rect(-190, -130, 380, 260, '#12355b', { rx: 4, opacity: 0.25, transform: 'translate(14 16)' }) +
      rect(-190, -130, 380, 260, '#3f7cac', { rx: 4 }) +
      polygon('-190,-126 190,-126 0,40', '#5c98c6') +
      line('M-190-126 0 40 190-126', '#2b5f8a', 4) +
      circle(0, 34, 46, '#b3202c') +
      circle(0, 34, 34, 'none', { stroke: '#8b121d', 'stroke-width': 4 }),
    300,
    580,
    { turned: -9 },
  ) +
  // A Tunisian dagger, through the seal
  moved(
    polygon('-13,10 13,10 6,190 0,214 -6,190', '#dfe7ea') +
      polygon('0,10 13,10 6,190 0,214', '#a9b8be') +
      path('M-46 0q46 20 92 0v12q-46 20-92 0z', '#1d1a17') +
      rect(-10, -88, 20, 92, '#1d1a17', { rx: 6 }) +
      times(4, (i) => rect(-10, -78 + i * 20, 20, 6, '#c99a3b')) +
      circle(0, -96, 15, '#c99a3b'),
    322,
    452,
    { turned: 14 },
  ) +
  capitals(title, { face: 'tall', color: '#1d1a17', y: 60, size: 128, width: 510, lines: 2, leading: 0.94 }) +
  capitals(by, { face: 'geometric', color: '#1d1a17', y: 822, size: 34, width: 460, spacing: 0.14 });

const moonstone: Cover = ({ title, by }) => {
  // The edges of the stone from left to right, the points of its waist, and its tip
  const [a, b, c, d]: Point[] = [
    [160, 420],
    [230, 346],
    [370, 346],
    [440, 420],
  ];
  // The waist lies at the height of the outer corners, 420, and mirrors them about 300, where the
  // tip stands too.
  const [k, l, m]: Point[] = [
    [222, 420],
    [300, 420],
    [378, 420],
  ];
  const tip: Point = [300, 610];
  // Five facets above the waist and four that meet in the tip. They share the named corners, so
  // moving one corner moves its neighbours without opening a gap. Corners taken out of an array
  // may be undefined to the type checker; the flatMap below drops such corners.
  const facets: [color: string, ...corners: (Point | undefined)[]][] = [
    ['#fdf2b8', a, b, k],
    ['#f7da68', b, k, l],
    ['#fff8d6', b, c, l],
    ['#f3cf4f', c, l, m],
    ['#e2b33a', c, d, m],
    ['#f3cf4f', a, k, tip],
    ['#fff8d6', k, l, tip],
    ['#f7da68', l, m, tip],
    ['#d49f2c', m, d, tip],
  ];
  // The shine ends in the colour of the ground with an alpha of 00, so it melts into the night
  // without a visible rim.
  return (
    glow('shine', '#fff3b0cc', '#c9952f66', '#23204a00') +
    rect(0, 0, 600, 900, '#23204a') +
    stars(90, 9, '#c9c3f0', { height: 900 }) +
    circle(300, 460, 290, 'url(#shine)') +
    circle(300, 460, 236, 'none', { stroke: '#8e86c9', 'stroke-width': 2, 'stroke-dasharray': '2 12' }) +
    facets
      .map(([color, ...corners]) =>
        polygon(
          corners.flatMap((corner) => (corner ? [corner] : [])),
          color,
        ),
      )
      .join('') +
    // The moon that it waxes and wanes with
    path('M296 90a62 62 0 1 0 58 84 50 50 0 1 1-58-84z', '#f6efd2') +
    words(title, { face: 'soft', color: '#fdf2b8', y: 712, size: 80, width: 520, lines: 1 }) +
    capitals(by, { face: 'geometric', color: '#c9c3f0', y: 824, size: 27, width: 460, spacing: 0.16 })
  );
};

/**
 * The keys are work ids and say nothing about the volume: 1204 is number 5 in the series, a number
 * that its cover passes to the panel itself.
 */
export const detectiveCovers: Record<string, Cover> = {
  1201: studyInScarlet,
  1202: signOfTheFour,
  1203: adventuresOfSherlockHolmes,
  1204: houndOfTheBaskervilles,
  1205: rogerAckroyd,
  1206: moonstone,
};
