/*
 * Runs a child process for each customer and prints its report as soon as it comes. Names from the
 * command line are checked before the release is built. Then workers, one for each available
 * processor, take customers from a shared queue until it is empty.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import type { Report } from './evening/customer';
import { wishes } from './evening/wishes';
import { buildRelease, openToJourneys } from './release';

/** Prints what becomes of customers on the busiest evening of the year: those named, or two of each kind. */
async function main() {
  const seed = Number(process.env.SEED ?? 1);
  const named = process.argv.slice(2);
  const unknown = named.filter((name) => !wishes[name]);
  if (unknown.length > 0) {
    console.error(`Nobody comes for "${unknown.join('", "')}". There are: ${Object.keys(wishes).join(', ')}.`);
    process.exit(1);
  }
  const customers = named.length > 0 ? named : Object.keys(wishes).flatMap((name) => [name, name]);
  await buildRelease();
  await openToJourneys();
  console.log(`\n${customers.length} customers on a busy evening (SEED=${seed})\n`);
  const waiting = [...customers.entries()];
  async function liveOneByOne() {
    // `shift` looks and takes in one step, so no two workers get the same customer.
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [index, name] = next;
      // With SEED=1, the customer at index 3 gets the seed 103. Two of the same kind thus differ,
      // while the same names and SEED hand out the same seeds again.
      tell(name, await live(name, 100 * seed + index));
    }
  }
  // Each draws a turning wheel for most of the time, which takes half a core.
  await Promise.all(Array.from({ length: availableParallelism() }, liveOneByOne));
  process.exit();
}

async function live(name: string, seed: number): Promise<Report> {
  const customer = fork('scripts/evening/customer.ts', [name, String(seed)], { silent: true });
  // Ends a child that is still running when this process exits.
  process.on('exit', () => customer.kill());
  const words: Buffer[] = [];
  customer.stderr?.on('data', (part) => words.push(part));
  // An exit brings a code or null, not an object, so a child that ends without a report leads to
  // the error below, with what it wrote to stderr.
  const [report] = await Promise.race([once(customer, 'message'), once(customer, 'exit')]);
  if (typeof report === 'object' && report) return report;
  throw new Error(`A customer was lost: ${Buffer.concat(words)}`);
}

function tell(name: string, { seconds, presses, heard, problem, facts, lies }: Report) {
  const { who = '', wants = '' } = wishes[name] ?? {};
  // 125 seconds become 2:05.
  const time = `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
  console.log(`${problem ? '✗' : '✔'} ${time}  A ${who} ${wants}`);
  console.log(`         pressed: ${withCounts(presses).join(', ')}`);
  if (heard.length > 0) console.log(`         heard: ${withCounts(countEach(heard)).join(' | ')}`);
  if (problem) console.log(`         ${problem}`);
  console.log(`         ${facts}`);
  for (const lie of lies) console.log(`         FAULT: ${lie}`);
}

/**
 * Turns a, b, a into a: 2 and b: 1. What was heard comes as a list and needs this; the presses
 * arrive counted.
 */
const countEach = (texts: string[]) =>
  Object.fromEntries(texts.map((text) => [text, texts.filter((other) => other === text).length]));

const withCounts = (counts: Record<string, number>) =>
  Object.entries(counts).map(([text, count]) => (count > 1 ? `${text} ×${count}` : text));

main();
