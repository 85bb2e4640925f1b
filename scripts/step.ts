import { spawnSync } from 'node:child_process';

/** Runs a program to its end. When it fails, everything ends. */
export function step(title: string, command: string, args: string[]) {
  console.log(`\n▸ ${title}`);
  const { status } = spawnSync(command, args, { stdio: 'inherit' });
  if (status !== 0) {
    console.error(`\n✗ ${title}`);
    process.exit(status ?? 1);
  }
}
