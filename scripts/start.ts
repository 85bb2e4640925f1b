import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { ports } from '../sandbox/ports';
import { refuseTakenPorts } from './takenPorts';

const APP_PORT = Number(process.env.APP_PORT ?? 8081);

/** Starts a program that lives as long as this one; when it ends by itself, everything ends. */
function start(command: string, args: string[]) {
  const child = spawn(command, args, {
    // The bundler offers its keys and a code for its own phone app to a terminal only. They would be of no use here.
    stdio: ['ignore', 'pipe', 'inherit'],
    env: {
      ...(process.stdout.isTTY && { FORCE_COLOR: '1' }),
      ...process.env,
      // The settings of a production build would lead to the real shop.
      EXPO_NO_DOTENV: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
    },
  });
  child.stdout.pipe(process.stdout);
  child.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => child.kill());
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
  On a phone:   build it once with "npx expo run:ios --no-bundler" or the same for "android"; it then loads from
                ${phoneAddress ?? 'this machine'}:${APP_PORT}, with phone and computer in the same network.
  The sandbox:  http://localhost:${ports.services}   (customers and their passwords: sandbox/README.md)
`);
}

async function main() {
  await refuseTakenPorts('APP_PORT', [APP_PORT]);
  await refuseTakenPorts('EXPO_PUBLIC_SANDBOX_PORT', Object.values(ports));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
  start('node_modules/.bin/tsx', ['watch', '--clear-screen=false', 'sandbox/main.ts']);
  start('node_modules/.bin/expo', ['start', '--port', String(APP_PORT)]);
  await announce();
}

main();
