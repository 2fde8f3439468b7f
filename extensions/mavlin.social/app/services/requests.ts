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

const describeRequest = (endpoint: string, more?: RequestConfig) => ({
  schema: ext('responses'),
  request: { endpoint, resourceType: 'JSON' as const, ...more },
});

// The responses of these requests don't go into the state: the caller reads them, and handles
// failures.

/** GET */
export const fetchJson = (endpoint: string): Request =>
  find(describeRequest(endpoint), '', {}, { [QUIET]: true });

export const postJson = (endpoint: string, more?: RequestConfig): Request =>
  create(describeRequest(endpoint, more));

/**
 * Posts an action of a member to the cloud. `path` is relative to the member, such as
 * "actions/like/12".
 */
export const postToCloud = ({ legacyId }: User, path: string, data: object): Request =>
  postJson(mavlinApi.buildCloudUrl(`/v1/users/legacyId:${legacyId}/${path}`), {
    headers: { Accept: JSON_API, 'Content-Type': JSON_API },
    body: { data },
  });
