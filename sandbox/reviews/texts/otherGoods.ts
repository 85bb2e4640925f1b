/*
 * Holds the reviews of music, films, games, toys, devices, magazines and other goods, as plain
 * data by the id of the work. It is spread last into the one table that reviewsOf looks in, so an
 * id that also occurs in an earlier group would replace that group's list, not add to it. The keys
 * are written as numbers but become text, as all object keys do. A review belongs to the work, so
 * every product that shares the work shows it.
 */
import type { Review } from '../review';

/**
 * The order within a list is free, since reviewsOf sorts a copy, newest first: under 7101 the
 * review of December comes out before the one of October. Dates are compared as text and built
 * into timestamps, so they need four digits for the year and two each for month and day. Stars
 * must be whole numbers from 1 to 5; the four under 6101 add up to 17 and average 4.25. A review
 * may lack its text, like the second under 2104, and is then sent with an empty one. Leave
 * spoilers out unless the question was answered, because false is reported as "No".
 */
export const otherGoods: Record<string, Review[]> = {
  // Vivaldi: The Four Seasons
  2101: [
    {
      stars: 5,
      by: 'gut_string_gus',
      on: '2026-09-14',
      title: 'The dog barks!',
      text: 'In the slow movement of Spring, the viola is a dog. Once you know it, you cannot unhear it.',
      helpful: 37,
    },
  ],
  // Holst: The Planets
  2102: [
    {
      stars: 5,
      by: 'violin_at_3am',
      on: '2026-11-08',
      title: 'The neighbors know Jupiter now',
      text: 'Huge sound, and then, at the end of Neptune, a choir that walks away. I got up to see where they had gone.',
      helpful: 34,
    },
  ],
  // Bach: Goldberg Variations
  2103: [
    {
      stars: 5,
      by: 'night_clerk',
      on: '2026-07-05',
      title: 'For people who can’t sleep',
      text: 'I heard the ferry in variation 25.',
      helpful: 42,
    },
  ],
  // Lanterns on the Canal
  2104: [
    {
      stars: 5,
      by: 'nightbus73',
      on: '2026-11-30',
      title: 'Heard it in the store',
      text: 'Asked the bookseller what it was, bought it, and missed the last tram. There is a tune called “Last Tram.”',
      helpful: 56,
    },
    { stars: 4, by: 'two_sugars', on: '2026-10-25', title: 'Good for reading to', helpful: 9 },
  ],
  // The General
  3101: [
    {
      stars: 5,
      by: 'stoneface',
      on: '2026-08-12',
      title: 'How did he not die',
      text: 'He sits on the rod between the wheels, deep in thought, and the train starts. No trick. My kids, who own a screen each, watched it twice.',
      helpful: 69,
    },
  ],
  // Nosferatu
  3102: [
    {
      stars: 4,
      by: 'hemlock_and_hyssop',
      on: '2026-10-30',
      title: 'The staircase!',
      text: 'A hundred years old and I still don’t like going up to bed afterwards.',
      helpful: 28,
      spoilers: false,
    },
  ],
  // Safety Last!
  3103: [
    {
      stars: 5,
      by: 'twelfth_floor',
      on: '2026-08-20',
      title: 'My hands were wet',
      text: 'It is a comedy. I watched it through my fingers.',
      helpful: 33,
    },
  ],
  // The Reading Room puzzle
  4101: [
    {
      stars: 5,
      by: 'MrsPalfreyReads',
      on: '2026-12-28',
      title: 'They included a spare piece',
      text: 'And the dog ate exactly that one. How did they know?',
      helpful: 101,
    },
    {
      stars: 3,
      by: 'c_hardcastle',
      on: '2026-12-21',
      title: 'Brown',
      text: 'There is a great deal of brown.',
      helpful: 48,
    },
  ],
  // Harbor Lights
  4102: [
    {
      stars: 5,
      by: 'three_siblings',
      on: '2026-12-29',
      title: 'Nobody flipped the table',
      text: 'The first game in our family history that we won together. My brother didn’t know what to do with his face.',
      helpful: 65,
    },
    {
      stars: 4,
      by: 'skipper_dan',
      on: '2026-11-15',
      title: 'Realistic fog',
      text: 'The rules about the tide could be clearer. So could the tide.',
      helpful: 25,
    },
  ],
  // Wooden Night Train
  4103: [
    {
      stars: 5,
      by: 'tiny_critic',
      on: '2026-11-21',
      title: 'Goes to the moon and back before lunch',
      text: 'The paint has been tasted and approved.',
      helpful: 26,
    },
  ],
  // Hodge the Hedgehog
  4104: [
    {
      stars: 5,
      by: 'tiny_critic',
      on: '2026-12-25',
      title: 'Has been everywhere since',
      text: 'In the bath, in the soup and at the dentist’s. Washes well.',
      helpful: 43,
    },
  ],
  // Brass Reading Lamp
  4201: [
    {
      stars: 5,
      by: 'LampAtMidnight',
      on: '2026-11-22',
      title: 'Saved a marriage',
      text: 'Silent switch. That is the whole secret.',
      helpful: 98,
    },
    {
      stars: 2,
      by: 'CourierBag',
      on: '2026-09-26',
      title: 'Fell into the bath',
      text: 'My fault, but I am cross.',
      helpful: 11,
    },
  ],
  // Canvas Book Tote
  4202: [
    {
      stars: 4,
      by: 'papercut_pat',
      on: '2026-07-14',
      title: 'Eleven paperbacks, actually',
      text: 'If you leave out the umbrella.',
      helpful: 32,
    },
  ],
  // PAGELYN Glow
  6101: [
    {
      stars: 5,
      by: 'first_on_the_shelf',
      on: '2026-12-26',
      title: 'I said I never would',
      text: 'Forty boxes of books and a new apartment on the fourth floor without an elevator. I said never. I was wrong. It has buttons!',
      helpful: 86,
    },
    {
      stars: 4,
      by: 'Halloran',
      on: '2026-12-08',
      title: 'Letters as large as I like',
      text: 'Seven words to a page, and nobody on the bus can tell how old I am.',
      helpful: 92,
    },
    {
      stars: 5,
      by: 'postscript',
      on: '2026-10-19',
      title: 'Charged it once',
      text: 'In September.',
      helpful: 47,
    },
    {
      stars: 3,
      by: 'inkstained',
      on: '2026-08-09',
      title: 'Doesn’t smell of anything',
      text: 'Otherwise fine.',
      helpful: 75,
    },
  ],
  // PAGELYN Glow Plus
  6102: [
    {
      stars: 5,
      by: 'bathysphere',
      on: '2026-11-01',
      title: 'Tested to the bottom of the tub',
      text: 'Dropped it three times in the first week. It surfaced each time on the right page.',
      helpful: 59,
    },
  ],
  // Slow Kitchen
  7101: [
    {
      stars: 4,
      by: 'levelspoon',
      on: '2026-10-02',
      title: 'The marmalade took four days',
      text: 'They warned me.',
      helpful: 58,
    },
    { stars: 5, by: 'beanfield', on: '2026-12-06', title: 'Finally, an issue about beans', helpful: 64 },
  ],
  // Marginalia
  7102: [
    {
      stars: 4,
      by: 'footnote_fan',
      on: '2026-12-03',
      title: 'Still on 14 across',
      text: 'It has been three weeks. I have asked a priest.',
      helpful: 67,
    },
  ],
};
