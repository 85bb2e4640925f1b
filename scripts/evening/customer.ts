import { setTimeout as pause } from 'node:timers/promises';
import { control, openBrowser, purchases } from '../../e2e/app';
import { confirmation } from '../../e2e/checkoutSteps';
import { patientPerson } from './person';
import { factsOf, liesIn } from './verdict';
import { PLACE_ORDER, wishes } from './wishes';

/** How the evening went for one customer. */
export type Report = {
  seconds: number;
  presses: Record<string, number>;
  heard: string[];
  /** Why they went away without what they had come for. */
  problem?: string;
  facts: string;
  lies: string[];
};

const IN_MANHATTAN = { permissions: ['geolocation'], geolocation: { latitude: 40.7359, longitude: -73.9911 } };

/** No reply takes longer, and what is still under way may change something. */
const LONGEST_REPLY_MS = 25_000;

/** Lives through the evening as one customer, with a browser and a sandbox of their own, and tells the parent of it. */
async function main([name = '', seed]: string[]) {
  const browser = await openBrowser();
  await control('faults', { path: '/', evening: { seed: Number(seed) } });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true, ...IN_MANHATTAN });
  const person = await patientPerson(page);
  const start = Date.now();
  const problem = await wishes[name]?.fulfil(person).then(
    () => undefined,
    ({ message }: Error) => message.split('\n')[0],
  );
  const seconds = Math.round((Date.now() - start) / 1000);

  if (problem) await page.screenshot({ path: `build/evening/${name}-${seed}.png` });
  await pause(LONGEST_REPLY_MS);
  const isThanked = await page.getByText('Order Number:').isVisible();
  const number = isThanked ? (await confirmation(page)).number : undefined;
  const truth = await purchases();
  const { heard, presses, seen } = person;
  const lies = liesIn({ heard, number, agreedTo: seen[PLACE_ORDER] ?? '' }, truth);
  const report: Report = { seconds, presses, heard, problem, facts: factsOf(truth), lies };
  process.send?.(report, () => process.exit());
}

main(process.argv.slice(2));
