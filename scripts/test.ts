import { readdirSync, statSync } from 'node:fs';
import { availableParallelism, freemem } from 'node:os';
import { relative } from 'node:path';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';
import { buildRelease, openToJourneys } from './release';
import { step } from './step';

const JOURNEYS = 'e2e';
const ENDING = '.test.ts';
/** These journeys have a folder of their own, and no browser. */
const PHONES = 'phones';

/** What a file of journeys takes while it runs: a browser, and a program that is its sandbox, too. */
const NEEDS = { cores: 1.3, memory: 1e9 };

async function main() {
  const wanted = process.argv.slice(2);
  const journeys = chooseJourneys(wanted);
  const inBrowser = journeys.filter((name) => name !== PHONES);

  if (wanted.length === 0) await checkPieces();
  else if (inBrowser.length > 0) await buildRelease();
  if (journeys.includes(PHONES)) {
    await step('Journeys on an iPhone and an Android phone', 'jest', ['-c', `${PHONES}/jest.config.js`, '-w', '50%']);
  }
  if (inBrowser.length > 0) await walk(inBrowser);
}

async function checkPieces() {
  await Promise.all([
    step('Format and lint', 'biome', ['check', '.']),
    step('Types', 'tsc', ['--noEmit']),
    buildRelease(),
  ]);
  // Alone, because it fills all cores by itself, and its tests have little patience.
  await step('Unit and component tests', 'jest', []);
}

/** Those named, as in `npm test product cart phones`, or else all. */
function chooseJourneys(wanted: string[]) {
  const files = readdirSync(JOURNEYS).filter((file) => file.endsWith(ENDING));
  const all = [PHONES, ...files.map((file) => file.slice(0, -ENDING.length))];
  const unknown = wanted.filter((name) => !all.includes(name));
  if (unknown.length > 0) {
    console.error(`There is no journey "${unknown.join('", "')}". There are: ${all.join(', ')}.`);
    process.exit(1);
  }
  return wanted.length > 0 ? wanted : all;
}

/**
 * Walks through the release build in real browsers, as many at once as the machine bears. What fails there is walked
 * once more by itself: a machine that is short of breath is no fault of the app. It is named all the same.
 */
async function walk(journeys: string[]) {
  await openToJourneys();
  const files = journeys.map((name) => `${JOURNEYS}/${name}${ENDING}`);
  // The longest first, or it would be under way alone at the end.
  files.sort((a, b) => statSync(b).size - statSync(a).size);
  const bearable = Math.min(availableParallelism() / NEEDS.cores, freemem() / NEEDS.memory);
  const atOnce = Math.max(1, Math.floor(bearable));
  console.log(`▸ Journeys in the browser, up to ${atOnce} files at once`);
  const failed = await runFiles(files, atOnce);
  if (failed.length === 0) return;
  console.log(`▸ Once more, one by one: ${failed.join(', ')}`);
  if ((await runFiles(failed, 1)).length > 0) process.exitCode = 1;
  else console.log(`▸ Held only the second time: ${failed.join(', ')}`);
}

/** Gives the files in which a journey has failed. */
async function runFiles(files: string[], concurrency: number) {
  const failed = new Set<string>();
  const events = run({ files, concurrency }).on('test:fail', ({ file }) => failed.add(relative('', file ?? '')));
  for await (const line of events.compose(new spec())) process.stdout.write(line);
  return [...failed];
}

main();
