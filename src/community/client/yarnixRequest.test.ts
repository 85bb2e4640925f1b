/*
 * Makes three calls at once and checks the replies by content, then by identity.
 */
import { yarnixBookSearchInstance, yarnixRequest } from './yarnixRequest';

test('while the community is closed, each call gets a cancelled reply of its own', async () => {
  const call = { method: 'GET', endpoint: 'api/v0/communities' } as const;
  const replies = await Promise.all([yarnixRequest(call), yarnixRequest(call), yarnixBookSearchInstance(call)]);
  for (const reply of replies) expect(reply).toEqual({ ok: false, status: -999, data: null, error: null, headers: [] });
  // A set tells objects apart by identity, so three means that no reply is shared.
  expect(new Set(replies).size).toBe(3);
});
