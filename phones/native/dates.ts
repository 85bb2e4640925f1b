import { dateBy } from './clock';
import { complain } from './console';

/** What every engine has to read: ISO 8601, and what a date itself writes. Browsers and Node read far more. */
const READABLE =
  /^([+-]\d{6}|\d{4})(-\d\d(-\d\d)?)?(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?$|^[A-Z][a-z]{2}(, \d\d [A-Z][a-z]{2}| [A-Z][a-z]{2} \d\d) \d{4} \d\d:\d\d:\d\d GMT([+-]\d{4}( \(.*\))?)?$/;

const NodeDate = Date;

function readDate(text: string) {
  if (READABLE.test(text)) return NodeDate.parse(text);
  if (!Number.isNaN(NodeDate.parse(text))) complain(`A phone can't read the date "${text}"`);
  return Number.NaN;
}

export class PhoneDate extends dateBy(outside.clock) {
  constructor(...values: [] | [number | string | Date]) {
    const [value] = values;
    super(...((values.length === 1 && typeof value === 'string' ? [readDate(value)] : values) as [number]));
  }
  static override parse = readDate;
}
