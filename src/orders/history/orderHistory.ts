/*
 * Turns the gateway's list of orders into the records that the history screen shows, and finds one
 * of them by its number. Some fields are renamed on the way, while days and totals pass through as
 * they came. The search compares numbers, not text: "0012" finds order "12", and letters find
 * nothing, as NaN equals nothing.
 */
import { needed, readList } from '#/core/http/records';
/** An order in the gateway's list of them. Its days read "03/05/2024". */
export type HistoryEntry = {
  orderNumber: string;
  orderDate?: string;
  orderTotal?: number | string;
  orderStatus?: string;
  pagelynOrder?: boolean;
  orderLineItems?: {
    smallImageURL?: string;
    eanId: string;
    lineItemStatus?: string;
    lineItemId?: string;
    lineItemDescription?: string;
    promiseDeliveryDate?: string;
    deliveryDate?: string;
  }[];
};

export type OrderHistoryLineItem = {
  imageURL?: string;
  ean: string;
  itemStatus?: string;
  itemId?: string;
  itemDescription?: string;
  /**
   * The labels use this day for an estimated arrival, but `deliveryDate` for the day behind
   * "Shipped".
   */
  expectedDeliveryDate?: string;
  deliveryDate?: string;
};

/** An order in the list of the customer's orders. */
export type OrderHistoryRecord = {
  orderNumber: string;
  orderDate?: string;
  orderTotal?: number | string;
  orderStatus?: string;
  /** Made on an e-reader. */
  pagelynOrder?: boolean;
  /**
   * Required here, though the gateway may leave it out, because the card maps over it without a
   * check.
   */
  orderLineItems: OrderHistoryLineItem[];
};

/**
 * Only the order number goes through `needed`; the other fields may stay undefined. `String` also
 * covers a number that arrives as a JSON numeral despite its declared type.
 */
export const normalizeOrderHistoryData = (entries: HistoryEntry[]): OrderHistoryRecord[] =>
  readList(entries, ({ orderNumber, orderDate, orderTotal, orderStatus, pagelynOrder, orderLineItems }) => ({
    orderNumber: String(needed(orderNumber)),
    orderDate,
    orderTotal,
    orderStatus,
    pagelynOrder,
    orderLineItems: readList(orderLineItems, (line) => ({
      imageURL: line.smallImageURL,
      ean: line.eanId,
      itemStatus: line.lineItemStatus,
      itemId: line.lineItemId,
      itemDescription: line.lineItemDescription,
      expectedDeliveryDate: line.promiseDeliveryDate,
      deliveryDate: line.deliveryDate,
    })),
  }));

/** The order of a number, however that is written. */
export const findByNumber = (orders: OrderHistoryRecord[], orderNumber: string) =>
  orders.find((order) => Number(order.orderNumber) === Number(orderNumber));
