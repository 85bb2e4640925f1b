import { pictureTable } from './pictureTable';

export const people = pictureTable({
  /** Who has no photo. */
  member: require('#assets/images/icons/member.png'),
});
