import { spawn } from 'node:child_process';
import { once } from 'node:events';

/**
 * Runs one of the project's programs; several may run side by side. When one fails, it shows what that had to say, and
 * everything ends.
 */
export async function step(title: string, program: string, args: string[], settings: Record<string, string> = {}) {
  console.log(`▸ ${title}`);
  const start = Date.now();
  const child = spawn(`node_modules/.bin/${program}`, args, {
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...(process.stdout.isTTY && { FORCE_COLOR: '1' }), ...process.env, ...settings },
  });
  const stop = () => child.kill();
  process.on('exit', stop);
  const words: Buffer[] = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (part) => words.push(part));

  const [code] = await once(child, 'close');
  process.off('exit', stop);
  if (code !== 0) {
    console.error(`\n${Buffer.concat(words)}\n✗ ${title}`);
    process.exit(code ?? 1);
  }
  console.log(`✔ ${title} (${Math.round((Date.now() - start) / 1000)} s)`);
}
