import type { Title } from '../product';

export const novels: Title[] = [
  {
    id: '1101',
    title: 'Pride and Prejudice',
    credits: { Author: ['Jane Austen'] },
    publisher: 'Quillfield Classics',
    subjects: ['Romance', 'Classic Fiction'],
    overview: '<p>…</p>',
    editions: [
      {
        ean: '9780000110107',
        format: 'Paperback',
        price: 8.99,
        listPrice: 9.99,
        released: '2024-03-05',
        salesRank: 212,
      },
      { ean: '9780000110114', format: 'eBook', price: 3.99, released: '2024-03-05', salesRank: 1480 },
    ],
  },
];
