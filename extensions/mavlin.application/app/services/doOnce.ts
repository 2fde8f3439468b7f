import { I18n } from '@mavlin/core';
import { ext } from '../ext';

/** Nobody can tell whether something was done: no answer came, and looking for it failed too. */
export class OutcomeUnknown extends Error {}

interface OneTimeAction<Result> {
  send: () => Promise<Result>;
  /** Asks how things stand now. Gives nothing when it was not done after all. */
  findResult: () => Promise<Result | undefined>;
}

/**
 * For what must not be done twice, such as spending points: when only the answer gets lost, what
 * was done counts as done.
 */
export async function doOnce<Result>({ send, findResult }: OneTimeAction<Result>): Promise<Result> {
  try {
    return await send();
  } catch (failure) {
    const result = await findResult().catch(() => {
      throw isRefusal(failure) ? failure : new OutcomeUnknown('No answer came.');
    });

    if (result === undefined) throw failure;

    return result;
  }
}

/** Whether a service has said no. After a fault of its own it may have done what it was asked. */
export function isRefusal(failure: unknown): boolean {
  const { status = 0 } = (failure as { payload?: { status?: number } }).payload ?? {};
  return status >= 400 && status < 500;
}

/** Whether no answer has come. What was asked for may have been done all the same. */
export function isUnanswered(failure: unknown): boolean {
  const { payload } = (failure as { payload?: { status?: number } } | undefined) ?? {};
  return failure instanceof OutcomeUnknown || (!!payload && payload.status === undefined);
}

/** What to say of a failure of which nothing more is known. */
export const getFailureText = (failure: unknown): string =>
  I18n.t(ext(isUnanswered(failure) ? 'networkErrorMessage' : 'unexpectedErrorMessage'));
