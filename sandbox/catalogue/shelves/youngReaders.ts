/*
 * Builds the list of nine children's books as the module loads, in the same title-and-editions
 * shape as the other shelves, with an age range in each title's details. Most values are literals,
 * but two are worked out by helpers during loading: one edition's release date comes from
 * comingIn, and one link inside an edition's notes comes from contentAddress. Both calls run once
 * per load, so a long-running process keeps the results it started with. The modules behind those
 * helpers must therefore be ready before this one is evaluated, which a circular import could
 * prevent.
 */
import { contentAddress } from '../addresses';
import { comingIn } from '../dates';
import type { Title } from '../product';
import { prose } from '../prose';

/**
 * One constant for the series name, so that the three Oz titles carry an identical string and can
 * be grouped by comparing it. A retyped name with a different space or capital would count as
 * another series. The order within the series comes from the number beside it, 1 to 3, not from
 * the place in the array, so the titles can be moved without renumbering them.
 */
const OZ = 'The Oz Books';

/**
 * Ozma of Oz has a computed release date, comingIn(46), while its availability is the fixed word
 * 'preorder'; the word isn't derived from the date, so look at both when changing either. The
 * signed Alice hardcover has notes in an untagged template: it is HTML and doesn't go through
 * prose, so its tags and line breaks stay as typed. Its shelf link searches for the illustrator's
 * name as a quoted phrase, with %22 for each quotation mark and + for the space, and must match
 * the spelling in that edition's credits. Ages are text with their unit, '1 Year' but '4 Years',
 * so they need parsing before comparison: as strings, '10 Years' sorts before '7 Years'.
 */
export const youngReaders: Title[] = [
  {
    id: '1301',
    title: 'The Wonderful Wizard of Oz',
    credits: { Author: ['L. Frank Baum'] },
    publisher: 'Poppyfield Books',
    series: { name: OZ, number: 1 },
    subjects: ['Fantasy for Young Readers', 'Books to Read Aloud', 'American Classics'],
    collections: ['Staff Picks'],
    overview: prose`
      A cyclone picks up a small gray house in Kansas and sets it down, quite gently, on a witch. Dorothy would like to go home. The
      only one who can help lives at the end of a road of yellow brick, and everybody she meets on the way is missing something: a
      brain, a heart, a little courage.

      They get rather far for people who think so little of themselves.
    `,
    booksellerNotes: prose`
      The slippers are silver, the book is odder than the movie, and the chapter about the china people is my favorite thing to read
      aloud on a Saturday morning. —Tobias, Minneapolis
    `,
    details: { ageFrom: '7 Years', ageTo: '10 Years', lexile: '1030L' },
    editions: [
      {
        ean: '9780000130105',
        format: 'Hardcover',
        price: 15.99,
        listPrice: 19.99,
        released: '2025-11-04',
        edition: 'Illustrated',
        pages: 224,
        salesRank: 290,
        pictures: 2,
      },
      { ean: '9780000130112', format: 'Paperback', price: 7.99, released: '2022-03-22', pages: 208, salesRank: 1415 },
      { ean: '9780000130129', format: 'eBook', price: 1.99, salesRank: 4720 },
    ],
  },
  {
    id: '1302',
    title: 'The Marvelous Land of Oz',
    credits: { Author: ['L. Frank Baum'] },
    publisher: 'Poppyfield Books',
    series: { name: OZ, number: 2 },
    subjects: ['Fantasy for Young Readers', 'Books to Read Aloud'],
    overview: prose`
      Tip has built a man with a pumpkin for a head, to scare the old witch who keeps him. She isn’t scared. She has a powder, and
      the pumpkin man says good morning.

      Off they go, with a sawhorse that never tires and an insect who has been to school, toward a city that is just being conquered
      by girls with knitting needles. The last surprise is Tip himself.
    `,
    details: { ageFrom: '7 Years', ageTo: '10 Years' },
    editions: [
      { ean: '9780000130204', format: 'Hardcover', price: 19.99, released: '2025-11-04', pages: 240, salesRank: 2260 },
      { ean: '9780000130211', format: 'eBook', price: 1.99, salesRank: 15_300 },
    ],
  },
  {
    id: '1303',
    title: 'Ozma of Oz',
    credits: { Author: ['L. Frank Baum'] },
    publisher: 'Poppyfield Books',
    series: { name: OZ, number: 3 },
    subjects: ['Fantasy for Young Readers', 'Books to Read Aloud'],
    overview: prose`
      Washed overboard in a chicken coop, Dorothy has nobody to talk to but a yellow hen. In Kansas that would be a problem. Here the
      hen answers, and she has opinions.

      A copper man who must be wound up, a princess with thirty heads and a king under the mountain who collects people as
      ornaments: the third Oz book is the one that grown-up readers remember best.
    `,
    details: { ageFrom: '7 Years', ageTo: '10 Years' },
    editions: [
      {
        ean: '9780000130303',
        format: 'Hardcover',
        price: 19.99,
        released: comingIn(46),
        pages: 256,
        salesRank: 1904,
        availability: 'preorder',
      },
    ],
  },
  {
    id: '1304',
    title: 'Alice’s Adventures in Wonderland',
    credits: { Author: ['Lewis Carroll'] },
    publisher: 'Inkwell & Daughters',
    subjects: ['Fantasy for Young Readers', 'Books to Read Aloud', 'Humor'],
    collections: ['Books to Read Twice'],
    overview: prose`
      What is the use of a book without pictures or conversations? Alice is just wondering about it when a rabbit runs by and looks
      at his watch. The hole behind him is deep, lined with cupboards, and leads to a place where one cake makes you tall and another
      makes you cry.

      Children like the baby that turns into a pig. Their parents notice the trial, which makes as much sense as others they have
      heard of.
    `,
    chapters: [
      'Down the Rabbit-Hole',
      'The Pool of Tears',
      'A Caucus-Race and a Long Tale',
      'The Rabbit Sends in a Little Bill',
      'Advice from a Caterpillar',
      'Pig and Pepper',
      'A Mad Tea-Party',
      'The Queen’s Croquet-Ground',
      'The Mock Turtle’s Story',
      'The Lobster Quadrille',
      'Who Stole the Tarts?',
      'Alice’s Evidence',
    ],
    details: { ageFrom: '8 Years', ageTo: '12 Years', lexile: '980L' },
    editions: [
      {
        ean: '9780000130402',
        format: 'Hardcover',
        price: 22,
        released: '2024-11-19',
        edition: 'Signed by the illustrator',
        credits: { Illustrator: ['Mara Lindqvist'] },
        pages: 192,
        salesRank: 512,
        pictures: 2,
        notes: `<p><strong>Meet the illustrator:</strong> Mara Lindqvist draws and signs in our Union Square store.
          <a href="${contentAddress('events/signing-evening')}">About the evening</a></p>
          <p>More of her work stands on the <a href="/s/%22Mara+Lindqvist%22">Lindqvist shelf</a>.</p>`,
      },
      { ean: '9780000130419', format: 'Paperback', price: 8.99, released: '2021-05-04', pages: 176, salesRank: 1050 },
      { ean: '9780000130426', format: 'eBook', price: 0.99, salesRank: 2480 },
    ],
  },
  {
    id: '1305',
    title: 'The Secret Garden',
    credits: { Author: ['Frances Hodgson Burnett'] },
    publisher: 'Poppyfield Books',
    subjects: ['Family Stories', 'Books to Read Aloud', 'Gardens'],
    collections: ['Walkers and Wanderers'],
    overview: prose`
      Mary Lennox is the most disagreeable-looking child ever seen, and she has every reason. Her parents are dead, the house on the
      moor has a hundred locked rooms, and somebody cries at night whom nobody will talk about.

      Then a robin shows her a key. Behind the ivy is a garden that has been shut up for ten years, and in spring it turns out that
      it wasn’t dead at all, only waiting for somebody with a spade and a temper.
    `,
    details: { ageFrom: '8 Years', ageTo: '12 Years', lexile: '970L' },
    editions: [
      { ean: '9780000130501', format: 'Paperback', price: 8.99, released: '2023-03-14', pages: 336, salesRank: 698 },
      { ean: '9780000130518', format: 'eBook', price: 1.99, salesRank: 3655 },
      {
        ean: '9780000130525',
        format: 'Audiobook',
        price: 13.99,
        released: '2023-03-14',
        edition: 'Unabridged',
        credits: { 'Narrated by': ['Philippa Dunmore'] },
        minutes: 488,
        salesRank: 1309,
      },
    ],
  },
  {
    id: '1306',
    title: 'The Wind in the Willows',
    credits: { Author: ['Kenneth Grahame'] },
    publisher: 'Inkwell & Daughters',
    subjects: ['Animal Stories', 'Books to Read Aloud', 'Friendship'],
    collections: ['Walkers and Wanderers'],
    overview: prose`
      Mole has been whitewashing all morning. He throws down his brush, says “Hang spring-cleaning!” and runs until he meets a river.
      He has never seen one. Nor has he met a water rat, who believes that there is nothing half so much worth doing as simply
      messing about in boats.

      Badger wants peace, Toad wants a motorcar, and the weasels want Toad Hall. In between there is supper, always, and described
      in full.
    `,
    details: { ageFrom: '8 Years', ageTo: '12 Years' },
    editions: [
      { ean: '9780000130600', format: 'Hardcover', price: 24, released: '2024-04-09', pages: 272, salesRank: 1744 },
      { ean: '9780000130617', format: 'eBook', price: 1.99, salesRank: 9020 },
    ],
  },
  {
    id: '1307',
    title: 'The Tale of Peter Rabbit',
    credits: { Author: ['Beatrix Potter'] },
    publisher: 'Poppyfield Books',
    subjects: ['Picture Books', 'Animal Stories', 'First Books'],
    overview: prose`
      Don’t go into Mr. McGregor’s garden: your father had an accident there. Flopsy, Mopsy and Cotton-tail pick blackberries. Peter
      squeezes under the gate. First he eats some lettuces, then some French beans, and then he feels rather sick and looks for
      parsley.

      For very small hands, with round corners and a waistcoat that gets lost every evening.
    `,
    details: { ageFrom: '1 Year', ageTo: '4 Years', lexile: 'AD660L' },
    editions: [
      { ean: '9780000130709', format: 'Board Book', price: 8.99, released: '2022-02-01', pages: 26, salesRank: 130 },
      { ean: '9780000130716', format: 'eBook', price: 2.99, salesRank: 20_144 },
    ],
  },
  {
    id: '1308',
    title: 'Peter Pan',
    credits: { Author: ['J. M. Barrie'] },
    publisher: 'Inkwell & Daughters',
    subjects: ['Fantasy for Young Readers', 'Adventure', 'Books to Read Aloud'],
    overview: prose`
      All children, except one, grow up. The one who doesn’t has lost his shadow in the Darlings’ nursery and cries because soap
      won’t stick it on again. Wendy sews. In return he teaches her to fly, which takes lovely thoughts and a little dust.

      Second to the right, and straight on till morning, there are mermaids, pirates and a crocodile that ticks. There is also a
      mother at a window who has decided to leave it open.
    `,
    details: { ageFrom: '8 Years', ageTo: '12 Years' },
    editions: [
      { ean: '9780000130808', format: 'Paperback', price: 8.5, released: '2021-10-05', pages: 224, salesRank: 1890 },
      { ean: '9780000130815', format: 'eBook', price: 1.99, salesRank: 8450 },
    ],
  },
  {
    id: '1309',
    title: 'Anne of Green Gables',
    credits: { Author: ['L. M. Montgomery'] },
    publisher: 'Poppyfield Books',
    subjects: ['Coming of Age', 'Family Stories', 'Friendship'],
    collections: ['Books to Read Twice'],
    overview: prose`
      Matthew and Marilla Cuthbert have sent for a boy to help on the farm. On the platform at Bright River sits a girl with red
      braids and a carpetbag, and by the time Matthew has driven her home through the apple blossoms he can’t bring himself to
      mention it.

      She talks, she dyes her hair green, she breaks a slate over the head of a boy who called her Carrots. She insists on being
      spelled with an e.
    `,
    booksellerNotes: prose`
      My grandmother’s copy, then my mother’s, then mine. It has raspberry cordial on page 128, and we know who did it. —Hannah,
      Burlington
    `,
    details: { ageFrom: '9 Years', ageTo: '14 Years' },
    editions: [
      {
        ean: '9780000130907',
        format: 'Paperback',
        price: 9.99,
        released: '2023-06-13',
        pages: 368,
        salesRank: 402,
      },
      { ean: '9780000130914', format: 'eBook', price: 0.99, salesRank: 1570 },
    ],
  },
];
