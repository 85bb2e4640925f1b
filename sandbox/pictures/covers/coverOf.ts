import type { Format } from '../../catalogue/formats';
import type { Product } from '../../catalogue/product';
import { editionsOf } from '../../catalogue/products';
import { type Drawing, moved, rect } from '../svg';
import { adventureCovers } from './adventures';
import { backCover } from './back';
import { type Cover, HEIGHT, WIDTH } from './cover';
import { detectiveCovers } from './detectives';
import { annotated, blackboard, clothbound, inkDrawing, largePrint, plainSeries, rose, twoTongues } from './editions';
import { giftCards, goods } from './goods';
import { ideaCovers } from './ideas';
import { magazineCovers } from './magazines';
import { filmCovers, recordSleeves } from './musicAndFilms';
import { novelCovers } from './novels';
import { youngReaderCovers } from './youngReaders';

/** By work. */
const fronts: Record<string, Cover> = {
  ...novelCovers,
  ...detectiveCovers,
  ...adventureCovers,
  ...youngReaderCovers,
  ...ideaCovers,
  ...magazineCovers,
  ...recordSleeves,
  ...filmCovers,
};

/** By EAN, where a publisher has ideas of its own. */
const otherFronts: Record<string, Cover> = {
  '9780000110121': clothbound('#7a2e3f', '#e6bd6b', rose),
  '9780000120434': annotated,
  '9780000120441': inkDrawing,
  '9780000120465': blackboard,
  '9780000120472': twoTongues('Le Chien des Baskerville'),
};

/** A further paperback of a title is one of these. */
const plainFronts = [
  plainSeries('#f4d35e', '#1d3557', '#e4572e'),
  plainSeries('#2a9d8f', '#fdf6e3', '#e9c46a'),
  plainSeries('#e76f51', '#fff7ea', '#264653'),
  plainSeries('#c9dbe0', '#23343c', '#c84c8b'),
];

const heights: Partial<Record<Format, number>> = {
  'Board Book': 600,
  CD: 600,
  'Vinyl LP': 600,
  DVD: 800,
  'Blu-ray': 800,
  'Print Magazine Subscription': 800,
  'PAGELYN Magazine': 800,
  'Digital Newspaper': 800,
};

/** A picture of a product, in its real proportions. Number 1 is its front. */
export function coverOf(product: Product, number: number): Drawing {
  const { work, format } = product;
  if (format === 'Gift Card' || format === 'eGift Card') return giftCards[format]();
  const photo = goods[work.id]?.[number - 1];
  if (photo) return photo();

  const front = frontOf(product)({ title: work.title, by: Object.values(work.credits)[0]?.join(' and ') ?? '' });
  // Digital editions have the proportions of the printed one.
  const height = heights[editionsOf(product)[0]?.format ?? format] ?? HEIGHT;
  if (format === 'Audiobook' || format === 'Audio CD') return onSquare(front, height);
  const shapes = number === 1 ? front : backCover(product, front);
  return { width: WIDTH, height, shapes: product.skuType === 'book' ? shapes + spine(height, number) : shapes };
}

function frontOf(product: Product): Cover {
  const { ean, work, format, isUsed } = product;
  if (otherFronts[ean]) return otherFronts[ean];
  if (format === 'Large Print') return largePrint;
  const isFurtherPaperback = format === 'Paperback' && !isUsed && editionsOf(product)[0]?.ean !== ean;
  const ofTheTitle = isFurtherPaperback ? undefined : fronts[work.id];
  return ofTheTitle ?? plainFronts[Number(work.id) % plainFronts.length] ?? largePrint;
}

/** Where a cover bends when the book is opened: on the left of its front, on the right of its back. */
function spine(height: number, number: number) {
  const at = (x: number, width: number, color: string) =>
    rect(number === 1 ? x : WIDTH - x - width, 0, width, height, color, { opacity: 0.16 });
  return at(0, 5, '#ffffff') + at(16, 3, '#000000') + at(19, 3, '#ffffff');
}

/** Recordings come in square sleeves: the printed cover, in front of a larger piece of itself. */
function onSquare(front: string, height: number): Drawing {
  const scaled = 552 / height;
  const left = (WIDTH - WIDTH * scaled) / 2;
  return {
    width: WIDTH,
    height: WIDTH,
    shapes:
      `<clipPath id="front">${rect(0, 0, WIDTH, height, '#000000')}</clipPath>` +
      moved(front, -180, -height * 0.6, { scaled: 1.6 }) +
      rect(0, 0, WIDTH, WIDTH, '#000000', { opacity: 0.5 }) +
      rect(left + 5, 30, WIDTH * scaled, 552, '#000000', { opacity: 0.45 }) +
      moved(`<g clip-path="url(#front)">${front}</g>`, left, 24, { scaled }),
  };
}
