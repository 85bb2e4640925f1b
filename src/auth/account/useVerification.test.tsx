/*
 * Tries the rules by which useVerification lets somebody through, stops them or asks for a code.
 * The score, the flag, the recency of a code and the remote settings are mocked, while the
 * customer's state is real. The helper verify renders the hook and waits until there is either an
 * answer or a sheet, which the tables then compare with the expected outcome. The last tests cover
 * a sheet that is closed and a screen that goes away.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { nodeConfig } from '#/core/config/remoteConfig';
import { useCustomer } from '#/customer/customer';
import { checkTfaFlag, shouldAskForTfa } from '#/customer/session/twoStepCheck';
import { showAlert } from '#/platform/alerts';
import { scoreVisitor } from '#/platform/botCheck';
import { useVerification } from './useVerification';

jest.mock('#/customer/session/twoStepCheck', () => ({ checkTfaFlag: jest.fn(), shouldAskForTfa: jest.fn() }));
jest.mock('#/core/config/remoteConfig', () => ({ nodeConfig: jest.fn() }));
jest.mock('#/platform/botCheck', () => ({ scoreVisitor: jest.fn() }));
jest.mock('#/platform/alerts', () => ({ showAlert: jest.fn() }));

const GOOD = 0.9;
/**
 * Exactly the configured recaptchaScore of 0.3. The hook compares with <=, so a score on the limit
 * counts as low.
 */
const LOW = 0.3;

/** Lets somebody through, or says what they meet instead. */
async function verify(strictness?: Parameters<ReturnType<typeof useVerification>['verify']>[0]) {
  const { result } = renderHook(useVerification);
  let outcome: boolean | undefined;
  // The promise isn't awaited here: when a code is needed it stays open until the sheet ends, and
  // waiting for it would hang the test.
  act(() => {
    result.current.verify(strictness).then((isVerified) => {
      outcome = isVerified;
    });
  });
  await waitFor(() => expect(outcome !== undefined || result.current.sheet !== null).toBe(true));
  // No outcome yet means that the sheet is showing, reported as 'code'. An outcome of false is
  // kept, since ?? replaces only null and undefined. As outcome may be set later, latest reads it
  // afresh.
  return { outcome: outcome ?? 'code', result, latest: () => outcome };
}

beforeEach(() => {
  // Clears the recorded calls but not the mocked answers, so the defaults are set again below.
  jest.clearAllMocks();
  jest.mocked(checkTfaFlag).mockResolvedValue(true);
  jest.mocked(shouldAskForTfa).mockReturnValue(true);
  jest.mocked(nodeConfig).mockReturnValue({ recaptchaScore: 0.3 });
  useCustomer.setState({ atgProfile: { atgUserId: '1001' } as never });
});

// The columns are the score, whether a code is due, the strictness and the outcome. For instance,
// LOW with a code due gives 'code', while LOW with none due gives true, as blocking is off by
// default.
test.each([
  ['a person', GOOD, true, {}, true],
  ['a robot, perhaps', LOW, true, {}, 'code'],
  ['the same, a little after a code', LOW, false, {}, true],
  ['a person with much at stake', GOOD, true, { alwaysWantsCode: true }, 'code'],
  ['the same, a little after a code', GOOD, false, { alwaysWantsCode: true }, true],
  ['a person who changes the account', GOOD, true, { goesByCodeAlone: true }, 'code'],
  ['the same, a little after a code', LOW, false, { goesByCodeAlone: true }, true],
  ['somebody of whom the service says nothing', null, true, {}, false],
])('%s', async (_, score, isCodeDue, strictness, expected) => {
  jest.mocked(scoreVisitor).mockResolvedValue(score);
  jest.mocked(shouldAskForTfa).mockReturnValue(isCodeDue);
  expect((await verify(strictness)).outcome).toBe(expected);
});

test.each([
  ['is stopped', {}, false],
  ['passes where a recent code is trusted', { trustsRecentCode: true }, true],
])('where robots are blocked, a low score %s', async (_, strictness, expected) => {
  jest.mocked(scoreVisitor).mockResolvedValue(LOW);
  // With no code due, trustsRecentCode returns before the blocking rule is reached. Without it the
  // low score is stopped with an alert.
  jest.mocked(shouldAskForTfa).mockReturnValue(false);
  jest.mocked(nodeConfig).mockReturnValue({ recaptchaScore: 0.3, blockLowRecaptureScore: true });
  expect((await verify(strictness)).outcome).toBe(expected);
  expect(showAlert).toHaveBeenCalledTimes(expected ? 0 : 1);
});

test('a guest to whom no code can be sent is stopped when they may be a robot', async () => {
  // Without a profile canGetCode has no address to go by. The code is due and the score low, so
  // the visitor is stopped instead of being shown a sheet.
  useCustomer.setState({ atgProfile: undefined });
  jest.mocked(scoreVisitor).mockResolvedValue(LOW);
  expect((await verify({ trustsRecentCode: true })).outcome).toBe(false);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('closing the sheet without a code ends the matter', async () => {
  jest.mocked(scoreVisitor).mockResolvedValue(LOW);
  const { result, latest } = await verify();
  // Closing calls end(false), which both settles the waiting promise and takes the sheet away.
  await act(async () => result.current.sheet?.props.toggle());
  expect(latest()).toBe(false);
  expect(result.current.sheet).toBeNull();
});

test('who has closed the sheet before a code is due learns that nothing was done', async () => {
  jest.mocked(scoreVisitor).mockResolvedValue(LOW);
  const { result, unmount } = renderHook(useVerification);
  const verified = result.current.verify();
  // The hook is gone before the verdict arrives. It must then answer false by itself, because a
  // sheet that nobody sees could never settle the promise.
  unmount();
  expect(await verified).toBe(false);
  expect(showAlert).toHaveBeenCalledWith(expect.stringContaining('nothing has been done'));
});
