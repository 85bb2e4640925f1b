/*
 * Checks the configuration as it stands after loading, and the settings that a build needs. The
 * first tests read the loaded `config` or build one from a changed sandbox record. The later ones
 * compare the names in the source with the example settings, and run the check of a build in a
 * process of its own.
 */
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { config, makeConfig } from './config';
import { developerFlags, getDeveloperFlagSetting } from './developerFlags';
import { sandbox } from './environments/sandbox';
import { getDeploymentCategory } from './versionInfo';

test('every diagnostic is off once the configuration has loaded', () => {
  // The table has this flag switched on, so the line shows that loading `config` has switched it
  // off.
  expect(config.developerFlags.interceptAxiosRequests).toMatchObject({ enabled: false, verbose: false });
  expect(Object.values(developerFlags).some((flag) => flag.enabled)).toBe(false);
  // Switching off must not add `verbose` to a flag that has no fuller form.
  expect(developerFlags.logColors).not.toHaveProperty('verbose');
  expect(getDeveloperFlagSetting('debugMenu', 'dumpKeychain')).toBe(true);
  expect(getDeveloperFlagSetting('uiDebugTab', 'dumpKeychain')).toBeNull();
});

test('a record without revision and stage still gives a complete configuration', () => {
  const built = makeConfig({
    ...sandbox.record,
    REQUEST_TIMEOUT_MS: '8000',
    SUPPORT_EMAILS: 'a@b.example,c@d.example',
  });
  expect(built).toMatchObject({ commitSHA: '?', releaseStage: null, api: { requestTimeoutMs: 8000 } });
  expect(built.support.emails).toEqual(['a@b.example', 'c@d.example']);
});

test.each([
  [{ releaseStage: null, configName: 'Production' }, 'Production'],
  [{ releaseStage: null, configName: 'Development' }, 'QA'],
  [{ releaseStage: 'Beta', configName: 'Production' }, 'Beta'],
])('the deployment category of %j is %s', (facts, category) => {
  expect(getDeploymentCategory(facts)).toBe(category);
});

test('the example settings list exactly what a production build reads', () => {
  const namesIn = (path: string) => new Set(readFileSync(path, 'utf8').match(/EXPO_PUBLIC_\w+/g));
  const documented = namesIn('.env.example');
  // This one chooses between the environments and is read in config.ts, so the production settings
  // don't name it.
  documented.delete('EXPO_PUBLIC_ENVIRONMENT');
  expect(namesIn('src/core/config/environments/production.ts')).toEqual(documented);
});

describe('a build', () => {
  // Takes the names before "=" at the start of a line, so settings without the public prefix count
  // too, such as ANDROID_MAPS_KEY.
  const names = readFileSync('.env.example', 'utf8').match(/^\w+(?==)/gm) ?? [];
  const complete = { ...Object.fromEntries(names.map((name) => [name, 'set'])), EXPO_PUBLIC_ENVIRONMENT: 'production' };

  test.each([
    ['for development needs no settings', {}, false, /^$/],
    ['for production goes on with all of them', complete, true, /^$/],
    [
      'for production stops without a key for the map',
      { ...complete, ANDROID_MAPS_KEY: '' },
      false,
      /: ANDROID_MAPS_KEY$/,
    ],
    ['for the stores stops without any', {}, true, /^A release needs/],
    ['for the browser may be for the sandbox', { EXPO_PUBLIC_ENVIRONMENT: 'sandbox' }, true, /^$/],
  ])('%s', (_, env, isRelease, complaint) => {
    const check = `require('./config/requiredSettings').refuseMissingSettings({ isRelease: ${isRelease} })`;
    // `env` replaces the whole environment of the child, so settings of the machine that runs the
    // tests can't fill a gap.
    const { status, stderr } = spawnSync(process.execPath, ['--eval', check], { env: env as never, encoding: 'utf8' });
    expect(stderr.trim()).toMatch(complaint);
    // A complaint has to stop the build with status 1, and silence has to let it go on with 0.
    expect(status).toBe(stderr ? 1 : 0);
  });
});
