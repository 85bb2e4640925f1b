import { spawn, spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { findChromium } from './chromium';
import { serveBuild } from './serveBuild';
import { refuseTakenPorts } from './takenPorts';

const WEB_BUILD = 'build/journeys';
/** The first of the ports that the journeys use: beside the sandbox that `npm start` may be running. */
const TEST_PORT = Number(process.env.TEST_PORT ?? 4200);
const APP_PORT = TEST_PORT + 10;
process.env.EXPO_PUBLIC_SANDBOX_PORT = String(TEST_PORT);
// The settings of a production build would lead to the real shop.
process.env.EXPO_NO_DOTENV = '1';
/** With names such as `npm test product cart`, only those journeys run. */
const wantedJourneys = process.argv.slice(2);

function step(title: string, command: string, args: string[], settings: Record<string, string> = {}) {
  console.log(`\n▸ ${title}`);
  const { status } = spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...settings } });
  if (status !== 0) {
    console.error(`\n✗ ${title}`);
    process.exit(status ?? 1);
  }
}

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
  const { ports } = await import('../sandbox/ports');
  await refuseTakenPorts('TEST_PORT', [...Object.values(ports), APP_PORT]);
  const chromium = findChromium();
  step('Web build for the journeys', 'npx', ['expo', 'export', '--platform', 'web', '--output-dir', WEB_BUILD], {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  });
  const { startSandbox } = await import('../sandbox/server');
  await startSandbox();
  await serveBuild(WEB_BUILD, APP_PORT);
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
    { stdio: 'inherit', env: { ...process.env, CHROMIUM: chromium, APP_URL: `http://localhost:${APP_PORT}` } },
  );
  run.on('exit', (code) => process.exit(code ?? 1));
}

main();
