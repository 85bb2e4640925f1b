/*
 * Builds the detective shelf as one exported array of literal records, with no functions and no
 * state that changes here. Each record holds what is true of the work as a whole, such as its id,
 * credits, subjects and blurbs, and nests an editions array for what differs between the things on
 * sale, such as price, format and sales rank. Control passes through once, when the module is
 * first loaded: the array literal is evaluated from top to bottom and each prose template is run
 * through its tag at that moment. The Title import is type-only and disappears at runtime, which
 * leaves prose as the single runtime dependency.
 */
import type { Title } from '../product';
import { prose } from '../prose';

/**
 * Four records share this constant, so the series name is spelled alike in each of them and one
 * edit here changes all four. It has to stay above the array: the literal reads it while the
 * module loads, and a const read before its declaration throws a ReferenceError. The place within
 * the series comes from the number beside it and not from the order of the records, which runs 5,
 * 1, 2, 3, with no number 4. Titles and chapter headings that contain the same words are separate
 * strings and don't follow a change made here.
 */
const SHERLOCK_HOLMES = 'Sherlock Holmes';

/**
 * Optional fields are left out instead of being set to an empty value, so a reader must allow for
 * their absence: the last two records have no series, and the eBooks have no release date. An
 * edition names its own publisher where it differs from the title's, as the annotated one does. A
 * listPrice appears only beside a lower price, for example 9.59 against 11.99, about 20 percent
 * off. Each ean ends in a check digit, so a new one can't be made by counting up: for 978000012040
 * the weighted sum is 23 + 3 × 8 = 47, and 3 more reaches 50. Importers share this one array, so
 * copy it before sorting.
 */
export const detectives: Title[] = [
  {
    id: '1204',
    title: 'The Hound of the Baskervilles',
    credits: { Author: ['Arthur Conan Doyle'] },
    publisher: 'Baker & Lane',
    series: { name: SHERLOCK_HOLMES, number: 5 },
    subjects: [
      'Detective Fiction',
      'Classic Fiction',
      'Gothic',
      'Historical Fiction',
      'Short Novels',
      'Travel in Fiction',
      'Books for a Stormy Night',
    ],
    collections: ['Staff Picks', 'Long Winter Evenings'],
    overview: prose`
      Sir Charles Baskerville lies dead in his yew alley, without a mark on him and with terror on his face. Twenty yards away a
      country doctor has seen footprints that he would rather not describe. “Mr. Holmes, they were the footprints of a gigantic
      hound!”

      There is an old curse on the family, a new heir on his way from Canada, and a moor that swallows ponies. Holmes has no time
      to leave London. So Watson goes alone, with a revolver and a promise to write every day, into the loneliest landscape and
      the best mystery that Conan Doyle ever thought of.
    `,
    booksellerNotes: prose`
      The one to start with, although it is the fifth. You need no other book first, only a lamp and bad weather. I envy everybody
      who doesn’t know yet who is living in the stone hut.

      Our whole mystery table votes each winter, and this has won four times in a row. —Marcus, Brooklyn
    `,
    editorialReviews: prose`
      “The fog does half the detecting. A book that has frightened four generations and cheated none of them.” —The Harbor Review of
      Books

      “Every thriller with a lonely house and a telegram owes it rent.” —Marginalia

      “Dr. Watson’s finest hour. He is brave, he is observant, and he is wrong in exactly the right places.” —Long Story Quarterly
    `,
    chapters: [
      'Mr. Sherlock Holmes',
      'The Curse of the Baskervilles',
      'The Problem',
      'Sir Henry Baskerville',
      'Three Broken Threads',
      'Baskerville Hall',
      'The Stapletons of Merripit House',
      'First Report of Dr. Watson',
      'The Light Upon the Moor',
      'Extract from the Diary of Dr. Watson',
      'The Man on the Tor',
      'Death on the Moor',
      'Fixing the Nets',
      'The Hound of the Baskervilles',
      'A Retrospection',
    ],
    details: { lexile: '1090L' },
    editions: [
      {
        ean: '9780000120403',
        format: 'Paperback',
        price: 9.59,
        listPrice: 11.99,
        released: '2025-10-07',
        pages: 256,
        salesRank: 38,
        pictures: 2,
      },
      {
        ean: '9780000120434',
        format: 'Paperback',
        price: 14.99,
        released: '2024-02-20',
        edition: 'Annotated edition',
        publisher: 'Lantern Street Press',
        pages: 344,
        salesRank: 4210,
      },
      {
        ean: '9780000120441',
        format: 'Paperback',
        price: 16.5,
        released: '2026-09-15',
        edition: 'Illustrated by Mara Lindqvist',
        credits: { Illustrator: ['Mara Lindqvist'] },
        publisher: 'Inkwell & Daughters',
        pages: 288,
        salesRank: 956,
      },
      {
        ean: '9780000120458',
        format: 'Paperback',
        price: 5.99,
        released: '2019-05-07',
        edition: 'Pocket edition',
        publisher: 'Quillfield Classics',
        pages: 304,
        salesRank: 2875,
      },
      {
        ean: '9780000120465',
        format: 'Paperback',
        price: 8.5,
        released: '2021-06-01',
        edition: 'School edition with notes',
        publisher: 'Chalk & Slate',
        pages: 320,
        salesRank: 12_630,
      },
      {
        ean: '9780000120472',
        format: 'Paperback',
        price: 13,
        released: '2018-10-30',
        edition: 'In English and French',
        publisher: 'Two Tongues',
        pages: 512,
        salesRank: 61_008,
        availability: 'outOfStock',
      },
      { ean: '9780000120410', format: 'eBook', price: 2.99, salesRank: 301, details: { fileSize: '3 MB' } },
      {
        ean: '9780000120427',
        format: 'Audiobook',
        price: 14.99,
        listPrice: 19.99,
        released: '2025-10-07',
        edition: 'Unabridged',
        credits: { 'Narrated by': ['Simon Achterberg', 'Harriet Vane-Moore'] },
        minutes: 632,
        salesRank: 118,
      },
    ],
  },
  {
    id: '1201',
    title: 'A Study in Scarlet',
    credits: { Author: ['Arthur Conan Doyle'] },
    publisher: 'Baker & Lane',
    series: { name: SHERLOCK_HOLMES, number: 1 },
    subjects: ['Detective Fiction', 'Classic Fiction', 'Historical Fiction'],
    overview: prose`
      An army doctor home from Afghanistan needs cheap rooms, and so does a man who beats corpses with a stick to see how they
      bruise. They meet over a test tube. “You have been in Afghanistan, I perceive.”

      A few weeks later there is a dead man in an empty house off the Brixton Road, a word written on the wall in blood, and a
      wedding ring that nobody claims. Here it all begins: Baker Street, the violin, and the most famous friendship in crime.
    `,
    editions: [
      { ean: '9780000120106', format: 'Paperback', price: 9.99, released: '2025-10-07', pages: 192, salesRank: 366 },
      { ean: '9780000120113', format: 'eBook', price: 1.99, salesRank: 1210 },
    ],
  },
  {
    id: '1202',
    title: 'The Sign of the Four',
    credits: { Author: ['Arthur Conan Doyle'] },
    publisher: 'Baker & Lane',
    series: { name: SHERLOCK_HOLMES, number: 2 },
    subjects: ['Detective Fiction', 'Classic Fiction', 'Adventure'],
    overview: prose`
      Once a year somebody sends Mary Morstan a large and lustrous pearl. This year a letter comes instead: she is to wait at the
      theater, at the third pillar from the left, and may bring two friends.

      A stolen treasure, a wooden leg, a small footprint and a dog called Toby lead down the Thames at night, in the first great
      boat chase of detective fiction. Dr. Watson finds something too, and has no idea how to say so.
    `,
    editions: [
      { ean: '9780000120205', format: 'Paperback', price: 9.99, released: '2025-10-07', pages: 176, salesRank: 590 },
      { ean: '9780000120212', format: 'eBook', price: 1.99, salesRank: 1866 },
    ],
  },
  {
    id: '1203',
    title: 'The Adventures of Sherlock Holmes',
    credits: { Author: ['Arthur Conan Doyle'] },
    publisher: 'Baker & Lane',
    series: { name: SHERLOCK_HOLMES, number: 3 },
    subjects: ['Detective Fiction', 'Short Stories', 'Classic Fiction'],
    collections: ['Books to Read Twice'],
    overview: prose`
      A king is afraid of a photograph. Red-headed men are paid to copy out an encyclopedia. A goose on Christmas Eve has swallowed
      something blue. Twelve cases, each short enough for a train ride, and each opened by somebody who comes up the stairs at
      Baker Street with a story that can’t be true.
    `,
    chapters: [
      'A Scandal in Bohemia',
      'The Red-Headed League',
      'A Case of Identity',
      'The Boscombe Valley Mystery',
      'The Five Orange Pips',
      'The Man with the Twisted Lip',
      'The Adventure of the Blue Carbuncle',
      'The Adventure of the Speckled Band',
      'The Adventure of the Engineer’s Thumb',
      'The Adventure of the Noble Bachelor',
      'The Adventure of the Beryl Coronet',
      'The Adventure of the Copper Beeches',
    ],
    editions: [
      { ean: '9780000120304', format: 'Paperback', price: 11.99, released: '2025-10-07', pages: 352, salesRank: 245 },
      { ean: '9780000120311', format: 'eBook', price: 2.99, salesRank: 905 },
    ],
  },
  {
    id: '1205',
    title: 'The Murder of Roger Ackroyd',
    credits: { Author: ['Agatha Christie'] },
    publisher: 'King’s Abbot Press',
    subjects: ['Detective Fiction', 'Modern Classics', 'Village Life'],
    collections: ['Staff Picks'],
    overview: prose`
      In King’s Abbot everybody knows everything. So Dr. Sheppard isn’t surprised that his sister has heard of the widow’s death
      before he comes home to breakfast. The next evening the richest man of the village is found in his study with a dagger in his
      neck, and a blue envelope is missing from the table.

      The new neighbor, a small man who grows vegetable marrows and doesn’t enjoy it, puts down his spade. Please don’t read the
      last chapter first. Please don’t talk to anybody who has.
    `,
    booksellerNotes: prose`
      I press this one into people’s hands and then wait. Two days later they come back and stare at me. It is the best part of the
      job. —Priya, Chicago
    `,
    editions: [
      {
        ean: '9780000120502',
        format: 'Paperback',
        price: 11.19,
        listPrice: 13.99,
        released: '2026-06-02',
        edition: 'Centenary edition',
        pages: 288,
        salesRank: 61,
      },
      { ean: '9780000120519', format: 'eBook', price: 5.99, salesRank: 422 },
      {
        ean: '9780000120526',
        format: 'Audio CD',
        price: 24.99,
        released: '2022-03-01',
        edition: 'Unabridged, 7 discs',
        credits: { 'Narrated by': ['Philippa Dunmore'] },
        minutes: 455,
        salesRank: 33_870,
      },
    ],
  },
  {
    id: '1206',
    title: 'The Moonstone',
    credits: { Author: ['Wilkie Collins'] },
    publisher: 'Lantern Street Press',
    subjects: ['Detective Fiction', 'Classic Fiction', 'Books for a Stormy Night'],
    overview: prose`
      On her eighteenth birthday Rachel Verinder is given a yellow diamond that doesn’t belong to her family and never did. By
      morning it is gone. Three jugglers have been seen in the shrubbery, a nightgown is missing, and Rachel refuses to speak to the
      man she is in love with.

      Everybody in the house tells a part of the story, beginning with the steward, who believes in tobacco and Robinson Crusoe. A
      sergeant comes down from London and looks at the roses.
    `,
    editions: [
      {
        ean: '9780000120601',
        format: 'Paperback',
        price: 13,
        released: '2020-09-29',
        pages: 528,
        salesRank: 5480,
        availability: 'outOfStock',
      },
      { ean: '9780000120618', format: 'eBook', price: 2.99, salesRank: 8315 },
    ],
  },
];
