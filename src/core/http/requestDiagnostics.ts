/*
 * Prints requests, replies and cookies to the console as the developer flags ask, and passes
 * failed calls on to the crash reporter. The details of a trace come as a function, so that bodies
 * are turned into text only when the verbose branch runs. Headers, params and bodies go through
 * redact on their way into the text, in traces and crash reports alike.
 */
import { type AxiosError, type AxiosResponse, isAxiosError } from 'axios';
import { config } from '#/core/config/config';
import type { DeveloperFlag } from '#/core/config/developerFlags';
import { handleDeveloperFlag, logDanger, logInfo } from '#/core/log/console';
import { redact } from '#/core/log/redact';
import { crashReporter } from '#/platform/crashReporter';
import type { ApiRequestOptions } from './apiResponse';
import type { NamedHttpClient } from './clients';

const { logRequests, logResponses, logCookies } = config.developerFlags;

const section = (label: string) => `--- ${label.toUpperCase()} `.padEnd(70, '-');
const json = (value: unknown) => JSON.stringify(redact(value), null, 2);

/** Prints one line while a developer flag is on, and the details too while it is verbose. */
function trace(flag: DeveloperFlag, line: string, details: () => string[]) {
  handleDeveloperFlag({
    flag,
    whenEnabled: () => logInfo(line),
    whenVerbose: () => logInfo([line, ...details()].join('\n')),
  });
}

/**
 * A call's own headers come last and so win over the client's common ones, as long as the names
 * are spelt alike. The IP address header isn't shown, because getRawApiResponse adds it only when
 * it builds the request.
 */
export const traceRequest = (client: NamedHttpClient, options: ApiRequestOptions) =>
  trace(logRequests, `[sending request]: ${options.method} ${options.endpoint}`, () => [
    section(`instance ${client.instanceName}`),
    section('request headers'),
    json({ ...client.defaults.headers.common, ...options.headers }),
    section('params'),
    json(options.params),
    section('data'),
    json(options.data),
    `Request Key: ${options.requestKey ? 'YES' : 'NO'}`,
    section('end of request'),
  ]);

export const traceResponse = ({ status, config: { url }, headers, data }: AxiosResponse) =>
  trace(logResponses, `[received response]: ${status} ${url}`, () => [
    section('response headers'),
    json(headers),
    section('response data'),
    json(data),
    section('end of response'),
  ]);

/**
 * Hides each cookie's value but keeps its name and attributes: "A=b; Path=/" is printed as "A=***;
 * Path=/", since only the first "=" and what follows up to a semicolon is replaced.
 */
export const traceCookies = (endpoint: string, cookies: string[]) =>
  trace(logCookies, `Updating Cookies from ${endpoint}`, () => [
    section('cookies'),
    json(cookies.map((cookie) => cookie.replace(/=[^;]*/, '=***'))),
    section('end of cookies'),
  ]);

/** Tells the developer and the crash reporter of a call that ended without a good reply. */
export function reportRequestError(error: unknown) {
  logDanger(`Error: ${error}`);
  if (!isAxiosError(error)) {
    crashReporter.event('API REQUEST', { error: String(error) });
    crashReporter.error(error, 'API REQUEST: Unkown');
    return;
  }
  // Without a reply the request object stands in, and its status, if it has one, is used. A reply
  // of 503 is named "API REQUEST: 503", a request without a status "API REQUEST: 0", and an error
  // with neither object just "API REQUEST".
  const exchange: { status?: number } | undefined = error.response ?? error.request;
  const name = exchange ? `API REQUEST: ${exchange.status ?? 0}` : 'API REQUEST';
  crashReporter.event(name, { error: exchange ? describeExchange(error) : String(error) });
  crashReporter.error(error, name);
}

/**
 * Parts that are absent become falsy and are filtered out, so a call without a reply is described
 * by its message, method and URL alone.
 */
function describeExchange({ message, config: request, response }: AxiosError) {
  return [
    'HTTP client error',
    message && `Message: ${message}`,
    request && `Request Method: ${request.method}`,
    request && `Request URL: ${request.url}`,
    response && `Response Status: ${response.status}`,
    response && `Response Headers: ${json(response.headers)}`,
    response && `Response Data: ${json(response.data)}`,
  ]
    .filter(Boolean)
    .map((line) => `${line}\n`)
    .join('');
}
