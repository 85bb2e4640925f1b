import type { AxiosInstance } from 'axios';
import { createHolder } from '#/core/holders/createHolder';
import { mockReply } from './mockReply';

/** A reply that developers want instead of a backend's. */
type MockReply = {
  enabled: boolean;
  /** The address to fake, with its query if that counts too. */
  endpoint: string;
  /** As typed; 0 or empty means none. */
  responseCode: number | string;
  responseBody: string;
  /** A line for the debug screen. */
  response: string;
};

type MockAdapterContextValue = MockReply & {
  setEnabled(enabled: boolean): void;
  setEndpoint(endpoint: string): void;
  setResponseCode(responseCode: number | string): void;
  setResponseBody(responseBody: string): void;
  setResponse(response: string): void;
  /** Gives one of the app's HTTP clients the reply described here, if it is complete and enabled. */
  setNewMockAdapter(client: AxiosInstance): void;
  /** Lets the faked client reach the network again. */
  resetMockAdapter(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    mockAdapter: MockAdapterContextValue;
  }
}

/** There is one at a time. */
let removeMock = () => {};

export const { Provider: MockAdapterContextProvider, useHolder: useMockAdapterContext } = createHolder(
  'mockAdapter',
  (set, get) => ({
    enabled: false,
    endpoint: '',
    responseCode: 0,
    responseBody: '',
    response: '',
    setEnabled: (enabled) => set({ enabled }),
    setEndpoint: (endpoint) => set({ endpoint }),
    setResponseCode: (responseCode) => set({ responseCode }),
    setResponseBody: (responseBody) => set({ responseBody }),
    setResponse: (response) => set({ response }),

    setNewMockAdapter(client) {
      const { enabled, endpoint, responseCode, responseBody, resetMockAdapter } = get();
      resetMockAdapter();
      if (!enabled || !endpoint || !responseCode) return;
      removeMock = mockReply(client, { endpoint, status: Number(responseCode), body: responseBody || undefined });
    },
    resetMockAdapter() {
      removeMock();
      removeMock = () => {};
    },
  }),
  { outlastsCustomer: true },
);
