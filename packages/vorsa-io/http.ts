import type { RequestDescription } from './requestAction';

export interface Answer {
  status: number;
  ok: boolean;
  headers: Readonly<Record<string, string>>;
  /** The parsed body; undefined when there is none. */
  body: unknown;
  /** Whether there is a body that is no JSON. */
  isUnreadable: boolean;
}

// On a bad network a request may never end by itself.
const LONGEST_WAIT_MS = 30_000;

const isReady = (body: unknown): body is BodyInit =>
  typeof body === 'string' || (typeof FormData !== 'undefined' && body instanceof FormData) || (typeof Blob !== 'undefined' && body instanceof Blob);

/** Sends a request. Fails only when no answer comes. */
export async function send({ endpoint, method, headers, body }: RequestDescription): Promise<Answer> {
  const waiting = new AbortController();
  const timer = setTimeout(() => { waiting.abort(); }, LONGEST_WAIT_MS);
  try {
    const response = await fetch(endpoint, {
      method, headers, signal: waiting.signal, ...(body !== undefined && { body: isReady(body) ? body : JSON.stringify(body) }),
    });
    const text = await response.text();
    const answer = { status: response.status, ok: response.ok, headers: Object.fromEntries(namesLowered(response.headers)) };
    try {
      return { ...answer, body: text ? (JSON.parse(text) as unknown) : undefined, isUnreadable: false };
    } catch {
      return { ...answer, body: undefined, isUnreadable: true };
    }
  } finally {
    clearTimeout(timer);
  }
}

function namesLowered(headers: Headers): [string, string][] {
  const all: [string, string][] = [];
  headers.forEach((value, name) => { all.push([name.toLowerCase(), value]); });
  return all;
}
