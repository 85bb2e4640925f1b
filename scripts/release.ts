import { once } from 'node:events';
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { findChromium } from './chromium';
import { step } from './step';
import { refuseTakenPorts } from './takenPorts';

const FOLDER = 'build/journeys';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.jpg': 'image/jpeg',
  '.ttf': 'font/ttf',
};

/** Builds the app for the browser as it would be released. */
export const buildRelease = () =>
  step('Release build for the browser', 'expo', ['export', '--platform', 'web', '--output-dir', FOLDER], {
    // The settings of a production build would lead to the real shop.
    EXPO_PUBLIC_ENVIRONMENT: 'sandbox',
    EXPO_NO_DOTENV: '1',
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  });

/** Serves that build at the port TEST_PORT, or else at any free one, and gives its address. */
async function serveRelease() {
  const wantedPort = Number(process.env.TEST_PORT ?? 0);
  await refuseTakenPorts('TEST_PORT', [wantedPort]);
  const server = createServer(answer).listen(wantedPort);
  await once(server, 'listening');
  // It serves only as long as somebody else has work to do.
  server.unref();
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

/** Serves it to the journeys of this program and of those that it starts, and finds them a browser. */
export async function openToJourneys() {
  Object.assign(process.env, { CHROMIUM: findChromium(), APP_URL: await serveRelease() });
}

/** Any address that is no file shows the app, as a link into it does. */
function answer(request: IncomingMessage, response: ServerResponse) {
  const { pathname } = new URL(request.url ?? '/', 'http://localhost');
  const asked = join(FOLDER, normalize(decodeURIComponent(pathname)));
  const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(FOLDER, 'index.html');
  response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream');
  createReadStream(file).pipe(response);
}
