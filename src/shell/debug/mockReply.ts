import axios, { AxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';

type Reply = {
  /** The address to fake. With a query, only requests that carry it are answered. */
  endpoint: string;
  status: number;
  body?: string;
};

/** Answers a client's requests to one address in place of the network. Gives the way to end that. */
export function mockReply(client: AxiosInstance, { endpoint, status, body }: Reply) {
  const { adapter } = client.defaults;
  const sendToNetwork = axios.getAdapter(adapter);
  const { address, params } = splitEndpoint(endpoint);

  client.defaults.adapter = async (config) => {
    const isMeant = config.url === address && hasParams(config, params);
    if (!isMeant) return sendToNetwork(config);
    const response = { status, statusText: '', data: body, headers: {}, config };
    if (config.validateStatus?.(status) ?? true) return response;
    throw new AxiosError(`Request failed with status code ${status}`, undefined, config, null, response);
  };
  return () => {
    client.defaults.adapter = adapter;
  };
}

const hasParams = (config: InternalAxiosRequestConfig, params: Params) =>
  Object.entries(params).every(([name, value]) => config.params?.[name] === value);

type Params = Record<string, string | number>;

/** This parameter belongs to the address: the gateway's calls have it written into their paths. */
const CLIENT_ID = 'clientId=qfapp';

export function splitEndpoint(endpoint: string): { address: string; params: Params } {
  const end = endpoint.includes(CLIENT_ID) ? endpoint.indexOf(CLIENT_ID) + CLIENT_ID.length : endpoint.indexOf('?');
  if (end < 0) return { address: endpoint, params: {} };
  const pairs = endpoint
    .slice(end + 1)
    .split('&')
    .filter(Boolean);
  return { address: endpoint.slice(0, end), params: Object.fromEntries(pairs.map(toParam)) };
}

function toParam(pair: string): [string, string | number] {
  const [name = '', value = ''] = pair.split('=');
  const text = decodeURIComponent(value);
  return [name, text === '' || Number.isNaN(Number(text)) ? text : Number(text)];
}
