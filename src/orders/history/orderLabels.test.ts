/*
 * Runs `labelsOf` over a table of order statuses and line days, and compares both of the labels
 * that come back.
 */
import { labelsOf } from './orderLabels';

const march5 = '03/05/2024';

test.each([
  ['PickedUP', {}, ['', 'PickedUP']],
  ['Canceled', { expectedDeliveryDate: march5 }, ['Canceled', '']],
  ['Ready for Pickup', {}, ['Pick up in Store', 'Ready for Pickup']],
  ['Pre-Order', { expectedDeliveryDate: march5 }, ['Expected to ship Tuesday, March 05', 'Pre-Order']],
  ['Shipped', { deliveryDate: march5 }, ['Shipped Tuesday, March 05', 'Shipped']],
  ['Shipped', { expectedDeliveryDate: march5 }, ['Estimated arrival Tuesday, March 05', 'Shipped']],
  ['InProgress', {}, ['', 'In Progress']],
  ['SENT', { expectedDeliveryDate: march5 }, ['SENT', '']],
])('an order that is %s says of a line with %j: %j', (status, days, expected) => {
  const { dateLabel, statusLabel } = labelsOf(status, { ean: '1', ...days });
  // The label holds a no-break space before the day's number. It is made a plain one here so that
  // the table can use ordinary spaces.
  expect([dateLabel.replace('\u00a0', ' '), statusLabel]).toEqual(expected);
});
