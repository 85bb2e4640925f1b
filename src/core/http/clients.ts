import axios, { type AxiosInstance } from 'axios';
import { config, deployment, version } from '#/core/config/config';
import { device } from '#/platform/device';

/** A backend's client: its base address, the headers of every call, and a name for logs and session rules. */
export type NamedHttpClient = AxiosInstance & { instanceName: string };

export const createNamedInstance = (client: AxiosInstance, instanceName: string): NamedHttpClient =>
  Object.assign(client, { instanceName });

const { api } = config;

export const atgGatewayApiUrl = [api.atgGateway.baseUrl, api.atgGateway.urlApiVersion].filter(Boolean).join('/');

const jsonHeaders = { 'Content-Type': 'application/json; charset=utf-8', Accept: 'application/json' };

export const axiosAtgGatewayCommonHeaders: Record<string, string> = {
  ...jsonHeaders,
  'User-Agent': `zarer/${version} ${device.platform}/${device.platformVersion}`,
  withCredentials: 'true',
  ...(api.atgGateway.env !== 'none' && { 'atg-env': api.atgGateway.env }),
};

export const addEncodedEnvironmentHeader = (headers: Record<string, string>): Record<string, string> => ({
  ...headers,
  [deployment.environmentHeaderName]: api.atgGateway.env,
});

/** The header of content, picture and icon requests to the content host. */
export const userAgent = () => ({ 'User-Agent': `zarer ${device.platform}/${device.platformVersion}` });

const newClient = (instanceName: string, baseURL: string, headers: Record<string, string> = {}) =>
  createNamedInstance(axios.create({ baseURL, headers }), instanceName);

export const axiosAtgGateway = newClient('axiosAtgGateway', atgGatewayApiUrl, axiosAtgGatewayCommonHeaders);
export const unversionedAxiosAtgGateway = newClient('axiosAtgGateway', api.atgGateway.baseUrl);
export const noAuthAxiosAtgGateway = newClient('axiosAtgGateway', atgGatewayApiUrl);
export const axiosBopisAtgGateway = newClient('axiosBopisAtgGateway', api.atgGateway.baseUrl);
export const axiosBopisQA = newClient('axiosBopisQA', api.atgGateway.baseUrl, jsonHeaders);
export const axiosBopis = newClient('axiosBopis', api.bopis.baseUrl, jsonHeaders);
export const axiosStore = newClient('axiosStore', api.storeGateway.baseUrl);
export const axiosEvent = newClient('axiosEvent', api.eventGateway.baseUrl);
export const axiosYarnix = newClient('axiosYarnix', api.yarnix.baseUrl);
export const axiosYarnixForBookSearch = newClient('axiosYarnixForBookSearch', api.yarnix.searchUrl);
export const axiosNodeJs = newClient('axiosNodeJs', api.nodeJs.baseUrl);
export const axiosRavidEDod = newClient('axiosRavidEDod', api.ravidedod.baseUrl);
export const axiosSpreedly = newClient('axiosSpreedly', api.ravidedod.spreedlyBaseUrl);
export const axiosRavidEDodPayment = newClient('axiosRavidEDodPayment', api.ravidedod.paymentBaseUrl);
export const axiosBazaarVoice = newClient('axiosBazaarVoice', api.bazaarvoice.baseUrl);
export const axiosSweepstakes = newClient('axiosSweepstakes', api.atgGateway.webBaseUrl);
export const axiosWebUrl = newClient('axiosWebUrl', api.atgGateway.webBaseUrl);
