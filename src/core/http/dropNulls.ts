/**
 * Takes the nulls out of a service's record, those in its lists included: a default such as `= ''` catches only what is
 * absent. It changes the record itself, because copying a large one takes a phone ten times as long.
 */
export function dropNulls<Value>(value: Value): Value;
export function dropNulls(value: unknown) {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map((entry) => dropNulls(entry));
  if (!isRecord(value)) return value;
  for (const [name, entry] of Object.entries(value)) {
    if (entry === null) delete value[name];
    else if (typeof entry === 'object') value[name] = dropNulls(entry);
  }
  return value;
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Reads a reply that came as a text. Raises when it is no JSON. */
export const parseReply = <Reply>(text: string): Reply => dropNulls(JSON.parse(text));
