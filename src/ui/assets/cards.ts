import { pictureTable } from './pictureTable';

/** Faces of payment cards by type, and of member programme cards. */
export const cards = pictureTable({
  amex: require('#assets/images/icons/cards/amex.png'),
  default: require('#assets/images/icons/cards/default.png'),
  discover: require('#assets/images/icons/cards/discover.png'),
  mastercard: require('#assets/images/icons/cards/mastercard.png'),
  visa: require('#assets/images/icons/cards/visa.png'),
  membercard: require('#assets/images/icons/cards/member_card.png'),
  wrenletCard: require('#assets/images/icons/cards/wrenlet_card.png'),
  educatorCard: require('#assets/images/icons/cards/educator_card.png'),
  employeeCard: require('#assets/images/icons/cards/employee_card.png'),
});
