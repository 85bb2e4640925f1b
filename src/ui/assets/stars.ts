import { pictureTable } from './pictureTable';

/** Five stars in a row, to be cut off where a rating ends. */
export const fiveStars = pictureTable({
  empty: require('#assets/images/icons/fiveEmptyStars.png'),
  full: require('#assets/images/icons/fiveFullStars.png'),
});
