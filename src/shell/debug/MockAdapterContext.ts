import { createHolder } from '#/core/holders/createHolder';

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

export type MockAdapterContextValue = MockReply & {
  setEnabled(enabled: boolean): void;
  setEndpoint(endpoint: string): void;
  setResponseCode(responseCode: number | string): void;
  setResponseBody(responseBody: string): void;
  setResponse(response: string): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    mockAdapter: MockAdapterContextValue;
  }
}

export const { Provider: MockAdapterContextProvider, useHolder: useMockAdapterContext } = createHolder(
  'mockAdapter',
  (set) => ({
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
  }),
);
