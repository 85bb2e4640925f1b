import { putInOutbox } from './outbox';

const KEPT_RECORDS = 500;

const allRecords: unknown[][] = [];

/** Forgets what was told so far. The services themselves know it as before. */
export function forgetRecords() {
  for (const records of allRecords) records.length = 0;
}

/** Keeps what an outside service was told, oldest first; of very many records the newest stay. */
export function makeRecorder<Entry>(service: string) {
  const records: Entry[] = [];
  allRecords.push(records);
  return {
    records: records as readonly Entry[],
    record(entry: Entry) {
      records.push(entry);
      if (records.length > KEPT_RECORDS) records.shift();
      putInOutbox(service, entry);
    },
  };
}
