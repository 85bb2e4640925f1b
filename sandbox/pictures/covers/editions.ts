/*
 * Builds book covers as strings of SVG shapes on a sheet 600 wide and 900 high, from a title and
 * an author. The strings are joined in painting order, so a later shape hides what lies beneath
 * it: grounds and patterns come before the lettering. Some covers can be called as they are;
 * others are made by first passing colours, an ornament or a second title, which the returned
 * cover keeps. A cover with random strokes makes its own number source inside the call and reads
 * it in painting order, so one extra draw shifts the later ones.
 */
import { bareTree, hills } from '../scenery';
import { chance, circle, line, moved, path, polygon, rect, times } from '../svg';
import { type Cover, capitals, type Front, words } from './cover';

/** A publisher's plain series: the same sheet for every title, each in colours of its own. */
export const plainSeries =
  (ground: string, ink: string, accent: string): Cover =>
  ({ title, by }) =>
    rect(0, 0, 600, 900, ground) +
    times(6, (row) =>
      times(6, (i) => {
        // Six rows of 100 starting at 300 end exactly at the foot of the sheet, which leaves the
        // top third for the words.
        const [x, y] = [i * 100, 300 + row * 100];
        // A quarter disc whose centre is the cell's top left corner and whose radius is the full
        // cell, so neighbouring cells can join into larger curves.
        const quarter = `M0 0H100A100 100 0 0 1 0 100Z`;
        // The title's length shifts the whole pattern: with 10 letters, column 2 of row 1 gives 10
        // + 3 + 10 = 23, and 23 % 4 = 3 quarter turns. Titles whose lengths differ by a multiple
        // of 4 share a pattern.
        const turn = (i * 5 + row * 3 + title.length) % 4;
        // SVG applies the transforms from right to left: the cell is centred on the origin,
        // turned, then set down at its own centre, so it stays inside its square. One cell in
        // three takes the accent.
        return `<g transform="translate(${x + 50} ${y + 50}) rotate(${turn * 90}) translate(-50 -50)">${path(quarter, (i + row) % 3 ? ink : accent, { opacity: (i * row) % 2 ? 0.9 : 0.55 })}</g>`;
      }),
    ) +
    rect(0, 0, 600, 300, ground) +
    words(title, {
      face: 'sansBold',
      color: ink,
      x: 40,
      y: 50,
      size: 62,
      width: 520,
      height: 150,
      lines: 3,
      align: 'left',
      leading: 1.08,
    }) +
    words(by, { face: 'sans', color: ink, x: 40, y: 242, size: 32, width: 520, align: 'left' });

/** Bound in cloth, with a pattern stamped in foil. */
export const clothbound =
  (cloth: string, foil: string, ornament: (foil: string) => string): Cover =>
  ({ title, by }) =>
    rect(0, 0, 600, 900, cloth) +
    times(150, (i) => line(`M0 ${i * 6}H600`, '#000000', 1, { opacity: 0.07 })) +
    times(100, (i) => line(`M${i * 6} 0V900`, '#ffffff', 1, { opacity: 0.04 })) +
    times(40, (i) => {
      // Five ornaments to a row, with odd rows pushed 60 to the right. For i = 7 the row is 1 and
      // the column 2, so x = 60 + 240 + 60 - 30 = 330 and y = 170.
      const row = Math.floor(i / 5);
      // The ornament has to be drawn around 0,0, since only this move places it. Those in the
      // middle are partly or wholly covered by the label painted next.
      return moved(ornament(foil), 60 + (i % 5) * 120 + (row % 2) * 60 - 30, 56 + row * 114);
    }) +
    rect(110, 330, 380, 240, cloth) +
    rect(122, 342, 356, 216, 'none', { stroke: foil, 'stroke-width': 3 }) +
    words(title, { face: 'old', color: foil, y: 382, size: 54, width: 310, height: 110, lines: 3, leading: 1 }) +
    capitals(by, { face: 'old', color: foil, y: 516, size: 20, width: 300, spacing: 0.1 });

/**
 * Fits the ornament parameter of clothbound. The rings have radii 8, 16 and 24, and the stem
 * starts at 24, where the outer ring ends.
 */
export const rose = (foil: string) =>
  times(3, (i) =>
    circle(0, 0, 8 + i * 8, 'none', { stroke: foil, 'stroke-width': 2.5, 'stroke-dasharray': `${14 + i * 9} 5` }),
  ) + line('M0 24V48M0 40q-14-2-16-14M0 44q14-4 16-16', foil, 2.5);

export const largePrint: Cover = ({ title, by }) =>
  rect(0, 0, 600, 900, '#fffdf5') +
  rect(0, 0, 600, 96, '#1d3557') +
  capitals('Large Print', { face: 'sansBold', color: '#ffffff', y: 34, size: 38, spacing: 0.14 }) +
  words(title, { face: 'serif', color: '#1d3557', y: 170, size: 190, width: 540, height: 420, lines: 3, leading: 1 }) +
  rect(60, 690, 480, 8, '#e4572e') +
  words(by, { face: 'sansBold', color: '#1d3557', y: 740, size: 54, width: 500, lines: 2 });

/** With the notes in the margin, where its readers will add their own. */
export const annotated: Cover = ({ title, by }) => {
  // Shared by the printed lines and the notes: 30 draws go to the lines, then four to each note,
  // one for the highlight and three for the handwriting.
  const next = chance(4);
  return (
    rect(0, 0, 600, 900, '#f7f1e1') +
    rect(0, 0, 170, 900, '#5b7553') +
    times(30, (i) => line(`M210 ${360 + i * 15}h${250 + next() * 90}`, '#c9bf9f', 4)) +
    times(6, (i) => {
      const y = 380 + i * 72;
      return (
        rect(206, y - 11, 130 + next() * 160, 19, '#f4c95d', { opacity: 0.75 }) +
        circle(140, y, 13, '#f7f1e1') +
        words(String(i + 1), { face: 'sansBold', color: '#5b7553', x: 140, y: y - 7, size: 19 }) +
        times(3, (j) => line(`M24 ${y - 12 + j * 12}h${50 + next() * 38}`, '#c9d6bd', 3.5)) +
        line(`M156 ${y}h46`, '#b5452f', 2.5)
      );
    }) +
    words(title, {
      face: 'serif',
      color: '#2b2622',
      x: 206,
      y: 64,
      size: 58,
      width: 360,
      height: 190,
      lines: 4,
      align: 'left',
      leading: 1.04,
    }) +
    words(by, { face: 'serifItalic', color: '#b5452f', x: 206, y: 288, size: 28, width: 360, align: 'left' })
  );
};

/** Drawn with a pen and one bottle of ink. */
export const inkDrawing: Cover = ({ title, by }) => {
  const next = chance(40);
  return (
    rect(0, 0, 600, 900, '#fbfaf5') +
    times(230, (i) => {
      // Strokes run from the top down and thicken as they go: i = 115 gives y = 320 and a width of
      // 1.5.
      const y = 40 + (i / 230) * 560;
      const x = next() * 520;
      return line(
        `M${x.toFixed(0)} ${y.toFixed(0)}q${30 + next() * 60} ${next() * 12 - 6} ${70 + next() * 120} ${next() * 8 - 4}`,
        '#23252b',
        0.7 + (i / 230) * 1.6,
        { opacity: 0.55 },
      );
    }) +
    circle(200, 210, 92, '#fbfaf5') +
    hills(560, 30, 6, '#3b3f49') +
    bareTree([470, 700], 620, '#14151a', { seed: 3, lean: -7, spread: 30 }) +
    hills(640, 18, 12, '#14151a') +
    circle(166, 596, 5, '#f2b134') +
    circle(182, 596, 5, '#f2b134') +
    rect(0, 700, 600, 200, '#14151a') +
    words(title, {
      face: 'brush',
      color: '#fbfaf5',
      y: 706,
      size: 70,
      width: 540,
      height: 112,
      lines: 2,
      leading: 0.96,
    }) +
    words(`${by} · drawn by Mara Lindqvist`, { face: 'brush', color: '#f2b134', y: 846, size: 27, width: 520 })
  );
};

export const blackboard: Cover = ({ title, by }) =>
  rect(0, 0, 600, 900, '#b98a55') +
  rect(36, 36, 528, 828, '#24493d') +
  words(title, { face: 'brush', color: '#f6f3e8', y: 90, size: 84, width: 470, height: 250, lines: 3, leading: 0.98 }) +
  words(by, { face: 'brush', color: '#f4d35e', y: 372, size: 38, width: 460 }) +
  line('M110 440q190 14 380 0', '#f6f3e8', 5, { 'stroke-dasharray': '60 7 90 5' }) +
  ['Who was there?', 'What did they see?', 'What did they only hear?', 'Whom do you believe?']
    .map((question, i) => {
      // The boxes start at 492 and follow every 74. The yellow tick after the list has fixed
      // coordinates that fit the first box, so it must be moved along with this formula.
      const y = 492 + i * 74;
      return (
        rect(92, y - 3, 28, 28, 'none', { stroke: '#f6f3e8', 'stroke-width': 4 }) +
        words(question, { face: 'brush', color: '#f6f3e8', x: 144, y, size: 36, width: 380, align: 'left' })
      );
    })
    .join('') +
  line('M96 506l9 10 22-34', '#f4d35e', 6) +
  rect(400, 846, 90, 14, '#f6f3e8', { rx: 6 });

/**
 * The second title is fixed when the cover is made, the first arrives with each call. The diagonal
 * passes x = 200 at y = 600, so the second title starts right at the edge of the blue half.
 */
export const twoTongues =
  (otherTitle: string): Cover =>
  ({ title, by }: Front) =>
    rect(0, 0, 600, 900, '#e63946') +
    polygon('600,0 600,900 0,900', '#1d3557') +
    words(title, {
      face: 'sansBold',
      color: '#ffffff',
      x: 40,
      y: 60,
      size: 64,
      width: 420,
      height: 220,
      lines: 4,
      align: 'left',
      leading: 1.02,
    }) +
    words(otherTitle, {
      face: 'sansBold',
      color: '#ffffff',
      x: 190,
      y: 600,
      size: 64,
      width: 370,
      height: 180,
      lines: 4,
      align: 'left',
      leading: 1.02,
    }) +
    words(by, { face: 'sans', color: '#a8dadc', x: 190, y: 824, size: 30, width: 370, align: 'left' });
