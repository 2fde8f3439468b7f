import type { RequestDescription } from './requestAction';

export interface ServiceResponse {
  status: number;
  ok: boolean;
  /** By lower-case name. */
  headers: Readonly<Record<string, string>>;
  /** The parsed body; undefined when there is none. */
  body: unknown;
  /** Whether there is a body that is no JSON. */
  isUnreadable: boolean;
}

// On a bad network a request may never end by itself. A form may bring a film with it.
const LONGEST_WAIT_MS = 30_000;
const LONGEST_UPLOAD_MS = 600_000;

const isForm = (body: unknown): body is FormData =>
  typeof FormData !== 'undefined' && body instanceof FormData;

const isReady = (body: unknown): body is BodyInit =>
  typeof body === 'string' || isForm(body) || (typeof Blob !== 'undefined' && body instanceof Blob);

/** Sends a request. It fails only when no answer comes: a refusal is an answer. */
export async function sendRequest({
  endpoint,
  method,
  headers,
  body,
}: RequestDescription): Promise<ServiceResponse> {
  const patience = new AbortController();
  const timer = setTimeout(
    () => patience.abort(),
    isForm(body) ? LONGEST_UPLOAD_MS : LONGEST_WAIT_MS,
  );
  try {
    const response = await fetch(endpoint, {
      method,
      headers: headersFor(headers, body),
      signal: patience.signal,
      ...(body !== undefined && { body: isReady(body) ? body : JSON.stringify(body) }),
    });
    const { status, ok } = response;

    return {
      status,
      ok,
      headers: readHeaders(response.headers),
      ...readBody(await response.text()),
    };
  } finally {
    clearTimeout(timer);
  }
}

/**
 * An empty header is not sent. A form's type is written by the platform, with the mark that
 * separates its parts.
 */
const headersFor = (
  headers: Readonly<Record<string, string>>,
  body: unknown,
): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers).filter(
      ([name, value]) => value && !(isForm(body) && name.toLowerCase() === 'content-type'),
    ),
  );

function readHeaders(headers: Headers): Record<string, string> {
  const read: Record<string, string> = {};

  headers.forEach((value, name) => {
    read[name.toLowerCase()] = value;
  });

  return read;
}

function readBody(text: string): Pick<ServiceResponse, 'body' | 'isUnreadable'> {
  try {
    return { body: text ? (JSON.parse(text) as unknown) : undefined, isUnreadable: false };
  } catch {
    return { body: undefined, isUnreadable: true };
  }
}
