/*
 * Supplies the periodicals as the same kind of title records that the other shelves use, with the
 * payment terms held in a subscription object on each edition. That lets one magazine be sold on
 * different terms: Marginalia has a monthly digital edition and a yearly printed one under a
 * single id. The records are plain data, built once when the module loads.
 */
import type { Title } from '../product';
import { prose } from '../prose';

/**
 * Dividing issuesPerYear by issuesPerPayment gives the payments in a year, and the result has to
 * agree with the subscription's name. The newspaper has 312 / 26 = 12, which is monthly, and Slow
 * Kitchen has 6 / 6 = 1, which is yearly. The frequency text describes how often issues appear,
 * not how often the customer pays: the printed Marginalia comes out monthly but is paid for once a
 * year. Change these fields together with the edition and deliveryNote texts, because nothing here
 * derives one from another.
 */
export const magazines: Title[] = [
  {
    id: '7101',
    title: 'Slow Kitchen',
    credits: {},
    publisher: 'Level Spoon',
    subjects: ['Food Magazines', 'Cooking'],
    overview: prose`
      Six issues a year about food that takes its time: sourdough, beans, marmalade, grudges. One long story, twelve recipes that have
      been cooked by somebody who can’t cook, and no advertisements for watches.
    `,
    editions: [
      {
        ean: '9770000710100',
        format: 'Print Magazine Subscription',
        price: 39,
        listPrice: 54,
        released: '2026-12-01',
        edition: '1 year, 6 issues',
        salesRank: 220,
        subscription: { name: 'Yearly', issuesPerYear: 6, issuesPerPayment: 6, frequency: 'Every two months' },
        deliveryNote: 'Your first issue arrives in 6 to 8 weeks. Renews each year until you cancel.',
        details: { shipRestrictionMsg: 'Ships within the United States only.' },
      },
    ],
  },
  {
    id: '7102',
    title: 'Marginalia',
    credits: {},
    publisher: 'Marginalia Foundation',
    subjects: ['Literary Magazines', 'Essays'],
    overview: prose`
      Reviews, letters and quarrels about books, by people who have finished them. The crossword is compiled by a retired translator and
      has never been solved without help.
    `,
    editions: [
      {
        ean: '9770000710209',
        format: 'PAGELYN Magazine',
        price: 2.99,
        released: '2027-01-01',
        salesRank: 95,
        subscription: { name: 'Monthly', issuesPerYear: 12, issuesPerPayment: 1, frequency: 'Monthly' },
        details: {
          currentIssue: 'January 2027',
          shipRestrictionMsg: 'Delivered to your PAGELYN library on the day it comes out.',
        },
      },
      {
        ean: '9770000710216',
        format: 'Print Magazine Subscription',
        price: 60,
        released: '2027-01-01',
        edition: '1 year, 12 issues',
        salesRank: 640,
        subscription: { name: 'Yearly', issuesPerYear: 12, issuesPerPayment: 12, frequency: 'Monthly' },
        deliveryNote: 'Your first issue arrives in 4 to 6 weeks. Renews each year until you cancel.',
      },
    ],
  },
  {
    id: '7103',
    title: 'The Harbor Courier',
    credits: {},
    publisher: 'Courier Company',
    subjects: ['Newspapers'],
    overview: prose`
      The morning paper of a small port with large opinions. Tides, council meetings, a serial novel on page seven, and the best
      obituaries on the coast.
    `,
    editions: [
      {
        ean: '9770000710308',
        format: 'Digital Newspaper',
        price: 11.99,
        released: '2027-01-01',
        salesRank: 1402,
        subscription: { name: 'Monthly', issuesPerYear: 312, issuesPerPayment: 26, frequency: 'Daily except Sundays' },
        details: {
          currentIssue: 'January 1, 2027',
          shipRestrictionMsg: 'Delivered to your PAGELYN library every morning at five.',
        },
      },
    ],
  },
];
