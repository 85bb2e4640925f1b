/*
 * Joins a placed order with what has become of its lines and writes the result as records. The
 * full record starts from placedOrderRecord, whose groups are taken apart so that fateOf can add a
 * status, days and a parcel to each line. Lines with a parcel then move into that parcel's entry.
 * The history record skips the groups and asks fateOf about the order's lines directly.
 */
import { pictureAddress } from '../catalogue/addresses';
import { products } from '../catalogue/products';
import { CANCELED, fateOf, isCancelable } from './fates';
import type { Line } from './order';
import { placedOrderRecord } from './placedOrderRecord';
import type { PlacedOrder } from './placedOrders';

const twoDigits = (value: number) => String(value).padStart(2, '0');
/**
 * Months count from zero, hence the + 1: the fifth of March gives ["03", "05"]. Both parts follow
 * the local time zone of the process.
 */
const monthDay = (date: Date) => [twoDigits(date.getMonth() + 1), twoDigits(date.getDate())];

/** "2024-03-05T00:00:00": the day alone counts. */
const isoDay = (date: Date) => `${[date.getFullYear(), ...monthDay(date)].join('-')}T00:00:00`;
/**
 * A missing day stays undefined instead of becoming text. The zone is fixed text behind the local
 * day, and no hours are converted.
 */
const zonedDay = (date?: Date) => date && `${isoDay(date)} EST`;
/** "03/05/2024" */
const slashedDay = (date?: Date) => date && [...monthDay(date), date.getFullYear()].join('/');

/** "Wednesday, January 6" */
const dayInWords = (date?: Date) =>
  date?.toLocaleDateString('en-US', { weekday: 'long', month: 'long', day: 'numeric' });

/** The same for the page that thanks for the order, which shows the days as they come. */
export const confirmationRecord = (placedOrder: PlacedOrder) => orderAccountRecord(placedOrder, dayInWords);

/** A placed order with what has become of it. Lines that travel stand in their parcels, the others in their group. */
export function orderAccountRecord(placedOrder: PlacedOrder, writeDay = zonedDay) {
  const record = placedOrderRecord(placedOrder);
  // Line records carry just the line's id, as lineNumber, while fateOf and isCancelable need the
  // line itself.
  const lineById = new Map(placedOrder.order.lines.map((line) => [line.id, line]));

  const groups = record.QFOrderShippingGroup.map(({ QFOrderLineItem, ...group }) => {
    // An empty array drops a record whose line is not found, and an array of one keeps it.
    const lines = QFOrderLineItem.flatMap((lineRecord) => {
      const line = lineById.get(lineRecord.lineNumber);
      if (!line) return [];
      const { status, promised, shipped, parcel } = fateOf(placedOrder, line);
      // Spread after lineRecord below, these values replace the fixed "In Process" and the fixed
      // eligibleForCancel of placedOrderRecord.
      const progress = {
        lineStatus: status,
        promisedDeliveryDate: writeDay(promised),
        shipDate: zonedDay(shipped),
        eligibleForCancel: isCancelable(placedOrder, line),
      };
      // The parcel stays beside the line, not in it, so that it can sort the lines without showing
      // up in the record.
      return [{ parcel, line: { ...lineRecord, ...progress } }];
    });
    // Lines without a parcel add nothing, and the set keeps each tracking number once, in the
    // order of the lines: A, none, A, B gives [A, B].
    const parcels = [...new Set(lines.flatMap(({ parcel }) => parcel ?? []))];
    return {
      ...group,
      shippingGroupId: `01-QFHSG-${group.shippingGroupId}`,
      trackingAvailable: parcels.length > 0,
      showTracking: parcels.length > 0,
      QFOrderLineItem: lines.filter(({ parcel }) => !parcel).map(({ line }) => line),
      QFOrderDO: parcels.map((trackingNumber) => {
        const held = lines.filter(({ parcel }) => parcel === trackingNumber).map(({ line }) => line);
        // Each number in parcels came from one of these lines, so held has at least one. The first
        // line's ship date stands for the whole parcel.
        return { trackingNumber, shipDate: held[0]?.shipDate, QFOrderLineItem: held };
      }),
    };
  });
  return {
    ...record,
    orderSubmitteddate: isoDay(placedOrder.placed),
    QFOrderPayments: record.QFOrderPayments.map((payment) => ({
      ...payment,
      audiobookCreditSubscription: Boolean(placedOrder.isPaidByCredit),
    })),
    QFOrderShippingGroup: groups,
  };
}

/** An order in the list of a customer's orders. */
export function orderHistoryRecord(placedOrder: PlacedOrder) {
  const { number, placed, order, totals } = placedOrder;
  const statuses = order.lines.map((line) => fateOf(placedOrder, line).status);
  const lineRecord = (line: Line) => {
    const { status, promised, shipped } = fateOf(placedOrder, line);
    return {
      smallImageURL: pictureAddress(line.ean),
      eanId: line.ean,
      lineItemStatus: status,
      lineItemId: line.id,
      lineItemDescription: products[line.ean]?.work.title,
      promiseDeliveryDate: slashedDay(promised),
      deliveryDate: slashedDay(shipped),
    };
  };
  // The first line that is not canceled gives the order its status. If the first of two lines is
  // canceled, the second one decides. An order counts as canceled when all its lines are, or when
  // it has none.
  return {
    orderNumber: number,
    orderDate: slashedDay(placed),
    orderTotal: totals.total,
    orderStatus: statuses.find((status) => status !== CANCELED) ?? CANCELED,
    pagelynOrder: false,
    orderLineItems: order.lines.map(lineRecord),
  };
}
