import { isRecord } from '@mavlin/values';
import { parseTemplate } from 'url-template';
import type { RequestParams } from './actions';

// A list is sent as one value, joined by commas.
const join = (value: unknown): unknown => (Array.isArray(value) ? value.join() : value);

/** Fills a URL template. Parameters without a value are left out. */
export function expandEndpoint(template: string, params: RequestParams = {}): string {
  const values = Object.entries(params).map(([name, value]) => [
    name,
    isRecord(value)
      ? Object.fromEntries(Object.entries(value).map(([key, part]) => [key, join(part)]))
      : join(value),
  ]);

  return parseTemplate(template).expand(
    Object.fromEntries(values) as Parameters<ReturnType<typeof parseTemplate>['expand']>[0],
  );
}
