/*
 * Builds a list of twelve novels while the module loads and exports it as plain records. Each
 * title holds what belongs to the work itself, such as author, publisher, subjects and blurb, and
 * nests an editions array for what differs between the forms it is sold in: price, release date,
 * length, sales rank. Blurbs and bookseller notes are tagged templates, so prose runs on each of
 * them during loading, and the record stores what it returns. The tag receives the line breaks,
 * indentation and blank lines exactly as typed. Importers share one array and the same objects, so
 * a change made by one is seen by the others.
 */
import type { Title } from '../product';
import { prose } from '../prose';

/**
 * An ean here is 9780000, the title id, the edition's zero-based place in its array and the EAN-13
 * check digit. Id 1101 at place 0 gives 978000011010; weighting the digits 1, 3, 1, 3 and so on
 * sums to 43, so the last digit is 7. Place 1 sums to 46 and ends in 4. Append new editions, since
 * inserting one shifts the later places. A listPrice, where given, is above price: 17 against 13.6
 * is a fifth off. Audiobooks give minutes instead of pages and credit the narrator on the edition,
 * because that credit belongs to one recording, not to the novel.
 */
export const novels: Title[] = [
  {
    id: '1101',
    title: 'Pride and Prejudice',
    credits: { Author: ['Jane Austen'] },
    publisher: 'Quillfield Classics',
    subjects: ['Romance', 'Classic Fiction', 'Comedy of Manners'],
    collections: ['Staff Picks', 'Books to Read Twice'],
    overview: prose`
      Mrs. Bennet has five daughters, no money and excellent nerves, whatever she says about them. When a rich young man
      takes the house across the fields, she hears wedding bells. Her second daughter hears something else: his friend,
      the tall one who owns half of Derbyshire, calling her tolerable.

      Elizabeth Bennet decides on the spot to dislike Mr. Darcy for good. He has already begun to change his mind. What
      follows is the quickest, driest and most exact of all love stories, in which everybody is right about everybody
      else and wrong about themselves.
    `,
    booksellerNotes: prose`
      I sell this to people who say they don’t read classics, and they come back for Emma. It isn’t about bonnets. It is
      about two clever people finding out, slowly and in public, how foolish they have been. —Inés, Portland
    `,
    editions: [
      {
        ean: '9780000110107',
        format: 'Paperback',
        price: 8.99,
        listPrice: 9.99,
        released: '2024-03-05',
        pages: 432,
        salesRank: 212,
      },
      {
        ean: '9780000110114',
        format: 'eBook',
        price: 3.99,
        salesRank: 1480,
        details: { fileSize: '2 MB' },
      },
      {
        ean: '9780000110121',
        format: 'Hardcover',
        price: 25,
        released: '2025-10-14',
        edition: 'Clothbound',
        pages: 448,
        salesRank: 3054,
      },
      {
        ean: '9780000110138',
        format: 'Audiobook',
        price: 17.5,
        listPrice: 19.95,
        released: '2024-06-18',
        edition: 'Unabridged',
        credits: { 'Narrated by': ['Harriet Vane-Moore'] },
        minutes: 695,
        salesRank: 640,
      },
    ],
  },
  {
    id: '1102',
    title: 'Jane Eyre',
    credits: { Author: ['Charlotte Brontë'] },
    publisher: 'Quillfield Classics',
    subjects: ['Classic Fiction', 'Gothic', 'Romance'],
    collections: ['Long Winter Evenings'],
    overview: prose`
      She is ten, poor, plain and in the way, and she has just hit back. It is the first thing we learn about Jane Eyre,
      and nothing that comes later, neither the school where girls cough themselves to death nor the house where somebody
      laughs behind a locked door, will talk her out of it.

      At Thornfield she teaches a small French girl and argues with the master of the house by the fire. He is not
      handsome, he is not honest, and he is the first person who answers her as an equal. Jane wants love. She wants
      herself more.
    `,
    booksellerNotes: prose`
      Read it at fifteen for Rochester and at forty for Jane. The sentence that begins “I am no bird” should be printed on
      our receipts. —Tobias, Minneapolis
    `,
    editions: [
      {
        ean: '9780000110206',
        format: 'Paperback',
        price: 10.99,
        released: '2023-09-12',
        pages: 624,
        salesRank: 498,
      },
      { ean: '9780000110213', format: 'eBook', price: 3.99, salesRank: 2210 },
      {
        ean: '9780000110220',
        format: 'Large Print',
        price: 18.99,
        released: '2025-02-04',
        pages: 911,
        salesRank: 18_420,
      },
    ],
  },
  {
    id: '1103',
    title: 'Wuthering Heights',
    credits: { Author: ['Emily Brontë'] },
    publisher: 'Quillfield Classics',
    subjects: ['Gothic', 'Classic Fiction', 'Romance'],
    collections: ['Long Winter Evenings'],
    overview: prose`
      A traveler loses his way in the snow, sleeps in the wrong bed and is woken by a child’s hand at the window. The
      housekeeper can explain. It takes her the rest of the winter.

      She tells of a boy brought home from Liverpool under a coat, of the girl who ran across the moor with him, and of
      what they did to two families when they couldn’t have each other. Nobody in this book is nice. Hardly anybody who has
      read it forgets the weather.
    `,
    editions: [
      {
        ean: '9780000110305',
        format: 'Paperback',
        price: 9.99,
        released: '2023-10-03',
        pages: 416,
        salesRank: 731,
      },
      { ean: '9780000110312', format: 'eBook', price: 2.99, salesRank: 2904 },
    ],
  },
  {
    id: '1104',
    title: 'Little Women',
    credits: { Author: ['Louisa May Alcott'] },
    publisher: 'Quillfield Classics',
    subjects: ['Family Stories', 'Classic Fiction', 'Coming of Age'],
    collections: ['Books to Read Twice', 'Long Winter Evenings'],
    overview: prose`
      Christmas won’t be Christmas without any presents, and this year there is a war, no money and no father at home. There
      are four sisters, though: Meg, who would like a silk dress; Jo, who would like to be left alone to write; Beth, who
      would like everybody to be well; and Amy, who would like a better nose.

      They put on plays, burn manuscripts, fall through the ice and befriend the boy next door. They grow up, which is the
      hardest thing that happens to them. Alcott wrote it in ten weeks because her publisher asked for a book for girls. She
      didn’t think that anybody would want it.
    `,
    booksellerNotes: prose`
      Every reader is a Jo, until the chapter in which she isn’t. Buy two copies: you will lend one and it won’t come home.
      —Priya, Chicago
    `,
    editions: [
      {
        ean: '9780000110404',
        format: 'Hardcover',
        price: 21.6,
        listPrice: 27,
        released: '2025-09-23',
        edition: 'Illustrated',
        pages: 592,
        salesRank: 389,
        pictures: 2,
      },
      {
        ean: '9780000110411',
        format: 'Paperback',
        price: 11.99,
        released: '2022-04-12',
        pages: 544,
        salesRank: 902,
      },
      { ean: '9780000110428', format: 'eBook', price: 4.99, released: '2022-04-12', pages: 544, salesRank: 3310 },
    ],
  },
  {
    id: '1105',
    title: 'Great Expectations',
    credits: { Author: ['Charles Dickens'] },
    publisher: 'Lantern Street Press',
    subjects: ['Classic Fiction', 'Coming of Age', 'Historical Fiction'],
    overview: prose`
      A boy in a churchyard steals a pie for a convict, and forgets about it. A lady in a yellowed wedding dress has stopped
      all her clocks at twenty minutes to nine. A lawyer who washes his hands too often brings the news that somebody, who
      wishes to remain unnamed, would like to make the boy a gentleman.

      Pip thinks that he knows who it is. Dickens lets him think so for several hundred pages, in the funniest of his sad
      books and the saddest of his funny ones.
    `,
    editions: [
      {
        ean: '9780000110503',
        format: 'Paperback',
        price: 12,
        released: '2021-08-17',
        pages: 576,
        salesRank: 1120,
      },
      {
        ean: '9780000110510',
        format: 'Paperback',
        price: 5.4,
        listPrice: 12,
        edition: 'Used copy',
        isUsed: true,
        salesRank: 44_210,
      },
      { ean: '9780000110527', format: 'eBook', price: 2.99, salesRank: 5120 },
    ],
  },
  {
    id: '1106',
    title: 'The Great Gatsby',
    credits: { Author: ['F. Scott Fitzgerald'] },
    publisher: 'West Egg Editions',
    subjects: ['American Classics', 'Classic Fiction', 'Historical Fiction'],
    collections: ['Staff Picks', 'Short Enough for Sunday'],
    overview: prose`
      All summer long the neighbor gives parties. Nobody is invited, everybody comes, and hardly anyone has met the host.
      Some say that he killed a man. Nick Carraway, who rents the small house next door, sees him one night at the end of his
      lawn with his arms stretched out toward a green light across the water.

      It is the light on Daisy Buchanan’s dock. She is Nick’s cousin, she is married, and Gatsby has bought a palace, a car
      the color of cream and several hundred shirts to make her see that five years never happened.
    `,
    booksellerNotes: prose`
      Under two hundred pages, and not a word that could go. Skip the movies until you have heard the sentences: the last
      page is the best one in our whole building. —Marcus, Brooklyn
    `,
    chapters: [
      'Chapter I',
      'Chapter II',
      'Chapter III',
      'Chapter IV',
      'Chapter V',
      'Chapter VI',
      'Chapter VII',
      'Chapter VIII',
      'Chapter IX',
    ],
    editions: [
      {
        ean: '9780000110602',
        format: 'Paperback',
        price: 13.6,
        listPrice: 17,
        released: '2025-04-10',
        edition: 'Centenary edition',
        pages: 196,
        salesRank: 74,
      },
      { ean: '9780000110619', format: 'eBook', price: 6.99, salesRank: 812 },
      {
        ean: '9780000110626',
        format: 'Audiobook',
        price: 12.99,
        edition: 'Unabridged',
        credits: { 'Narrated by': ['Desmond Achterberg'] },
        minutes: 289,
        salesRank: 455,
      },
    ],
  },
  {
    id: '1107',
    title: 'Mrs Dalloway',
    credits: { Author: ['Virginia Woolf'] },
    publisher: 'Tavistock House',
    subjects: ['Modern Classics', 'Classic Fiction', 'City Life'],
    collections: ['Short Enough for Sunday'],
    overview: prose`
      Mrs. Dalloway says that she will buy the flowers herself. It is a Wednesday in June, the war is over, the windows are
      open, and in the evening she gives a party. That is all. It is also everything: the man she didn’t marry is back from
      India with a pocket knife, and across the park a young soldier hears the sparrows sing in Greek.

      Big Ben strikes, the circles spread in the air, and Woolf walks in and out of people’s heads as if they were rooms of
      one large house.
    `,
    editions: [
      {
        ean: '9780000110701',
        format: 'Paperback',
        price: 14,
        released: '2025-05-14',
        pages: 208,
        salesRank: 1640,
      },
      { ean: '9780000110718', format: 'eBook', price: 5.99, salesRank: 7215 },
    ],
  },
  {
    id: '1108',
    title: 'A Room with a View',
    credits: { Author: ['E. M. Forster'] },
    publisher: 'Tavistock House',
    subjects: ['Comedy of Manners', 'Romance', 'Travel in Fiction'],
    overview: prose`
      The landlady promised south rooms with a view of the Arno. Lucy Honeychurch and her chaperone got north rooms with a
      view of a courtyard. When an old man at dinner offers to swap, it is clearly impossible, because he means it.

      Florence does the rest: a murder in a square, a field of violets, a kiss. Back in Surrey there is a fiancé who is
      excellent company for books. Forster’s sunniest novel asks which is worse, to be improper or to be polite.
    `,
    editions: [
      {
        ean: '9780000110800',
        format: 'Paperback',
        price: 12.95,
        released: '2024-05-21',
        pages: 240,
        salesRank: 3380,
      },
      { ean: '9780000110817', format: 'eBook', price: 3.99, salesRank: 11_904 },
    ],
  },
  {
    id: '1109',
    title: 'Crime and Punishment',
    credits: { Author: ['Fyodor Dostoevsky'] },
    publisher: 'Lantern Street Press',
    subjects: ['Russian Classics', 'Classic Fiction', 'Psychological Fiction'],
    collections: ['Long Winter Evenings'],
    overview: prose`
      It is hot in St. Petersburg, the stairs smell, and a student in a ruined hat has counted the steps to the pawnbroker’s
      door: seven hundred and thirty. He has a theory that some people are allowed to do what others are not. He also has an
      axe.

      The crime is over after eighty pages. The rest is the punishment, and it begins long before anyone suspects him: a
      fever, a magistrate with endless time and cigarettes, and a girl who reads him the story of Lazarus.
    `,
    editions: [
      {
        ean: '9780000110909',
        format: 'Paperback',
        price: 16.2,
        listPrice: 18,
        released: '2022-11-01',
        pages: 608,
        salesRank: 610,
      },
      { ean: '9780000110916', format: 'eBook', price: 4.99, salesRank: 2888 },
    ],
  },
  {
    id: '1110',
    title: 'The Picture of Dorian Gray',
    credits: { Author: ['Oscar Wilde'] },
    publisher: 'Quillfield Classics',
    subjects: ['Gothic', 'Classic Fiction', 'Psychological Fiction'],
    collections: ['Short Enough for Sunday'],
    overview: prose`
      “If it were I who was to be always young, and the picture that was to grow old!” It is a silly thing to say in a studio
      full of roses. Dorian Gray says it, and somebody seems to be listening.

      Twenty years later he is as lovely as ever. People who trusted him are dead or gone abroad. In the old schoolroom at the
      top of the house, behind a purple cloth, stands the canvas that does his aging for him.
    `,
    editions: [
      {
        ean: '9780000111005',
        format: 'Hardcover',
        price: 24,
        released: '2024-10-15',
        edition: 'Clothbound',
        pages: 272,
        salesRank: 1204,
      },
      {
        ean: '9780000111012',
        format: 'Paperback',
        price: 9.99,
        released: '2021-02-09',
        pages: 256,
        salesRank: 884,
      },
      { ean: '9780000111029', format: 'eBook', price: 1.99, released: '2021-02-09', pages: 256, salesRank: 3702 },
    ],
  },
  {
    id: '1111',
    title: 'Don Quixote',
    credits: { Author: ['Miguel de Cervantes'] },
    publisher: 'Lantern Street Press',
    subjects: ['World Classics', 'Classic Fiction', 'Humor'],
    overview: prose`
      A gentleman of about fifty has read so many novels that his brain has dried up. He polishes his great-grandfather’s armor,
      gives his horse a better name and rides out to right the world’s wrongs, beginning with thirty or forty giants on a
      plain. His neighbor Sancho, who has come along for the sake of an island, would call them windmills.

      Four hundred years old, and still the best book about what reading does to people.
    `,
    booksellerNotes: prose`
      Don’t be afraid of the size. Read a chapter a day over breakfast and you will have a friend until summer. The second part
      is even better: by then everybody they meet has read the first. —Inés, Portland
    `,
    editions: [
      {
        ean: '9780000111104',
        format: 'Paperback',
        price: 20,
        released: '2023-04-18',
        pages: 992,
        salesRank: 2760,
      },
      { ean: '9780000111111', format: 'eBook', price: 6.99, salesRank: 9931 },
    ],
  },
  {
    id: '1112',
    title: 'The Metamorphosis',
    credits: { Author: ['Franz Kafka'] },
    publisher: 'Tavistock House',
    subjects: ['Modern Classics', 'World Classics', 'Short Novels'],
    collections: ['Short Enough for Sunday'],
    overview: prose`
      Gregor Samsa wakes from uneasy dreams and finds that he has turned into an enormous insect. What worries him is the five
      o’clock train. He has missed it, the chief clerk will come to ask why, and the door handle is hard to turn with one’s jaws.

      His family is shocked, then practical, then tired of him. Kafka tells it without raising his voice, and friends who heard
      him read from his work report that he couldn’t stop laughing.
    `,
    editions: [
      {
        ean: '9780000111203',
        format: 'Paperback',
        price: 9.5,
        released: '2024-01-16',
        pages: 112,
        salesRank: 1333,
      },
      { ean: '9780000111210', format: 'eBook', price: 2.99, salesRank: 6420 },
    ],
  },
];
