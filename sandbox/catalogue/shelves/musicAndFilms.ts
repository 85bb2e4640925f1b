/*
 * Puts recordings and silent films into one array, although the two kinds fill in different parts
 * of a title record. A recording carries a discs array on the title, so its CD and vinyl editions
 * share one track listing, and its editions hold a catalog number. A film has no discs; its
 * editions hold the running time and details such as sound and region instead. Credits are keyed
 * by role, with an array of names under each, so a violinist, a conductor and a camera operator
 * fit the same shape. Nothing is computed beyond the prose templates, which are evaluated when the
 * module loads.
 */
import type { Title } from '../product';
import { prose } from '../prose';

/**
 * Take the disc order from the disc field and not from the array position: The Planets lists disc
 * 2 before disc 1. Track names aren't unique keys either, since “Autumn: Allegro” is both the
 * seventh and the ninth track of the Vivaldi; only the position tells them apart. A catalog number
 * doesn't reveal the format, as the bare GSR 0417 is a CD while the bare MER 2026-07 is a vinyl
 * set. For films, released dates the edition and originalRelease the film, 2026-02-17 against 1926
 * for The General. Region codes stay strings because Blu-ray uses letters and DVD digits, and so
 * they belong to the edition.
 */
export const musicAndFilms: Title[] = [
  {
    id: '2101',
    title: 'Vivaldi: The Four Seasons',
    credits: {
      Composer: ['Antonio Vivaldi'],
      Violin: ['Ilaria Fontane'],
      Orchestra: ['Camerata Lagunare'],
      Producer: ['Jonas Weil'],
      Engineer: ['Petra Holm'],
    },
    publisher: 'Gut String Records',
    subjects: ['Baroque', 'Classical Music'],
    overview: prose`
      You know it from every elevator. Now forget the elevator. Eleven players, gut strings, one microphone pair in a Venetian
      warehouse with the doors open: the dog barks, the hail comes down, and in “Winter” somebody really slips on the ice.
    `,
    discs: [
      {
        disc: 1,
        tracks: [
          'Spring: Allegro',
          'Spring: Largo',
          'Spring: Allegro pastorale',
          'Summer: Allegro non molto',
          'Summer: Adagio',
          'Summer: Presto',
          'Autumn: Allegro',
          'Autumn: Adagio molto',
          'Autumn: Allegro',
          'Winter: Allegro non molto',
          'Winter: Largo',
          'Winter: Allegro',
        ],
      },
    ],
    editions: [
      {
        ean: '2100000210107',
        format: 'CD',
        price: 15.99,
        released: '2025-03-21',
        salesRank: 840,
        details: { catalogNumber: 'GSR 0417' },
      },
      {
        ean: '2100000210114',
        format: 'Vinyl LP',
        price: 29.99,
        released: '2025-06-06',
        salesRank: 1210,
        details: { catalogNumber: 'GSR 0417 LP' },
      },
    ],
  },
  {
    id: '2102',
    title: 'Holst: The Planets',
    credits: {
      Composer: ['Gustav Holst'],
      Conductor: ['Amara Oyelaran'],
      Orchestra: ['Great Lakes Philharmonic'],
      Chorus: ['Voices of St. Brendan'],
      Producer: ['Jonas Weil'],
      Engineer: ['Caleb Strand'],
    },
    publisher: 'Meridian Classics',
    subjects: ['Orchestral', 'Classical Music'],
    collections: ['Staff Picks'],
    overview: prose`
      Mars marches in five, Jupiter sings the tune that you can hum, and at the end a choir in the next room fades behind a door that
      is slowly closed. Recorded in concert, with a disc of the composer’s own arrangement for two pianos.
    `,
    discs: [
      { disc: 2, tracks: ['Mars (two pianos)', 'Venus (two pianos)', 'Jupiter (two pianos)', 'Neptune (organ)'] },
      {
        disc: 1,
        tracks: [
          'Mars, the Bringer of War',
          'Venus, the Bringer of Peace',
          'Mercury, the Winged Messenger',
          'Jupiter, the Bringer of Jollity',
          'Saturn, the Bringer of Old Age',
          'Uranus, the Magician',
          'Neptune, the Mystic',
        ],
      },
    ],
    editions: [
      {
        ean: '2100000210206',
        format: 'Vinyl LP',
        price: 33.99,
        listPrice: 39.99,
        released: '2026-09-25',
        edition: 'Two discs',
        salesRank: 415,
        details: { catalogNumber: 'MER 2026-07' },
      },
      {
        ean: '2100000210213',
        format: 'CD',
        price: 17.99,
        released: '2026-09-25',
        salesRank: 702,
        details: { catalogNumber: 'MER 2026-07 CD' },
      },
    ],
  },
  {
    id: '2103',
    title: 'Bach: Goldberg Variations',
    credits: {
      Composer: ['Johann Sebastian Bach'],
      Piano: ['Elif Sarıkaya'],
      Producer: ['Petra Holm'],
      'Sleeve Notes': ['Tobias Renner'],
    },
    publisher: 'Gut String Records',
    subjects: ['Baroque', 'Piano', 'Classical Music'],
    overview: prose`
      Thirty variations for a count who couldn’t sleep, if the story is true. Elif Sarıkaya plays them at home, on her
      grandmother’s piano, between ten in the evening and one in the morning. If you listen closely, you can hear the ferry.
    `,
    discs: [{ disc: 1, tracks: ['Aria', 'Variations 1–10', 'Variations 11–20', 'Variations 21–30', 'Aria da capo'] }],
    editions: [
      {
        ean: '2100000210305',
        format: 'CD',
        price: 16.99,
        released: '2024-11-08',
        salesRank: 1602,
        details: { catalogNumber: 'GSR 0399' },
      },
    ],
  },
  {
    id: '2104',
    title: 'Lanterns on the Canal',
    credits: {
      Trumpet: ['Delphine Marlow'],
      Piano: ['Theo Vance'],
      Bass: ['Ruth Adeyemi'],
      Drums: ['Sonny Castellan'],
      Producer: ['Delphine Marlow'],
      Engineer: ['Caleb Strand'],
    },
    publisher: 'Side Street',
    subjects: ['Jazz', 'Music for Reading'],
    collections: ['Long Winter Evenings'],
    overview: prose`
      Four people, one afternoon, no second takes. The Marlow Street Four play eight ballads at the speed at which snow falls. Our
      stores have it on after eight, when only the real readers are left.
    `,
    discs: [
      {
        disc: 1,
        tracks: [
          'Last Tram',
          'Lanterns on the Canal',
          'Ruth’s Umbrella',
          'Closing Time at the Bookshop',
          'Two Sugars',
          'Slow Elevator',
          'What the Night Clerk Knew',
          'Home by the Long Way',
        ],
      },
    ],
    editions: [
      {
        ean: '2100000210404',
        format: 'Vinyl LP',
        price: 26.99,
        released: '2026-10-16',
        salesRank: 233,
        details: { catalogNumber: 'SS-31' },
      },
      {
        ean: '2100000210411',
        format: 'CD',
        price: 13.99,
        released: '2026-10-16',
        salesRank: 690,
        details: { catalogNumber: 'SS-31 CD' },
      },
    ],
  },
  {
    id: '3101',
    title: 'The General',
    credits: {
      Director: ['Buster Keaton', 'Clyde Bruckman'],
      Cast: ['Buster Keaton', 'Marion Mack', 'Glen Cavender'],
      Camera: ['Devereaux Jennings', 'Bert Haines'],
    },
    publisher: 'Lamplight Cinema',
    subjects: ['Silent Film', 'Comedy'],
    collections: ['Staff Picks'],
    overview: prose`
      Johnnie Gray has two loves: a girl and a locomotive. In one morning somebody steals both. He runs after them, first on foot, then
      on a handcar, a bicycle and another train, and he never once smiles.

      The bridge is real, the train is real, and it really falls into the river. Restored from the camera negative, with a new score
      for banjo, tuba and steam whistle.
    `,
    editions: [
      {
        ean: '2100000310104',
        format: 'Blu-ray',
        price: 23.99,
        listPrice: 29.99,
        released: '2026-02-17',
        minutes: 79,
        salesRank: 512,
        details: {
          originalRelease: '1926',
          contentRating: 'Not Rated',
          regionCode: 'A',
          sound: 'Stereo, Silent with Music',
          presentation: 'Black & White, Full Screen',
        },
      },
      {
        ean: '2100000310111',
        format: 'DVD',
        price: 14.99,
        released: '2026-02-17',
        minutes: 79,
        salesRank: 1980,
        details: {
          originalRelease: '1926',
          contentRating: 'Not Rated',
          regionCode: '1',
          sound: 'Stereo, Silent with Music',
          presentation: 'Black & White, Full Screen',
        },
      },
    ],
  },
  {
    id: '3102',
    title: 'Nosferatu',
    credits: {
      Director: ['F. W. Murnau'],
      Cast: ['Max Schreck', 'Greta Schröder', 'Gustav von Wangenheim'],
      Camera: ['Fritz Arno Wagner'],
    },
    publisher: 'Lamplight Cinema',
    subjects: ['Silent Film', 'Horror'],
    overview: prose`
      A court ordered that every copy of this film be burned. Some people forgot to. A young man rides to a castle, a ship comes home
      with nobody at the wheel, and a shadow walks up a staircase, without its owner, toward a bedroom door.
    `,
    editions: [
      {
        ean: '2100000310203',
        format: 'Blu-ray',
        price: 27.99,
        released: '2022-10-11',
        minutes: 94,
        salesRank: 1344,
        details: {
          originalRelease: '1922',
          contentRating: 'Not Rated',
          regionCode: 'A',
          sound: 'Stereo, Silent with Music',
          presentation: 'Tinted, Full Screen',
        },
      },
    ],
  },
  {
    id: '3103',
    title: 'Safety Last!',
    credits: {
      Director: ['Fred C. Newmeyer', 'Sam Taylor'],
      Cast: ['Harold Lloyd', 'Mildred Davis', 'Bill Strother'],
      Camera: ['Walter Lundin'],
    },
    publisher: 'Lamplight Cinema',
    subjects: ['Silent Film', 'Comedy'],
    overview: prose`
      He has written home that he runs the department store. In truth he sells cloth by the yard and is behind with the rent. When his
      girl comes to visit, he needs a thousand dollars, and somebody has to climb the building.

      Twelve floors, pigeons, a net, a mouse and a clock.
    `,
    editions: [
      {
        ean: '2100000310302',
        format: 'DVD',
        price: 16.99,
        released: '2023-04-04',
        minutes: 73,
        salesRank: 3020,
        details: {
          originalRelease: '1923',
          contentRating: 'Not Rated',
          regionCode: '1',
          sound: 'Mono, Silent with Music',
          presentation: 'Black & White, Full Screen',
        },
      },
    ],
  },
];
