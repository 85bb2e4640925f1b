/*
 * Draws three magazine covers as SVG markup, each in a function that takes the title and returns
 * one string of joined shapes. SVG paints in document order, so the order of the terms is also the
 * stacking order: what comes later covers what came before. Covers with uneven text lines call
 * chance for themselves and take a draw for each full-length line. The map at the end leads from
 * an id to the function, not to finished markup.
 */
import { chance, circle, ellipse, line, moved, path, polygon, rect, times } from '../svg';
import { type Cover, capitals, words } from './cover';

// Onto 600 × 800.

const slowKitchen: Cover = ({ title }) =>
  rect(0, 0, 600, 800, '#efe0c8') +
  ellipse(300, 590, 262, 236, '#dccaa9') +
  circle(300, 540, 232, '#fffdf6') +
  circle(300, 540, 172, '#f4efe2') +
  circle(300, 540, 160, '#c8451f') +
  circle(300, 540, 160, 'none', { stroke: '#a93415', 'stroke-width': 10 }) +
  times(26, (i) => {
    // A spiral: each bean turns 2.4 radians further and lies 5.4 further out. The last, i = 25, is
    // 135 from the middle, and with its half length of 19 reaches 154, just inside the bowl's rim.
    const [x, y] = [300 + Math.cos(i * 2.4) * (i * 5.4), 540 + Math.sin(i * 2.4) * (i * 5.4)];
    return moved(ellipse(0, 0, 19, 12, i % 3 ? '#f3dfb6' : '#7a3b20'), x, y, { turned: i * 47 });
  }) +
  times(5, (i) =>
    moved(path('M0 0q-16-22 0-40 16 18 0 40z', '#4f7d3a'), 280 + (i % 3) * 22, 520 + i * 14, { turned: i * 70 }),
  ) +
  moved(rect(-8, -210, 16, 300, '#a9743a', { rx: 8 }) + ellipse(0, 130, 34, 50, '#a9743a'), 520, 470, { turned: 28 }) +
  words(title, { face: 'fat', color: '#7a2f17', y: 46, size: 118, width: 550, lines: 1 }) +
  line('M30 160H570', '#7a2f17', 3) +
  words('The bean issue: eleven ways to wait', {
    face: 'serifItalic',
    color: '#7a2f17',
    y: 182,
    size: 31,
    width: 540,
  }) +
  capitals('December 2026', { face: 'sansBold', color: '#7a2f17', y: 766, size: 17, spacing: 0.16 });

const marginalia: Cover = ({ title }) => {
  // Called only for full lines. Every ninth line is a fixed 120 long and ends a paragraph without
  // taking a draw. The red stroke starts at y 408, which is line i = 6 (330 + 6 × 13), so moving
  // the text means moving the stroke.
  const next = chance(61);
  return (
    rect(0, 0, 600, 800, '#fbfaf3') +
    rect(0, 0, 600, 170, '#20463f') +
    words(title, { face: 'serif', color: '#fbfaf3', y: 48, size: 106, width: 540 }) +
    times(34, (i) => line(`M150 ${330 + i * 13}h${i % 9 === 8 ? 120 : 270 + next() * 20}`, '#d5d2c2', 4)) +
    // Somebody disagrees
    line('M150 408q150 14 290 0', '#d1495b', 5) +
    line('M462 372q46 10 40 60t-50 52l16-18m-16 18 22 6', '#d1495b', 5) +
    words('No!', { face: 'brush', color: '#d1495b', x: 530, y: 350, size: 60, width: 120 }) +
    circle(232, 560, 42, 'none', { stroke: '#edae49', 'stroke-width': 6 }) +
    words('who?', { face: 'brush', color: '#c98a1a', x: 84, y: 536, size: 46, width: 120 }) +
    line('M128 560l54 2', '#edae49', 5) +
    words('In praise of the footnote', { face: 'serifItalic', color: '#20463f', y: 206, size: 42, width: 520 }) +
    words('Plus: a quarrel about commas, settled', { face: 'sans', color: '#20463f', y: 262, size: 24, width: 520 }) +
    capitals('January 2027', { face: 'sansBold', color: '#20463f', y: 770, size: 16, spacing: 0.16 })
  );
};

const harborCourier: Cover = ({ title }) => {
  const next = chance(9);
  // The last row is a fixed 70 wide, like the end of a paragraph. Beside the picture, 21 rows from
  // 246 end at 466, within its foot at 476; 25 rows from 498 end at 762.
  const column = (x: number, y: number, rows: number) =>
    times(rows, (i) => line(`M${x} ${y + i * 11}h${i === rows - 1 ? 70 : 150 + next() * 14}`, '#b9b4a6', 3.4));
  // The waves come after the ship, because they have to hide the bottom of its hull.
  return (
    rect(0, 0, 600, 800, '#f6f3ea') +
    words(title, { face: 'old', color: '#1c1b1a', y: 40, size: 78, width: 550 }) +
    line('M26 122H574M26 148H574', '#1c1b1a', 2) +
    capitals('High tide 6:12 · Friday, January 1, 2027 · Fair', {
      face: 'sans',
      color: '#1c1b1a',
      y: 129,
      size: 14,
      width: 540,
      spacing: 0.06,
    }) +
    words('Ferry Late, Nobody Surprised', { face: 'serif', color: '#1c1b1a', y: 176, size: 42, width: 550 }) +
    rect(26, 240, 366, 236, '#9fb4bb') +
    circle(316, 296, 24, '#e9e6da') +
    polygon('70,400 350,400 318,442 104,442', '#3b4a50') +
    rect(130, 350, 160, 52, '#f6f3ea') +
    times(5, (i) => rect(142 + i * 30, 364, 18, 16, '#3b4a50')) +
    rect(222, 310, 26, 42, '#3b4a50') +
    path('M26 436q46-16 92 0t92 0 92 0 90 0v40H26z', '#6d8790') +
    column(410, 246, 21) +
    column(26, 498, 25) +
    column(218, 498, 25) +
    column(410, 498, 25)
  );
};

export const magazineCovers: Record<string, Cover> = { 7101: slowKitchen, 7102: marginalia, 7103: harborCourier };
