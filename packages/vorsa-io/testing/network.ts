/** A request that waits for its response. A test can respond in any order. */
export interface Pending {
  url: string;
  init: RequestInit;
  respond: (status: number, body?: unknown) => void;
  /** Fails without a response, as without a network. */
  drop: () => void;
}

/** Replaces `fetch`, and returns the list of requests, which grows with each. */
export function catchRequests(): Pending[] {
  const requests: Pending[] = [];
  const fetch = (url: string, init: RequestInit) =>
    new Promise<Response>((resolve, reject) => {
      const respond = (status: number, body?: unknown) => {
        const text = typeof body === 'string' || body === undefined ? body : JSON.stringify(body);
        resolve(new Response(text, { status, headers: { 'X-Total': '7' } }));
      };

      requests.push({
        url,
        init,
        respond,
        drop: () => {
          reject(new TypeError('Network request failed'));
        },
      });
    });

  globalThis.fetch = fetch as typeof globalThis.fetch;

  return requests;
}
