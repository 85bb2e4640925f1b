/**
 * Replaces the global XMLHttpRequest on import, so that requests end in a shared record and get
 * their replies from a function that a test can exchange. The record isn't emptied here and grows
 * from test to test.
 */
type Answer = { status?: number; body?: unknown };

export type SentRequest = { method: string; url: string; headers: Record<string, string>; body: string };

export const network = {
  sent: [] as SentRequest[],
  answer: (_: SentRequest): Answer => ({}),
};

/** For tests: stands in for everything that the app sends. Import it before whatever looks for a network. */
class FakeXhr {
  status = 0;
  readyState = 0;
  responseType = '';
  response: unknown = '';
  responseText = '';
  responseURL = '';
  upload = { addEventListener() {} };
  onload = () => {};
  onloadend = () => {};
  private readonly listeners: (() => void)[] = [];
  private readonly request: SentRequest = { method: '', url: '', headers: {}, body: '' };

  open(method: string, url: string) {
    Object.assign(this.request, { method, url });
  }
  setRequestHeader(name: string, value: string) {
    this.request.headers[name] = value;
  }
  addEventListener(type: string, listener: () => void) {
    // No other event is ever raised, so listeners for errors or timeouts aren't kept.
    if (type === 'loadend') this.listeners.push(listener);
  }
  getAllResponseHeaders = () => 'content-type: application/json';
  abort() {}

  send(body?: string | null) {
    const request = { ...this.request, body: body ?? '' };
    network.sent.push(request);
    const { status = 200, body: reply = {} } = network.answer(request);
    // The reply comes in a later task, as from a network: handlers that are set right after `send`
    // are still called.
    setTimeout(() => {
      this.responseText = JSON.stringify(reply);
      Object.assign(this, { status, readyState: 4, response: this.responseText });
      for (const listener of [this.onload, this.onloadend, ...this.listeners]) listener();
    });
  }
}

Object.assign(globalThis, { XMLHttpRequest: FakeXhr });
