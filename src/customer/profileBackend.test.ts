/*
 * Checks that a request made during the start of the app reads the session token only after the
 * launch gate has opened.
 */
import { axiosNodeJs } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { nodeJsApiRequest } from './profileBackend';
import { setAppLaunchHasEnded, setAppLaunchInProgress } from './session/launchGate';
import { NodeJsSession } from './storage/accessors';

test('a call that is made while the app starts goes out with the new session', async () => {
  plugInPhone();
  const requests = answerRequests(axiosNodeJs, () => ({}));
  await NodeJsSession.set('former');
  setAppLaunchInProgress();
  const asked = nodeJsApiRequest({ method: 'GET', endpoint: '/v1/collections' });
  // Replaced while the gate is still closed: headers built at the call would say 'Bearer former'.
  await NodeJsSession.set('present');
  setAppLaunchHasEnded();
  await asked;
  expect(requests).toMatchObject([{ headers: { Authorization: 'Bearer present' } }]);
});
