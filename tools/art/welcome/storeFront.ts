/*
 * Composes a shop front on 960 x 1440 as one SVG string, painted from back to front. The upper
 * floor's wall reaches the ground, and the lower front, sign, window and door are laid over it.
 * The awning comes after window and door because it hangs over their tops, and the pavement from
 * 1006 down covers the feet of the houses behind. Fills such as url(#inside) and url(#lamp) depend
 * on the definitions at the head of the final list.
 */
import { amber, gold, green, ink, lightGold, mix, paper, tan, white } from '../palette';
import { area, placed, stroke } from '../picture';
import { wordMarkPicture } from '../wordMark';
import { circle, cream, glow, gradient, planter, spines, trees } from './scenery';

const timber = mix(green, ink, 0.32);
const iron = mix(green, ink, 0.45);
const board = mix(gold, tan, 0.4);

/** Scalloped stripes over the shop window. */
function awning(x: number, y: number, width: number, height: number, stripes: number) {
  // The hem reaches this far beyond the top edge on either side, so the cloth seems to come
  // forward. With a width of 568 and 14 stripes, the hem is 600 wide and a stripe grows from about
  // 40.6 to 42.9.
  const flare = 16;
  const top = (index: number) => x + (index * width) / stripes;
  const hem = (index: number) => x - flare + (index * (width + 2 * flare)) / stripes;
  return Array.from({ length: stripes }, (_, index) => {
    const colour = index % 2 ? cream : green;
    const left = hem(index);
    const right = hem(index + 1);
    // Stops short of the arc's sweep flag, which each path adds: 1 on the way from right to left,
    // 0 from left to right. Both bulge downwards, so the darker half circle covers exactly the
    // hanging part of the stripe.
    const scallop = `a${(right - left) / 2} ${(right - left) / 2} 0 0`;
    return (
      area(`M${top(index)} ${y}H${top(index + 1)}L${right} ${y + height}${scallop} 1 ${left - right} 0Z`, colour) +
      area(`M${left} ${y + height}${scallop} 0 ${right - left} 0Z`, mix(colour, ink, 0.12))
    );
  }).join('');
}

/**
 * The share of paper falls from 0.84 to 0.74 to 0.55, so what is nearer stands out more. The
 * nearer houses run a little way in behind the shop, which hides their inner edges.
 */
const street = [
  area('M-10 1010V560L70 500L150 560V1010ZM812 1010V590H860V540H900V590H980V1010Z', mix(green, paper, 0.84)),
  area('M60 1010V650L128 596L196 650V1010ZM766 1010V640L836 584L906 640V1010Z', mix(green, paper, 0.74)),
  trees(mix(green, paper, 0.55), [
    [40, 1004, 260],
    [920, 1004, 290],
    [874, 1004, 200],
  ]),
].join('');

/**
 * The arch has a radius of 42, half the width, so its top is at 506 - 42 = 464, where the upright
 * bar starts. The sill juts out by 8 on both sides.
 */
const upperWindow = (x: number) =>
  [
    area(`M${x} 566V506a42 42 0 0 1 84 0V566Z`, mix(green, paper, 0.5)),
    area(`M${x + 39.5} 464h5V566h-5ZM${x} 513.5h84v5h-84Z`, cream),
    area(`M${x - 8} 566h100v9h-100Z`, tan),
  ].join('');

/**
 * The windows start 176 apart, which leaves 76 of wall at either end and puts the middle one on
 * 480. As map also passes an index, a second parameter of upperWindow would receive it.
 */
const upperFloor = [
  area('M186 1006V452H774V1006Z', cream),
  area('M168 452L210 404H750L792 452Z', mix(green, ink, 0.28)),
  area('M640 420V376H676V420Z', mix(tan, gold, 0.2)),
  ...[262, 438, 614].map(upperWindow),
].join('');

/**
 * The glow reaches up to 672, above the window's edge at 690; the awning, painted later, hides
 * that strip.
 */
const lamp = (x: number) =>
  [
    circle(x, 752, 80, 'url(#lamp)'),
    stroke(`M${x} 692V738`, ink, 3),
    area(`M${x - 22} 752a22 20 0 0 1 44 0Z`, mix(green, ink, 0.4)),
  ].join('');

/**
 * Books stand on the upper edges of the boards and reach at most 0.99 of the height given: 62 fits
 * into the 72 between two boards. The lamps come after the books so that their light falls over
 * them, and the frame comes last to cover the edges.
 */
const shopWindow = [
  area('M216 690H556V940H216Z', 'url(#inside)'),
  spines(222, 550, 800, 62, 3, 0.3),
  spines(222, 550, 878, 62, 8, 0.3),
  spines(222, 420, 940, 48, 14, 0.15),
  area('M216 800H556v6H216ZM216 878H556v6H216Z', board),
  lamp(300),
  lamp(472),
  `<path d="M386 690V940M216 690H556V940H216Z" fill="none" stroke="${timber}" stroke-width="9"/>`,
].join('');

/**
 * Ends at 1000, where the doorstep begins. The slanted white band is a reflection and has to
 * follow the glass.
 */
const door = [
  area('M596 1000V690H738V1000Z', timber),
  area('M616 904V712H718V904Z', 'url(#inside)'),
  area('M616 904V800L718 712V800Z', white, 0.35),
  circle(706, 930, 6, gold),
].join('');

/** A table for two. Steam rises from its cup in the animation over this picture. */
const cafeTable = [
  `<ellipse cx="386" cy="1052" rx="170" ry="13" fill="${tan}" opacity=".8"/>`,
  stroke('M386 920V1044M350 1048L386 1020L422 1048', iron, 8),
  stroke('M272 862C262 900 266 930 272 960M272 960H326M276 962L266 1048M322 962L332 1048', iron, 8),
  stroke('M500 862C510 900 506 930 500 960M500 960H446M496 962L506 1048M450 962L440 1048', iron, 8),
  stroke('M306 917H466', mix(green, ink, 0.3), 14),
  area('M331 878H377V890C377 904 368 910 360 910H348C340 910 331 904 331 890Z', white),
  stroke('M377 884h5a8 8 0 0 1 0 16h-8', white, 5),
  area('M396 910V900H452V910Z', gold),
  area('M402 900V891H446V900Z', paper),
].join('');

/** The store at a quiet street, a set table before its window. */
export const storeFront = [
  gradient('sky', [0, paper], [0.3, paper], [0.62, mix(lightGold, paper, 0.35)]),
  gradient('pavement', [0, mix(tan, paper, 0.25)], [0.3, paper]),
  gradient('inside', [0, mix(amber, white, 0.62)], [1, mix(amber, white, 0.36)]),
  glow('lamp', white, 0.95),
  area('M0 0H960V1440H0Z', 'url(#sky)'),
  street,
  upperFloor,
  area('M186 596H774V1006H186Z', mix(green, ink, 0.12)),
  area('M174 592H786V654H174Z', green),
  placed(wordMarkPicture(380, paper, lightGold).content, 290, 607),
  shopWindow,
  door,
  awning(196, 654, 568, 54, 14),
  area('M0 1006H960V1440H0Z', 'url(#pavement)'),
  area('M150 1006H810v7H150Z', mix(tan, ink, 0.12), 0.5),
  area('M586 1000H748V1012H586Z', tan),
  placed(planter, 776, 1018),
  placed(planter, 186, 1012, { scale: 0.8 }),
  cafeTable,
].join('');
