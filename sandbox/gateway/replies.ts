/** The gateway's answer to a call that went well. */
export const done = (content: object = {}) => ({ response: { success: true, ...content } });

/** A refusal, which the gateway sends with status 200 like everything else. */
export const refusal = (code: string | number, message: string) => ({ response: { success: false, code, message } });

/** The other form of a refusal, used by the calls that stem from the web store's forms. The text may hold markup. */
export const formRefusal = (errorCode: string, localizedMessage: string) => ({
  formError: true,
  formExceptions: [{ errorCode, localizedMessage }],
});
