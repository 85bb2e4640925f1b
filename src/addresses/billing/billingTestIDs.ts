const idOf = (part: string) => `checkoutScreen_paymentDetails_selectBillingAddressCarousel_${part}`;

export const billingTestIDs = {
  plus: idOf('plusIcon'),
  add: idOf('addBillingAddressText'),
  addNew: idOf('addNewBillingText'),
  icon: idOf('selectedCard'),
  select: idOf('selectedCardText'),
  /** In place of the former on the only address there is. */
  label: idOf('billingAddress'),
  name: idOf('name'),
  street: idOf('address'),
  city: idOf('cityStateZip'),
  edit: idOf('editButton'),
};
