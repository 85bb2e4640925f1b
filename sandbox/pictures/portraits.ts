/*
 * Builds portraits of 400 by 400 from a table of looks, stacking flat shapes from back to front.
 * Each hairstyle has two parts, one painted before the face and one after it, with the coat, neck
 * and collar in between. All shapes are made for one fixed head around x = 200, so a new style,
 * beard or collar has to fit the same measures. The face has no features; colours, hair, beard and
 * collar tell the people apart.
 */
import { circle, type Drawing, ellipse, path, rect } from './svg';

type Looks = {
  ground: string;
  skin: string;
  hair: string;
  /** How it is worn. */
  style: 'bun' | 'curls' | 'short' | 'parted' | 'bald' | 'long';
  /**
   * Takes the colour of the hair; left out means clean-shaven.
   */
  beard?: 'moustache' | 'full';
  coat: string;
  /**
   * Left out means a cravat, not a bare neck; that takes 'none'.
   */
  collar?: 'ruff' | 'cravat' | 'lace' | 'none';
};

const PALE = '#f3d3b6';
const DARK = '#8d5a3b';

/**
 * Both hair tables are keyed by style, so the compiler asks for a back and a front as soon as a
 * style is added. The face, painted later, spans x 138 to 262 and y 96 to 248 and hides whatever
 * of these shapes lies behind it.
 */
const behindTheHead: Record<Looks['style'], (hair: string) => string> = {
  bun: (hair) => circle(200, 70, 34, hair) + ellipse(200, 158, 78, 84, hair),
  // The two x are the sides of the head. The test against 200 pushes the lower curl 4 further out,
  // to 124 on the left and 276 on the right.
  curls: (hair) =>
    [128, 272].map((x) => circle(x, 170, 26, hair) + circle(x + (x < 200 ? -4 : 4), 206, 22, hair)).join('') +
    ellipse(200, 150, 80, 78, hair),
  short: (hair) => ellipse(200, 150, 72, 72, hair),
  parted: (hair) => ellipse(200, 156, 76, 80, hair),
  // Set low, from 138 to 226, so the crown at 96 stays bare and 12 of hair shows on either side of
  // the face.
  bald: (hair) => ellipse(200, 182, 74, 44, hair),
  // Falls to 280, well past the chin at 248.
  long: (hair) => path('M124 150q0-76 76-76t76 76l10 130H114z', hair),
};

const onTheForehead: Record<Looks['style'], (hair: string) => string> = {
  bun: (hair) => path('M138 160q4-66 62-68 58 2 62 68-30-14-62-48-30 34-62 48z', hair),
  // Five curls 26 apart with a radius of 19, so they overlap. The middle one sits highest: y is
  // 126, 117, 108, 117, 126.
  curls: (hair) => [148, 174, 200, 226, 252].map((x, i) => circle(x, 108 + Math.abs(i - 2) * 9, 19, hair)).join(''),
  short: (hair) => path('M136 150q-4-62 64-64t64 64q-16-30-64-32t-64 32z', hair),
  parted: (hair) => path('M134 164q-4-80 78-80 54 4 54 76-20-20-72-46-22 36-60 50z', hair),
  // Has to be here although it draws nothing, because portrait calls the front of the style
  // without asking.
  bald: () => '',
  long: (hair) => path('M136 168q0-78 64-78t64 78q-26-20-64-62-36 42-64 62z', hair),
};

/**
 * Painted last, over the face. The full beard starts at 136 and 264, just outside the edges of the
 * face.
 */
const beards = {
  moustache: (hair: string) => path('M162 214q18-18 38-6 20-12 38 6-20 12-38 2-18 10-38-2z', hair),
  full: (hair: string) => path('M136 178q4 32 26 28 18-16 38-6 20-10 38 6 22 4 26-28 10 96-64 116-74-20-64-116z', hair),
};

/**
 * Plain strings, unlike the hair, since their colours do not depend on the looks. The dashed ring,
 * 9 drawn and 7 left open, gives the ruff its pleats.
 */
const collars = {
  none: '',
  ruff:
    ellipse(200, 286, 88, 24, '#ffffff') +
    ellipse(200, 282, 88, 24, 'none', { stroke: '#d9d4c6', 'stroke-width': 6, 'stroke-dasharray': '9 7' }),
  cravat: path('M166 262h68l-14 30 26 40-46-18-46 18 26-40z', '#ffffff'),
  lace: path('M146 274q54 46 108 0l16 30q-70 52-140 0z', '#fffaf0'),
};

/**
 * The order matters: the coat goes over the hair at the back, the neck over the coat, the collar
 * over the neck's lower end at 286 and the face over its upper end at 220. Front hair and beard
 * come last, or the face would hide them.
 */
const portrait = ({ ground, skin, hair, style, beard, coat, collar = 'cravat' }: Looks): Drawing => ({
  width: 400,
  height: 400,
  shapes:
    rect(0, 0, 400, 400, ground) +
    behindTheHead[style](hair) +
    path('M40 400q6-104 160-122 154 18 160 122z', coat) +
    rect(172, 220, 56, 66, skin, { rx: 20 }) +
    collars[collar] +
    ellipse(200, 172, 62, 76, skin) +
    onTheForehead[style](hair) +
    (beard ? beards[beard](hair) : ''),
});

const people: Record<string, Looks> = {
  'jane-austen': { ground: '#cfe0d8', skin: PALE, hair: '#6b4428', style: 'curls', coat: '#5f8a8b', collar: 'lace' },
  'charlotte-bronte': { ground: '#d9c7c7', skin: PALE, hair: '#5a3a26', style: 'bun', coat: '#3d3f5c', collar: 'lace' },
  'emily-bronte': { ground: '#b9c4cf', skin: PALE, hair: '#4a2f20', style: 'parted', coat: '#5b5566', collar: 'lace' },
  'louisa-may-alcott': {
    ground: '#ead9b8',
    skin: PALE,
    hair: '#4f3322',
    style: 'bun',
    coat: '#7a2f35',
    collar: 'lace',
  },
  'charles-dickens': {
    ground: '#e6cf9a',
    skin: PALE,
    hair: '#7a5a3a',
    style: 'parted',
    beard: 'full',
    coat: '#2f3b45',
  },
  'f-scott-fitzgerald': { ground: '#bfe0d0', skin: PALE, hair: '#c99a4f', style: 'parted', coat: '#38506b' },
  'virginia-woolf': { ground: '#cdd6e6', skin: PALE, hair: '#6e5240', style: 'bun', coat: '#7f6a8f', collar: 'lace' },
  'e-m-forster': {
    ground: '#e9dcc3',
    skin: PALE,
    hair: '#4a3626',
    style: 'short',
    beard: 'moustache',
    coat: '#6a6f52',
  },
  'fyodor-dostoevsky': {
    ground: '#d2c3b0',
    skin: PALE,
    hair: '#7d5b3f',
    style: 'bald',
    beard: 'full',
    coat: '#2b2a2e',
  },
  'oscar-wilde': { ground: '#c8d8b0', skin: PALE, hair: '#4a3020', style: 'long', coat: '#4b6b4a' },
  'miguel-de-cervantes': {
    ground: '#f0d29a',
    skin: '#e9bf95',
    hair: '#6a4a30',
    style: 'short',
    beard: 'full',
    coat: '#26242a',
    collar: 'ruff',
  },
  'franz-kafka': { ground: '#d4dcd4', skin: PALE, hair: '#1f1b1c', style: 'short', coat: '#2d3138' },
  'arthur-conan-doyle': {
    ground: '#c6d2da',
    skin: PALE,
    hair: '#5c4330',
    style: 'short',
    beard: 'moustache',
    coat: '#5a4a3a',
  },
  'agatha-christie': {
    ground: '#f2d6c4',
    skin: PALE,
    hair: '#a5a09a',
    style: 'curls',
    coat: '#6d4a6b',
    collar: 'lace',
  },
  'wilkie-collins': { ground: '#d9d0ea', skin: PALE, hair: '#4e3826', style: 'bald', beard: 'full', coat: '#8c5a2b' },
  'herman-melville': {
    ground: '#b9d4dd',
    skin: PALE,
    hair: '#5f4028',
    style: 'parted',
    beard: 'full',
    coat: '#27415c',
  },
  'robert-louis-stevenson': {
    ground: '#cfe6dd',
    skin: PALE,
    hair: '#5a3b22',
    style: 'long',
    beard: 'moustache',
    coat: '#3b3a4a',
  },
  'jules-verne': { ground: '#bcdcdc', skin: PALE, hair: '#b8b2a8', style: 'short', beard: 'full', coat: '#29505c' },
  'h-g-wells': { ground: '#f6c9a8', skin: PALE, hair: '#5a4030', style: 'parted', beard: 'moustache', coat: '#40465a' },
  'mary-shelley': { ground: '#c3cde0', skin: PALE, hair: '#8a5a34', style: 'parted', coat: '#2a2433', collar: 'lace' },
  'bram-stoker': { ground: '#e0c0bd', skin: PALE, hair: '#8f4f2a', style: 'short', beard: 'full', coat: '#3a1f26' },
  'alexandre-dumas': {
    ground: '#e9cfa2',
    skin: '#b98058',
    hair: '#2b2320',
    style: 'curls',
    beard: 'moustache',
    coat: '#4a2340',
  },
  'jack-london': { ground: '#d3e2ee', skin: '#f0c9a4', hair: '#6a4a2e', style: 'short', coat: '#7a5a3a' },
  'l-frank-baum': {
    ground: '#bfe3c6',
    skin: PALE,
    hair: '#6d4c30',
    style: 'parted',
    beard: 'moustache',
    coat: '#3f5c4a',
  },
  'lewis-carroll': { ground: '#c5dff0', skin: PALE, hair: '#3f2c20', style: 'long', coat: '#24262c' },
  'frances-hodgson-burnett': {
    ground: '#d7e6c4',
    skin: PALE,
    hair: '#8d4a2a',
    style: 'curls',
    coat: '#7a8f4f',
    collar: 'lace',
  },
  'kenneth-grahame': {
    ground: '#dfe8cf',
    skin: PALE,
    hair: '#7a5f44',
    style: 'parted',
    beard: 'moustache',
    coat: '#55694e',
  },
  'beatrix-potter': { ground: '#cfe7ef', skin: PALE, hair: '#6b4a30', style: 'bun', coat: '#5f7f9b', collar: 'lace' },
  'j-m-barrie': {
    ground: '#c9cfe8',
    skin: PALE,
    hair: '#3a2a20',
    style: 'parted',
    beard: 'moustache',
    coat: '#3b4470',
  },
  'l-m-montgomery': { ground: '#f5d9dc', skin: PALE, hair: '#5d3d26', style: 'bun', coat: '#4f8a6b', collar: 'lace' },
  'marcus-aurelius': {
    ground: '#e2c9bb',
    skin: '#e6bd95',
    hair: '#5e4a38',
    style: 'curls',
    beard: 'full',
    coat: '#7b2d3a',
  },
  'sun-tzu': {
    ground: '#efdcb5',
    skin: '#e9c08f',
    hair: '#1f1c1c',
    style: 'bun',
    beard: 'moustache',
    coat: '#a83226',
    collar: 'none',
  },
  'henry-david-thoreau': {
    ground: '#cfdfc8',
    skin: PALE,
    hair: '#5c4530',
    style: 'parted',
    beard: 'full',
    coat: '#4d5a45',
  },
  'charles-darwin': { ground: '#d3dcc9', skin: PALE, hair: '#e6e2d8', style: 'bald', beard: 'full', coat: '#33342f' },
  'walt-whitman': { ground: '#dcebc4', skin: PALE, hair: '#d9d4c8', style: 'long', beard: 'full', coat: '#8a7f66' },
  'w-e-b-du-bois': {
    ground: '#f0d0a0',
    skin: DARK,
    hair: '#221a16',
    style: 'short',
    beard: 'moustache',
    coat: '#2f3440',
  },
  'fannie-merritt-farmer': {
    ground: '#f3d9cc',
    skin: PALE,
    hair: '#8a4f30',
    style: 'bun',
    coat: '#e9e2d4',
    collar: 'lace',
  },
};

/** An author's portrait by the name in its address; nothing for somebody who never sat for one. */
export function portraitOf(name: string): (() => Drawing) | undefined {
  // The portrait is put together only when the returned function is called, so asking for a name
  // costs no more than this lookup.
  const looks = people[name];
  return looks && (() => portrait(looks));
}
