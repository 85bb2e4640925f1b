/*
 * Draws four square record sleeves and three tall film covers as SVG strings. Shapes that repeat
 * are built around 0,0 and then moved into place, so that a turn happens about their own middle.
 * Later terms paint over earlier ones, and several pictures rely on this to hide ends and edges.
 * Fixed coordinates in one shape often have to match a point worked out for another, as with the
 * man on the clock. Two maps at the end keep the two sizes apart.
 */
import { leaf, rays, stars } from '../scenery';
import { around, circle, ellipse, fade, glow, line, moved, path, polygon, rect, times } from '../svg';
import { type Cover, capitals, words } from './cover';

// Records are drawn onto 600 × 600, films onto 600 × 800.

const fourSeasons: Cover = () => {
  const bloom = times(5, (i) => circle(...around([0, 0], i * 72, 40), 34, '#f7b2c4')) + circle(0, 0, 20, '#fff2b8');
  const sun = circle(0, 0, 52, '#ffd23f') + rays([0, 0], 12, 64, 92, '#ffd23f', { share: 0.4 });
  const fallen = leaf([0, 70], 0, 150, '#c8451f', 0.5) + line('M0 84V-50M0 20l30-26M0 20l-30-26', '#7d2412', 5);
  const flake = times(6, (i) => moved(line('M0 0V-78M0-48l16-16M0-48l-16-16', '#ffffff', 7), 0, 0, { turned: i * 60 }));
  // The order sets the place: i % 2 gives the column and half of i, rounded down, the row. The
  // flake, i = 3, gets the square from 300,300 and its middle at 450,450. No shape may reach
  // further than 150 from its own middle, or it enters the next square.
  const fields: [string, string][] = [
    ['#7fb069', bloom],
    ['#e76f51', sun],
    ['#f2c078', fallen],
    ['#2a6f97', flake],
  ];
  return (
    fields
      .map(
        ([ground, shape], i) =>
          rect((i % 2) * 300, Math.floor(i / 2) * 300, 300, 300, ground) +
          moved(shape, 150 + (i % 2) * 300, 150 + Math.floor(i / 2) * 300),
      )
      .join('') +
    rect(120, 262, 360, 76, '#fffaf0') +
    capitals('Vivaldi', { face: 'geometric', color: '#2b2622', y: 276, size: 27, spacing: 0.24 }) +
    words('The Four Seasons', { face: 'old', color: '#c8451f', y: 306, size: 27, width: 300 })
  );
};

const planets: Cover = () => {
  // Turns are degrees clockwise from straight up, measured around the sun at 190,410. The rows run
  // from the inside out, and the ring below is given by position, so a row put in before the fifth
  // would hand the ring to another planet.
  const orbits: [radius: number, size: number, color: string, turn: number][] = [
    [96, 13, '#e4572e', 40],
    [138, 18, '#f6d7a7', 130],
    [178, 10, '#b8c4cf', 222],
    [236, 42, '#d99a5b', 300],
    [302, 34, '#e9cf8f', 76],
    [366, 24, '#7fd1c7', 172],
    [424, 22, '#4f7cd8', 246],
  ];
  return (
    rect(0, 0, 600, 600, '#141327') +
    stars(120, 5, '#ffffff', { height: 600 }) +
    circle(190, 410, 62, '#ffd166') +
    orbits
      .map(([radius, size, color, turn], i) => {
        const [x, y] = around([190, 410], turn, radius);
        // The rotation names the planet's own middle, since SVG would otherwise turn the ring
        // about the corner of the sleeve and carry it away. For size 34 the ring is 57.8 by 15.3
        // in radius.
        const ring =
          i === 4
            ? ellipse(x, y, size * 1.7, size * 0.45, 'none', {
                stroke: '#f6e3b4',
                'stroke-width': 6,
                transform: `rotate(-20 ${x} ${y})`,
              })
            : '';
        return (
          circle(190, 410, radius, 'none', { stroke: '#56537e', 'stroke-width': 1.6 }) +
          circle(x, y, size, color) +
          ring
        );
      })
      .join('') +
    capitals('Holst', { face: 'thin', color: '#ffd166', x: 300, y: 44, size: 40, spacing: 0.3, align: 'left' }) +
    capitals('The Planets', {
      face: 'geometric',
      color: '#ffffff',
      x: 300,
      y: 92,
      size: 39,
      width: 270,
      spacing: 0.06,
      align: 'left',
    })
  );
};

const goldbergVariations: Cover = () =>
  rect(0, 0, 600, 600, '#e9e3d6') +
  // Thirty variations, between one aria and the same again
  times(32, (i) => {
    const isAria = i === 0 || i === 31;
    // The absolute value keeps the heights of the thirty variations between 90 and 290, below the
    // 330 of the two arias. Every bar is centered on y 380, so an aria runs from 215 to 545 and
    // clears the pianist's name at 560.
    const height = isAria ? 330 : 90 + Math.abs(Math.sin(i * 1.7)) * 200;
    return rect(44 + i * 16.2, 400 - height / 2 - 20, 9, height, isAria ? '#b5452f' : '#22303c');
  }) +
  words('Bach', { face: 'serif', color: '#22303c', x: 44, y: 44, size: 74, width: 400, align: 'left' }) +
  words('Goldberg Variations', {
    face: 'serifItalic',
    color: '#b5452f',
    x: 44,
    y: 122,
    size: 38,
    width: 500,
    align: 'left',
  }) +
  capitals('Elif Sarıkaya, piano', {
    face: 'geometric',
    color: '#22303c',
    x: 44,
    y: 560,
    size: 17,
    width: 400,
    align: 'left',
    spacing: 0.14,
  });

const lanternsOnTheCanal: Cover = ({ title }) => {
  const lantern = (color: string) =>
    line('M0-60V-34', '#e9d8b4', 2) +
    ellipse(0, 0, 27, 35, color) +
    line('M-9-33Q-18 0-9 33M9-33Q18 0 9 33M0-34V34', '#00000033', 2.5) +
    rect(-10, -38, 20, 6, '#2a1a2e') +
    rect(-10, 32, 20, 6, '#2a1a2e');
  const colors = ['#f4a23c', '#e4572e', '#ffd166', '#f28482', '#f4a23c'];
  // The names given to fade and glow have to match the url(#…) fills. The skyline comes after the
  // lanterns so that their glow stays behind the roofs.
  return (
    fade('night', '#131a3a', '#2b2a5a', '#4a3468') +
    glow('shine', '#ffce7a88', '#ffce7a00') +
    rect(0, 0, 600, 600, 'url(#night)') +
    rect(0, 390, 600, 210, '#0d1230') +
    line('M-10 150Q300 230 610 140', '#e9d8b4', 2) +
    colors
      .map((color, i) => {
        const [x, y] = [70 + i * 115, 240 + Math.sin(i * 1.5) * 22];
        // The glow lies under the lantern, and six flat ellipses make its reflection. They step
        // left and right by 4 while narrowing from 25 to 10 and fading from 0.8 to 0.25, so more
        // of them would soon run out of both width and opacity.
        return (
          circle(x, y, 84, 'url(#shine)') +
          moved(lantern(color), x, y) +
          times(6, (j) =>
            ellipse(x + (j % 2 ? 4 : -4), 412 + j * 26, 25 - j * 3, 5, color, { opacity: 0.8 - j * 0.11 }),
          )
        );
      })
      .join('') +
    path('M0 390v-44h60v-30h50v30h70v-18h44v18h90v-50h40v50h80v-24h60v24h106v44z', '#0a0e26') +
    words(title, { face: 'soft', color: '#ffe3b0', y: 44, size: 50, width: 530 }) +
    capitals('The Marlow Street Four', {
      face: 'geometric',
      color: '#ffce7a',
      y: 106,
      size: 21,
      width: 500,
      spacing: 0.2,
    })
  );
};

/**
 * The smoke grows from radius 48 to 120 as it climbs, and its top puffs run into the title's
 * place, which is why the dark band is painted after them. The bars of the cowcatcher fan out from
 * i - 4, the distance from the middle one: 12 apart at the top, 44 at the bottom, so they land
 * between 124 and 476, on the crossbar from 120 to 480.
 */
const theGeneral: Cover = () =>
  rect(0, 0, 600, 800, '#e6c88a') +
  rays([300, 430], 20, 0, 700, '#efd7a3', { share: 0.5 }) +
  times(9, (i) => circle(300 + Math.sin(i * 1.9) * 90 + i * 16, 250 - i * 24, 48 + i * 9, '#f7efdc')) +
  // Coming straight at you
  polygon('150,800 256,560 344,560 450,800', '#8a6a48') +
  line('M210 800 276 560M390 800 324 560', '#3a3632', 12) +
  rect(272, 250, 56, 90, '#2b2826') +
  path('M256 258h88l12-26H244z', '#2b2826') +
  circle(300, 430, 124, '#2b2826') +
  circle(300, 430, 100, '#b3352a') +
  circle(300, 430, 84, '#2b2826') +
  circle(300, 412, 34, '#f6c945') +
  circle(300, 412, 22, '#fff4cf') +
  rect(166, 520, 268, 44, '#b3352a') +
  circle(200, 542, 12, '#f6c945') +
  circle(400, 542, 12, '#f6c945') +
  times(9, (i) => line(`M${300 + (i - 4) * 12} 564L${300 + (i - 4) * 44} 690`, '#2b2826', 11)) +
  line('M120 692H480', '#2b2826', 13) +
  // Under a flat hat, no smile
  rect(0, 0, 600, 104, '#2b2826') +
  capitals('Buster Keaton', { face: 'tall', color: '#f6c945', y: 28, size: 70, spacing: 0.08 }) +
  rect(0, 706, 600, 94, '#b3352a') +
  capitals('The General', { face: 'tall', color: '#fff4cf', y: 722, size: 88, width: 560, spacing: 0.06 });

const nosferatu: Cover = () => {
  const shadow = '#141a18';
  // The arm ends here and the fingers start here, so the whole hand follows this one point.
  const wrist: [number, number] = [452, 262];
  return (
    fade('wall', '#6f8479', '#a9b79b', '#d3d3ae') +
    rect(0, 0, 600, 800, 'url(#wall)') +
    // Up the stairs comes a shadow, and nobody who throws it
    ellipse(262, 170, 46, 66, shadow) +
    polygon('222,172 196,118 236,134', shadow) +
    polygon('302,172 328,118 288,134', shadow) +
    path('M240 210h44v40q66 10 74 74l-10 60-30 416H150l46-420q-6-116 44-130z', shadow) +
    line(`M330 300 404 340 ${wrist.join(' ')}`, shadow, 36) +
    times(5, (i) => {
      // Math.abs(i - 2) counts the steps from the middle finger, which makes it the longest: the
      // knuckles lie 52, 57, 62, 57 and 52 from the wrist, and the tips 54, 63, 72, 63 and 54
      // beyond them.
      const knuckle = around(wrist, -34 + i * 26, 62 - Math.abs(i - 2) * 5);
      const tip = around(knuckle, -4 + i * 22, 72 - Math.abs(i - 2) * 9);
      return (
        line(`M${wrist.join(' ')}L${knuckle.join(' ')}`, shadow, 15) +
        line(`M${knuckle.join(' ')}L${tip.join(' ')}`, shadow, 8)
      );
    }) +
    times(8, (i) => rect(-10, 800 - (i + 1) * 46, 560 - i * 62, 48, i % 2 ? '#1f2926' : '#2a3632')) +
    rect(0, 0, 600, 800, 'none', { stroke: shadow, 'stroke-width': 26 }) +
    words('Nosferatu', { face: 'oldItalic', color: '#f1ecd0', y: 676, size: 106, width: 480 })
  );
};

const safetyLast: Cover = () => {
  // The clock hangs on this point, but the man does not. The long hand, at 242 degrees and 118
  // long, ends near 248,415, and his arms start at 246,414 and 252,414. Move the middle or turn
  // that hand, and his own coordinates have to move too, or he lets go.
  const middle: [number, number] = [352, 360];
  // The remainder of i × 53 by 90 gives the far roofs uneven heights that are the same on every
  // drawing. Each block is 300 tall, so its foot stays below the edge at 800.
  return (
    rect(0, 0, 600, 800, '#8cc3d6') +
    times(8, (i) => rect(20 + i * 74, 640 - ((i * 53) % 90), 60, 300, i % 2 ? '#6aa3b8' : '#7bb3c8')) +
    polygon('210,0 600,0 600,800 330,800', '#d8b48a') +
    times(5, (row) => times(3, (i) => rect(440 + i * 74, 200 + row * 124 + i * 4, 44, 70, '#8a5f3d'))) +
    circle(...middle, 150, '#5a3a24') +
    circle(...middle, 134, '#fff7e0') +
    times(12, (i) =>
      line(
        `M${around(middle, i * 30, 108).join(' ')}L${around(middle, i * 30, 124).join(' ')}`,
        '#5a3a24',
        i % 3 ? 5 : 11,
      ),
    ) +
    line(`M${middle.join(' ')}L${around(middle, 84, 66).join(' ')}`, '#2b2018', 13) +
    line(`M${middle.join(' ')}L${around(middle, 242, 118).join(' ')}`, '#2b2018', 9) +
    // Holding on, with his hat still on
    line('M246 414 236 500M252 414 262 500', '#26303a', 15) +
    path('M218 492h62l8 106h-78z', '#26303a') +
    circle(249, 470, 24, '#f3cfa8') +
    circle(241, 470, 8, 'none', { stroke: '#26303a', 'stroke-width': 3 }) +
    circle(259, 470, 8, 'none', { stroke: '#26303a', 'stroke-width': 3 }) +
    rect(222, 448, 54, 7, '#e8d29a') +
    rect(232, 430, 34, 20, '#e8d29a') +
    line('M226 596 196 682M268 596l26 78', '#26303a', 20) +
    line('M196 682l-20 4M294 674l20 6', '#26303a', 14) +
    capitals('Safety Last!', { face: 'tall', color: '#c8281e', x: 30, y: 40, size: 122, width: 540, align: 'left' }) +
    rect(0, 740, 600, 60, '#c8281e') +
    capitals('Harold Lloyd', { face: 'geometric', color: '#fff7e0', y: 760, size: 26, spacing: 0.2 })
  );
};

/**
 * A cover belongs in the map for the size it was drawn to: the ground of a sleeve ends at 600 and
 * would leave the lower 200 of a film cover bare.
 */
export const recordSleeves: Record<string, Cover> = {
  2101: fourSeasons,
  2102: planets,
  2103: goldbergVariations,
  2104: lanternsOnTheCanal,
};

export const filmCovers: Record<string, Cover> = { 3101: theGeneral, 3102: nosferatu, 3103: safetyLast };
