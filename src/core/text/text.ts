import { logInfo } from '#/core/log/console';
import { decodeCharacterReferences } from './characterReferences';

const LEFT_TO_RIGHT_MARK = '\u200e';

/** A title or name from the catalogue, fit to show: read from left to right, without the comma that some end with. */
export const convertForeignLanguageString = (text?: string | null) =>
  text ? LEFT_TO_RIGHT_MARK + decodeCharacterReferences(text.replace(/,$/, '')) : '';

/** A count with its noun. What is no number counts as none. */
export function pluralizeCount(count: number | string | undefined, singular: string, plural: string) {
  const number = Number(count) || 0;
  return `${number} ${number === 1 ? singular : plural}`;
}

const UNKNOWN_RANK = 7777;

/** A sales rank with its thousands separated, as customers in the US read it. */
export function rankParser(rank?: string | null) {
  logInfo(`What is rankString? "${rank}"`);
  const number = Number(rank ?? Number.NaN);
  const [whole = '', fraction] = String(Math.round((Number.isNaN(number) ? UNKNOWN_RANK : number) * 1000) / 1000).split(
    '.',
  );
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

/** @public */ export const isValueEmpty = (value: unknown) => value === undefined || value === null || value === '';

const ADDRESS_FIELDS = ['firstName', 'lastName', 'address1', 'city', 'postalCode', 'phoneNumber', 'state'] as const;
type Address = Partial<Record<(typeof ADDRESS_FIELDS)[number], string>>;

/** Whether two addresses are the same to the eye; the second address line and the country don't count. */
export const isObjectEqual = (one?: Address | null, other?: Address | null) =>
  Boolean(one && other) && ADDRESS_FIELDS.every((field) => one?.[field]?.trim() === other?.[field]?.trim());
export const isCheckObjectEqual = isObjectEqual;

/** Names that can be printed on a gift card. */
export const stringContainOnlyLettersSpacesCommasPeriodsDashesSingle = (text: string) =>
  /^[a-zA-Z ,.\-'\u2018\u2019]+$/.test(text);

const ATOM = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const LOCAL_PART = String.raw`(?:${ATOM}(?:\.${ATOM})*|".+")`;
const DOMAIN = String.raw`(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,})`;
const EMAIL = new RegExp(`^${LOCAL_PART}@${DOMAIN}$`);

export const isValidEmail = (text: string) => EMAIL.test(text);
