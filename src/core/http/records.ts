import { Logger } from '#/core/log/logger';

/**
 * The records of a reply's list as the app has them. One that raises when it is read is left out and logged, and the
 * others stay; one for which `read` gives nothing isn't wanted. What should be a list and isn't one is empty.
 */
export function readList<Raw, Ours>(
  list: readonly Raw[] | null | undefined,
  read: (record: Raw, index: number) => Ours | null | undefined,
): Ours[] {
  if (!Array.isArray(list)) return [];
  return list.flatMap((record: Raw, index) => {
    try {
      const ours = read(record, index);
      return ours === null || ours === undefined ? [] : [ours];
    } catch (error) {
      Logger.getInstance().warn(`A record of a reply was left out: ${error}`);
      return [];
    }
  });
}

/** What a record is of no use without. */
export function needed<Value>(value: Value | null | undefined): Value {
  if (value === undefined || value === null) throw new Error('It lacks a field that it needs');
  return value;
}

/** The records of a list that have a certain field. Without a list there is none. */
export function having<Raw extends object>(list: readonly Raw[] | null | undefined, field: keyof Raw) {
  if (!list) return undefined;
  return readList(list, (record) => {
    needed(record[field]);
    return record;
  });
}

/** A number, also one that came as a text, such as "$1,299.00". */
export function asNumber(value: unknown): number | undefined {
  if (typeof value === 'string') {
    const digits = value.replace(/[$,\s]/g, '');
    return digits ? asNumber(Number(digits)) : undefined;
  }
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
}

export type Example<Record> = { [Field in keyof Record]?: NonNullable<Record[Field]> & (string | number | boolean) };

/**
 * A record whose fields are of the same types as those of an example: services send prices as texts, and titles such as
 * "1984" as numbers. What can't be read that way is absent, like what was never sent.
 */
export function shapedLike<Record extends object>(record: Record, example: Example<Record>): Record {
  const shaped = { ...record };
  for (const name of Object.keys(example) as (keyof Record)[]) {
    const value = readAs(example[name], record[name]);
    if (value === undefined) delete shaped[name];
    else shaped[name] = value as Record[typeof name];
  }
  return shaped;
}

function readAs(example: unknown, value: unknown) {
  if (value === undefined || typeof value === 'object') return undefined;
  if (typeof example === 'number') return asNumber(value);
  return typeof example === 'boolean' ? String(value) === 'true' : String(value);
}
