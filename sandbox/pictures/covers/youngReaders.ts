/*
 * Draws nine book covers as strings of SVG shapes and hands them out in one table. Each cover
 * takes a title and an author and joins its shapes with plus; SVG paints in document order, so the
 * order of the terms is the order of depth, from the background to the lettering. Covers that
 * scatter leaves or flowers take their numbers from one source of their own, in the order the
 * expressions run, so an added or skipped call moves what comes after.
 */
import { hills, leaf, pine, rays, stars } from '../scenery';
import { around, chance, circle, ellipse, fade, glow, line, moved, path, polygon, rect, times } from '../svg';
import { type Cover, capitals, words } from './cover';

const wizardOfOz: Cover = ({ title, by }) => {
  const next = chance(17);
  // Every tower reaches down to 470, and the hills painted later go over its foot. The roof rises
  // one and a half widths: tower(280, 270, 46) has a wall 200 high and its tip at 303, 201.
  const tower = (x: number, top: number, width: number, color: string) =>
    rect(x, top, width, 470 - top, color) +
    polygon(
      [
        [x - 5, top],
        [x + width / 2, top - width * 1.5],
        [x + width + 5, top],
      ],
      '#0f7a4c',
    );
  return (
    fade('sky', '#8fd3c8', '#d5f0dc', '#fdf3c7') +
    rect(0, 0, 600, 900, 'url(#sky)') +
    rays([300, 440], 26, 60, 700, '#fffbe0', { first: -90, span: 180, share: 0.5 }) +
    tower(190, 380, 34, '#2faa6c') +
    tower(232, 330, 40, '#49c584') +
    tower(280, 270, 46, '#2faa6c') +
    tower(334, 336, 38, '#49c584') +
    tower(380, 384, 32, '#2faa6c') +
    hills(440, 10, 3, '#79b84f') +
    hills(500, 24, 7, '#5da03d') +
    path(
      'M304 440h12C330 470 250 490 262 530S400 590 380 660 250 740 170 900H540C500 800 540 740 500 660S330 560 330 520 350 480 316 440z',
      '#f5c73d',
    ) +
    times(15, (i) => {
      // The square spreads the lines towards the reader: the first two lie 4.1 apart, the last
      // two, at 850.9 and 909.6, 58.7.
      const y = 470 + i * i * 2.1 + i * 2;
      // Wider than the road and cut to it by the clip path below. That path repeats the road's
      // outline number for number, so the two must be changed together.
      return line(`M${200 - i * 8} ${y}Q380 ${y + 10} 620 ${y}`, '#d9a01f', 1.5 + i * 0.2, {
        'clip-path': 'url(#road)',
      });
    }) +
    '<clipPath id="road"><path d="M304 440h12C330 470 250 490 262 530S400 590 380 660 250 740 170 900H540C500 800 540 740 500 660S330 560 330 520 350 480 316 440z"/></clipPath>' +
    times(46, (i) => {
      const y = 560 + next() * 330;
      // Every third flower stands right of the road. The others stay left, within a limit that
      // shrinks from 250 at y 560 to 177.4 at y 890, because the road swings out to the left.
      const x = i % 3 === 0 ? 520 + next() * 90 : next() * (250 - (y - 560) * 0.22);
      const size = 9 + (y - 540) / 26;
      return (
        line(`M${x} ${y}v${size * 1.8}`, '#3d7a2c', 3) +
        circle(x - size * 0.5, y, size * 0.75, '#e23d28') +
        circle(x + size * 0.5, y, size * 0.75, '#f25b3c') +
        circle(x, y, size * 0.32, '#2b1810')
      );
    }) +
    words(title, { face: 'fat', color: '#0c5c3a', y: 58, size: 86, width: 520, lines: 2, leading: 1 }) +
    rect(150, 826, 300, 50, '#0c5c3a', { rx: 25 }) +
    capitals(by, { face: 'geometric', color: '#fdf3c7', y: 842, size: 24, width: 260, spacing: 0.12 })
  );
};

/**
 * The head comes after the body, so that its lower edge at 672 covers the top of the neck at 664.
 * Its ribs shrink away from the middle: radii of 96 and 152 for i = 2, 76 and 124 for i = 0 and i
 * = 4.
 */
const marvelousLand: Cover = ({ title, by }) =>
  rect(0, 0, 600, 900, '#5b3b8c') +
  times(9, (i) => rect(i * 68 - 4, 0, 34, 900, '#664699')) +
  // Jack, in his best waistcoat
  path('M196 900l10-140q94-70 188 0l10 140z', '#c9304f') +
  path('M300 730v170', 'none', { stroke: '#f7d774', 'stroke-width': 6 }) +
  times(3, (i) => circle(318, 770 + i * 42, 7, '#f7d774')) +
  rect(284, 664, 32, 84, '#a9743a', { rx: 10 }) +
  polygon('300,752 238,716 244,788', '#f7d774') +
  polygon('300,752 362,716 356,788', '#f7d774') +
  times(5, (i) =>
    ellipse(
      300 + (i - 2) * 58,
      520,
      96 - Math.abs(i - 2) * 10,
      152 - Math.abs(i - 2) * 14,
      i % 2 ? '#f08a24' : '#f6a03a',
    ),
  ) +
  path('M288 380q-10-50 26-74l16 18q-22 18-14 56z', '#5d8a3a') +
  leaf([318, 352], 70, 84, '#7aa14a', 0.35) +
  polygon('214,486 250,430 276,492', '#4a1f0a') +
  polygon('324,492 350,430 386,486', '#4a1f0a') +
  polygon('300,500 284,538 316,538', '#4a1f0a') +
  path('M196 556q104 108 208 0l-22 8-10 22-20-14-16 26-20-18-16 22-18-24-18 18-14-26-22 12-10-20z', '#4a1f0a') +
  words(title, { face: 'fat', color: '#f7d774', y: 60, size: 86, width: 520, lines: 2, leading: 1 }) +
  rect(150, 826, 300, 50, '#2f1d4d', { rx: 25 }) +
  capitals(by, { face: 'geometric', color: '#f7d774', y: 842, size: 24, width: 260, spacing: 0.12 });

const ozmaOfOz: Cover = ({ title, by }) => {
  // Four repeats of 150 fill the 600. The t mirrors the q before it, and a quadratic curve goes
  // half as far as its control point, so sea(620) swings between 603 and 637.
  const sea = (y: number, color: string) => path(`M0 ${y}${'q37-34 75 0t75 0'.repeat(4)}V900H0z`, color);
  // The first sea lies behind the coop, the other three in front. The crests of the next one reach
  // 653, just under the slats, which end at 650.
  return (
    rect(0, 0, 600, 900, '#f2665c') +
    rays([300, 560], 22, 0, 800, '#f57c6b', { share: 0.5 }) +
    sea(620, '#1f8a9c') +
    // Billina in the coop
    path('M190 430q-26-70 40-96 40-14 62 26 30 60 96 50 70-14 74-70 40 90-16 160-60 66-146 50t-110-120z', '#f9c846') +
    path('M300 470q50 46 120 6-20 60-70 60t-50-66z', '#e8a825') +
    path('M222 338q-12-30 6-40 6 8 10 14 4-22 22-22 2 12 0 20 14-12 24-2-6 18-16 30z', '#d62b2b') +
    polygon('190,376 148,392 194,406', '#e2571e') +
    path('M196 410q-10 30 4 36 12-8 10-30z', '#d62b2b') +
    circle(226, 372, 9, '#2b1810') +
    circle(229, 369, 3, '#ffffff') +
    times(7, (i) => rect(150 + i * 46, 520, 14, 130, '#8a5a30', { rx: 4 })) +
    rect(136, 540, 320, 20, '#a9743a', { rx: 5 }) +
    rect(136, 610, 320, 20, '#a9743a', { rx: 5 }) +
    sea(670, '#176f80') +
    sea(736, '#105563') +
    sea(800, '#0b3f4c') +
    words(title, { face: 'fat', color: '#fff3d0', y: 60, size: 104, width: 520, lines: 2, leading: 1 }) +
    rect(150, 826, 300, 50, '#fff3d0', { rx: 25 }) +
    capitals(by, { face: 'geometric', color: '#0b3f4c', y: 842, size: 24, width: 260, spacing: 0.12 })
  );
};

const alice: Cover = ({ title, by }) => {
  // Has to run from i = 0 up, because each smaller ring is painted on the one before and leaves
  // only a rim of it. i = 0 has radii of 470 and 390, i = 9 has 74 and 66 and its centre near 321,
  // 479. From i = 11 on the radii would be negative.
  const ring = (i: number) =>
    ellipse(300 + Math.sin(i * 0.9) * i * 2.4, 560 - i * 9, 470 - i * 44, 390 - i * 36, i % 2 ? '#12355b' : '#f4f0e6');
  // This and the next three things are drawn around 0, 0, so that moved can place and turn them
  // and the card can serve twice.
  const cup =
    path('M-44-26h88q0 62-44 62t-44-62z', '#d9415d') +
    path('M44-18q28-2 24 18t-36 16', 'none', { stroke: '#d9415d', 'stroke-width': 8 }) +
    ellipse(0, -26, 44, 9, '#fbe4d5') +
    ellipse(0, 44, 62, 9, '#d9415d');
  const card =
    rect(-34, -48, 68, 96, '#ffffff', { rx: 8, stroke: '#12355b', 'stroke-width': 3 }) +
    path('M0 24C-40-4-22-32 0-14 22-32 40-4 0 24z', '#d9415d');
  const watch =
    circle(0, 0, 36, '#f0b429') +
    circle(0, 0, 28, '#fffaf0') +
    line('M0 0V-18M0 0l12 8', '#12355b', 4) +
    circle(0, -42, 8, 'none', { stroke: '#f0b429', 'stroke-width': 6 });
  const key =
    circle(0, -26, 17, 'none', { stroke: '#f0b429', 'stroke-width': 9 }) +
    line('M0-8V42M0 40h17M0 26h12', '#f0b429', 9);
  // The blue band comes after the rings and hides what reaches above 232. Its twelve scallops of
  // 50 hang 15 deep and start at 230, overlapping the band so that no seam shows.
  return (
    rect(0, 0, 600, 900, '#7fc6c0') +
    times(10, ring) +
    moved(cup, 128, 500, { turned: -24 }) +
    moved(card, 462, 452, { turned: 18 }) +
    moved(watch, 196, 724, { turned: 14, scaled: 1.15 }) +
    moved(key, 424, 700, { turned: -34, scaled: 1.1 }) +
    moved(card, 88, 650, { turned: -40, scaled: 0.7 }) +
    // The last that can be seen of the rabbit
    moved(
      path('M-30 14q-14-84-2-100 16 4 18 92zM8 14q4-92 22-98 10 20-4 98z', '#ffffff') +
        path('M-22 0q-8-56-4-70 8 10 10 68zM14 0q2-56 12-66 4 16-4 66z', '#f2b8c0') +
        ellipse(0, 38, 42, 34, '#ffffff'),
      292,
      470,
      { scaled: 0.72 },
    ) +
    rect(0, 0, 600, 232, '#12355b') +
    path(`M0 232${'q25 30 50 0'.repeat(12)}V230H0z`, '#12355b') +
    words(title, { face: 'soft', color: '#f4f0e6', y: 54, size: 74, width: 530, lines: 2, leading: 1.06 }) +
    rect(150, 822, 300, 54, '#d9415d', { rx: 8 }) +
    capitals(by, { face: 'geometric', color: '#ffffff', y: 839, size: 25, width: 260, spacing: 0.12 })
  );
};

const secretGarden: Cover = ({ title, by }) => {
  const next = chance(44);
  const greens = ['#2f6b3c', '#3f8548', '#5aa055', '#24573a', '#79b662'];
  // A box around the door with its frame, which reaches from 181 to 419 because half of the 18
  // wide stroke lies outside. Only the starting point is tested, so a leaf's tip may still reach
  // over the frame.
  const isOnDoor = (x: number, y: number) => x > 178 && x < 422 && y > 330;
  // Even rows of bricks run from -42 to 624 and odd ones from 0 to 666, so both fill the width.
  // The door's outer lines start lower than the inner ones, at 370 instead of 342, to stay under
  // the arch.
  return (
    rect(0, 0, 600, 900, '#b9785a') +
    times(24, (row) =>
      times(8, (i) =>
        rect(i * 84 + (row % 2) * 42 - 42, row * 38, 78, 32, (i + row) % 3 ? '#c58868' : '#b06e50', { rx: 3 }),
      ),
    ) +
    path('M190 900V440a110 110 0 0 1 220 0v460z', '#2c6e7f') +
    path('M190 900V440a110 110 0 0 1 220 0v460z', 'none', { stroke: '#e9d8b4', 'stroke-width': 18 }) +
    times(4, (i) => line(`M${234 + i * 44} ${i === 0 || i === 3 ? 370 : 342}V900`, '#215766', 5)) +
    circle(376, 640, 17, '#e9c15c') +
    path('M300 560m-15 0a15 15 0 1 1 30 0q0 12-8 16l8 36h-30l8-36q-8-4-8-16z', '#12323b') +
    times(430, (i) => {
      const [x, y] = [next() * 600, next() * 900];
      // The leaves hang down to 300 in the middle and to 600 at x = 100; below that they stay only
      // near the sides. The last next() runs only when the first test fails, and a dropped leaf
      // takes no more numbers, so changing a test moves all later leaves and blossoms.
      const isHanging = y < 300 + Math.abs(x - 300) * 1.5 || Math.abs(x - 300) > 150 + next() * 90;
      return isHanging && !isOnDoor(x, y)
        ? leaf([x, y], 120 + next() * 120, 34 + next() * 22, greens[i % 5] ?? '', 0.42)
        : '';
    }) +
    times(13, () => {
      const [x, y] = [next() * 600, next() * 880];
      // Plus binds tighter than the condition, so on the door the yellow centre is dropped
      // together with the five petals, which stand at steps of 72 degrees.
      return isOnDoor(x, y)
        ? ''
        : times(5, (i) => circle(...around([x, y], i * 72, 11), 9, '#f6d3d8')) + circle(x, y, 6, '#e9c15c');
    }) +
    // The robin who knows where the key is
    moved(
      path('M-46 10q-30 14-54 10 20-8 34-26z', '#5d4a3a') +
        ellipse(0, 0, 48, 34, '#7a6350') +
        path('M44-16q10 44-34 46-24-4-22-28 26-26 56-18z', '#e4572e') +
        circle(34, -26, 21, '#7a6350') +
        polygon('52,-30 70,-22 52,-18', '#2b2622') +
        circle(38, -30, 4, '#2b2622') +
        line('M0 32v20M14 32v20', '#2b2622', 4),
      456,
      706,
    ) +
    rect(40, 60, 520, 210, '#fbf6e6', { rx: 6 }) +
    rect(52, 72, 496, 186, 'none', { stroke: '#2f6b3c', 'stroke-width': 2.5, rx: 3 }) +
    words(title, { face: 'soft', color: '#24573a', y: 106, size: 70, width: 450, lines: 1 }) +
    capitals(by, { face: 'geometric', color: '#b06e50', y: 202, size: 24, width: 440, spacing: 0.1, lines: 1 })
  );
};

const windInTheWillows: Cover = ({ title, by }) => {
  const next = chance(6);
  // The paper strip at 756 covers the water lines from i = 14 on. They still use up numbers, so a
  // shorter loop would change the twigs drawn after them.
  return (
    fade('evening', '#f9d88a', '#f6e6b4', '#dfe8c2') +
    rect(0, 0, 600, 900, 'url(#evening)') +
    circle(420, 330, 62, '#fff6d8') +
    hills(520, 22, 5, '#9dbb7c') +
    hills(560, 16, 9, '#7ba266') +
    rect(0, 590, 600, 310, '#6aa5a0') +
    times(26, (i) =>
      line(`M${next() * 560} ${610 + i * 11}h${30 + next() * 90}`, i % 2 ? '#8fc0b6' : '#4f8a88', 4, { opacity: 0.7 }),
    ) +
    // Rat rows, Mole sits in the stern, and the basket is between them
    path('M150 690q150 40 300 0l-30 52H190z', '#2f4f6b') +
    path('M150 690q150 40 300 0', 'none', { stroke: '#f4efdc', 'stroke-width': 6 }) +
    ellipse(252, 668, 26, 38, '#8a6a48') +
    circle(246, 618, 22, '#8a6a48') +
    circle(232, 600, 9, '#6e5236') +
    circle(258, 598, 9, '#6e5236') +
    polygon('228,612 206,622 230,630', '#8a6a48') +
    line('M250 660l100 60M256 656l-108 66', '#c9a063', 7) +
    ellipse(384, 676, 25, 30, '#34302e') +
    circle(388, 636, 21, '#34302e') +
    polygon('404,632 426,642 402,650', '#d99a8f') +
    rect(300, 662, 46, 32, '#c9a063', { rx: 4 }) +
    path('M304 662q18-30 38 0', 'none', { stroke: '#a37c40', 'stroke-width': 5 }) +
    times(17, (i) => {
      const x = -10 + i * 38;
      // Short in the middle and long at the edges, to keep the view open: 205.1 at x = 294 and
      // 463.5 at x = -10, plus the part left to chance.
      const length = 200 + Math.abs(300 - x) * 0.85 + next() * 90;
      // One leaf for every full 17 of length, so 463.5 gives 27 and the last starts at 442. The
      // leaves follow a sine of their own, 1 to 15 right of x, not the twig's curve.
      return (
        line(`M${x} -10q${10 + next() * 20} ${length / 2} ${next() * 16 - 8} ${length}`, '#4e7a3c', 3) +
        times(Math.floor(length / 17), (j) =>
          leaf(
            [x + 8 + Math.sin(j / 4) * 7, j * 17],
            (j % 2 ? 150 : 210) + next() * 14,
            34,
            j % 3 ? '#6d9a4e' : '#86b35e',
            0.2,
          ),
        )
      );
    }) +
    rect(0, 756, 600, 144, '#f4efdc') +
    path(`M0 758${'q12-20 24 0'.repeat(25)}`, '#f4efdc') +
    words(title, { face: 'old', color: '#2f4f3a', y: 780, size: 62, width: 530, lines: 1 }) +
    capitals(by, { face: 'geometric', color: '#7ba266', y: 850, size: 23, width: 460, spacing: 0.16 })
  );
};

/** On 600 × 600, like all books for very small hands. */
const peterRabbit: Cover = ({ title, by }) => {
  // An even number of leaves keeps the two greens alternating all the way round.
  const lettuce =
    times(6, (i) => ellipse(...around([0, 0], i * 60, 20), 27, 20, i % 2 ? '#8fc06a' : '#a9d480')) +
    circle(0, 0, 16, '#cbe8a6');
  // Ears, head and coat each cover the joint with the one before: the head ends at 508, the coat
  // begins at 490. The brown hills then go over the coat's lower edge.
  return (
    rect(0, 0, 600, 600, '#bfe3ef') +
    circle(524, 84, 44, '#fff2b8') +
    hills(390, 20, 2, '#a8d08a') +
    times(9, (i) => rect(20 + i * 68, 300, 34, 170, '#ffffff', { rx: 14 })) +
    rect(0, 350, 600, 20, '#f1ece0') +
    rect(0, 420, 600, 20, '#f1ece0') +
    path('M248 390q-44-150-8-194 40 20 42 190zM318 386q0-170 46-192 30 50-14 196z', '#b98d63') +
    path('M256 370q-22-110-6-146 18 26 20 144zM330 368q0-118 24-142 12 40-10 144z', '#f0c3b4') +
    ellipse(300, 436, 84, 72, '#b98d63') +
    ellipse(300, 464, 46, 36, '#f3e4d0') +
    circle(262, 418, 9, '#2b2018') +
    circle(338, 418, 9, '#2b2018') +
    path('M290 448h20l-10 12z', '#d9787a') +
    line('M250 462l-44-8M250 472l-42 10M350 462l44-8M350 472l42 10', '#8a6a4a', 3) +
    path('M204 550q16-60 96-60t96 60z', '#4a90c2') +
    hills(510, 8, 4, '#9a6b45') +
    times(7, (i) => moved(lettuce, 30 + i * 92, 508 + (i % 2) * 10)) +
    words(title, {
      face: 'brush',
      color: '#2b5c7a',
      y: 40,
      size: 92,
      width: 470,
      height: 150,
      lines: 2,
      leading: 0.9,
    }) +
    capitals(by, { face: 'geometric', color: '#ffffff', y: 564, size: 21, width: 400, spacing: 0.14 })
  );
};

const peterPan: Cover = ({ title, by }) => {
  const child = (nightgown: string) =>
    path('M-8 0q30-16 58-2l18 20q-40 10-76-2z', nightgown) +
    circle(-20, -4, 12, '#f6d3b0') +
    line('M-6 4-40 20M62 14l22 8', '#f6d3b0', 6);
  // Eight points with radii of 34 and 7 in turn make a star of four rays. The children come after
  // the moon, because the first one crosses it.
  return (
    fade('night', '#0a1440', '#1d2f73', '#3f5aa6') +
    glow('moon', '#fff8d6', '#fff0b0aa', '#fff0b000') +
    rect(0, 0, 600, 900, 'url(#night)') +
    stars(150, 33, '#fff8d6', { height: 820, size: 3 }) +
    circle(430, 390, 180, 'url(#moon)') +
    circle(430, 390, 82, '#fff8d6') +
    // Second to the right
    polygon(
      Array.from({ length: 8 }, (_, i) => around([188, 306], i * 45, i % 2 ? 7 : 34)),
      '#fff0b0',
    ) +
    moved(child('#4fae5c'), 330, 372, { turned: -14 }) +
    moved(child('#a9d4f5'), 262, 452, { turned: -16 }) +
    moved(child('#f5f0ff'), 206, 520, { turned: -12, scaled: 0.9 }) +
    moved(child('#f7b6c2'), 138, 580, { turned: -16, scaled: 0.8 }) +
    // Roofs, and the one window that stays open
    polygon(
      '0,900 0,720 60,680 120,720 120,760 200,760 200,700 222,700 222,640 250,640 250,686 330,760 420,760 420,710 500,664 580,710 580,750 600,750 600,900',
      '#070c26',
    ) +
    rect(36, 744, 48, 62, '#ffd27a') +
    line('M60 744v62M36 774h48', '#070c26', 4) +
    polygon('36,744 16,752 16,814 36,806', '#c98a3a') +
    polygon('84,744 104,752 104,814 84,806', '#c98a3a') +
    words(title, { face: 'brush', color: '#fff8d6', y: 64, size: 170, width: 520, lines: 1 }) +
    capitals(by, { face: 'geometric', color: '#fff0b0', y: 838, size: 28, width: 460, spacing: 0.16 })
  );
};

const anneOfGreenGables: Cover = ({ title, by }) => {
  const next = chance(52);
  return (
    fade('spring', '#9fd4e6', '#d6eef0', '#fdf0dc') +
    rect(0, 0, 600, 900, 'url(#spring)') +
    hills(540, 22, 11, '#9cc46b') +
    times(7, (i) => pine([40 + i * 88, 560 + (i % 2) * 10], 90 + next() * 40, '#4f8a55')) +
    // White boards, green gables
    polygon('214,690 214,480 300,372 386,480 386,690', '#ffffff') +
    rect(386, 500, 130, 190, '#f1ede2') +
    polygon('196,492 300,356 404,492 384,500 300,394 216,500', '#2f7d4f') +
    polygon('386,500 360,444 500,444 530,500', '#3a935f') +
    times(9, (i) => line(`M216 ${520 + i * 20}H384`, '#e6e2d6', 2)) +
    rect(276, 446, 48, 62, '#7fb6cc') +
    line('M300 446v62M276 476h48', '#ffffff', 5) +
    rect(236, 570, 40, 56, '#7fb6cc') +
    rect(324, 570, 40, 120, '#2f7d4f') +
    times(2, (i) => rect(412 + i * 52, 560, 34, 52, '#7fb6cc')) +
    rect(430, 400, 24, 50, '#b4583c') +
    hills(680, 14, 5, '#7fb053') +
    path('M334 690h24q10 60-60 90t-120 120h300q-40-90 0-130t-40-80z', '#c65a3a') +
    times(420, (i) => {
      const x = next() * 600;
      // The product of two numbers favours small ones, so the blossoms crowd at the top. They
      // reach further down at the sides: 190 at x = 300, 460 at x = 0.
      const y = next() * next() * (190 + Math.abs(x - 300) * 0.9);
      // Blossoms near the middle are made invisible, not left out. Each round therefore takes five
      // numbers whatever the outcome, and another limit here leaves the places and sizes of all
      // blossoms as they are.
      return circle(x, 250 + y, 8 + next() * 8, ['#ffffff', '#fbdde2', '#f7c5cf'][i % 3] ?? '', {
        opacity: Math.abs(x - 300) > 90 + next() * 120 ? 1 : 0,
      });
    }) +
    rect(0, 0, 600, 236, '#2f7d4f') +
    path(`M0 236${'q20 26 40 0'.repeat(15)}`, '#2f7d4f') +
    words(title, { face: 'soft', color: '#ffffff', y: 56, size: 78, width: 520, lines: 2, leading: 1.04 }) +
    rect(130, 828, 340, 48, '#ffffff', { rx: 24 }) +
    capitals(by, { face: 'geometric', color: '#c65a3a', y: 843, size: 23, width: 300, spacing: 0.1 })
  );
};

/**
 * The keys become strings, so '1301' finds the same cover as 1301. A code that is not listed gives
 * undefined.
 */
export const youngReaderCovers: Record<string, Cover> = {
  1301: wizardOfOz,
  1302: marvelousLand,
  1303: ozmaOfOz,
  1304: alice,
  1305: secretGarden,
  1306: windInTheWillows,
  1307: peterRabbit,
  1308: peterPan,
  1309: anneOfGreenGables,
};
