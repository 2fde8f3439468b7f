import type { RequestDescription } from './requestAction';

export interface ServiceResponse {
  status: number;
  ok: boolean;
  /** By name, in lower case. */
  headers: Readonly<Record<string, string>>;
  /** The parsed body; undefined when there is none. */
  body: unknown;
  /** Whether there is a body that is not JSON. */
  isUnreadable: boolean;
}

// On a bad network a request may never end by itself. A form may contain a film, which takes long.
const TIMEOUT_MS = 30_000;
const UPLOAD_TIMEOUT_MS = 600_000;

const isForm = (body: unknown): body is FormData =>
  typeof FormData !== 'undefined' && body instanceof FormData;

/** Whether `fetch` can send the body as it is. */
const isBodyInit = (body: unknown): body is BodyInit =>
  typeof body === 'string' || isForm(body) || (typeof Blob !== 'undefined' && body instanceof Blob);

/** Sends a request. Rejects only when there is no response, not for an error status. */
export async function sendRequest({
  endpoint,
  method,
  headers,
  body,
}: RequestDescription): Promise<ServiceResponse> {
  const controller = new AbortController();
  const timeout = isForm(body) ? UPLOAD_TIMEOUT_MS : TIMEOUT_MS;
  const timer = setTimeout(() => controller.abort(), timeout);

  try {
    const response = await fetch(endpoint, {
      method,
      headers: headersFor(headers, body),
      signal: controller.signal,
      ...(body !== undefined && { body: isBodyInit(body) ? body : JSON.stringify(body) }),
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
 * Leaves out empty headers, and the content type of a form: `fetch` adds that itself, with the
 * boundary between the parts.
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
