import { green, ink, lightGold, mix, paper, white } from './palette';
import { drawing, type Pictures, placed } from './picture';
import { ampersand, wordMarkPicture } from './wordMark';

/** The sign of the house on a sun that stands over a ploughed field, in a square of 100. */
function sunOverField(radius: number) {
  const hill = 'M0 67C26 56 62 55 100 63V100H0Z';
  const furrows = Array.from({ length: 17 }, (_, index) => {
    const end = -134 + index * 22;
    return `<path d="M58 40Q${58 + (end - 58) * 0.32} 66 ${end} 112"/>`;
  }).join('');
  return [
    `<circle cx="50" cy="45" r="${radius}" fill="${lightGold}"/>`,
    placed(ampersand(radius, green), 49.6, 45 - radius * 0.12),
    `<clipPath id="hill"><path d="${hill}"/></clipPath><g clip-path="url(#hill)"><path d="M0 0H100V100H0Z" fill="${mix(green, ink, 0.4)}"/>`,
    `<g fill="none" stroke="${mix(green, paper, 0.12)}" stroke-width="0.9">${furrows}</g></g>`,
  ].join('');
}

const square = (size: number, content: string) => drawing(size, size, placed(content, 0, 0, { scale: size / 100 }));

/** What the phone and the browser show before the app runs, by file under assets/app/. */
export const appIcons: Pictures = {
  'icon.png': square(1024, `<path d="M0 0H100V100H0Z" fill="${green}"/>${sunOverField(31)}`),
  // Phones cut the adaptive icon to a shape of their own, which keeps at least the middle two thirds.
  'adaptiveIcon.png': square(1024, sunOverField(22)),
  'monochromeIcon.png': square(1024, placed(ampersand(42, white), 50, 50)),
  'favicon.png': square(
    64,
    `<rect width="100" height="100" rx="22" fill="${green}"/>${placed(ampersand(66, lightGold), 49, 50)}`,
  ),
  'splash.png': wordMarkPicture(1065, paper, lightGold),
  'splashIcon.png': square(
    768,
    `<circle cx="50" cy="50" r="30" fill="${lightGold}"/>${placed(ampersand(35, green), 49.6, 49)}`,
  ),
};
