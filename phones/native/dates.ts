import { complain } from './console';
import { phone } from './phone';

/** What every engine has to read: ISO 8601, and what a date itself writes. Browsers and Node read far more. */
const READABLE =
  /^([+-]\d{6}|\d{4})(-\d\d(-\d\d)?)?(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?$|^[A-Z][a-z]{2}(, \d\d [A-Z][a-z]{2}| [A-Z][a-z]{2} \d\d) \d{4} \d\d:\d\d:\d\d GMT([+-]\d{4}( \(.*\))?)?$/;

const NodeDate = Date;

function readDate(text: string) {
  if (READABLE.test(text)) return NodeDate.parse(text);
  if (!Number.isNaN(NodeDate.parse(text))) complain(`A phone can't read the date "${text}"`);
  return Number.NaN;
}

const now = () => NodeDate.now() + phone.aheadMs;

export class PhoneDate extends NodeDate {
  constructor(...values: [] | [number | string | Date]) {
    const [value] = values;
    if (values.length === 0) super(now());
    else if (values.length === 1 && typeof value === 'string') super(readDate(value));
    else super(...(values as [number]));
  }
  static override now = now;
  static override parse = readDate;
  static override [Symbol.hasInstance] = (value: unknown) => value instanceof NodeDate;
}
