import type { ApiResponse } from '#/core/http/apiResponse';
import { logDanger } from '#/core/log/console';
import { navigation } from '#/core/ports';
import { htmlToText } from './htmlToText';

export type ValidationResult = {
  success: boolean;
  /** Fit to show to the customer. */
  errorMessage?: string;
  errorCode?: string;
  /** Instead of `errorMessage`, for an error that belongs to the membership number. */
  membershipError?: string;
};

/** How the commerce gateway tells what went wrong, beside or instead of the HTTP status. */
export type ErrorEnvelope = {
  formExceptions?: { errorCode?: string; localizedMessage?: string }[];
  formError?: string | boolean;
  response?: { success?: boolean; code?: string; message?: string; status?: number };
};

type StatusClass = 200 | 400 | 500;
type Judged = { response: ApiResponse; status: number };
type Handler = (judged: Judged) => ValidationResult;
export type OwnHandler = (judged: Judged & { defaultHandler: Handler }) => ValidationResult;

type Options = Partial<Record<StatusClass, OwnHandler>> & {
  response?: ApiResponse;
  navigateToScreenOnFailure?: string;
};

/** Judges a reply of the commerce gateway by the handler for its status: the caller's own or the default one. */
export function validateAPIResponse({ response, navigateToScreenOnFailure, ...handlers }: Options): ValidationResult {
  const status = response?.status || bodyOf(response).response?.status;
  const statusClass = classOf(status);
  let result: ValidationResult = { success: false };
  if (response && status && statusClass) {
    const defaultHandler = defaultHandlers[statusClass];
    const handler = handlers[statusClass] ?? defaultHandler;
    result = handler({ response, status, defaultHandler });
  } else {
    logDanger(`No handler for status ${status}: ${JSON.stringify(response)}`);
  }
  if (!result.success && navigateToScreenOnFailure) navigation().navigate(navigateToScreenOnFailure);
  return result;
}

/** What the gateway says about the call, whatever the reply's body is. */
export const bodyOf = <Extra = unknown>(reply?: ApiResponse) =>
  (typeof reply?.data === 'object' ? (reply.data ?? {}) : {}) as ErrorEnvelope & Extra;

function classOf(status = 0): StatusClass | undefined {
  if (status >= 200 && status < 300) return 200;
  if (status >= 400 && status < 500) return 400;
  if (status >= 500 && status < 600) return 500;
}

export const default200Handler: Handler = ({ response: reply }) => {
  const { formExceptions, formError, response } = bodyOf(reply);
  const success = response?.success !== false;
  const [exception] = formExceptions ?? [];
  if (exception) return failure(exception.localizedMessage, exception.errorCode);
  if (!success && response.code) return failure(response.message, response.code);
  return formError ? failure(textOf(formError)) : { success };
};

export const default400Handler: Handler = ({ response: reply }) => {
  const { formExceptions, formError, response } = bodyOf(reply);
  const [exception] = formExceptions ?? [];
  if (exception) return failure(exception.localizedMessage, exception.errorCode);
  if (response?.code) return failure(response.message, response.code);
  return failure(textOf(formError) ?? '', '');
};

export const default500Handler: Handler = ({ response: reply }) => {
  const { message, code } = bodyOf(reply).response ?? {};
  return { success: false, errorMessage: message, errorCode: code };
};

const defaultHandlers = { 200: default200Handler, 400: default400Handler, 500: default500Handler };

const failure = (message?: string, errorCode?: string): ValidationResult => ({
  success: false,
  errorMessage: message && /<[a-z].*>/is.test(message) ? htmlToText(message) : message,
  errorCode,
});

/** Some replies put the message into the flag. */
const textOf = (formError?: string | boolean) => (typeof formError === 'string' ? formError : undefined);
