const { appendFileSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * Has a release write the map of its code, as Android's does. Crash reports need it, and without one, the compiled code
 * carries along what the map would tell: a quarter more.
 */
const SETTING = 'export SOURCEMAP_FILE="$SRCROOT/main.jsbundle.map"';

module.exports = (config) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const file = join(mod.modRequest.platformProjectRoot, '.xcode.env');
      if (!readFileSync(file, 'utf8').includes(SETTING)) appendFileSync(file, `${SETTING}\n`);
      return mod;
    },
  ]);
