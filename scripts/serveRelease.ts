import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { step } from './step';
import { refuseTakenPorts } from './takenPorts';

const FOLDER = 'build/journeys';
/** The first of the ports that tests use: beside the sandbox that `npm start` may be running. */
const TEST_PORT = Number(process.env.TEST_PORT ?? 4200);
const APP_PORT = TEST_PORT + 10;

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

/** Builds the app for the browser as it would be released, and serves it with a sandbox of its own. Gives its address. */
export async function serveRelease() {
  Object.assign(process.env, {
    EXPO_PUBLIC_SANDBOX_PORT: String(TEST_PORT),
    // The settings of a production build would lead to the real shop.
    EXPO_PUBLIC_ENVIRONMENT: 'sandbox',
    EXPO_NO_DOTENV: '1',
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  });
  const { ports } = await import('../sandbox/ports');
  await refuseTakenPorts('TEST_PORT', [...Object.values(ports), APP_PORT]);
  step('Release build for the browser', 'npx', ['expo', 'export', '--platform', 'web', '--output-dir', FOLDER]);
  const { startSandbox } = await import('../sandbox/server');
  await startSandbox();
  await serveFolder();
  return `http://localhost:${APP_PORT}`;
}

/** Any address that is no file shows the app, as a link into it does. */
function serveFolder() {
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const asked = join(FOLDER, normalize(decodeURIComponent(pathname)));
    const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(FOLDER, 'index.html');
    response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream');
    createReadStream(file).pipe(response);
  });
  return new Promise<void>((resolve) => server.listen(APP_PORT, resolve));
}
