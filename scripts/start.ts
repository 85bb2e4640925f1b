import { type ChildProcess, spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { ports } from '../sandbox/ports';

const APP_PORT = Number(process.env.APP_PORT ?? 8081);

/** Starts a program that lives as long as this one; when it ends by itself, everything ends. */
function start(command: string, args: string[]): ChildProcess {
  const child = spawn(command, args, {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
  });
  child.on('exit', (code) => process.exit(code ?? 1));
  return child;
}

const children = [
  start('node_modules/.bin/tsx', ['watch', '--clear-screen=false', 'sandbox/main.ts']),
  start('node_modules/.bin/expo', ['start', '--port', String(APP_PORT)]),
];
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    for (const child of children) child.kill();
    process.exit(0);
  });
}

async function isAnswering(address: string) {
  return fetch(address).then(
    ({ ok }) => ok,
    () => false,
  );
}

async function announce() {
  const app = `http://localhost:${APP_PORT}`;
  while (!(await isAnswering(`${app}/status`))) await new Promise((resolve) => setTimeout(resolve, 300));
  const [phoneAddress] = Object.values(networkInterfaces())
    .flat()
    .flatMap((net) => (net?.family === 'IPv4' && !net.internal ? [net.address] : []));
  console.log(`
  The app:      ${app}              (as an iPhone: ${app}/?os=ios)
  A book in it: ${app}/w/hound?ean=9780000120403
  On a phone:   build it once with "npx expo run:ios" or "npx expo run:android"; it then loads from
                ${phoneAddress ?? 'this machine'}:${APP_PORT}, with phone and computer in the same network.
  The sandbox:  http://localhost:${ports.services}   (customers and their passwords: sandbox/README.md)
`);
}

announce();
