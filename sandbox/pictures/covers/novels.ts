/*
 * Draws twelve novel covers onto 600 × 900 as SVG strings, each in a function that gets the title
 * and the author and lays both out itself. Pictures are built from the back to the front, since
 * SVG paints later shapes over earlier ones; patches in the ground color and clip paths do the
 * rest of the hiding. Colors and points used more than once are kept in local constants. Angles
 * are in degrees, clockwise from straight up. The map at the end pairs ids with the functions.
 */
import { bareTree, hills, leaf, rays, stars } from '../scenery';
import { around, chance, circle, ellipse, fade, glow, line, moved, path, polygon, rect, times } from '../svg';
import { type Cover, capitals, words } from './cover';

const prideAndPrejudice: Cover = ({ title, by }) => {
  const gold = '#e2b65c';
  // The two sets of barbs are mirror images, the second with every x negated, so a change to one
  // has to be made in both. The eye is three ellipses, each smaller and painted over the last.
  const feather =
    line('M0 74V-6', gold, 2) +
    times(9, (i) => line(`M0 ${60 - i * 9}Q${14 + i * 2} ${46 - i * 10} ${20 + i * 1.2} ${28 - i * 10}`, gold, 1.6)) +
    times(9, (i) => line(`M0 ${60 - i * 9}Q${-14 - i * 2} ${46 - i * 10} ${-20 - i * 1.2} ${28 - i * 10}`, gold, 1.6)) +
    ellipse(0, -30, 22, 30, gold) +
    ellipse(0, -26, 15, 21, '#1f6f6b') +
    ellipse(0, -22, 8, 11, '#12343b');
  // The largest oval has the color of the ground and cuts a clean gap of 12 between the feathers
  // and the cream label.
  return (
    rect(0, 0, 600, 900, '#134147') +
    times(48, (i) => {
      // Eight rows of six. Odd rows shift by 60, half the distance between feathers, so i = 7
      // lands at x 150, between the feathers at 90 and 210 above it.
      const row = Math.floor(i / 6);
      return moved(feather, (i % 6) * 120 + (row % 2) * 60 - 30, row * 122 + 20);
    }) +
    ellipse(300, 450, 226, 196, '#134147') +
    ellipse(300, 450, 214, 184, '#f6ecd6') +
    ellipse(300, 450, 202, 172, 'none', { stroke: gold, 'stroke-width': 2.5 }) +
    words(title, { face: 'old', color: '#134147', y: 365, size: 70, width: 330, lines: 3, leading: 1 }) +
    capitals(by, { face: 'geometric', color: '#a8772a', y: 560, size: 20, width: 260, spacing: 0.14 })
  );
};

/**
 * The last stop of the glow has no opacity left, so the big circle melts into the wall without an
 * edge. It comes after the three arches to light them and before the candle, which would otherwise
 * be tinted. The arches get their round ends from an rx of 64, half their width.
 */
const janeEyre: Cover = ({ title, by }) =>
  glow('light', '#ffd98a', '#d9803acc', '#5c213300') +
  rect(0, 0, 600, 900, '#2b1020') +
  times(3, (i) => rect(90 + i * 146, 70, 128, 420, '#3a1730', { rx: 64 })) +
  circle(300, 330, 330, 'url(#light)') +
  path('M300 205c34 48 44 74 44 100a44 44 0 0 1-88 0c0-26 10-52 44-100z', '#fff1c4') +
  path('M300 258c16 24 20 38 20 50a20 20 0 0 1-40 0c0-12 4-26 20-50z', '#f08a2c') +
  line('M300 372V346', '#2b1020', 5) +
  rect(266, 370, 68, 190, '#f7ead0', { rx: 8 }) +
  path('M266 384c10 30 14 8 20 22s8 40 16 6 18-12 32-22v-20h-68z', '#fffaf0') +
  path('M200 560h200l-26 34H226z', '#c08a3e') +
  capitals(title, { face: 'soft', color: '#f7ead0', y: 664, size: 104, width: 500, lines: 1 }) +
  capitals(by, { face: 'geometric', color: '#e0a45a', y: 810, size: 26, width: 460, spacing: 0.16 });

const wutheringHeights: Cover = ({ title, by }) => {
  const next = chance(3);
  // The land is laid from far to near. The house stands on the second ridge, and the last, darkest
  // hill comes after the tree to cover its foot.
  return (
    fade('sky', '#1f2a38', '#42566a', '#a9a58c', '#e2c98c') +
    rect(0, 0, 600, 900, 'url(#sky)') +
    hills(610, 40, 5, '#5d6a5c') +
    hills(680, 46, 9, '#3a473f') +
    polygon('96,668 96,634 116,616 150,616 168,634 168,672', '#1c2422') +
    rect(122, 640, 12, 14, '#f4c565') +
    bareTree([430, 770], 560, '#141a1b', { seed: 12, lean: 9, spread: 26 }) +
    hills(762, 26, 2, '#141a1b') +
    times(90, () => {
      // Each streak takes two draws. The range for x goes past the 600 of the cover because the
      // rain slants: a streak from x 610 ends at 596 and still shows at the edge.
      const [x, y] = [next() * 700, next() * 760];
      return line(`M${x.toFixed(0)} ${y.toFixed(0)}l-14 44`, '#e8e4d4', 1.3, { opacity: 0.3 });
    }) +
    capitals(title, { face: 'tall', color: '#f3ead2', y: 70, size: 170, width: 510, lines: 2, leading: 0.92 }) +
    capitals(by, { face: 'geometric', color: '#f3ead2', y: 836, size: 27, width: 460, spacing: 0.16 })
  );
};

const littleWomen: Cover = ({ title, by }) => {
  // Paired by index with the shapes below, one light and one shape to a window. The piano keys
  // repeat the third color, so that they look like the lit pane showing through; change both
  // together.
  const lights = ['#ffd27a', '#ffc15e', '#ffe0a0', '#ffcb70'];
  const shapes = [
    // Meg's glove, Jo's pen, Beth's piano, Amy's brush
    path('M-22 46v-52q0-10 8-10t8 10v-26q0-9 7-9t7 9v24-20q0-8 7-8t7 8v44q0 30-14 30z', '#5a2430'),
    path('M-34 44 26-44q14-6 10 12L-22 40z', '#5a2430') + line('M-34 46h66', '#5a2430', 5),
    rect(-38, -14, 76, 50, '#5a2430') +
      times(6, (i) => rect(-33 + i * 11.4, 6, 9, 28, '#ffe0a0')) +
      rect(-34, 36, 8, 14, '#5a2430') +
      rect(26, 36, 8, 14, '#5a2430'),
    line('M-26 42 16-16', '#5a2430', 9) + path('M12-20q6-26 26-28 2 22-16 38z', '#5a2430'),
  ];
  // The bars come after the shape, so it stands behind them, inside the room. Everything lies
  // around 0,0 for the caller to move into place.
  const window = (light: string, inside: string) =>
    rect(-74, -92, 148, 184, '#f7ece0', { rx: 5 }) +
    rect(-64, -82, 128, 164, light) +
    inside +
    line('M0-82V-50M-64-50H64', '#f7ece0', 7) +
    rect(-88, 92, 176, 16, '#ffffff', { rx: 8 });
  return (
    rect(0, 0, 600, 900, '#8e3340') +
    times(22, (row) => line(`M0 ${row * 42}H600`, '#7d2a37', 3)) +
    times(88, (i) => {
      // Four upright joints to a row, and 22 rows. Odd rows shift by 75, half a brick, as in a
      // real wall.
      const row = Math.floor(i / 4);
      return line(`M${(i % 4) * 150 + (row % 2) * 75 + 36} ${row * 42}v42`, '#7d2a37', 3);
    }) +
    rect(0, 0, 600, 250, '#24405c') +
    polygon('0,250 0,210 300,64 600,210 600,250', '#ffffff') +
    polygon('0,262 0,240 300,96 600,240 600,262', '#5a2430') +
    words(title, { face: 'soft', color: '#ffffff', y: 196, size: 68, width: 420, lines: 1 }) +
    times(4, (i) =>
      moved(
        window(lights[i] ?? '', moved(shapes[i] ?? '', 0, 20, { scaled: 0.95 })),
        170 + (i % 2) * 260,
        410 + Math.floor(i / 2) * 240,
      ),
    ) +
    path('M0 830q80-30 160-8t180-6 260 10v80H0z', '#ffffff') +
    stars(150, 7, '#ffffff', { height: 880, size: 4 }) +
    capitals(by, { face: 'geometric', color: '#8e3340', y: 848, size: 24, width: 460, spacing: 0.16 })
  );
};

const greatExpectations: Cover = ({ title, by }) => {
  const ink = '#2b2622';
  const thread = { opacity: 0.55 };
  // The web comes first and the clock hides part of it. For the hands, 260 degrees is 8 × 30 + 20
  // and 240 is 40 × 6, so both agree on the same time.
  return (
    rect(0, 0, 600, 900, '#d8b765') +
    times(7, (i) => {
      const [x, y] = around([600, 0], 184 + i * 14, 620);
      return line(`M600 0L${x.toFixed(0)} ${y.toFixed(0)}`, '#fbf3dc', 2, thread);
    }) +
    times(8, (ring) => {
      // The rings use the same angles as the spokes above, 184 to 268, and so their corners sit on
      // the spokes. Both have to change together. The outermost ring, at 552, stays within the
      // spokes' 620.
      const points = Array.from({ length: 7 }, (_, i) => around([600, 0], 184 + i * 14, 90 + ring * 66));
      const web = points.map(([x, y], i) => {
        const [beforeX, beforeY] = points[i - 1] ?? [x, y];
        // The curve's control point is the middle between two corners, pushed right and up toward
        // the corner of the cover where the web hangs, so each thread bends inward. The first
        // point only starts the path.
        return i === 0 ? `M${x} ${y}` : `Q${(x + beforeX) / 2 + 9} ${(y + beforeY) / 2 - 12} ${x} ${y}`;
      });
      return line(web.join(''), '#fbf3dc', 2, thread);
    }) +
    circle(300, 590, 222, ink) +
    circle(300, 590, 204, '#fbf3dc') +
    times(60, (i) => {
      const from = around([300, 590], i * 6, i % 5 === 0 ? 168 : 182);
      const to = around([300, 590], i * 6, 190);
      // An array in a template is joined with commas, which a path accepts between x and y, so no
      // join is needed here.
      return line(`M${from.map((n) => n.toFixed(1))}L${to.map((n) => n.toFixed(1))}`, ink, i % 5 === 0 ? 7 : 2.5);
    }) +
    // Twenty minutes to nine, for good.
    line(`M300 590L${around([300, 590], 260, 104).join(' ')}`, ink, 15) +
    line(`M300 590L${around([300, 590], 240, 156).join(' ')}`, ink, 8) +
    circle(300, 590, 15, '#b5452f') +
    words(title, { face: 'fat', color: ink, y: 72, size: 116, width: 520, lines: 2, leading: 0.98 }) +
    capitals(by, { face: 'geometric', color: ink, y: 838, size: 26, width: 460, spacing: 0.16 })
  );
};

const greatGatsby: Cover = ({ title, by }) => {
  const gold = '#e7c77a';
  // The sunbursts sit in the gaps between the gold circles: with circles at 120, 236, 352 and 468,
  // the rays run from 130 to 226, 242 to 342 and 360 to 458. Each frame moves in by 9 and loses 18
  // in width and height, which keeps the margins equal on all sides. The small dark rectangle near
  // the bottom clears the rays away behind the author's name.
  return (
    glow('green', '#eafff0', '#62e39a', '#1f8a5c77', '#0c1a2c00') +
    rect(0, 0, 600, 900, '#0c1a2c') +
    rays([300, 900], 30, 90, 640, '#16304c', { first: -90, span: 180, share: 0.5 }) +
    times(5, (i) => circle(300, 900, 120 + i * 116, 'none', { stroke: gold, 'stroke-width': i % 2 ? 2 : 5 })) +
    rays([300, 900], 15, 130, 226, gold, { first: -88, span: 180, share: 0.35 }) +
    rays([300, 900], 30, 242, 342, gold, { first: -89, span: 180, share: 0.18 }) +
    rays([300, 900], 30, 360, 458, gold, { first: -86, span: 180, share: 0.1 }) +
    circle(300, 318, 170, 'url(#green)') +
    circle(300, 318, 13, '#f4fff7') +
    times(4, (i) =>
      rect(28 + i * 9, 28 + i * 9, 544 - i * 18, 844 - i * 18, 'none', {
        stroke: gold,
        'stroke-width': i === 0 ? 5 : 1.2,
      }),
    ) +
    capitals(title, {
      face: 'geometric',
      color: gold,
      y: 98,
      size: 74,
      width: 420,
      lines: 2,
      spacing: 0.1,
      leading: 1.12,
    }) +
    rect(96, 792, 408, 52, '#0c1a2c') +
    capitals(by, { face: 'geometric', color: gold, y: 808, size: 24, width: 380, spacing: 0.16 })
  );
};

const mrsDalloway: Cover = ({ title, by }) => {
  const next = chance(21);
  const colors = ['#e4572e', '#f0a202', '#c84c8b', '#7b5ea7', '#f7f3e8', '#d7263d'];
  return (
    rect(0, 0, 600, 900, '#c9dbe0') +
    times(16, (i) => circle(430, 210, 40 + i * 44, 'none', { stroke: '#8fb0ba', 'stroke-width': 5 - i * 0.25 })) +
    times(34, (i) => {
      const x = 70 + next() * 460;
      // The further from the middle, the lower the flower, by a quarter of the distance: at x 70
      // that is 57.5. This rounds off the top of the bunch.
      const y = 560 + next() * 190 + Math.abs(x - 300) * 0.25;
      const size = 26 + next() * 30;
      const color = colors[i % colors.length] ?? '';
      // The stem comes first, so that its own flower covers its end. At the foot only 12
      // hundredths of the sideways distance are left: a flower at x 70 has its stem end near 272,
      // and so all of them gather as if held.
      return (
        line(
          `M${x.toFixed(0)} ${y.toFixed(0)}Q${(x + 300) / 2} ${y + 130} ${(300 + (x - 300) * 0.12).toFixed(0)} 900`,
          '#3f6b4f',
          4,
        ) +
        times(7, (petal) => {
          const [px, py] = around([x, y], petal * 51.4, size * 0.55);
          return circle(px, py, size * 0.42, color);
        }) +
        circle(x, y, size * 0.3, '#33272a')
      );
    }) +
    words(title, { face: 'serifItalic', color: '#23343c', y: 90, size: 118, width: 500, lines: 2, leading: 0.98 }) +
    words(by, { face: 'sansBold', color: '#23343c', y: 352, size: 31, width: 460 })
  );
};

const roomWithAView: Cover = ({ title, by }) => {
  // The argument is the left edge, not the middle. Fourteen slats, 34 apart, end at 626, inside
  // the shutter's foot at 650.
  const shutter = (side: number) =>
    rect(side, 150, 92, 500, '#2f6050') +
    times(14, (i) => rect(side + 12, 166 + i * 34, 68, 18, '#3f7a67')) +
    rect(side, 150, 92, 500, 'none', { stroke: '#214438', 'stroke-width': 6 });
  // The view is drawn inside a clipped group that is opened and closed by hand, so whatever
  // belongs outdoors has to stand before the closing tag. The white frame repeats the outline of
  // the clip path and covers its cut edge; the two have to stay the same. The roofs are 42 wide
  // but 36 apart and overlap, and the last runs past the opening and is cut off there.
  return (
    fade('sky', '#f7b267', '#f9d29a', '#fbe8c8') +
    rect(0, 0, 600, 900, '#e9dcc3') +
    `<clipPath id="opening"><path d="M150 650V270a150 150 0 0 1 300 0v380z"/></clipPath><g clip-path="url(#opening)">` +
    rect(150, 110, 300, 540, 'url(#sky)') +
    circle(372, 232, 32, '#fff3d6') +
    hills(400, 26, 4, '#a9b48c') +
    hills(440, 16, 8, '#7f9a72') +
    // The cathedral's dome, its bell tower and the roofs around them
    path('M232 470c0-58 26-84 58-84s58 26 58 84z', '#c2552f') +
    rect(284, 360, 12, 30, '#f4e6cd') +
    circle(290, 358, 7, '#f4e6cd') +
    rect(226, 468, 128, 34, '#efe0c4') +
    rect(376, 400, 26, 104, '#efe0c4') +
    polygon('372,402 389,380 406,402', '#b24c2a') +
    times(9, (i) =>
      polygon(
        [
          [140 + i * 36, 520],
          [160 + i * 36, 500],
          [182 + i * 36, 520],
          [182 + i * 36, 560],
          [140 + i * 36, 560],
        ],
        i % 2 ? '#d98b5f' : '#c9744a',
      ),
    ) +
    rect(150, 556, 300, 94, '#5f9aa0') +
    times(3, (i) => path(`M${160 + i * 100} 566a40 34 0 0 1 80 0z`, '#e9dcc3')) +
    rect(150, 548, 300, 18, '#d9c39c') +
    '</g>' +
    path('M150 650V270a150 150 0 0 1 300 0v380z', 'none', { stroke: '#fffaf0', 'stroke-width': 16 }) +
    shutter(52) +
    shutter(456) +
    rect(40, 650, 520, 26, '#fffaf0') +
    words(title, { face: 'soft', color: '#214438', y: 718, size: 66, width: 510, lines: 1 }) +
    capitals(by, { face: 'geometric', color: '#b24c2a', y: 812, size: 27, width: 460, spacing: 0.16 })
  );
};

/**
 * The stairs come from rounding half of i up for x and down for y, so that the two take turns:
 * 0,842, then 46,842, then 46,804, then 92,804. The last point is 552,424, and the step there runs
 * on to the edge at 600. The door, 300 + 124, stands exactly on it. The man's feet are at 614,
 * which is 842 - 6 × 38, the height of the seventh step from x 276. A change to the step size has
 * to carry him, his shadow and the door along.
 */
const crimeAndPunishment: Cover = ({ title, by }) =>
  rect(0, 0, 600, 900, '#d63a21') +
  polygon(
    [
      [0, 900],
      ...Array.from({ length: 24 }, (_, i): [number, number] => [Math.ceil(i / 2) * 46, 842 - Math.floor(i / 2) * 38]),
      [600, 424],
      [600, 900],
    ],
    '#16120f',
  ) +
  rect(520, 300, 62, 124, '#f7c948') +
  circle(534, 366, 5, '#16120f') +
  // He is on the seventh step, and his shadow is ahead of him.
  polygon('300,614 520,440 528,452 312,622', '#a92a15') +
  path('M276 614v-46q0-16 14-16t14 16v46z', '#16120f') +
  circle(290, 540, 12, '#16120f') +
  capitals(title, {
    face: 'tall',
    color: '#fff6e6',
    x: 46,
    y: 60,
    size: 176,
    width: 500,
    lines: 3,
    leading: 0.9,
    align: 'left',
  }) +
  capitals(by, {
    face: 'geometric',
    color: '#fff6e6',
    x: 560 - 330,
    y: 824,
    size: 25,
    width: 330,
    lines: 1,
    spacing: 0.12,
    align: 'left',
  });

const dorianGray: Cover = ({ title, by }) => {
  const rose = (colors: string[]) =>
    times(5, (ring) =>
      times(7, (i) => {
        // Seven petals at 51.4 degrees go once around. Each ring turns 26 further, about half a
        // petal, so petals cover the gaps of the ring outside. Rings shrink from 66 to 6 and are
        // painted inward, with the smallest on top.
        const [x, y] = around([0, 0], i * 51.4 + ring * 26, 66 - ring * 15);
        return circle(x, y, 44 - ring * 8, colors[(ring + i) % colors.length] ?? '');
      }),
    ) + circle(0, 0, 9, colors[0] ?? '');
  // Both roses have the same place, scale and shape, and only their colors differ. The two clips
  // meet at y 350, through the middle of the flower, so the petals run on unbroken from the young
  // half into the old one.
  return (
    rect(0, 0, 600, 900, '#174a45') +
    times(15, (i) => line(`M${i * 43} 0V900`, '#1d5751', 14)) +
    rect(96, 84, 408, 532, '#c99a3b') +
    times(52, (i) => {
      // Thirteen beads to a side: top, bottom, left, then right. The steps make both ends meet the
      // corners, 12 × 31.7 across and 12 × 42 down, so the beads there are simply painted twice.
      const [x, y] =
        i < 13
          ? [110 + i * 31.7, 98]
          : i < 26
            ? [110 + (i - 13) * 31.7, 602]
            : i < 39
              ? [110, 98 + (i - 26) * 42]
              : [490, 98 + (i - 39) * 42];
      return circle(x, y, 14, '#e6c06a') + circle(x, y, 6, '#a87a26');
    }) +
    rect(138, 126, 324, 448, '#120d12') +
    '<clipPath id="young"><path d="M138 126h324v224H138z"/></clipPath><clipPath id="old"><path d="M138 350h324v224H138z"/></clipPath>' +
    `<g clip-path="url(#young)">${moved(rose(['#c2264a', '#e0486a', '#a81a3c', '#f07a92']), 300, 350, { scaled: 1.25 })}</g>` +
    `<g clip-path="url(#old)">${moved(rose(['#5b5347', '#7a705f', '#443d34', '#8f8570']), 300, 350, { scaled: 1.25 })}</g>` +
    times(6, (i) =>
      line(`M${216 + i * 34} ${436 + (i % 3) * 16}v${40 + (i % 2) * 40}`, i % 2 ? '#5b5347' : '#7a705f', 7),
    ) +
    words(title, { face: 'old', color: '#f2dfae', y: 662, size: 70, width: 490, lines: 2, leading: 1 }) +
    capitals(by, { face: 'geometric', color: '#c99a3b', y: 836, size: 25, width: 420, spacing: 0.16 })
  );
};

const donQuixote: Cover = ({ title, by }) => {
  // One arm pointing up from the hub at 0,0, turned four times by 90 degrees from a start of 24.
  // The cloth lies on one side of the pole only, and the minus before the number in the path puts
  // its bars above the hub.
  const sail = times(4, (i) =>
    moved(
      rect(-5, -210, 10, 210, '#3b2a20') +
        rect(8, -204, 44, 160, '#fdf4df') +
        times(6, (row) => line(`M8-${60 + row * 26}h44`, '#3b2a20', 3)),
      0,
      0,
      {
        turned: i * 90 + 24,
      },
    ),
  );
  // The sails are moved to 430,452, the middle of the cap's lower edge, and come after the tower
  // to turn in front of it. The front hill follows, to cover the tower's foot.
  return (
    fade('sky', '#f2a541', '#f6c667', '#fbe3a6') +
    rect(0, 0, 600, 900, 'url(#sky)') +
    circle(160, 470, 70, '#fff4cf') +
    hills(700, 20, 3, '#c9702f') +
    polygon('360,770 384,450 476,450 500,770', '#fdf4df') +
    polygon('430,450 476,450 500,770 440,770', '#e8d5ae') +
    path('M376 452q54-86 108 0z', '#8a3b1e') +
    rect(414, 690, 32, 80, '#3b2a20', { rx: 16 }) +
    rect(418, 560, 22, 30, '#3b2a20') +
    moved(sail, 430, 452) +
    hills(772, 16, 6, '#8a3b1e') +
    // A thin knight on a thin horse, with a long lance
    moved(
      ellipse(0, 0, 34, 12, '#3b2a20') +
        line('M-26 4l-8 38M-18 6l2 36M20 6l-2 36M28 4l10 36', '#3b2a20', 5) +
        line('M28-4 46-32l16 6', '#3b2a20', 9) +
        line('M-32-2q-14 8-12 22', '#3b2a20', 4) +
        line('M0-8V-52', '#3b2a20', 9) +
        circle(1, -64, 8, '#3b2a20') +
        line('M-10-70h24', '#3b2a20', 4) +
        line('M-40-22 108-62', '#3b2a20', 4) +
        line('M2-42l26 12', '#3b2a20', 5),
      150,
      742,
    ) +
    capitals(title, { face: 'fat', color: '#3b2a20', y: 60, size: 128, width: 520, lines: 2, leading: 0.94 }) +
    capitals(by, { face: 'geometric', color: '#fbe3a6', y: 838, size: 24, width: 460, spacing: 0.16 })
  );
};

const metamorphosis: Cover = ({ title, by }) => {
  const shell = '#1d2b2a';
  // Takes 1 or -1 and multiplies every x by it, so one drawing serves both sides. The heights stay
  // as they are.
  const leg = (side: number) =>
    line(`M${side * 60}-70l${side * 66}-50 ${side * 26}-60`, shell, 11) +
    line(`M${side * 76} 0l${side * 80}-6 ${side * 34} 44`, shell, 11) +
    line(`M${side * 64} 70l${side * 62} 52 ${side * 14} 62`, shell, 11);
  // The legs come before the shell, which hides where they begin. Each stripe starts as far left
  // as it ends right: the first goes from -86 to 86, the fourth from -68 to 68, following the
  // narrowing body.
  return (
    rect(0, 0, 600, 900, '#bfe0cf') +
    rect(0, 0, 600, 250, '#f4f0e3') +
    moved(
      leg(1) +
        leg(-1) +
        ellipse(0, 10, 104, 150, shell) +
        line('M0-120V156', '#bfe0cf', 4) +
        times(4, (i) =>
          path(`M-${86 - i * 6} ${-40 + i * 42}q${86 - i * 6} 26 ${172 - i * 12} 0`, 'none', {
            stroke: '#3e5a56',
            'stroke-width': 5,
          }),
        ) +
        ellipse(0, -140, 62, 44, shell) +
        line('M-22-174q-12-50-54-56M22-174q12-50 54-56', shell, 7) +
        circle(-26, -150, 8, '#f4f0e3') +
        circle(26, -150, 8, '#f4f0e3') +
        // Dressed for the five o'clock train
        polygon('-16,-104 16,-104 9,-84 24,4 0,30 -24,4 -9,-84', '#e4572e') +
        leaf([0, -104], 180, 24, '#b83f1c', 0.5),
      300,
      570,
    ) +
    words(title.toLowerCase(), { face: 'geometric', color: shell, y: 66, size: 66, width: 500, lines: 2, leading: 1 }) +
    words(by.toLowerCase(), { face: 'geometric', color: shell, y: 838, size: 30, width: 460 })
  );
};

/**
 * Holds the functions themselves, so nothing is drawn until one is called with a title and an
 * author.
 */
export const novelCovers: Record<string, Cover> = {
  1101: prideAndPrejudice,
  1102: janeEyre,
  1103: wutheringHeights,
  1104: littleWomen,
  1105: greatExpectations,
  1106: greatGatsby,
  1107: mrsDalloway,
  1108: roomWithAView,
  1109: crimeAndPunishment,
  1110: dorianGray,
  1111: donQuixote,
  1112: metamorphosis,
};
