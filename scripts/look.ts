import { step } from './step';

/** Draws the pages as phones show them: all, or those that have one of the given words in their names. */
async function main() {
  const words = process.argv.slice(2);
  const options = ['-c', 'phones/jest.config.js', 'pages', 'sheets', '--testTimeout', '900000'];
  await step('Pictures in build/look', 'jest', options, { PICTURES: words.join(' ') });
}

main();
