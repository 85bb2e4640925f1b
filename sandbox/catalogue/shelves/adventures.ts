/*
 * Holds the shop's adventure, science fiction and gothic titles as plain data. Each entry
 * describes a work once, with its credits, subjects and texts, and lists beneath it the editions
 * it is sold in, with their own numbers, prices and dates. The texts pass through `prose` when the
 * module loads, so they are HTML from then on. Dates made with `comingIn` are worked out at that
 * moment too, which spares the preorder and the backorder a fixed date that would pass.
 */
import { comingIn } from '../dates';
import type { Title } from '../product';
import { prose } from '../prose';

/**
 * An `ean` here is 9780000, the work's `id`, the edition's position from 0 and a check digit. For
 * 978000014010 the digits, weighted 1 and 3 in turn, add up to 46, so 4 follows. Subjects are
 * compared as whole strings, so a new spelling makes a new filter and breaks the kinship with
 * other titles. `prose` keeps only the text before a first `${}` and escapes nothing; an empty
 * line starts a new paragraph. A `listPrice` above the `price` marks a reduction, such as 15.2
 * from 19. Audiobooks give `minutes` where printed books give `pages`.
 */
export const adventures: Title[] = [
  {
    id: '1401',
    title: 'Moby-Dick',
    credits: { Author: ['Herman Melville'] },
    publisher: 'Spouter Press',
    subjects: ['Sea Stories', 'American Classics', 'Adventure'],
    collections: ['Long Winter Evenings'],
    overview: prose`
      Call him Ishmael. He has little money and a damp, drizzly November in his soul, so he goes to sea. At the inn he has to share a
      bed with a harpooner who has been out selling a shrunken head. They wake up friends.

      Their captain walks on a leg of whalebone and doesn’t care about oil. He wants one whale, and he has nailed a gold coin to the
      mast for whoever sees it first. There are also a hundred pages about ropes, and they are wonderful.
    `,
    booksellerNotes: prose`
      I failed three times. Then I read it aloud, one short chapter a night, and found out that it is funny. Nobody tells you that.
      —Marcus, Brooklyn
    `,
    editions: [
      {
        ean: '9780000140104',
        format: 'Paperback',
        price: 15.2,
        listPrice: 19,
        released: '2024-08-06',
        pages: 720,
        salesRank: 820,
      },
      { ean: '9780000140111', format: 'eBook', price: 3.99, salesRank: 3105 },
      {
        ean: '9780000140128',
        format: 'Audiobook',
        price: 24.99,
        released: '2024-08-06',
        edition: 'Unabridged',
        credits: { 'Narrated by': ['Desmond Achterberg'] },
        minutes: 1493,
        salesRank: 980,
      },
    ],
  },
  {
    id: '1402',
    title: 'Treasure Island',
    credits: { Author: ['Robert Louis Stevenson'] },
    publisher: 'Spouter Press',
    subjects: ['Adventure', 'Sea Stories', 'Coming of Age'],
    collections: ['Books to Read Twice'],
    overview: prose`
      The old captain at the Admiral Benbow pays Jim four pennies a month to watch out for a seafaring man with one leg. Jim dreams of
      him in a thousand shapes. When he finally meets him, he is the friendliest cook in Bristol, with a parrot and a kind word for
      everybody.

      Stevenson drew the map first, on a rainy holiday, to amuse a boy. Then he looked at it, and the pirates began to peep out from
      between the hills.
    `,
    editions: [
      { ean: '9780000140203', format: 'Paperback', price: 8.99, released: '2022-07-12', pages: 272, salesRank: 1012 },
      { ean: '9780000140210', format: 'eBook', price: 0.99, salesRank: 3904 },
    ],
  },
  {
    id: '1403',
    title: 'Twenty Thousand Leagues Under the Seas',
    credits: { Author: ['Jules Verne'] },
    publisher: 'Nautilus & Co.',
    subjects: ['Science Fiction', 'Sea Stories', 'Adventure'],
    overview: prose`
      Something enormous is sinking ships. It glows, it is faster than any whale, and a professor from Paris has explained in the
      newspapers that it must be a narwhal. He is standing on its back when he finds out that it is riveted.

      Inside there is a library of twelve thousand books, an organ, and a captain who will never let his guests go home. The view is
      extraordinary.
    `,
    editions: [
      { ean: '9780000140302', format: 'Hardcover', price: 28, released: '2026-04-14', pages: 480, salesRank: 1466 },
      { ean: '9780000140319', format: 'Paperback', price: 12.99, released: '2020-03-10', pages: 448, salesRank: 2203 },
      { ean: '9780000140326', format: 'eBook', price: 2.99, salesRank: 6001 },
    ],
  },
  {
    id: '1404',
    title: 'The Time Machine',
    credits: { Author: ['H. G. Wells'] },
    publisher: 'Nautilus & Co.',
    subjects: ['Science Fiction', 'Short Novels', 'Classic Fiction'],
    collections: ['Short Enough for Sunday'],
    overview: prose`
      The guests come to dinner and the host is late. When he limps in, his coat is torn, his feet are bloody and he wants meat. He
      has been away for eight days, he says, and it is still Thursday.

      He has seen the year 802,701. The people there are small and pretty, they eat fruit and are afraid of the dark. It takes him a
      while to understand why somebody keeps them so well.
    `,
    editions: [
      { ean: '9780000140401', format: 'Paperback', price: 7.99, released: '2021-01-19', pages: 128, salesRank: 1588 },
      { ean: '9780000140418', format: 'eBook', price: 0.99, salesRank: 5230 },
    ],
  },
  {
    id: '1405',
    title: 'Frankenstein',
    credits: { Author: ['Mary Shelley'] },
    publisher: 'Lantern Street Press',
    subjects: ['Gothic', 'Science Fiction', 'Books for a Stormy Night'],
    collections: ['Staff Picks', 'Long Winter Evenings'],
    overview: prose`
      It rained all summer, the volcano was to blame, and five people in a villa on the lake decided to write ghost stories. The
      youngest was eighteen and couldn’t think of one. Then she dreamed of a student who kneels beside the thing he has put together,
      and sees it open its eyes.

      Victor runs away. That is his crime. The creature learns to speak behind a wall, reads Milton, and comes to ask his maker a
      simple question.
    `,
    booksellerNotes: prose`
      Forget the bolts. The monster is the most eloquent person in the book, and the loneliest. Get the 1818 text, this one: it has
      sharper teeth. —Hannah, Burlington
    `,
    editions: [
      {
        ean: '9780000140500',
        format: 'Paperback',
        price: 10.39,
        listPrice: 12.99,
        released: '2025-10-21',
        edition: 'The 1818 text',
        pages: 288,
        salesRank: 155,
      },
      { ean: '9780000140517', format: 'eBook', price: 2.99, salesRank: 1003 },
    ],
  },
  {
    id: '1406',
    title: 'Dracula',
    credits: { Author: ['Bram Stoker'] },
    publisher: 'Lantern Street Press',
    subjects: ['Gothic', 'Books for a Stormy Night', 'Classic Fiction'],
    collections: ['Long Winter Evenings'],
    overview: prose`
      Jonathan Harker travels east to sell a house in London to a nobleman with bad breath and perfect manners. The recipes are good.
      The other passengers keep crossing themselves. There is no mirror in the castle, and one evening he sees his host leave by the
      window and climb down the wall, head first.

      Told in diaries, telegrams and one ship’s log that you shouldn’t read alone.
    `,
    editions: [
      { ean: '9780000140609', format: 'Paperback', price: 11.99, released: '2022-09-06', pages: 448, salesRank: 333 },
      { ean: '9780000140616', format: 'eBook', price: 1.99, salesRank: 1440 },
    ],
  },
  {
    id: '1407',
    title: 'The Count of Monte Cristo',
    credits: { Author: ['Alexandre Dumas'], Translator: ['Odile Ferrand'] },
    publisher: 'Lantern Street Press',
    subjects: ['Adventure', 'World Classics', 'Historical Fiction'],
    collections: ['Long Winter Evenings'],
    overview: prose`
      Edmond Dantès is nineteen, about to become a captain and about to be married. Three men who can’t stand so much luck write a
      letter. Fourteen years later somebody comes back from the island prison, very rich, very pale, and in no hurry at all.

      A new translation that keeps everything: the smugglers, the hashish, the telegraph, and the man who lives in fear of dormice.
    `,
    editions: [
      {
        ean: '9780000140708',
        format: 'Hardcover',
        price: 33.6,
        listPrice: 42,
        released: comingIn(61),
        edition: 'New translation',
        pages: 1264,
        salesRank: 96,
        availability: 'preorder',
      },
      {
        ean: '9780000140715',
        format: 'eBook',
        price: 14.99,
        salesRank: 780,
        availability: 'preorder',
      },
    ],
  },
  {
    id: '1408',
    title: 'The Call of the Wild',
    credits: { Author: ['Jack London'] },
    publisher: 'Spouter Press',
    subjects: ['Adventure', 'Animal Stories', 'American Classics'],
    collections: ['Walkers and Wanderers', 'Short Enough for Sunday'],
    overview: prose`
      Buck doesn’t read the newspapers, or he would have known that trouble was brewing for every strong dog with long warm hair from
      Puget Sound to San Diego. Men have found gold in the North. They need somebody to pull the sleds.

      He is sold, beaten, cheated and harnessed. Then he notices that he likes the snow, and that somebody out there is singing in a
      language he almost remembers.
    `,
    editions: [
      {
        ean: '9780000140807',
        format: 'Paperback',
        price: 7.5,
        released: '2021-11-09',
        pages: 144,
        salesRank: 1130,
        availability: 'backorder',
        expected: comingIn(19),
      },
      { ean: '9780000140814', format: 'eBook', price: 0.99, salesRank: 4088 },
    ],
  },
];
