import { spawn, spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { findChromium } from './chromium';
import { serveBuild } from './serveBuild';

const WEB_BUILD = 'build/journeys';
const APP_PORT = 4210;

function step(title: string, command: string, args: string[], settings: Record<string, string> = {}) {
  console.log(`\n▸ ${title}`);
  const { status } = spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...settings } });
  if (status !== 0) {
    console.error(`\n✗ ${title}`);
    process.exit(status ?? 1);
  }
}

// The journeys have a sandbox of their own, beside the one that `npm start` may be running.
process.env.EXPO_PUBLIC_SANDBOX_PORT = '4200';

async function main() {
  step('Format and lint', 'npx', ['biome', 'check', '.']);
  step('Types', 'npx', ['tsc', '--noEmit']);
  step('Unit and component tests', 'npx', ['jest']);
  await runJourneys();
}

/** Walks through the release build of the app in a real browser, against a sandbox of its own process. */
async function runJourneys() {
  const chromium = findChromium();
  step('Web build for the journeys', 'npx', ['expo', 'export', '--platform', 'web', '--output-dir', WEB_BUILD], {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  });
  const { startSandbox } = await import('../sandbox/server');
  await startSandbox();
  await serveBuild(WEB_BUILD, APP_PORT);
  const journeys = readdirSync('e2e').filter((name) => name.endsWith('.test.ts'));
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
