import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { ActionFunction } from '#/core/store/actions';

export const USER_SECRET_QUESTIONS_SET = 'USER__SECRET_QUESTIONS_SET';
export const SECRET_QUESTIONS_ENDPOINT = '/my-account/getSecretQuestions';

/** Gets the security questions that a new account may choose from. Without a good reply, those already known stay. */
export const secretQuestionsFetchAction = (): ActionFunction<Promise<void>> => async (dispatch) => {
  try {
    const { ok, data } = await atgApiRequest<{ secretQuestion?: unknown }>({
      method: 'GET',
      endpoint: SECRET_QUESTIONS_ENDPOINT,
    });
    const questions = data?.secretQuestion;
    if (ok && Array.isArray(questions) && questions.length > 0) {
      dispatch({ type: USER_SECRET_QUESTIONS_SET, payload: questions });
    }
  } catch {
    // The form goes on with the questions it has.
  }
};
