/*
 * Finds the path of a browser to run, and installs one only when neither the setting nor a search
 * of this machine gives any.
 */
import { execFileSync, execSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const MAC_PATH = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

function onPath(name: string) {
  try {
    return execFileSync('which', [name], { stdio: ['ignore', 'pipe', 'ignore'] })
      .toString()
      .trim();
  } catch {
    // `which` fails for an unknown name; the empty text makes `find(Boolean)` go on to the next.
    return '';
  }
}

const installed = () => NAMES.map(onPath).find(Boolean) ?? (existsSync(MAC_PATH) ? MAC_PATH : undefined);

/** The browser for the journeys: the one named by CHROMIUM, one on this machine, or one that is installed now. */
export function findChromium(): string {
  // With `||`, an empty setting counts as none.
  const found = process.env.CHROMIUM || installed();
  if (found) return found;
  try {
    // Installing with apt-get takes root. Other users, and systems without `getuid`, get the build
    // that Playwright downloads.
    if (process.getuid?.() === 0) {
      execSync('apt-get update -qq && apt-get install -y -qq chromium', { stdio: 'inherit' });
      return installed() ?? '';
    }
    execSync('npx playwright-core install chromium', { stdio: 'inherit' });
    return require('playwright-core').chromium.executablePath();
  } catch {
    throw new Error('The journeys need a browser: install Chromium or Chrome, or name one in the setting CHROMIUM.');
  }
}
