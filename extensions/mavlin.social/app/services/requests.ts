import {
  create,
  find,
  QUIET,
  type RequestAction,
  type RequestConfig,
  type SuccessAction,
} from '@mavlin/vorsa-io';
import type { User } from 'mavlin.auth';
import { ext } from '../ext';
import { mavlinApi } from './mavlinApi';

type Request = RequestAction<SuccessAction<unknown>>;

const JSON_API = 'application/vnd.api+json';

const describe = (endpoint: string, more?: RequestConfig) => ({
  schema: ext('responses'),
  request: { endpoint, resourceType: 'JSON' as const, ...more },
});

// Whoever asks so reads the response himself, and tells of a failure where it matters: no list of
// the state waits for it.

export const ask = (endpoint: string): Request =>
  find(describe(endpoint), '', {}, { [QUIET]: true });

export const send = (endpoint: string, more?: RequestConfig): Request =>
  create(describe(endpoint, more));

/** Tells the cloud what a member does: `path` could be "actions/like/12". */
export const sendToCloud = ({ legacyId }: User, path: string, data: object): Request =>
  send(mavlinApi.buildCloudUrl(`/v1/users/legacyId:${legacyId}/${path}`), {
    headers: { Accept: JSON_API, 'Content-Type': JSON_API },
    body: { data },
  });
