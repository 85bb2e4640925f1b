/*
 * Builds SVG markup for single objects, from a magnifier to a book with headphones, as strings
 * that a picture can place. Shapes are joined in painting order, so a later one covers what it
 * overlaps, and several outlines count on that to hide loose ends. The y axis points down, so
 * whatever stands on 0, 0 has negative heights. Nothing is kept between calls.
 */
import { gold, green, paper, tan } from '../palette';
import { placed } from '../picture';
import { dashed, honey, line, outlined, sage } from './motifs';

/** Things that stand in the pictures of empty states, each around or above 0, 0. */

export function magnifier(radius: number) {
  // The glint runs 8 inside the edge of the glass: radius 30 gives glass of 25 and a glint of 17.
  // Below 13 the value turns negative and the glint jumps to the lower right.
  const shine = radius - 13;
  return [
    `<path d="M${radius * 0.71} ${radius * 0.71}l6 6" ${line}/>`,
    placed(
      `<rect x="0" y="-4.5" width="${radius}" height="9" rx="4.5" ${outlined(green)}/>`,
      radius * 0.71 + 4,
      radius * 0.71 + 4,
      {
        turn: 45,
      },
    ),
    `<circle r="${radius}" ${outlined(honey)}/><circle r="${radius - 5}" ${outlined(paper)}/>`,
    `<path d="M${-shine} 0A${shine} ${shine} 0 0 1 0 ${-shine}" ${line}/>`,
  ].join('');
}

/** A speech bubble whose lower left corner is 0, 0; its tail points down at `tailAt`. */
export function bubble(width: number, height: number, colour: string, tailAt: number) {
  const corner = (x: number, y: number) => `a14 14 0 0 1 ${x} ${y}`;
  // Runs clockwise from the top left, so one sweep flag suits the four corners. With `tailAt` 30
  // the tail leaves the lower edge at 44, reaches 30, 13 and goes straight back up. Keep `tailAt`
  // between 14 and width - 28, or the edge doubles back over a corner.
  return `<path d="M14 ${-height}H${width - 14}${corner(14, 14)}V-14${corner(-14, 14)}H${tailAt + 14}L${tailAt} 13V0H14${corner(-14, -14)}V${14 - height}${corner(14, -14)}Z" ${outlined(colour)}/>`;
}

export function paymentCard(colour: string) {
  return [
    `<rect x="-44" y="-28" width="88" height="56" rx="7" ${outlined(colour)}/>`,
    `<rect x="-34" y="-15" width="15" height="12" rx="3" ${outlined(honey)}/>`,
    `<path d="M-34 14H-10M-2 14H10" ${line}/>`,
  ].join('');
}

/** A ticket to tear at its notches. */
export function ticket(width: number, height: number, colour: string) {
  const right = width / 2;
  const bottom = height / 2;
  const notch = width * 0.34 - right;
  // The corners sweep one way and the two notches the other, which makes the notches cut inwards.
  // The dots start 5 below the upper notch and end 3 above the lower one.
  return [
    `<path d="M${6 - right} ${-bottom}H${notch - 6}a6 6 0 0 0 12 0H${right - 6}a6 6 0 0 1 6 6V${bottom - 6}a6 6 0 0 1 -6 6H${notch + 6}a6 6 0 0 0 -12 0H${6 - right}a6 6 0 0 1 -6 -6V${6 - bottom}a6 6 0 0 1 6 -6Z" ${outlined(colour)}/>`,
    dashed(`M${notch} ${11 - bottom}V${bottom - 9}`),
  ].join('');
}

export function percentSign(size: number) {
  const half = size / 2;
  const ring = (x: number, y: number) => `<circle cx="${x}" cy="${y}" r="${size * 0.2}" ${line}/>`;
  // The rings sit off the stroke on either side: size 20 puts them at -7, -6 and 7, 6 with radius
  // 4. The line width doesn't grow with the size.
  return `<path d="M${-half} ${half}L${half} ${-half}" ${line}/>${ring(-half * 0.7, -half * 0.6)}${ring(half * 0.7, half * 0.6)}`;
}

export function mailbox() {
  // The green side ends in the same arc of 19 that rounds the sage front, so change both together.
  // The flag is left open at x = 30, where the pole, drawn last, closes it.
  return [
    `<rect x="-5" y="-58" width="13" height="58" ${outlined(tan)}/>`,
    `<path d="M-30 -56V-84a19 19 0 0 1 38 0V-56Z" ${outlined(sage)}/>`,
    `<path d="M-11 -103H30a19 19 0 0 1 19 19V-56H8V-84a19 19 0 0 0 -19 -19Z" ${outlined(green)}/>`,
    `<path d="M-20 -78H-2" ${line}/>`,
    `<path d="M30 -112H47V-101H30" ${outlined(gold)}/><path d="M30 -76V-112" ${line}/>`,
  ].join('');
}

/** A month on the wall, one of its days marked. */
export function calendar(width: number, height: number) {
  const left = -width / 2;
  const days = [0, 1, 2].flatMap((week) =>
    [0, 1, 2, 3].map((day) => {
      // Leaves equal margins on both sides: width 96 gives -30, -10, 10 and 30.
      const x = left + (width * (day + 0.9)) / 4.8;
      const y = 43 - height + week * ((height - 46) / 2.6);
      const isMarked = week === 1 && day === 2;
      return `<circle cx="${x}" cy="${y}" r="${isMarked ? 7 : 2.6}" fill="${isMarked ? gold : tan}"/>`;
    }),
  );
  return [
    `<rect x="${left}" y="${-height}" width="${width}" height="${height}" rx="7" ${outlined(paper)}/>`,
    `<path d="M${left} 24V7a7 7 0 0 1 7 -7H${-left - 7}a7 7 0 0 1 7 7V24Z" transform="translate(0 ${-height})" ${outlined(green)}/>`,
    `<path d="M${left * 0.5} ${-height - 7}v13M${-left * 0.5} ${-height - 7}v13" ${line}/>`,
    ...days,
  ].join('');
}

/** A map pin whose tip is 0, 0. */
export function pin(height: number, colour: string, inside = paper) {
  const radius = height * 0.36;
  const middle = radius - height;
  // The lower control points lie straight below the ends of the arc, so the sides run into the
  // round head without a kink. Height 50 gives radius 18 and a middle at -32, with the top at
  // exactly -50.
  return `<path d="M0 0C${-radius * 0.35} ${-radius * 0.8} ${-radius} ${middle + radius * 0.9} ${-radius} ${middle}a${radius} ${radius} 0 0 1 ${2 * radius} 0C${radius} ${middle + radius * 0.9} ${radius * 0.35} ${-radius * 0.8} 0 0Z" ${outlined(colour)}/><circle cy="${middle}" r="${radius * 0.42}" ${outlined(inside)}/>`;
}

/** A parcel tied up with a band. */
export function parcel(width: number, height: number) {
  const left = -width / 2;
  // The four slanted steps of 0.06 add up to the band's width of 0.24, so the zigzag ends right
  // below its start.
  return [
    `<rect x="${left}" y="${-height}" width="${width}" height="${height}" rx="4" ${outlined(honey)}/>`,
    `<path d="M${-width * 0.12} ${-height}h${width * 0.24}v${height * 0.36}l${-width * 0.06} -5l${-width * 0.06} 5l${-width * 0.06} -5l${-width * 0.06} 5Z" ${outlined(green)}/>`,
    `<path d="M${left + 10} -11h${width * 0.2}" ${line}/>`,
  ].join('');
}

/** A cloth bag standing on 0, 0, with what looks out of it. */
export function toteBag(width: number, height: number, colour: string, contents: string) {
  const half = width / 2;
  // The handle goes behind the contents and the cloth in front, hiding the handle's ends, which
  // reach 2 below the rim. `contents` must use the bag's own coordinates and rise above -height to
  // be seen.
  return [
    `<path d="M${-half * 0.5} ${-height + 2}v-12a${half * 0.5} ${half * 0.5} 0 0 1 ${half} 0v12" ${line}/>`,
    contents,
    `<path d="M${-half} ${-height}H${half}L${half + 4} -6a6 6 0 0 1 -6 6H${2 - half}a6 6 0 0 1 -6 -6Z" ${outlined(colour)}/>`,
  ].join('');
}

/** A book seen from the front, wearing headphones; its middle is 0, 0. */
export function listeningBook() {
  // The band is 5 wide on radius 32, hence its edge lines at 29.5 and 34.5. The ear pads come last
  // to cover their open ends.
  return [
    `<path d="M-24 -33H20a5 5 0 0 1 5 5V29a5 5 0 0 1 -5 5H-20a5 5 0 0 1 -5 -5V-32Z" ${outlined(green)}/>`,
    `<path d="M25 24H-20a5 5 0 0 0 0 10H20a5 5 0 0 0 5 -5Z" ${outlined(paper)}/>`,
    `<path d="M-18 -33V24" ${line}/>`,
    `<path d="M-32 0V-12a32 32 0 0 1 64 0V0" fill="none" stroke="${paper}" stroke-width="5"/>`,
    `<path d="M-34.5 0V-12a34.5 34.5 0 0 1 69 0V0M-29.5 0V-12a29.5 29.5 0 0 1 59 0V0" ${line}/>`,
    `<rect x="-39" y="-5" width="14" height="24" rx="6" ${outlined(gold)}/><rect x="25" y="-5" width="14" height="24" rx="6" ${outlined(gold)}/>`,
  ].join('');
}
