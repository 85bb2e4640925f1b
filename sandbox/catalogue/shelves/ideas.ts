import type { Title } from '../product';
import { prose } from '../prose';

/** Thoughts, poems, science and supper. */
export const ideas: Title[] = [
  {
    id: '1501',
    title: 'Meditations',
    credits: { Author: ['Marcus Aurelius'] },
    publisher: 'Quillfield Classics',
    subjects: ['Philosophy', 'Ancient World', 'Books to Carry Around'],
    collections: ['Staff Picks', 'Books to Read Twice'],
    overview: prose`
      The most powerful man in the world sat in a tent by the Danube and told himself to get out of bed. “At dawn, when you have
      trouble getting up, have this thought ready: I am rising to do the work of a human being.”

      He wrote in Greek, for nobody. There is no argument in these notes, only a tired and decent person who tries again each morning
      to be fair, to be brief, and not to mind the smell of other people.
    `,
    booksellerNotes: prose`
      Open it anywhere. We sell more of these in the first week of January than in the whole of July. —Tobias, Minneapolis
    `,
    editions: [
      {
        ean: '9780000150103',
        format: 'Hardcover',
        price: 14.4,
        listPrice: 18,
        released: '2025-12-02',
        edition: 'Pocket hardcover',
        pages: 208,
        size: [4.3, 6.5, 0.8],
        salesRank: 17,
      },
      { ean: '9780000150110', format: 'Paperback', price: 9.99, released: '2021-12-28', pages: 192, salesRank: 144 },
      { ean: '9780000150127', format: 'eBook', price: 2.99, salesRank: 390 },
    ],
  },
  {
    id: '1502',
    title: 'The Art of War',
    credits: { Author: ['Sun Tzu'] },
    publisher: 'Quillfield Classics',
    subjects: ['Philosophy', 'Ancient World', 'Leadership'],
    overview: prose`
      “To win a hundred battles is not the height of skill. To subdue the enemy without fighting is.” Thirteen short chapters, some
      twenty-five centuries old, about hills, spies, weather, money and keeping one’s temper.

      Generals have carried it, and football coaches. It works best on family holidays.
    `,
    editions: [
      { ean: '9780000150202', format: 'Paperback', price: 8.5, released: '2020-02-18', pages: 128, salesRank: 610 },
      { ean: '9780000150219', format: 'eBook', price: 0.99, salesRank: 1705 },
    ],
  },
  {
    id: '1503',
    title: 'Walden',
    credits: { Author: ['Henry David Thoreau'] },
    publisher: 'Pondside Editions',
    subjects: ['Nature Writing', 'Philosophy', 'American Classics'],
    collections: ['Walkers and Wanderers'],
    overview: prose`
      He borrowed an axe, built a house for twenty-eight dollars and twelve and a half cents, and stayed for two years, two months and
      two days. He hoed beans. He measured the pond. He had three chairs: one for solitude, two for friendship, three for society.

      His mother lived a short walk away and may have done the washing. The question remains a good one: how much of what you are
      doing today do you need?
    `,
    editions: [
      {
        ean: '9780000150301',
        format: 'Paperback',
        price: 12.5,
        released: '2023-05-09',
        pages: 352,
        salesRank: 1822,
      },
      { ean: '9780000150318', format: 'eBook', price: 1.99, salesRank: 6240 },
    ],
  },
  {
    id: '1504',
    title: 'On the Origin of Species',
    credits: { Author: ['Charles Darwin'] },
    publisher: 'Chalk & Slate',
    subjects: ['Science', 'Nature Writing', 'Textbooks'],
    overview: prose`
      He had the idea in 1838 and kept it in a drawer for twenty years, while he bred pigeons, dissected barnacles and worried. Then a
      letter arrived from the other end of the world, in which a younger man had thought of the same thing.

      What he published is no treatise but one long argument, patient, polite and full of bees. It sold out on the first day.
    `,
    chapters: [
      'Variation under Domestication',
      'Variation under Nature',
      'Struggle for Existence',
      'Natural Selection',
      'Laws of Variation',
      'Difficulties on Theory',
      'Instinct',
      'Hybridism',
      'On the Imperfection of the Geological Record',
      'On the Geological Succession of Organic Beings',
      'Geographical Distribution',
      'Geographical Distribution, continued',
      'Mutual Affinities of Organic Beings',
      'Recapitulation and Conclusion',
    ],
    editions: [
      {
        ean: '9780000150400',
        format: 'Paperback',
        price: 34.95,
        released: '2022-01-11',
        edition: 'Study edition',
        pages: 560,
        salesRank: 8890,
      },
      { ean: '9780000150417', format: 'eBook', price: 19.95, salesRank: 21_450 },
    ],
  },
  {
    id: '1505',
    title: 'A Room of One’s Own',
    credits: { Author: ['Virginia Woolf'] },
    publisher: 'Tavistock House',
    subjects: ['Essays', 'Modern Classics', 'Books to Carry Around'],
    collections: ['Short Enough for Sunday'],
    overview: prose`
      She was asked to speak about women and fiction. She sat down by a river, had a small idea, walked across the grass with it and
      was chased off by a man in a gown, because the grass was for scholars. The library was closed to her too.

      Five hundred a year and a lock on the door: the wittiest bill that anybody has ever presented.
    `,
    editions: [
      { ean: '9780000150509', format: 'Paperback', price: 13, released: '2024-10-01', pages: 144, salesRank: 925 },
      { ean: '9780000150516', format: 'eBook', price: 5.99, salesRank: 4407 },
    ],
  },
  {
    id: '1506',
    title: 'Leaves of Grass',
    credits: { Author: ['Walt Whitman'] },
    publisher: 'Pondside Editions',
    subjects: ['Poetry', 'American Classics', 'Nature Writing'],
    overview: prose`
      In the summer of 1855 a carpenter’s son from Brooklyn set some of the type himself, left his name off the title page and put in a
      picture with an open collar. Twelve poems without titles. A few of the reviews were excellent; he had written them himself.

      “I am large, I contain multitudes.” This is the first edition, before he spent forty years adding to it.
    `,
    editions: [
      {
        ean: '9780000150608',
        format: 'Paperback',
        price: 13.5,
        released: '2021-07-06',
        edition: 'The 1855 text',
        pages: 176,
        salesRank: 2890,
      },
      { ean: '9780000150615', format: 'eBook', price: 1.99, salesRank: 9704 },
    ],
  },
  {
    id: '1507',
    title: 'The Souls of Black Folk',
    credits: { Author: ['W. E. B. Du Bois'] },
    publisher: 'Pondside Editions',
    subjects: ['Essays', 'History', 'American Classics'],
    collections: ['Staff Picks'],
    overview: prose`
      Each chapter opens with two epigraphs: a few lines of verse, and a few bars of music without words. The verse is European. The
      music was made by enslaved people, and the book is written in the space between the two.

      Du Bois reports, remembers, counts and mourns. He walks the roads of Georgia, teaches in a log schoolhouse, buries his son, and
      names the problem of the century in its third year.
    `,
    editions: [
      { ean: '9780000150707', format: 'Paperback', price: 14, released: '2023-02-07', pages: 272, salesRank: 1277 },
      { ean: '9780000150714', format: 'eBook', price: 2.99, salesRank: 5011 },
    ],
  },
  {
    id: '1508',
    title: 'The Boston Cooking-School Cook Book',
    credits: { Author: ['Fannie Merritt Farmer'] },
    publisher: 'Level Spoon',
    subjects: ['Cooking', 'American Classics', 'Reference'],
    overview: prose`
      Before 1896 a recipe said “butter the size of an egg.” Fannie Farmer said “one tablespoonful, measured level,” and kitchens all
      over the country calmed down. Her publisher didn’t believe in the book and made her pay for the first three thousand copies.

      Popovers, Parker House rolls, eleven ways with potatoes, and a chapter on what to give to people who are ill. All of it still
      works.
    `,
    booksellerNotes: prose`
      I have made the gingerbread thirty-one times. The margins of this facsimile are wide enough for your own thirty-one opinions.
      —Inés, Portland
    `,
    editions: [
      {
        ean: '9780000150806',
        format: 'Hardcover',
        price: 28,
        listPrice: 35,
        released: '2025-11-11',
        edition: 'Facsimile',
        pages: 600,
        size: [7, 9.5, 1.7],
        salesRank: 208,
        pictures: 2,
      },
      { ean: '9780000150813', format: 'eBook', price: 9.99, salesRank: 7720 },
    ],
  },
];
