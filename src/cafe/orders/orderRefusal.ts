import { Constant } from '#/core/validation/constant';
import type { CafeErrorField } from '../cafeErrorTexts';

/** What the profile backend has against an order. */
export type OrderRefusal = {
  errorCode?: string;
  message?: string | { errors?: { items?: string[]; venue?: string[] } };
};

/** What to tell the customer of it, and as which kind of error. */
export function explanationOf({ errorCode, message }: OrderRefusal): [CafeErrorField, string?] {
  if (typeof message === 'string') return ['body', message];
  if (errorCode !== 'RAVIDEDOD_ERROR' || !message) return ['body'];
  const { errors } = message;
  if (errors?.items)
    return errors.items.length > 0 ? ['outOfStockBody', getOutOfStockErrorString(errors.items)] : ['body'];
  if (errors?.venue?.length) return ['body', errors.venue.join('\n')];
  return Object.keys(message).length > 0 ? ['body'] : ['closedStoreBody', Constant.CafeClosedStoreDescriptionError];
}

/** Of "Latte is out of stock" only the name counts. */
function getOutOfStockErrorString(messages: string[]) {
  const names = [...new Set(messages)].map((text) => text.replace(` ${Constant.CafeOutOfStockMessage}`, ''));
  const verb = names.length > 1 ? Constant.CafeOutOfStockPlural : Constant.CafeOutOfStockSingular;
  return `${Constant.CafeOutOfStockSorry} ${names.join(', ')} ${verb} ${Constant.CafeOutOfStockNotAvailabe}`;
}
