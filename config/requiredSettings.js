const { readFileSync } = require('node:fs');
const { join } = require('node:path');

/** The settings that `.env.example` lists without a `#` in front: a production build can't do without them. */
const required = readFileSync(join(__dirname, '../.env.example'), 'utf8').match(/^EXPO_PUBLIC_\w+(?==)/gm) ?? [];

/** Stops a build that has some of them but not all. One that has none is for the sandbox. */
exports.refuseMissingSettings = () => {
  const missing = required.filter((name) => !process.env[name]);
  if (missing.length === 0 || missing.length === required.length) return;
  console.error(`A production build needs these settings (see .env.example): ${missing.join(', ')}`);
  process.exit(1);
};
