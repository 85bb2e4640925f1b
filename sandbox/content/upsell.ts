const BRASS_READING_LAMP = '2100000420100';

/** What the editors recommend in the cart. */
export const upsell = () => ({
  'content-node': {
    ean: BRASS_READING_LAMP,
    header: 'A Light for the Last Chapter',
    copy: '<p>Warm enough for a long evening, small enough for the bedside table.</p>',
  },
});
