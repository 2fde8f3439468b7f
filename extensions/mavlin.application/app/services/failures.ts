import { I18n } from '@mavlin/core';
import { ext } from '../ext';

/** Nobody can tell whether something was done: no answer came, and looking for it failed too. */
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
export function isUnanswered(failure: unknown): boolean {
  const payload = payloadOf(failure);
  return failure instanceof OutcomeUnknown || (!!payload && payload.status === undefined);
}

/** What to say of a failure of which nothing more is known. */
export const getFailureText = (failure: unknown): string =>
  I18n.t(ext(isUnanswered(failure) ? 'networkErrorMessage' : 'unexpectedErrorMessage'));
