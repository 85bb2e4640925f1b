/*
 * Dispatches the secret-questions fetch on the app's real store, with only the gateway request
 * mocked, and reads the list back from the widgets state. The steps share that one store, so each
 * builds on what the one before has left in it.
 */
import { secretQuestionsFetchAction } from '#/auth/account/secretQuestions';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { store } from '#/shell/start/store';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const questions = () => store.getState().widgets.secretQuestions;

async function fetchWith(data: unknown) {
  jest.mocked(atgApiRequest).mockResolvedValue({ ok: true, status: 200, data, error: null, headers: {} });
  await store.dispatch(secretQuestionsFetchAction());
}

test('the gateway’s questions take the place of the built-in ones, and stay when it has none', async () => {
  expect(questions()).toHaveLength(10);
  await fetchWith({ secretQuestion: ['Your first book?'] });
  expect(questions()).toEqual(['Your first book?']);

  // From here on the answers are an empty list, no list, a failed response and a rejected request.
  // None of them may touch the list that is already there.
  await fetchWith({ secretQuestion: [] });
  await fetchWith({});
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  await store.dispatch(secretQuestionsFetchAction());
  jest.mocked(atgApiRequest).mockRejectedValue(new Error('Offline'));
  await store.dispatch(secretQuestionsFetchAction());
  expect(questions()).toEqual(['Your first book?']);
});
