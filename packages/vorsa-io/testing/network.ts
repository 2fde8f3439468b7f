/**
 * A request that waits for its answer. Answers come in the order in which a test gives them, not in
 * which they were asked for.
 */
export interface Pending {
  url: string;
  init: RequestInit;
  answer: (status: number, body?: unknown) => void;
  /** No answer comes. */
  drop: () => void;
}

/** Catches everything that is fetched from now on. */
export function catchRequests(): Pending[] {
  const requests: Pending[] = [];
  const fetch = (url: string, init: RequestInit) =>
    new Promise<Response>((resolve, reject) => {
      const answer = (status: number, body?: unknown) => {
        const text = typeof body === 'string' || body === undefined ? body : JSON.stringify(body);
        resolve(new Response(text, { status, headers: { 'X-Total': '7' } }));
      };

      requests.push({
        url,
        init,
        answer,
        drop: () => {
          reject(new TypeError('Network request failed'));
        },
      });
    });

  globalThis.fetch = fetch as typeof globalThis.fetch;

  return requests;
}
