import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { findChromium } from './chromium';
import { serveRelease } from './serveRelease';
import { step } from './step';

/** With names such as `npm test product cart`, only those journeys run. */
const wantedJourneys = process.argv.slice(2);

async function main() {
  if (wantedJourneys.length === 0) {
    step('Format and lint', 'npx', ['biome', 'check', '.']);
    step('Types', 'npx', ['tsc', '--noEmit']);
    step('Unit and component tests', 'npx', ['jest']);
  }
  await runJourneys();
}

/** Walks through the release build of the app in a real browser, against a sandbox of its own process. */
async function runJourneys() {
  const chromium = findChromium();
  const address = await serveRelease();
  const journeys = readdirSync('e2e').filter(
    (name) =>
      name.endsWith('.test.ts') &&
      (wantedJourneys.length === 0 || wantedJourneys.includes(name.replace('.test.ts', ''))),
  );
  console.log('\n▸ Journeys in the browser');
  // In a process of its own, which leaves this one free to answer as sandbox.
  const run = spawn(
    process.execPath,
    ['--import', 'tsx', '--test', '--test-concurrency=1', ...journeys.map((name) => `e2e/${name}`)],
    { stdio: 'inherit', env: { ...process.env, CHROMIUM: chromium, APP_URL: address } },
  );
  run.on('exit', (code) => process.exit(code ?? 1));
}

main();
