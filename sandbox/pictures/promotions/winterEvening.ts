/*
 * Draws the room as five groups of shapes, each held in a constant, and joins them at the end from
 * back to front. All groups use the coordinates of the whole picture, so things that touch depend
 * on each other's numbers. The gradients "night" and "light" are defined only in the final string,
 * though the window and the lamp already name them.
 */
import { pine, stars } from '../scenery';
import { chance, circle, type Drawing, ellipse, fade, glow, line, moved, path, polygon, rect, times } from '../svg';

/** A chair by the window, a lamp, and snow outside. */
export const winterEvening = (): Drawing => {
  // The seed makes the snow fall the same way at each start. Every flake takes three numbers in
  // turn, for x, y and size, so one more call in between would move all the flakes after it.
  const next = chance(8);
  // What lies between the opening group and its closing tag is cut off at the pane, from 172, 112
  // to 548, 568; without the cut, hills and pines would spill onto the wall. The bars come after
  // the closing tag, so that they cross in front of the snow. The stars are drawn from 0, 0 and
  // then moved into the pane.
  const window =
    rect(150, 90, 420, 500, '#e9dfcd', { rx: 6 }) +
    rect(172, 112, 376, 456, 'url(#night)') +
    '<clipPath id="pane"><rect x="172" y="112" width="376" height="456"/></clipPath><g clip-path="url(#pane)">' +
    moved(stars(40, 5, '#ffffff', { width: 376, height: 220 }), 172, 112) +
    circle(470, 200, 34, '#f6edcf') +
    path('M172 440q90-70 190-30t186-20v200H172z', '#8fa3b8') +
    moved(pine([0, 0], 190, '#2a3f52'), 240, 470) +
    moved(pine([0, 0], 130, '#344c61'), 330, 452) +
    moved(pine([0, 0], 230, '#22354a'), 490, 490) +
    path('M172 490q120-44 230-12t146-16v130H172z', '#e8eef2') +
    times(70, () => circle(172 + next() * 376, 112 + next() * 456, 1.5 + next() * 3.5, '#ffffff', { opacity: 0.85 })) +
    '</g>' +
    rect(352, 112, 16, 456, '#e9dfcd') +
    rect(172, 322, 376, 14, '#e9dfcd') +
    rect(126, 586, 468, 26, '#d8cab2', { rx: 6 });
  // The light comes first, behind its own pole and shade. As the lamp is added before the chair,
  // the light falls on the wall and floor but not over the chair or the cat.
  const lamp =
    circle(960, 330, 420, 'url(#light)') +
    line('M960 330V760', '#3b2a22', 12) +
    ellipse(960, 764, 70, 12, '#3b2a22') +
    path('M880 350 914 214h92l34 136z', '#f7d58b') +
    path('M880 350 914 214h20l-20 136z', '#fbe6b3');
  const chair =
    path('M560 480q0-96 96-96h140q96 0 96 96v210H560z', '#8c3f34') +
    path('M590 500q0-84 76-84h120q76 0 76 84v130H590z', '#a04d3f') +
    rect(574, 610, 304, 74, '#b65b49', { rx: 28 }) +
    path('M520 560q44-34 76 8v142h-76z', '#7c362c') +
    path('M932 560q-44-34-76 8v142h76z', '#7c362c') +
    rect(540, 700, 20, 56, '#3b2a22') +
    rect(892, 700, 20, 56, '#3b2a22');
  // The cat ends at y = 612, two below the top of the cushion at 610, so no gap shows. It must be
  // added after the chair.
  const cat =
    path('M640 612q-12-74 56-82 76-6 88 82z', '#2d2a2e') +
    circle(664, 548, 32, '#2d2a2e') +
    polygon('638,536 640,502 662,524', '#2d2a2e') +
    polygon('690,536 688,502 668,524', '#2d2a2e') +
    line('M776 604q52 4 40 44', '#2d2a2e', 13) +
    line('M652 552q6 5 12 0M668 552q6 5 12 0', '#d9b56a', 3);
  // Piled from the floor up: each book ends where the one below begins, at 724 and 698, and the
  // cup stands on 674. A thicker book means moving everything above it.
  const books =
    rect(1030, 724, 130, 26, '#2f6b66', { rx: 3 }) +
    rect(1042, 698, 112, 26, '#d49b3d', { rx: 3 }) +
    rect(1034, 674, 122, 24, '#3d4d74', { rx: 3 }) +
    path('M1054 634h84q-2 40-42 40t-42-40z', '#efe6d6') +
    line('M1134 642q22-4 18 10t-26 10', '#efe6d6', 7) +
    line('M1086 620q-8-16 0-28t0-26M1110 620q-8-16 0-28t0-26', '#fff4dc', 4, { opacity: 0.5 });
  return {
    width: 1200,
    height: 900,
    shapes:
      fade('night', '#16243f', '#3a5477') +
      glow('light', '#ffdf9acc', '#f0a94a44', '#f0a94a00') +
      rect(0, 0, 1200, 900, '#573a38') +
      times(13, (i) => rect(i * 96, 0, 48, 760, '#5e403d')) +
      rect(0, 752, 1200, 148, '#3a2521') +
      window +
      ellipse(700, 800, 470, 62, '#2f4c50') +
      ellipse(700, 800, 420, 50, 'none', { stroke: '#d9b56a', 'stroke-width': 5 }) +
      lamp +
      chair +
      cat +
      books,
  };
};
