/*
 * Feeds answers of the address service to `outcomeOf` and compares the state changes it returns.
 * No store and no call are involved, since the function works from its arguments alone.
 */
import { outcomeOf } from './addressVerification';

const suggestions = [{ address1: '12 Garden Street' }];
/**
 * It has both a title and a description, which an incomplete address needs for its warning to be
 * shown.
 */
const warning = { title: 'Unknown', description: 'Check it', note: 'May be late' };

test.each([
  [
    'asks for more, and offers spellings',
    { verificationType: 'InteractionRequired', prompt: 'Which flat?', suggestions },
    { verifyAddressPromptMessages: { prompt: 'Which flat?' }, verifyAddressList: suggestions, undeliverableFlag: true },
  ],
  [
    'asks for more, and warns',
    { verificationType: 'StreetPartial', prompt: 'Which number?', ...warning },
    { verifyAddressPromptMessages: { prompt: 'Which number?' }, verifyWarningMessages: warning },
  ],
  [
    'asks for more after an error of its own',
    { verificationType: 'StreetPartial', prompt: 'Which number?', suggestions, errorCode: 'E1' },
    { verifyAddressPromptMessages: { prompt: 'Which number?' }, verifyAddressListFetching: false },
  ],
  [
    'knows no such address',
    { verificationType: 'No matches', ...warning },
    { verifyWarningMessages: warning, undeliverableFlag: true },
  ],
  ['knows several', { verificationType: 'Multiple', suggestions }, { verifyAddressList: suggestions }],
  ['fails', {}, { verifyAddressListFetching: false, verifyAddressError: {} }],
])('the address service %s', (_, verification, expected) => {
  // Every case counts as answered. Only the fields a case names are compared, so a field it leaves
  // out may have been set or not.
  expect(outcomeOf(verification, true)).toMatchObject(expected);
});
