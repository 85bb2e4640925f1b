/*
 * Composes the night scene from back to front: sky, stars, moon, hills and pines, then the bridge,
 * the beam, the train and its smoke. The carriages and the engine are drawn around their own
 * origins and moved onto the rails, while the beam, the couplings and the smoke have fixed places
 * on the picture. Whoever moves the engine must therefore move the beam at 1040, 470 and the first
 * puff at 980, 330 as well.
 */
import { hills, pine, stars } from '../scenery';
import { circle, type Drawing, fade, glow, line, moved, path, rect, times } from '../svg';

/**
 * The origin is the left end of the floor. Wheels reach 28 below it, so at y = 520 they end at
 * 548, just on the rail, whose stroke begins at 547. A body is 210 wide and carriages follow every
 * 236, which leaves gaps of 26 for couplings of 30 that overlap both ends.
 */
const carriage = (color: string) =>
  rect(0, -96, 210, 96, color, { rx: 10 }) +
  rect(-6, -110, 222, 18, '#f2dfb8', { rx: 8 }) +
  times(3, (i) => rect(22 + i * 60, -76, 44, 40, '#ffe29a', { rx: 5 })) +
  times(2, (i) => circle(46 + i * 118, 4, 24, '#e0a04a') + circle(46 + i * 118, 4, 9, '#8a5a26'));

/**
 * A finished string, as nothing in it varies. The front lamp at 254, -48 lands on 1034, 472 once
 * moved, close to the middle of the beam, which is painted earlier and so shines from behind.
 */
const engine =
  rect(0, -150, 96, 150, '#b5402f', { rx: 10 }) +
  rect(-10, -166, 118, 20, '#f2dfb8', { rx: 8 }) +
  rect(20, -128, 56, 52, '#ffe29a', { rx: 5 }) +
  rect(90, -92, 160, 92, '#c9523d', { rx: 26 }) +
  rect(196, -150, 30, 66, '#8a2f23') +
  rect(188, -162, 46, 18, '#f2dfb8', { rx: 5 }) +
  circle(142, -92, 18, '#e0a04a') +
  circle(254, -48, 15, '#fff0bf') +
  times(3, (i) => circle(46 + i * 80, 4, 30, '#e0a04a') + circle(46 + i * 80, 4, 11, '#8a5a26'));

/** A wooden train crosses a bridge of blocks by night. */
export const nightTrain = (): Drawing => ({
  width: 1200,
  height: 900,
  shapes:
    fade('sky', '#16224a', '#36538c', '#e08f6c', '#f6c98a') +
    glow('beam', '#fff0bfaa', '#fff0bf00') +
    rect(0, 0, 1200, 900, 'url(#sky)') +
    stars(90, 11, '#ffffff', { width: 1200, height: 420 }) +
    path('M958 108a84 84 0 1 0 66 112 78 78 0 0 1-66-112z', '#fbeecb') +
    hills(600, 70, 7, '#5b4a78', { width: 1200, height: 900 }) +
    hills(690, 50, 3, '#3d3a68', { width: 1200, height: 900 }) +
    times(9, (i) => pine([60 + i * 140 + ((i * 37) % 50), 800 - ((i * 29) % 60)], 120 + ((i * 53) % 70), '#2a2c54')) +
    // Arches of toy blocks
    rect(0, 560, 1200, 34, '#e9c48c') +
    times(6, (i) => rect(i * 216 - 20, 594, 52, 310, '#d9a765') + rect(i * 216 - 20, 594, 14, 310, '#e9c48c')) +
    times(6, (i) => path(`M${i * 216 + 32} 690V594h164v96q-4-72-82-72t-82 72z`, '#cf9a58')) +
    times(40, (i) => rect(i * 32, 552, 14, 10, '#7d5630')) +
    line('M0 550H1200', '#7d5630', 6) +
    circle(1040, 470, 210, 'url(#beam)') +
    moved(carriage('#2f7f79'), 70, 520) +
    moved(carriage('#d9a03c'), 306, 520) +
    moved(carriage('#4a69a8'), 542, 520) +
    times(3, (i) => rect(278 + i * 236, 496, 30, 8, '#7d5630')) +
    moved(engine, 780, 520) +
    times(6, (i) =>
      circle(980 - i * 92 - i * i * 4, 330 - i * 20, 22 + i * 11, '#ffffff', { opacity: 0.62 - i * 0.09 }),
    ),
});
