/*
 * Draws small labels as SVG pictures: word marks in several widths, faces of payment and programme
 * cards, wallet buttons, and marks for memberships and partners. The pieces are strings handed to
 * drawing from back to front, so a coloured ground comes first and the words or sign that lie on
 * it follow. namedCard and signedCard hold the shared card shape of 48 x 32, while sign turns a
 * glyph's name into a string that can be placed like any other piece. The table at the end ties
 * the path of a picture to its drawing.
 */
import { text } from '../letters';
import { gold, green, grey, ink, lightGold, mix, navy, paper, tan, teal, white } from '../palette';
import { drawing, glyph, icon, type Pictures, placed } from '../picture';
import { ampersand, wordMarkPicture } from '../wordMark';

/** The lines of a glyph at another size and place than an icon's. */
const sign = (name: string, x: number, y: number, size: number, colour: string) =>
  placed(icon(glyph(name), { colour, size }).content, x, y);

/** A card's face with the name of what it is: never a network's own sign. */
function namedCard(name: string, colour: string, size: number, band = mix(colour, white, 0.25)) {
  // The name is centred on x = 24, half the width of 48, and the stripe below it covers y 22.25 to
  // 23.75. The caller picks a size that suits the length of the name: VISA takes 13, DISCOVER and
  // Mastercard take 8. Without a band the stripe's colour is worked out from the colour of the
  // same call, so it follows the card.
  return drawing(
    48,
    32,
    `<rect width="48" height="32" rx="4" fill="${colour}"/><path d="M0 23H48" stroke="${band}" stroke-width="1.5"/>`,
    text(name, white, { face: 'sansHeavy', size, x: 24, y: 16, align: 'centre', spacing: 0.3 }),
  );
}

/** A programme's card, told apart by colour and sign. */
const signedCard = (colour: string, content: string) =>
  drawing(48, 32, `<rect width="48" height="32" rx="4" fill="${colour}"/>`, content);

/**
 * Signs are placed by their upper left corner, ampersands by their middle. A sign of 20 at 14, 6
 * therefore has its middle at 24, 16, the same point that member_card gives its ampersand
 * directly. A sign of another size needs a new corner to stay centred. In bookseller-content the
 * corner radius of 21.25 is half the height of 42.5, which makes the ends full half circles.
 */
export const badges: Pictures = {
  'loginScreen/Quillfield.png': wordMarkPicture(500, ink, gold),
  'launcher/LaunchLogo.png': wordMarkPicture(500, paper, lightGold),
  'graphics/qfUpgradeLogo.png': wordMarkPicture(235, white, lightGold),

  'icons/cards/amex.png': namedCard('AMEX', teal, 11),
  'icons/cards/discover.png': namedCard('DISCOVER', mix(gold, ink, 0.25), 8),
  'icons/cards/mastercard.png': namedCard('Mastercard', ink, 8),
  'icons/cards/visa.png': namedCard('VISA', navy, 13),
  'icons/cards/default.png': drawing(
    48,
    32,
    `<rect width="48" height="32" rx="4" fill="${grey}"/><path d="M0 10H48" stroke="${ink}" stroke-width="5"/><path d="M6 23H18M23 23H30" stroke="${white}" stroke-width="2" stroke-linecap="round"/>`,
  ),
  'icons/cards/member_card.png': signedCard(green, placed(ampersand(18, lightGold), 24, 16)),
  'icons/cards/wrenlet_card.png': signedCard(gold, sign('bird', 14, 6, 20, white)),
  'icons/cards/educator_card.png': signedCard(navy, sign('graduation-cap', 14, 6, 20, white)),
  'icons/cards/employee_card.png': signedCard(teal, sign('id-card-lanyard', 14, 6, 20, white)),

  'icons/membership/appleWallet.png': drawing(
    111,
    35,
    `<rect width="111" height="35" rx="6" fill="${ink}"/>`,
    sign('wallet-cards', 9, 8.5, 18, lightGold),
    text('Add to Wallet', white, { face: 'sansBold', size: 11, x: 33, y: 21.5 }),
  ),
  'icons/membership/androidWallet.png': drawing(
    186,
    34,
    sign('wallet-cards', 30, 7, 20, lightGold),
    text('Add to Wallet', white, { face: 'sansBold', size: 15, x: 58, y: 22.5 }),
  ),
  'graphics/bookseller-content.png': drawing(
    272,
    44,
    `<rect x=".75" y=".75" width="270.5" height="42.5" rx="21.25" fill="${mix(tan, paper, 0.5)}"/><circle cx="22" cy="22" r="16" fill="${green}"/>`,
    sign('feather', 12, 12, 20, paper),
    text('Notes from your bookseller', green, { face: 'serif', size: 16.5, x: 48, y: 27.5 }),
  ),
  'graphics/xcover_logo.png': drawing(
    149,
    36,
    text('XCover', ink, { face: 'sansHeavy', size: 32, x: 74.5, y: 29, align: 'centre', spacing: 1 }),
  ),
  'icons/poweredByTextbookLogo.png': drawing(
    116,
    34,
    text('POWERED BY', grey, { face: 'sansBold', size: 7.5, x: 58, y: 9, align: 'centre', spacing: 1.2 }),
    text('Textbook partners', green, { face: 'serif', size: 12.5, x: 58, y: 25, align: 'centre' }),
  ),
  'icons/membership/QfSb_Logo.png': drawing(
    138,
    30,
    text('Q', ink, { size: 25, y: 22 }),
    placed(ampersand(18, gold), 30, 13.5),
    text('F', ink, { size: 25, x: 41, y: 22 }),
    `<path d="M65 4V24" stroke="${tan}" stroke-width="1.5"/>`,
    text('Sorrelby', ink, { size: 15, x: 74, y: 20 }),
  ),
  'icons/membership/rewardsLogo.png': drawing(
    104,
    30,
    text('Rewards', teal, { face: 'serifItalic', size: 25, x: 1, y: 22 }),
  ),
};
