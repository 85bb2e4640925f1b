/*
 * Paints a sea in layers, and the order does the work. The sun and the ship come before the first
 * wave, so the water covers the foot of both; the deep water and a second wave follow, and the
 * whale lies on top of them all. The lettering comes last, over the sky. The two gradients must
 * stay in the same string as the shapes that name them.
 */
import { letter } from '../lettering';
import { stars } from '../scenery';
import { circle, type Drawing, fade, line, path, polygon, rect, times } from '../svg';

/**
 * Each of the nine repeats is a crest and, because "t" mirrors the last control point, a trough,
 * 180 wide together. The line runs from -shift to 1620 - shift, so shifts from 0 to 420 cover the
 * whole width of 1200. Different shifts keep the crests of two waves from lining up. Crests rise
 * 22 above y, half the 44 of the control point.
 */
const wave = (y: number, color: string, shift: number) =>
  path(`M${-shift} ${y}${times(9, () => 'q45-44 90 0t90 0')}V900H${-shift}z`, color);

/** A promotion that says everything in its picture. */
export const whiteWhale = (): Drawing => ({
  width: 1200,
  height: 900,
  shapes:
    fade('dusk', '#0f2f3d', '#1f5a66', '#f0b56a') +
    fade('deep', '#1d5560', '#0a232e') +
    rect(0, 0, 1200, 900, 'url(#dusk)') +
    stars(50, 9, '#ffffff', { width: 1200, height: 260 }) +
    circle(880, 440, 92, '#ffdf9c') +
    // A ship that ought to turn round
    path('M800 440h190l-26 42H832z', '#17222a') +
    line('M866 440V282M930 440V300', '#17222a', 6) +
    polygon('872,292 872,420 926,410', '#f6ead0') +
    polygon('860,304 860,420 812,412', '#e8d8b4') +
    polygon('936,308 936,420 986,412', '#f6ead0') +
    wave(480, '#2c7078', 20) +
    path('M-40 900V560h1280v340z', 'url(#deep)') +
    wave(540, '#1d5560', 60) +
    path(
      'M120 760q-20-150 190-176 300-34 520 70 70 30 130-30 8-50-46-84 76-8 106 52 44-56 116-30-60 40-70 92-50 118-250 170-420 90-600 20-90-36-96-84z',
      '#f4efe2',
    ) +
    path('M130 780q200 70 420 44t360-96q-90 90-300 130-330 60-480-78z', '#d5d3c6') +
    circle(268, 712, 10, '#17222a') +
    line('M160 766q90 26 170-4', '#a9aca3', 6) +
    times(5, (i) => line(`M${430 + i * 58} ${640 + i * 6}q22 8 40 2`, '#d5d3c6', 6)) +
    line('M300 580q-8-70-60-88M304 580q0-86 8-104M308 580q10-70 62-86', '#e8f4f2', 11, { opacity: 0.85 }) +
    letter('Call me Ishmael.', { face: 'old', color: '#f8efd9', x: 80, y: 90, width: 760, size: 120, align: 'left' }) +
    letter('MOBY-DICK, NOW IN HARDCOVER', {
      face: 'geometric',
      color: '#ffdf9c',
      x: 84,
      y: 226,
      width: 640,
      size: 30,
      align: 'left',
      spacing: 0.14,
    }),
});
