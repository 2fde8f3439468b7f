import { I18n } from '@mavlin/core';
import { ext } from '../ext';
import { isNetworkMissing } from './missingNetwork';

/**
 * Nobody can tell whether something was done: it has failed, and looking for it failed too. `cause`
 * is the first of these failures.
 */
export class OutcomeUnknown extends Error {}

/** What a request rejects with. Without an answer there is no status. */
interface Failure {
  readonly payload?: {
    readonly status?: number;
    readonly response?: { readonly errors?: readonly { readonly code?: string }[] } | null;
  };
}

const payloadOf = (failure: unknown) => (failure as Failure | undefined)?.payload;

/** Whether a service has said no. After a fault of its own it may have done what it was asked. */
export function isRefusal(failure: unknown): boolean {
  const { status = 0 } = payloadOf(failure) ?? {};
  return status >= 400 && status < 500;
}

/** The code with which one of the platform's services says why it has refused. */
export const getServiceCode = (failure: unknown): string | undefined =>
  payloadOf(failure)?.response?.errors?.[0]?.code;

/** Whether no answer has come. What was asked for may have been done all the same. */
export function hasNoResponse(failure: unknown): boolean {
  if (failure instanceof OutcomeUnknown) return hasNoResponse(failure.cause);
  const payload = payloadOf(failure);
  return !!payload && payload.status === undefined;
}

/** Names the network where it is to blame, else says what the caller knows. */
export const explainFailure = (
  isNetworkToBlame: boolean,
  otherwise = I18n.t(ext('unexpectedErrorMessage')),
): string => (isNetworkToBlame ? I18n.t(ext('networkErrorMessage')) : otherwise);

/**
 * What to tell the user of a failure. For who doesn't have it at hand, the way in which the last
 * request has ended says what is to blame.
 */
export const getFailureText = (failure?: unknown, otherwise?: string): string =>
  explainFailure(failure === undefined ? isNetworkMissing() : hasNoResponse(failure), otherwise);
