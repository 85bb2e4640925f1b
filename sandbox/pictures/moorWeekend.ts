import { bareTree, hills, stars } from './scenery';
import { circle, type Drawing, fade, glow, line, polygon, rect, times } from './svg';

/** An inn on the moor, with a light in every window: for the sweepstakes. */
export const moorWeekend = (): Drawing => ({
  width: 1200,
  height: 675,
  shapes:
    fade('night', '#141c33', '#2f4463', '#7d8f9c') +
    fade('mist', '#dfe6e200', '#dfe6e2aa', '#dfe6e200') +
    glow('warmth', '#ffd88acc', '#ffb85a33', '#ffb85a00') +
    rect(0, 0, 1200, 675, 'url(#night)') +
    stars(80, 6, '#ffffff', { width: 1200, height: 320 }) +
    circle(930, 150, 66, '#f4ecd2') +
    hills(400, 60, 4, '#415665', { width: 1200, height: 675 }) +
    rect(0, 340, 1200, 140, 'url(#mist)') +
    hills(470, 34, 9, '#26333b', { width: 1200, height: 675 }) +
    circle(520, 440, 300, 'url(#warmth)') +
    rect(380, 380, 300, 190, '#4a3a32') +
    polygon('350,386 420,290 640,290 710,386', '#2a211d') +
    rect(600, 240, 38, 70, '#4a3a32') +
    line('M618 232q-24-26 0-50t-6-54', '#c9d3d2', 13, { opacity: 0.5 }) +
    times(
      4,
      (i) => rect(404 + i * 70, 410, 38, 46, '#ffd88a', { rx: 4 }) + line(`M${423 + i * 70} 410v46`, '#4a3a32', 4),
    ) +
    rect(506, 470, 40, 90, '#8a3b28') +
    bareTree([230, 560], 420, '#10161a', { seed: 12, lean: 7 }) +
    hills(545, 26, 3, '#10161a', { width: 1200, height: 675 }) +
    circle(960, 520, 5, '#f4b942') +
    circle(978, 520, 5, '#f4b942'),
});
