/*
 * Builds the street as one string of SVG shapes, with later shapes painted over earlier ones. The
 * far row of seven pale houses comes first, then a veil of mist, three nearer and darker houses, a
 * second veil, and last the ground, the lanterns and the figure. The distance comes from that
 * order: a house moved behind another veil looks further away. The gradients are defined at the
 * head of the same string, and shapes refer to them by id.
 */
import { circle, type Drawing, ellipse, fade, glow, line, moved, path, rect, times } from '../svg';

/**
 * Stands on y = 0 and grows upwards, so the caller's y is the ground line. Of the six windows, in
 * two columns, number 3 gets the light: right column, second row. The lowest row ends 326 below
 * the eaves, so a height under that would push windows through the floor.
 */
const house = (height: number, color: string, light: string) =>
  rect(0, -height, 190, height, color) +
  path(`M-8 ${-height}h206l-24-46H16z`, color) +
  rect(34, -height - 92, 30, 60, color) +
  times(6, (i) =>
    rect(28 + (i % 2) * 84, -height + 40 + Math.floor(i / 2) * 110, 48, 66, i === 3 ? light : '#00000022'),
  );

/**
 * Also stands on y = 0. Pole and light grow with the height (480 gives a light of radius 408), but
 * the head keeps its size. The light needs a gradient called "glow" in the same drawing.
 */
const lantern = (height: number) =>
  circle(0, -height, height * 0.85, 'url(#glow)') +
  line(`M0 0V${-height}`, '#161a20', height * 0.03) +
  path(`M-18 ${-height + 30}l-8-46h52l-8 46z`, '#ffe3a1') +
  path(`M-32 ${-height - 16}h64l-22-20h-20z`, '#161a20');

/** Somebody with a pipe has an idea, under the only lamp that is lit. */
export const foggyStreet = (): Drawing => ({
  width: 1200,
  height: 900,
  shapes:
    fade('fog', '#33414a', '#6b7f80', '#c2b68f') +
    fade('veil', '#d8ceaa00', '#d8ceaa88', '#d8ceaa00') +
    glow('glow', '#fff0bfee', '#f7c95f66', '#f7c95f00') +
    rect(0, 0, 1200, 900, 'url(#fog)') +
    times(7, (i) => moved(house(330 + ((i * 7) % 4) * 46, '#566667', '#e6c878'), -60 + i * 196, 720)) +
    rect(0, 420, 1200, 260, 'url(#veil)') +
    moved(house(560, '#2b353c', '#ffd57a'), -50, 800) +
    moved(house(470, '#313d44', '#ffd57a'), 148, 800) +
    moved(house(520, '#2b353c', '#ffd57a'), 1030, 800) +
    rect(0, 560, 1200, 240, 'url(#veil)') +
    path('M0 900V790q600-50 1200 0v110z', '#1d242b') +
    times(46, (i) =>
      ellipse(30 + (i % 12) * 104 + (Math.floor(i / 12) % 2) * 52, 812 + Math.floor(i / 12) * 26, 40, 8, '#2a333b'),
    ) +
    moved(lantern(150), 520, 770) +
    moved(lantern(480), 800, 850) +
    // A long coat, a cape, a cap with two peaks
    path('M560 846 584 560q6-70 62-74t62 74l26 286z', '#11151a') +
    path('M574 640q-10-118 72-124t74 124q-74 34-146 0z', '#1b2128') +
    ellipse(646, 462, 36, 44, '#11151a') +
    path('M598 446q4-56 50-58t50 56q28 4 30 16-40 2-80-6-40 10-82 4 4-10 32-12z', '#232b34') +
    line('M612 480 570 492', '#11151a', 7) +
    path('M552 476h22v18q-11 12-22 0z', '#11151a') +
    line('M562 466q-14-24 2-42t-4-44 8-40', '#f4ecd4', 7, { opacity: 0.55 }) +
    ellipse(650, 856, 150, 12, '#0d1115', { opacity: 0.6 }),
});
