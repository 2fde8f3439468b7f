import { I18n } from '@mavlin/core';
import { ext } from '../ext';
import { isNetworkMissing } from './missingNetwork';

/**
 * Nobody can tell whether a request was done: it has failed, and so has the look-up after it.
 * `cause` is the first failure.
 */
export class UnknownOutcomeError extends Error {}

/** What a request rejects with. Without a response there is no status. */
interface Failure {
  readonly payload?: {
    readonly status?: number;
    readonly response?: { readonly errors?: readonly { readonly code?: string }[] } | null;
  };
}

const payloadOf = (failure: unknown) => (failure as Failure | undefined)?.payload;

/** Whether a service has refused a request (4xx). After any other failure it may have done it. */
export function isRefusal(failure: unknown): boolean {
  const { status = 0 } = payloadOf(failure) ?? {};
  return status >= 400 && status < 500;
}

/** The error code in the response of one of the platform's services. */
export const getServiceCode = (failure: unknown): string | undefined =>
  payloadOf(failure)?.response?.errors?.[0]?.code;

/** Whether a request has had no response. The service may have done it all the same. */
export function hasNoResponse(failure: unknown): boolean {
  if (failure instanceof UnknownOutcomeError) return hasNoResponse(failure.cause);
  const payload = payloadOf(failure);
  return !!payload && payload.status === undefined;
}

/** The text for a missing network, or `otherwise` for any other failure. */
export const explainFailure = (
  isOffline: boolean,
  otherwise = I18n.t(ext('unexpectedErrorMessage')),
): string => (isOffline ? I18n.t(ext('networkErrorMessage')) : otherwise);

/**
 * The text for the user about a failure: that the network is missing, or `otherwise`. Without a
 * `failure` the last request decides whether the network is missing.
 */
export const getFailureText = (failure?: unknown, otherwise?: string): string =>
  explainFailure(failure === undefined ? isNetworkMissing() : hasNoResponse(failure), otherwise);
