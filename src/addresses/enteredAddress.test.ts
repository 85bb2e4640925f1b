/*
 * Feeds checkOf() replies of the checking service and compares the outcome, one row for each kind
 * of answer.
 */
import { checkOf } from './enteredAddress';

const suggestions = [{ address1: '12 Garden Street' }];
const warning = { title: 'Unknown', description: 'Check it', note: 'May be late' };

// Suggestions survive a prompt only without a warning or an error code: the second and third rows
// pass them in and expect an empty list.
test.each([
  [
    'asks for more, and offers spellings',
    { verificationType: 'InteractionRequired', prompt: 'Which flat?', suggestions },
    { prompt: 'Which flat?', suggestions, isUndeliverable: true },
  ],
  [
    'asks for more, and warns',
    { verificationType: 'StreetPartial', prompt: 'Which number?', suggestions, ...warning },
    { prompt: 'Which number?', warning, suggestions: [] },
  ],
  [
    'asks for more after an error of its own',
    { verificationType: 'StreetPartial', prompt: 'Which number?', suggestions, errorCode: 'E1' },
    { prompt: 'Which number?', suggestions: [] },
  ],
  ['knows no such address', { verificationType: 'No matches', ...warning }, { warning, isUndeliverable: true }],
  ['knows several', { verificationType: 'Multiple', suggestions }, { suggestions, isUndeliverable: false }],
  ['gives no answer', undefined, { error: {}, suggestions: [], isUndeliverable: false }],
])('the checking service %s', (_, verification, expected) => {
  // toMatchObject ignores fields that a row leaves out, and error: {} accepts an error whose name
  // and message are undefined.
  expect(checkOf(verification)).toMatchObject(expected);
});
