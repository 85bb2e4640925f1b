/*
 * Draws shop goods that have no printed front, each as a Drawing with its own width, height and
 * SVG shapes. Several hand their shapes to a helper that lays a plain ground and a soft shadow
 * beneath them; the others paint their own background. Shapes are joined in painting order, so far
 * things come first and near things last. The tables at the end hold functions, not finished
 * drawings, so nothing is drawn until one is called. Gradients and clips are found by id, so two
 * different ones within a drawing need different names.
 */
import { leaf, stars } from '../scenery';
import {
  around,
  chance,
  circle,
  type Drawing,
  ellipse,
  fade,
  glow,
  line,
  moved,
  path,
  polygon,
  rect,
  times,
} from '../svg';
import { capitals, words } from './cover';

/** Something photographed on a plain ground, with a soft shadow under it. */
const photographed = (width: number, height: number, ground: string, shadowY: number, thing: string): Drawing => ({
  width,
  height,
  shapes:
    glow('shadow', '#00000055', '#00000022', '#00000000') +
    rect(0, 0, width, height, ground) +
    ellipse(width / 2, shadowY, width * 0.4, height * 0.06, 'url(#shadow)') +
    thing,
});

const puzzle = (): Drawing => {
  // The four shelves read this source first, two numbers to a book, and the rain takes what
  // follows. Adding a book or changing the order of the shelves therefore alters the rain as well.
  const next = chance(77);
  const spines = ['#c8553d', '#f28f3b', '#588b8b', '#ffd5c2', '#2d3047', '#93b7be', '#e0ca3c', '#7a306c'];
  // Here y is the top of the shelf's space and the board lies at y + 92. The calls are 104 apart,
  // just more than the 101 down to the board's lower edge, so shelves don't run into each other.
  const shelf = (y: number) =>
    times(34, (i) => {
      // Books stand on the board and differ at the top: a draw of 0.5 gives a height of 75, so on
      // the first shelf the book reaches from 31 down to 106.
      const height = 62 + next() * 26;
      // The 8 has to match the number of spine colours. A larger factor could pick past the end
      // and fall back to an empty colour.
      return rect(20 + i * 22.4, y + 92 - height, 19, height, spines[Math.floor(next() * 8)] ?? '');
    }) + rect(10, y + 92, 780, 9, '#6b4226');
  // Drawn around the centre line x, so one number moves the whole figure. The open book comes last
  // because it lies in front of the body.
  const reader = (x: number, color: string) =>
    ellipse(x, 536, 44, 62, color) +
    circle(x, 462, 25, '#e8b992') +
    path(`M${x - 25} 456a25 25 0 0 1 50 0q-24-12-50 0z`, '#3a2618') +
    polygon(
      [
        [x - 32, 528],
        [x, 538],
        [x + 32, 528],
        [x + 32, 498],
        [x, 508],
        [x - 32, 498],
      ],
      '#fffaf0',
    );
  // The shelves run the full width and the window is painted over their middle. The rain goes on
  // before the window bars, which then cross in front of it. The border is 30 wide but centred on
  // the edge, so 15 of it falls inside the picture.
  return {
    width: 800,
    height: 620,
    shapes:
      rect(0, 0, 800, 620, '#8a5a36') +
      shelf(14) +
      shelf(118) +
      shelf(222) +
      shelf(326) +
      rect(310, 24, 180, 300, '#d9b88a') +
      rect(322, 36, 156, 276, '#5f7f95') +
      times(60, () => line(`M${324 + next() * 150} ${40 + next() * 250}l-5 16`, '#c9dbe4', 2)) +
      line('M400 36V312M322 170H478', '#d9b88a', 8) +
      rect(0, 560, 800, 60, '#a33b2f') +
      [90, 214, 588, 712].map((x, i) => reader(x, ['#3d6b8c', '#b5502f', '#4f7d4b', '#6b4a7d'][i] ?? '')).join('') +
      path('M352 562q-16-60 22-74l4-26 16 18h14l16-18 4 26q38 14 22 74z', '#2b2622') +
      rect(0, 0, 800, 620, 'none', { stroke: '#1f3b4d', 'stroke-width': 30 }) +
      // The box, and how many evenings are inside
      rect(150, 380, 500, 62, '#1f3b4d', { rx: 6 }) +
      capitals('The Reading Room', {
        face: 'geometric',
        color: '#ffe8c2',
        x: 400,
        y: 398,
        size: 36,
        width: 460,
        spacing: 0.08,
      }) +
      circle(704, 96, 62, '#f2b134') +
      words('1000', { face: 'tall', color: '#1f3b4d', x: 704, y: 62, size: 62 }) +
      capitals('pieces', { face: 'sansBold', color: '#1f3b4d', x: 704, y: 116, size: 17 }),
  };
};

/**
 * The beams meet inside the lantern and are painted before the tower, which hides their point.
 * Each wave repeats a piece 80 wide 8 times to span the 640 exactly; a new width needs a new
 * count. The boats come between the two waves, so the nearer water can lap over a hull. The middle
 * boat sits 30 lower than its neighbours.
 */
const harborLights = (): Drawing => ({
  width: 640,
  height: 640,
  shapes:
    fade('fog', '#274060', '#5b7f95', '#a9c0c0') +
    fade('beam', '#fff3c4ee', '#fff3c400') +
    rect(0, 0, 640, 640, 'url(#fog)') +
    polygon('452,236 0,90 0,330', '#fff3c4', { opacity: 0.35 }) +
    polygon('452,236 640,190 640,280', '#fff3c4', { opacity: 0.35 }) +
    polygon('424,470 434,262 470,262 480,470', '#fbf6ea') +
    polygon('431,330 473,330 475,372 429,372', '#c8331f') +
    polygon('428,414 477,414 480,456 425,456', '#c8331f') +
    rect(432, 222, 40, 40, '#ffe07a') +
    path('M424 222h56l-28-30z', '#c8331f') +
    rect(422, 258, 60, 9, '#26303a') +
    polygon('340,640 370,520 420,466 500,466 580,510 640,560 640,640', '#26303a') +
    path(`M0 520${'q20-22 40 0t40 0'.repeat(8)}V640H0z`, '#1c3a4f') +
    ['#e4572e', '#f2b134', '#4f9d69']
      .map((sail, i) =>
        moved(
          polygon('0,0 0,-72 44,-8', sail) +
            polygon('-6,0 -6,-58 -32,-6', '#fbf6ea') +
            path('M-44 6h92l-16 24h-60z', '#5a3a24'),
          90 + i * 106,
          528 + (i % 2) * 30,
          { scaled: 0.9 },
        ),
      )
      .join('') +
    path(`M0 590${'q20-18 40 0t40 0'.repeat(8)}V640H0z`, '#12293a') +
    capitals('Harbor Lights', { face: 'tall', color: '#fff3c4', x: 320, y: 34, size: 112, width: 580, spacing: 0.04 }) +
    words('2–5 players   ·   40 minutes   ·   8 and up', {
      face: 'sansBold',
      color: '#fff3c4',
      x: 320,
      y: 604,
      size: 19,
      width: 560,
    }),
});

/**
 * The board, the boats and the fan of cards are painted in that order. The cards turn by 6 degrees
 * a step from -18 to 18, with the fourth upright.
 */
const harborLightsInside = (): Drawing =>
  photographed(
    640,
    640,
    '#efe9dc',
    560,
    rect(90, 120, 460, 420, '#2f6f86', { rx: 12 }) +
      times(36, (i) => {
        // Tiles are 66 by 59 on steps of 72 and 65, which leaves gaps of 6. The test for a sand
        // tile comes down to column minus row being a multiple of 6, which on a 6 by 6 board
        // happens only where they are equal, so the sand runs down the diagonal. The rest
        // alternate: i = 8 is column 2, row 1, and the odd sum 3 picks the first blue.
        const [column, row] = [i % 6, Math.floor(i / 6)];
        return rect(
          106 + column * 72,
          136 + row * 65,
          66,
          59,
          (column * 7 + row * 5) % 6 === 0 ? '#e9d8a6' : (column + row) % 2 ? '#3d8099' : '#478da6',
          { rx: 5 },
        );
      }) +
      ['#e4572e', '#f2b134', '#4f9d69', '#f4f1de', '#7a306c']
        .map((color, i) =>
          moved(
            path('M-26 10h52l-10 16h-32z', color) + rect(-3, -26, 6, 38, color) + polygon('3,-26 26,4 3,4', color),
            150 + i * 84,
            220 + ((i * 97) % 260),
          ),
        )
        .join('') +
      times(7, (i) =>
        moved(
          rect(-30, -42, 60, 84, '#fbf6ea', { rx: 7, stroke: '#274060', 'stroke-width': 4 }) +
            circle(0, 0, 16, '#f2b134'),
          70 + i * 84,
          588,
          { turned: (i - 3) * 6 },
        ),
      ),
  );

const nightTrain = (): Drawing => {
  // Wheels share one axle height, and their lowest point, 316 + 31 = 347, lies just above the
  // centre of the shadow at 356.
  const wheel = (x: number) => circle(x, 316, 31, '#e9c98f') + circle(x, 316, 12, '#b98d4f');
  // A car is 170 long with a coupling of 26, so the next one starts 196 further on: 60, then 256,
  // then the engine at 452. The inside shapes are given in picture coordinates, not relative to x,
  // so moving a car means moving them too. They are painted over the body and under the wheels.
  const car = (x: number, color: string, inside: string) =>
    rect(x, 190, 170, 108, color, { rx: 18 }) +
    inside +
    wheel(x + 40) +
    wheel(x + 130) +
    rect(x + 170, 276, 26, 10, '#b98d4f');
  return photographed(
    800,
    460,
    '#f4efe6',
    356,
    car(
      60,
      '#2f4f7a',
      path('M160 214a32 32 0 1 0 30 44 26 26 0 1 1-30-44z', '#ffe08a') +
        circle(110, 222, 5, '#ffe08a') +
        circle(196, 214, 4, '#ffe08a'),
    ) +
      car(
        256,
        '#4f7a9b',
        times(3, (i) => rect(274 + i * 48, 212, 36, 42, '#ffe9b0', { rx: 8 })),
      ) +
      rect(452, 190, 110, 108, '#c8553d', { rx: 16 }) +
      rect(474, 210, 64, 46, '#ffe9b0', { rx: 8 }) +
      rect(440, 172, 134, 22, '#8f3423', { rx: 11 }) +
      rect(540, 222, 156, 76, '#c8553d', { rx: 34 }) +
      rect(626, 168, 32, 58, '#8f3423', { rx: 6 }) +
      ellipse(642, 168, 25, 9, '#8f3423') +
      circle(690, 260, 15, '#ffe08a') +
      wheel(500) +
      wheel(584) +
      wheel(664) +
      circle(664, 128, 19, '#ffffff') +
      circle(700, 96, 27, '#ffffff'),
  );
};

const hedgehog = (): Drawing => {
  const next = chance(12);
  return photographed(
    600,
    600,
    '#e7efe6',
    520,
    times(150, () => {
      // Runs from -150 to 150, which keeps quills out of a wedge of 60 degrees under the body,
      // where the feet go.
      const turn = next() * 300 - 150;
      // The quills are placed 110 to 182 from a point near the middle of the body. The body is
      // painted after them and covers the inner ones, so they seem to grow out from behind it.
      const at = around([320, 330], turn, 110 + next() * 72);
      // The leaf is given the same angle that placed it, so the quills radiate outwards. The 3
      // must match the number of browns.
      return leaf(at, turn, 44 + next() * 16, ['#8a6444', '#a67c55', '#6f4e33'][Math.floor(next() * 3)] ?? '', 0.22);
    }) +
      ellipse(310, 360, 152, 152, '#a67c55') +
      ellipse(296, 396, 128, 122, '#f0d9b8') +
      path('M190 330q-50 34-58 62 26 26 74 8z', '#f0d9b8') +
      circle(134, 388, 16, '#2b2018') +
      circle(212, 330, 12, '#2b2018') +
      circle(216, 326, 4, '#ffffff') +
      circle(286, 270, 28, '#f0d9b8') +
      circle(286, 270, 16, '#e0b48f') +
      ellipse(236, 500, 40, 22, '#e3c49b') +
      ellipse(366, 500, 40, 22, '#e3c49b') +
      line('M236 414q60 40 128-6', '#b3352a', 6) +
      moved(
        rect(-42, 0, 84, 54, '#fffdf5', { rx: 5 }) +
          rect(-42, 0, 84, 13, '#346250') +
          words('Hodge', { face: 'brush', color: '#2b2018', x: 0, y: 22, size: 25 }),
        300,
        432,
        { turned: -4 },
      ),
  );
};

/**
 * The gradient for the lamplight needs a name other than the shadow's, because photographed adds
 * its own to the same picture. The glow goes down first so that the lamp and books stay crisp on
 * top, and the books come last because the pile stands in front of the lamp's base.
 */
const lamp = (): Drawing =>
  photographed(
    460,
    640,
    '#2e3a44',
    566,
    glow('light', '#fff6d0ee', '#ffdf8a66', '#ffdf8a00') +
      circle(150, 292, 210, 'url(#light)') +
      rect(196, 516, 130, 48, '#b8862f', { rx: 10 }) +
      rect(196, 516, 130, 14, '#e2b65c', { rx: 7 }) +
      line('M262 516Q350 340 262 216T150 196', '#c99a3b', 15) +
      line('M258 512Q342 340 256 220', '#efd08a', 4) +
      path('M84 262q4-76 66-80t66 80z', '#b8862f') +
      path('M98 246q10-46 50-52', 'none', { stroke: '#efd08a', 'stroke-width': 6, 'stroke-linecap': 'round' }) +
      ellipse(150, 262, 66, 13, '#fff6d0') +
      rect(60, 470, 150, 22, '#7a2f35') +
      rect(72, 448, 130, 22, '#e9dcc3') +
      rect(64, 426, 140, 22, '#3d6b8c') +
      rect(54, 492, 160, 74, '#5a3a24'),
  );

/**
 * The handles are painted first and end at 250, below the bag's upper edge at 236, so the bag
 * hides their ends. The slogan is set in two calls to keep its line break fixed.
 */
const tote = (): Drawing =>
  photographed(
    560,
    640,
    '#dfe6e2',
    574,
    line('M196 250Q196 70 280 70T364 250', '#cdbb95', 20) +
      polygon('116,236 444,236 466,572 94,572', '#f1e6cd') +
      polygon('116,236 150,236 134,572 94,572', '#e3d5b6') +
      line('M120 254H440', '#cdbb95', 3, { 'stroke-dasharray': '9 7' }) +
      words('One more', { face: 'soft', color: '#346250', x: 284, y: 330, size: 54, width: 270 }) +
      words('chapter', { face: 'soft', color: '#346250', x: 284, y: 388, size: 54, width: 270 }) +
      path('M232 478q26-16 52 0 26-16 52 0v36q-26-14-52 0-26-14-52 0z', 'none', {
        stroke: '#346250',
        'stroke-width': 6,
        'stroke-linejoin': 'round',
      }) +
      line('M284 478v36', '#346250', 6),
  );

/**
 * The parts are drawn around 0,0 and then moved and turned together, so they keep their places on
 * the tilted cover. The pages go first and reach 4 past the cover on the right and 6 at the
 * bottom, which is the rim of paper that shows.
 */
const notebook = (): Drawing =>
  photographed(
    480,
    640,
    '#e9e3d5',
    570,
    moved(
      rect(-122, -194, 244, 388, '#f6f1e2', { rx: 8 }) +
        rect(-130, -200, 248, 388, '#5b7553', { rx: 10 }) +
        rect(-130, -200, 30, 388, '#4a6144', { rx: 10 }) +
        line('M-60 90q40-70 70-30t50-60 40-40', '#e9dcc3', 4, { 'stroke-dasharray': '3 12' }) +
        polygon('-70,40 -30,-36 0,10 30,-50 86,40', 'none', {
          stroke: '#e9dcc3',
          'stroke-width': 5,
          'stroke-linejoin': 'round',
        }) +
        capitals('Which hill was it?', {
          face: 'geometric',
          color: '#e9dcc3',
          x: -4,
          y: 128,
          size: 15,
          width: 170,
          spacing: 0.06,
        }) +
        rect(94, -200, 9, 388, '#c8553d'),
      240,
      340,
      { turned: -6 },
    ),
  );

/**
 * The first call chooses the card and gives back the drawing function. The clip has the same
 * outline as the card, so the spines, which run down to 480, are cut at its lower edge and rounded
 * corners.
 */
const giftCard = (isSentByMail: boolean) => (): Drawing => ({
  width: 760,
  height: 480,
  shapes:
    rect(0, 0, 760, 480, '#ffffff') +
    rect(4, 4, 752, 472, isSentByMail ? '#346250' : '#2b3764', { rx: 34 }) +
    '<clipPath id="card"><rect x="4" y="4" width="752" height="472" rx="34"/></clipPath><g clip-path="url(#card)">' +
    times(15, (i) => {
      // Five colours go round three times over the 15 spines.
      const colors = isSentByMail
        ? ['#c8553d', '#f2c078', '#e9dcc3', '#7fb069', '#27493c']
        : ['#f2b134', '#7fa9d6', '#e9dcc3', '#c94f6d', '#1d2647'];
      // Scatters the heights without random numbers: i = 2 gives 134 % 110 = 24, so 154. The
      // result stays below 240, which keeps the spines clear of the lettering above.
      const height = 130 + ((i * 67) % 110);
      return (
        rect(20 + i * 49, 480 - height, 42, height, colors[i % 5] ?? '', { rx: 4 }) +
        rect(20 + i * 49, 480 - height + 22, 42, 8, '#ffffff', { opacity: 0.55 })
      );
    }) +
    '</g>' +
    words('Quillfield', { face: 'serif', color: '#ffffff', x: 380, y: 66, size: 84 }) +
    words(isSentByMail ? 'GIFT CARD' : 'eGIFT CARD', {
      face: 'geometric',
      color: '#f2d9a0',
      x: 380,
      y: 162,
      size: 27,
      spacing: 0.24,
    }),
});

const eReader = (isLarge: boolean) => (): Drawing => {
  // The picture keeps one size for both models, so the larger device really looks larger beside
  // the smaller.
  const [width, height] = isLarge ? [400, 520] : [330, 474];
  // Centred, then raised by 10 to leave room for the shadow. The small model gets left = 155 and
  // top = 93, the large one 120 and 70.
  const [left, top] = [(640 - width) / 2, (680 - height) / 2 - 10];
  const next = chance(isLarge ? 3 : 2);
  // Text is inset by 46 on both sides, 26 for the frame and 20 for the page margin, so the small
  // model has 238. A seventh line is cut to 0.4 of that, like the end of a paragraph, and takes no
  // random number. The counts 21 and 19 are chosen by model to stay on the screen, so a new height
  // needs a new count.
  const lineWidth = width - 92;
  return photographed(
    640,
    680,
    isLarge ? '#d8e3e8' : '#f0e6d6',
    top + height + 34,
    rect(left, top, width, height, '#23272b', { rx: 26 }) +
      rect(left + 3, top + 3, width - 6, height - 6, 'none', { rx: 24, stroke: '#4a5258', 'stroke-width': 2 }) +
      times(
        2,
        (i) =>
          rect(left + 8, top + height * 0.4 + i * 44, 7, 34, '#4a5258', { rx: 3 }) +
          rect(left + width - 15, top + height * 0.4 + i * 44, 7, 34, '#4a5258', { rx: 3 }),
      ) +
      rect(left + 26, top + 30, width - 52, height - 84, '#f8f4e8') +
      words('Chapter One', { face: 'serif', color: '#2b2622', x: 320, y: top + 62, size: 24 }) +
      times(isLarge ? 21 : 19, (i) =>
        line(
          `M${left + 46} ${top + 108 + i * 15.4}h${i % 7 === 6 ? lineWidth * 0.4 : lineWidth - next() * 14}`,
          '#8d897c',
          3.6,
        ),
      ) +
      words('PAGELYN', { face: 'geometric', color: '#8a949b', x: 320, y: top + height - 36, size: 17, spacing: 0.24 }),
  );
};

/**
 * The glow lies over the blankets but under the device, so the light seems to come from the
 * screen. The hands are painted last because they hold it from the front.
 */
const eReaderAtNight = (): Drawing => ({
  width: 640,
  height: 680,
  shapes:
    glow('light', '#ffd08acc', '#ff9f4a33', '#ff9f4a00') +
    rect(0, 0, 640, 680, '#151a2e') +
    stars(50, 8, '#ffffff', { width: 640, height: 260 }) +
    rect(380, 60, 200, 240, 'none', { stroke: '#2a3152', 'stroke-width': 14 }) +
    line('M480 60V300M380 180H580', '#2a3152', 9) +
    path('M0 460q160-60 320-20t320-30v270H0z', '#2f3c66') +
    path('M0 540q200-50 400 0t240-20v160H0z', '#3a4a7a') +
    circle(290, 430, 250, 'url(#light)') +
    moved(
      rect(-96, -132, 192, 264, '#0c0f1c', { rx: 16 }) +
        rect(-80, -114, 160, 216, '#ffdfa6') +
        times(13, (i) => line(`M-64 ${-90 + i * 14}h${i % 6 === 5 ? 50 : 126}`, '#b98442', 3.4)),
      290,
      420,
      { turned: -12 },
    ) +
    path('M150 560q-20-70 40-96 26-4 30 20l-8 90zM400 520q50-50 30-90-24-20-44 0l-20 70z', '#d9a27a'),
});

/**
 * The darker shape follows the right side of the shield and then closes straight up the middle,
 * which shades one half. Both paths share those curves and have to be changed together.
 */
const protectionPlan = (): Drawing => ({
  width: 600,
  height: 600,
  shapes:
    rect(0, 0, 600, 600, '#e3edf2') +
    path('M300 90q90 56 176 58 6 250-176 362-182-112-176-362 86-2 176-58z', '#3d6db5') +
    path('M300 90q90 56 176 58 6 250-176 362z', '#2f5896') +
    line('M214 296l62 66 116-130', '#ffffff', 34),
});

/** What has no front to print on: each as it looks on a table. */
export const goods: Record<string, (() => Drawing)[]> = {
  4101: [puzzle],
  4102: [harborLights, harborLightsInside],
  4103: [nightTrain],
  4104: [hedgehog],
  4201: [lamp],
  4202: [tote],
  4203: [notebook],
  6101: [eReader(false), eReaderAtNight],
  6102: [eReader(true), eReaderAtNight],
  6201: [protectionPlan],
};

/**
 * Keyed by name, with a single drawing function to each, where the goods above hold a list.
 */
export const giftCards = { 'Gift Card': giftCard(true), 'eGift Card': giftCard(false) };
