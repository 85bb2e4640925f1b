const TIMEOUT_MS = 30_000;

/** A file's bytes, fetched without anything that belongs to the customer's session. Raises when that fails. */
export const download = (address: string) =>
  new Promise<ArrayBuffer>((resolve, reject) => {
    // React Native's `fetch` gives texts only, and a digest needs the very bytes.
    const request = new XMLHttpRequest();
    const fail = () => reject(new Error(`${address} could not be loaded`));
    request.open('GET', address);
    request.withCredentials = false;
    request.responseType = 'arraybuffer';
    request.timeout = TIMEOUT_MS;
    request.onerror = fail;
    request.ontimeout = fail;
    request.onload = () => (request.status === 200 ? resolve(request.response) : fail());
    request.send();
  });
