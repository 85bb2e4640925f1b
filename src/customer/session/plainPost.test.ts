/*
 * Checks how a post ends: by a reply, by the time limit or by being abandoned. Each test makes a
 * post, takes the newest request from `Request.last` and plays the network by calling its
 * handlers. The clock is a fake one, so time passes only where a test advances it.
 */
import { abandonPosts, promiseXHRPost } from './plainPost';
import { postAgain } from './postAgain';

const post = { url: 'https://node.example/handshake', headers: { email: 'a@b.example' }, body: '{}' };

/** A request that a test answers by hand. */
class Request {
  static last: Request;
  status = 0;
  responseText = '';
  aborted = false;
  onload = () => {};
  onerror = () => {};
  onloadend = () => {};
  constructor() {
    Request.last = this;
  }
  open() {}
  send() {}
  setRequestHeader() {}
  /**
   * The second value contains the separator itself, so a parser that splits at each colon would
   * lose the "20".
   */
  getAllResponseHeaders = () => 'Content-Type: text/html\r\nX-Time: 10: 20\r\n';
  abort() {
    this.aborted = true;
  }
}

beforeEach(() => {
  jest.useFakeTimers();
  global.XMLHttpRequest = Request as unknown as typeof XMLHttpRequest;
});
afterEach(() => jest.useRealTimers());

test('a call that nobody answers ends', async () => {
  const reply = promiseXHRPost(post);
  jest.advanceTimersByTime(30_000);
  await expect(reply).rejects.toThrow('Unable to reach server');
  expect(Request.last.aborted).toBe(true);
});

test('an abandoned post ends at once, and so does one made before the session has ended', async () => {
  const running = promiseXHRPost(post);
  const ending = abandonPosts(async () => {
    await expect(running).rejects.toThrow('Unable to reach server');
    // This has to come before the next post, which replaces `Request.last` although it is turned
    // down before it is opened.
    expect(Request.last.aborted).toBe(true);
    await expect(promiseXHRPost(post)).rejects.toThrow('Unable to reach server');
  });
  await ending;
  const later = promiseXHRPost(post);
  Object.assign(Request.last, { status: 200 });
  Request.last.onload();
  expect(await later).toMatchObject({ ok: true });
});

test('whoever signs out waits for no second try, be it of a post made meanwhile', async () => {
  const running = postAgain(post);
  await abandonPosts(async () => {
    // Status 0 is what postAgain makes of a rejected post. No timer fires by itself here, so a
    // pause before a second try would leave this hanging.
    expect(await Promise.all([running, postAgain(post)])).toMatchObject([{ status: 0 }, { status: 0 }]);
  });
});

test('a card that is being registered has nothing to do with the session that is abandoned', async () => {
  const registering = promiseXHRPost({ ...post, isForPayment: true });
  await abandonPosts(async () => {});
  expect(Request.last.aborted).toBe(false);
  Object.assign(Request.last, { status: 200 });
  Request.last.onload();
  expect(await registering).toMatchObject({ ok: true });
});

// Only 200 and 201 count as ok, so even a 204 arrives with `ok` false.
test.each([
  [201, true],
  [204, false],
  [500, false],
])('a reply with status %i arrives whole', async (status, ok) => {
  const reply = promiseXHRPost(post);
  Object.assign(Request.last, { status, responseText: '<html>' });
  Request.last.onload();
  expect(await reply).toEqual({
    ok,
    status,
    data: '<html>',
    headers: { 'Content-Type': 'text/html', 'X-Time': '10: 20' },
  });
});
