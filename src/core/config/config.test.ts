import { readFileSync } from 'node:fs';
import { config, makeConfig } from './config';
import { developerFlags, getDeveloperFlagSetting } from './developerFlags';
import { sandbox } from './environments/sandbox';
import { getDeploymentCategory } from './versionInfo';

test('every diagnostic is off once the configuration has loaded', () => {
  expect(config.developerFlags.interceptAxiosRequests).toMatchObject({ enabled: false, verbose: false });
  expect(Object.values(developerFlags).some((flag) => flag.enabled)).toBe(false);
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
  documented.delete('EXPO_PUBLIC_ENVIRONMENT');
  expect(namesIn('src/core/config/environments/production.ts')).toEqual(documented);
});
