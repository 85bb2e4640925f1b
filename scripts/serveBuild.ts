/*
 * Answers HTTP requests out of a folder on disk: the path of the address picks a file, the file's
 * ending picks the content type, and the content is streamed into the response. The promise is
 * fulfilled once the server listens, so a caller that awaits it can request pages at once.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ttf': 'font/ttf',
};

/** Serves a web build; any address that is no file shows the app, as a link into it does. */
export function serveBuild(folder: string, port: number) {
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const asked = join(folder, normalize(decodeURIComponent(pathname)));
    // Existing is not enough: `/` leads to the folder itself, which can't be streamed as a file,
    // so it gets index.html.
    const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(folder, 'index.html');
    response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream');
    createReadStream(file).pipe(response);
  });
  return new Promise<typeof server>((resolve) => {
    server.listen(port, () => resolve(server));
  });
}
