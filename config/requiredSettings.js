const { readFileSync } = require('node:fs');
const { join } = require('node:path');

/** The settings that `.env.example` lists without a `#` in front: a production build can't do without them. */
const required = readFileSync(join(__dirname, '../.env.example'), 'utf8').match(/^\w+(?==)/gm) ?? [];

/** Stops a production build that lacks one of them, and a release that doesn't say whom it is for. */
exports.refuseMissingSettings = ({ isRelease = false } = {}) => {
  const { EXPO_PUBLIC_ENVIRONMENT: environment } = process.env;
  if (environment === 'production') {
    const missing = required.filter((name) => !process.env[name]);
    if (missing.length > 0) stop(`A production build needs these settings (see .env.example): ${missing.join(', ')}`);
  } else if (isRelease && environment !== 'sandbox') {
    stop('A release needs the settings of .env.example. One for the sandbox needs EXPO_PUBLIC_ENVIRONMENT=sandbox.');
  }
};

function stop(reason) {
  console.error(reason);
  process.exit(1);
}
