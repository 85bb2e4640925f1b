import axios, { type AxiosInstance } from 'axios';
import { config, deployment, version } from '#/core/config/config';
import { device } from '#/platform/device';
import { forbiddenHeaders } from '#/platform/forbiddenHeaders';
import { NeverSent } from './apiResponse';
import { addGatewaySession } from './gatewaySession';

/** A backend's client: its base address, the headers of all its calls, and a name that the session check goes by. */
export type NamedHttpClient = AxiosInstance & { instanceName: string };

type Headers = Record<string, string>;

export const createNamedInstance = (client: AxiosInstance, instanceName: string): NamedHttpClient =>
  Object.assign(client, { instanceName });

const { atgGateway, bopis, storeGateway, eventGateway, yarnix, nodeJs, ravidedod, bazaarvoice } = config.api;
const system = `${device.platform}/${device.platformVersion}`;

export const atgGatewayApiUrl = atgGateway.urlApiVersion
  ? `${atgGateway.baseUrl}/${atgGateway.urlApiVersion}`
  : atgGateway.baseUrl;

const jsonHeaders: Headers = { 'Content-Type': 'application/json; charset=utf-8', Accept: 'application/json' };

/** Phones keep replies that name no lifetime, and would give the next customer what belongs to the former one. */
const neverKept: Headers = { 'Cache-Control': 'no-cache' };

export const axiosAtgGatewayCommonHeaders: Headers = {
  ...jsonHeaders,
  'User-Agent': `zarer/${version} ${system}`,
  withCredentials: 'true',
  ...(atgGateway.env !== 'none' && { 'atg-env': atgGateway.env }),
};

const cafeHeaders: Headers = {
  ...jsonHeaders,
  ...neverKept,
  'RavidEDod-Application-ID': ravidedod.appId,
  'x-ravidedod-api-version': ravidedod.ravidedodApiVersion,
};

/** Tells the configuration backend which commerce environment the app uses, in hexadecimal. */
const environmentHeader: Headers = {
  [deployment.environmentHeaderName]: Array.from(atgGateway.env, (letter) =>
    letter.charCodeAt(0).toString(16).padStart(2, '0'),
  ).join(''),
};

export const addEncodedEnvironmentHeader = (headers: Headers): Headers => ({ ...headers, ...environmentHeader });

/** The header of page, picture and icon requests to the content host. */
export const userAgent = () => ({ 'User-Agent': `zarer ${system}` });

function newClient(instanceName: string, baseURL: string, headers: Headers = {}) {
  const client = axios.create({
    baseURL,
    headers: { common: headers },
    timeout: config.api.requestTimeoutMs,
    // The app keeps the gateway's cookies itself: the phone's own must not get in between.
    withCredentials: false,
  });
  // The first to be added runs last, after whatever puts headers on a request.
  client.interceptors.request.use((request) => {
    if (request.mayLeave?.() === false) throw new NeverSent();
    for (const name of forbiddenHeaders) request.headers.delete(name);
    return request;
  });
  return createNamedInstance(client, instanceName);
}

const newGatewayClient = (instanceName: string, baseURL: string) =>
  addGatewaySession(newClient(instanceName, baseURL, axiosAtgGatewayCommonHeaders));

// Three clients share the name: calls on them may go out before the customer has a session.
export const axiosAtgGateway = newGatewayClient('axiosAtgGateway', atgGatewayApiUrl);
export const unversionedAxiosAtgGateway = newGatewayClient('axiosAtgGateway', atgGateway.baseUrl);
export const noAuthAxiosAtgGateway = newClient('axiosAtgGateway', atgGatewayApiUrl, axiosAtgGatewayCommonHeaders);
export const axiosBopisAtgGateway = newGatewayClient('axiosBopisAtgGateway', atgGateway.baseUrl);
/** @public */ export const axiosBopisQA = newClient('axiosBopisQA', atgGateway.baseUrl, jsonHeaders);

export const axiosBopis = newClient('axiosBopis', bopis.baseUrl, jsonHeaders);
export const axiosBopisSearch = newClient('axiosBopisSearch', bopis.searchBaseUrl, jsonHeaders);
export const axiosStore = newClient('axiosStore', storeGateway.baseUrl);
export const axiosEvent = newClient('axiosEvent', eventGateway.baseUrl);

export const axiosYarnix = newClient('axiosYarnix', yarnix.baseUrl, { ...jsonHeaders, 'x-api-key': yarnix.apiKey });
/** @public */ export const axiosYarnixForBookSearch = yarnix.searchUrl
  ? newClient('axiosYarnixForBookSearch', yarnix.searchUrl, { ...jsonHeaders, 'x-api-key': yarnix.searchKey })
  : createNamedInstance(axiosYarnix, 'axiosYarnixForBookSearch');

export const axiosNodeJs = newClient(
  'axiosNodeJs',
  nodeJs.baseUrl,
  addEncodedEnvironmentHeader({
    ...jsonHeaders,
    ...neverKept,
    'Api-Key': nodeJs.key,
    'x-qf-app-version': version,
  }),
);

export const axiosRavidEDod = newClient('axiosRavidEDod', ravidedod.baseUrl, cafeHeaders);
export const axiosRavidEDodPayment = newClient('axiosRavidEDodPayment', ravidedod.paymentBaseUrl, cafeHeaders);
export const axiosSpreedly = newClient('axiosSpreedly', ravidedod.spreedlyBaseUrl, jsonHeaders);

export const axiosBazaarVoice = newClient('axiosBazaarVoice', bazaarvoice.baseUrl, {
  ...jsonHeaders,
  'X-Bazaarvoice-Api-Version': bazaarvoice.bazaarvoiceVersion,
});

export const axiosSweepstakes = newClient('axiosSweepstakes', atgGateway.webBaseUrl);
export const axiosWebUrl = newClient('axiosWebUrl', atgGateway.webBaseUrl);
/** For the editors' documents, by their full addresses. */
export const axiosContent = newClient('axiosContent', '', userAgent());
