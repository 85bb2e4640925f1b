/*
 * Answers GET requests for single files out of one folder, reading the file anew for each request
 * and choosing the media type by its extension.
 */
import { existsSync, readFileSync } from 'node:fs';
import { basename, extname, join } from 'node:path';
import type { FastifyInstance } from 'fastify';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/** Serves the files of one folder, without its subfolders, under a path that ends in "/". */
export function serveFolder(host: FastifyInstance, path: string, folder: string) {
  host.get<{ Params: { name: string } }>(`${path}:name`, ({ params }, reply) => {
    // basename keeps only the last segment, so a name like "css/site.css" is looked up as
    // "site.css".
    const file = join(folder, basename(params.name));
    if (!existsSync(file)) return reply.code(404).send();
    return reply.type(TYPES[extname(file)] ?? 'application/octet-stream').send(readFileSync(file));
  });
}
