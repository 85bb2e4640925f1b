/*
 * Builds the back of a book as one SVG string. The front's own markup supplies the ground, the
 * ground decides the ink, the paragraphs of the overview are stacked from the top, and the
 * publisher and barcode stand at fixed places below.
 */
import type { Product } from '../../catalogue/product';
import { htmlToParagraphs } from '../../catalogue/prose';
import { setParagraph } from '../lettering';
import { rect, times } from '../svg';
import { HEIGHT, WIDTH, words } from './cover';

/** The back of a book: what it is about, and its number to scan, on the ground of its front. */
export function backCover({ ean, work, publisher, listPrice }: Product, front: string) {
  // The quote must follow six digits, so a colour with alpha such as #fff3b0cc is passed over.
  const ground = front.match(/(?:stop-color|fill)="(#\w{6})"/)?.[1] ?? '#26384a';
  const ink = isDark(ground) ? '#fbf6ea' : '#26221d';
  // Where the next paragraph starts; the map below moves it, so paragraphs must be set in order.
  let y = 70;
  const blurb = htmlToParagraphs(work.overview).map((text) => {
    const paragraph = setParagraph(text, {
      face: 'serif',
      color: ink,
      x: 56,
      y,
      width: 488,
      size: 22.5,
      leading: 1.42,
    });
    y += paragraph.height + 36;
    return paragraph.svg;
  });
  return (
    rect(0, 0, WIDTH, HEIGHT, ground) +
    blurb.join('') +
    words(publisher, { face: 'sansBold', color: ink, x: 56, y: 816, size: 22, width: 240, align: 'left' }) +
    barcode(ean, `$${listPrice.toFixed(2)}`)
  );
}

/**
 * Weighs the channels by how bright they look: #26384a gives about 53, below 140, so it gets light
 * ink.
 */
const isDark = (color: string) => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  return red * 0.3 + green * 0.59 + blue * 0.11 < 140;
};

/** How the digits of the left half are mirrored and swapped tells a scanner the first digit. */
const PARITIES = ['000000', '001011', '001101', '001110', '010011', '011001', '011100', '010101', '010110', '011010'];
const BARS = [
  '0001101',
  '0011001',
  '0010011',
  '0111101',
  '0100011',
  '0110001',
  '0101111',
  '0111011',
  '0110111',
  '0001011',
];

const inverted = (bars: string) => bars.replace(/./g, (bar) => (bar === '0' ? '1' : '0'));
const reversed = (bars: string) => [...bars].reverse().join('');

/** A barcode that the app's scanner can read. */
function barcode(ean: string, price: string) {
  const digits = [...ean].map(Number);
  const parity = PARITIES[digits[0] ?? 0] ?? '';
  const barsOf = (digit: number) => BARS[digit] ?? '';
  // A 1 in the parity mirrors and inverts that digit's bars. A first digit of 9 picks 011010,
  // which changes the second, third and fifth.
  const left = digits
    .slice(1, 7)
    .map((digit, i) => (parity[i] === '1' ? reversed(inverted(barsOf(digit))) : barsOf(digit)));
  const right = digits.slice(7).map((digit) => inverted(barsOf(digit)));
  // 3, 42, 5, 42 and 3 make 95 modules, 190 wide at 2 each, leaving 14 of white on either side.
  const code = `101${left.join('')}01010${right.join('')}101`;
  return (
    rect(326, 718, 218, 126, '#ffffff') +
    times(code.length, (i) => (code[i] === '1' ? rect(340 + i * 2, 730, 2, 72, '#000000') : '')) +
    words(ean, { face: 'sans', color: '#000000', x: 435, y: 808, size: 16, width: 190, spacing: 0.1 }) +
    words(price, { face: 'sans', color: '#000000', x: 435, y: 826, size: 12, width: 190 })
  );
}
